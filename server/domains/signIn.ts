/*
 * Keeps the daily sign-in, whose reward grows over a week of days in a row. Each entry in
 * user.signIns holds its place in the week and what it paid. runningWeek finds the current run
 * from the last entry alone, signIn takes the next place from the run's length, and calendar lays
 * the run out as rows followed by the days to come. The older names with check-in return the same
 * data under other field names.
 */
import { signedIn } from '../rules/caller';
import { refuse } from '../rules/errors';
import { pay } from '../rules/points';
import { DAY, dateText, dayOf, startOfDay, timeText } from '../rules/time';
import type { Resolvers } from '../schema.gen';
import { nextId, type SignIn, type User } from '../state';

/**
 * The length of this list is also the length of the week, so adding an entry makes the week longer
 * in runningWeek and calendar too. Past the end it starts over: place 8 pays 10 again.
 */
const golds = [10, 20, 30, 40, 50, 60, 100];
/** What the day at this place of the week pays. */
export const signInReward = (place: number) => ({
  gold: golds[(place - 1) % golds.length],
  contribute: place >= 3 ? 1 : 0,
});

export const signInOfToday = ({ signIns }: User) => signIns.findLast(({ at }) => dayOf(at) === dayOf());

/** Days signed in the running week, which begins anew after its last day or a missed one. */
function runningWeek(user: User): SignIn[] {
  const last = user.signIns.at(-1);
  if (!last) return [];
  const passed = dayOf() - dayOf(last.at);
  // The last place tells how many entries belong to the run. Place 3 signed yesterday gives the
  // last three; place 7 gives all seven on the day itself and none the day after.
  return passed === 0 || (passed === 1 && last.place < golds.length) ? user.signIns.slice(-last.place) : [];
}

function calendar(user: User, days?: number | null) {
  const signed = runningWeek(user);
  // The calendar starts on the run's first day, or today if there is no run.
  const start = startOfDay(signed.length ? dayOf(signed[0].at) : dayOf());
  const rows = Array.from({ length: Math.min(days ?? golds.length, 100) }, (_, index) => {
    const date = dateText(start + index * DAY);
    // A run has no gaps, so its entry at an index belongs to the day at the same index.
    const record = signed[index];
    const reward = signInReward(index + 1);
    return {
      id: record?.id ?? null,
      year: Number(date.slice(0, 4)),
      date,
      created_at: record ? timeText(record.at) : null,
      signed: !!record,
      gold_reward: record?.gold_reward ?? reward.gold,
      contribute_reward: record?.contribute_reward ?? reward.contribute,
      reward_rate: record?.reward_rate ?? 1,
    };
  });
  return { today: !!signInOfToday(user), keep: signed.length, rows };
}

function signIn(user: User) {
  if (signInOfToday(user)) throw refuse('今天已经签到过了哦');
  // Stays within 1 to 7: a week filled yesterday counts as empty, and signing twice in a day was
  // refused above.
  const place = runningWeek(user).length + 1;
  const { gold, contribute } = signInReward(place);
  user.signIns.push({
    id: nextId(),
    at: Date.now(),
    place,
    gold_reward: gold,
    contribute_reward: contribute,
    reward_rate: 1,
  });
  pay(user, { gold, contribute }, '签到奖励');
  // The calendar is built after the push, so this row already shows the new entry.
  return calendar(user).rows[place - 1];
}

export const signIns: Resolvers = {
  Query: {
    signIns(_, { days }, caller) {
      const { today, keep, rows } = calendar(signedIn(caller), days);
      return { today_signed: today, keep_signin_days: keep, signs: rows };
    },
    checkIns(_, { days }, caller) {
      const { today, keep, rows } = calendar(signedIn(caller), days);
      const checks = rows.map(({ signed, ...row }) => ({ ...row, checked: signed, keep_checkin_days: keep }));
      return { today_checked: today, keep_checkin_days: keep, checks };
    },
  },
  Mutation: {
    createSignIn: (_, __, caller) => signIn(signedIn(caller)),
    createCheckIn(_, __, caller) {
      const user = signedIn(caller);
      // The spread is evaluated first, so the sign-in is done when the length is read, and today
      // is counted.
      return { ...signIn(user), checked: true, keep_checkin_days: runningWeek(user).length };
    },
  },
};
