/* Each page is a function that fills the element it gets; `#/app/…` and `#/task/spiderIntro` are plain texts. */
const pages = [
  [/^#\/answer\/treeTest\/(\d+)/, () => import('./treeTest.js')],
  [/^#\/task\/luckdraw/, () => import('./luckdraw.js')],
  [/^#\/(?:app|task)\/([A-Za-z]+)/, () => import('./text.js')],
];

async function show() {
  const main = document.createElement('main');
  document.body.replaceChildren(main);
  for (const [address, load] of pages) {
    const match = address.exec(location.hash);
    if (match) return (await load()).default(main, match[1]);
  }
  main.textContent = '页面不存在';
}

addEventListener('hashchange', show);
show();
