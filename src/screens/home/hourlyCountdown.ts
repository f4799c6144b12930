import { moment } from '#/helpers/format';

const hour = 3600;
/** The reward is offered until only this many seconds of the hour are left. */
const offered = 51 * 60;

/** Whole seconds to the next full-hour reward, of which `next` is one; both times in ms. */
export function secondsToReward(next: number, now: number): number {
  const left = Math.ceil((next - now) / 1000) % hour;
  return left > 0 ? left : left + hour;
}

/** What the entry to the reward says. `received` is until when the last reward counts as this hour's. */
export function hourlyLabel(next: number | undefined, received: number, now: number): string {
  if (next === undefined) return '领取';
  const left = secondsToReward(next, now);
  return left >= offered && now >= received ? '领取' : moment(left);
}
