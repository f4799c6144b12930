/** How many question banks a card shows. */
export const shownAtOnce = 3;

/** Where the next ones begin; the last window is always full, and the first comes after it. */
export function nextOffset(offset: number, count: number): number {
  const last = Math.max(0, count - shownAtOnce);
  return offset >= last ? 0 : Math.min(offset + shownAtOnce, last);
}
