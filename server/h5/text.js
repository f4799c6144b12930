/*
 * Fills a page with an HTML fragment fetched by the name in the address, hands its links to the
 * app, and ends with the store's name if the app gives one.
 */
import { fromApp, make, tell } from './bridge.js';

/** Texts whose head lies under the app's bar. */
const underBar = ['auditGuide', 'contributeRule'];

export default async function text(main, name) {
  const answer = await fetch(`texts/${name}.html`);
  main.className = underBar.includes(name) ? 'text under-bar' : 'text';
  if (!answer.ok) {
    main.textContent = '页面不存在';
    return;
  }
  main.innerHTML = await answer.text();
  for (const link of main.querySelectorAll('a'))
    link.onclick = (event) => {
      event.preventDefault();
      // link.href is the resolved, absolute address, even where the text has a relative one.
      tell('link', { url: link.href });
    };
  const { appStore } = await fromApp();
  if (appStore) main.append(make('p', { className: 'note' }, `发布渠道：${appStore}`));
}
