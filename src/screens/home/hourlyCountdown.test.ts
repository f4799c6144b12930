/*
 * Checks the label of the hourly reward on both sides of the moments where it changes.
 */
import { hourlyLabel } from './hourlyCountdown';

const minute = 60_000;
const next = 1000 * minute;

// Columns: known reward time, end of the last claim, now. In the last row now is 7800 seconds past
// the known time; the remainder of -600 plus 3600 gives 3000, or 50:00.
test.each([
  ['before the server has told its time', undefined, 0, 0, '领取'],
  ['at the full hour', next, 0, next - 60 * minute, '领取'],
  ['while 51 whole minutes are left', next, 0, next - 51 * minute, '领取'],
  ['a second later', next, 0, next - 51 * minute + 1000, '50:59'],
  ['after this hour’s claim', next, next, next - 55 * minute, '55:00'],
  ['in the last second', next, next, next - 900, '00:01'],
  ['at the next full hour', next, next, next, '领取'],
  ['hours later, without having asked again', next, next, next + 130 * minute, '50:00'],
])('%s', (_, known, received, now, label) => {
  expect(hourlyLabel(known, received, now)).toBe(label);
});
