const choices = ['radio', 'checkbox', 'switch', 'tab', 'menuitem'];

/** The space key chooses and ticks, as on any web page; the browser library gives it to buttons alone. */
export function chooseWithSpace(): void {
  document.addEventListener('keydown', (event) => {
    const { target, key } = event;
    if (key !== ' ' || !(target instanceof HTMLElement)) return;
    if (!choices.includes(target.getAttribute('role') ?? '')) return;
    event.preventDefault();
    if (!event.repeat) target.click();
  });
}
