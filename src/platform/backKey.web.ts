const handlers: Array<() => boolean> = [];
const spare = 'spare';

// The browser's own button is the back key: it takes a spare entry, which is put back when somebody took the press.
if (history.state !== spare) history.pushState(spare, '');
window.addEventListener('popstate', () => {
  if (handlers.findLast((handler) => handler())) history.pushState(spare, '');
  else history.back();
});

export function onBackKey(handler: () => boolean): () => void {
  handlers.push(handler);
  return () => {
    const i = handlers.lastIndexOf(handler);
    if (i >= 0) handlers.splice(i, 1);
  };
}
/** A page can't close itself. */
export const exitApp = (): void => {};
