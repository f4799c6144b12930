/** Tells the app something. The app puts its own `postMessage` in place at any time. */
export const tell = (name, data) => window.postMessage(JSON.stringify({ name, data }));

const within = (promise, otherwise) =>
  Promise.race([promise, new Promise((resolve) => setTimeout(() => resolve(otherwise), 1500))]);

/** What the app hands over after loading the page: nothing outside the app. */
export const fromApp = () => within(window.received, {});

export const isInApp = () =>
  within(
    window.received.then(() => true),
    false,
  );

/** `make('button', { onclick }, '参与抽奖')` */
export function make(tag, properties = {}, ...children) {
  const element = Object.assign(document.createElement(tag), properties);
  element.append(...children);
  return element;
}
