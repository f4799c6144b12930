import { isInApp, make, tell } from './bridge.js';

/** Each choice speaks for one result; the one with most choices is the user's. */
function resultOf(choices, results) {
  const votes = ({ Value }) => choices.filter((choice) => choice === Value).length;
  return results.toSorted((a, b) => votes(b) - votes(a))[0];
}

export default async function treeTest(main, id) {
  const answer = await fetch(`tests/${id}`);
  if (!answer.ok) {
    main.textContent = '测试不存在';
    return;
  }
  const { questions, results, ...test } = await answer.json();
  const choices = [];
  main.className = 'test';

  function show() {
    const { text, options } = questions[choices.length];
    main.replaceChildren(
      make('div', { className: 'step' }, `${choices.length + 1} / ${questions.length}`),
      make('h1', {}, text),
      ...options.map(({ text, result }) => make('button', { onclick: () => choose(result) }, text)),
    );
  }
  const inApp = isInApp();
  async function choose(result) {
    choices.push(result);
    if (choices.length < questions.length) return show();
    const select = resultOf(choices, results);
    choices.pop();
    if (await inApp) return tell('answerComplete', { ...test, select });
    // Friends come here by the code on a shared result.
    main.replaceChildren(
      make('p', { className: 'step' }, '你的测试结果'),
      make('h1', {}, select.Text),
      make('a', { href: '/download' }, '下载Velquo，看看结果说了什么'),
    );
  }
  function back() {
    if (!choices.length) return tell('goBack');
    choices.pop();
    show();
  }
  // Android's app speaks to the document, others to the window.
  for (const listener of [window, document])
    listener.addEventListener('message', ({ data }) => {
      if (data === 'goBack' && main.isConnected) back();
    });
  show();
}
