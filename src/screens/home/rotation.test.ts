/*
 * Follows the window's start from 0 through repeated presses, for counts above, at and below the
 * three that a card shows.
 */
import { nextOffset } from './rotation';

test.each([
  [7, [0, 3, 4, 0]],
  [6, [0, 3, 0]],
  [5, [0, 2, 0]],
  [4, [0, 1, 0]],
  [3, [0, 0]],
  [2, [0, 0]],
])('%i question banks turn round through full windows', (count, offsets) => {
  const shown = [0];
  while (shown.length < offsets.length) shown.push(nextOffset(shown[shown.length - 1], count));
  expect(shown).toEqual(offsets);
});
