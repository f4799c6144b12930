/** Tells the app something. The app puts its own `postMessage` in place at any time. */
export const tell = (name, data) => window.postMessage(JSON.stringify({ name, data }));

/** What the app hands over after loading the page: nothing outside the app. */
export const fromApp = () =>
  Promise.race([window.received, new Promise((resolve) => setTimeout(() => resolve({}), 1500))]);

/** `make('button', { onclick }, '参与抽奖')` */
export function make(tag, properties = {}, ...children) {
  const element = Object.assign(document.createElement(tag), properties);
  element.append(...children);
  return element;
}
