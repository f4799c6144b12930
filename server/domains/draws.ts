/*
 * Runs a daily draw: users join for today, and settleDraws pays for the days gone by. An entry's
 * amount carries its state: null until drawn, 0 for a loss, otherwise the prize.
 */
import { oneself, signedIn } from '../rules/caller';
import { announceWinners, tellOfDraw } from '../rules/news';
import { EXCHANGE_RATE, pay } from '../rules/points';
import { shuffle } from '../rules/random';
import { DAY, dateText, dayOf, SECOND, startOfDay } from '../rules/time';
import type { Resolvers } from '../schema.gen';
import { db } from '../state';

const entriesOf = (day: number) => db.drawEntries.list((entry) => entry.day === day);

/** Draws each past day's winners: half of the entrants, one in twenty of them the great prize. */
export function settleDraws() {
  // Today is left out, as people may still join. Drawn entries have an amount, so a second run
  // pays nobody again, and days missed are made up.
  const open = db.drawEntries.list(({ amount, day }) => amount === null && day < dayOf());
  for (const day of new Set(open.map((entry) => entry.day))) {
    const entries = shuffle(open.filter((entry) => entry.day === day));
    entries.forEach((entry, place) => {
      // Of 5 entrants, places 0, 1 and 2 are below 2.5 and win; a lone entrant wins too.
      const wins = place < entries.length / 2;
      // Place 19 wins from 39 entrants up, so smaller draws have no great prize.
      entry.amount = wins ? (place % 20 === 19 ? 10 : 0.5) : 0;
      if (wins) pay(entry.user, { gold: entry.amount * EXCHANGE_RATE }, '抽奖奖励');
      tellOfDraw(entry.user, wins);
    });
    const winners = entries.filter(({ amount }) => amount).map(({ user }) => user);
    announceWinners(`${dateText(startOfDay(day))} 抽奖中奖名单`, winners, startOfDay(day + 1));
  }
}

export const draws: Resolvers = {
  Query: {
    luckyDrawInfo(_, __, { user }) {
      const entries = entriesOf(dayOf());
      return {
        countdown: Math.floor((startOfDay() + DAY - Date.now()) / SECOND),
        signUp: entries.some((entry) => entry.user === user),
        data: entries.map((entry) => ({ name: entry.user.name })),
      };
    },
    luckyUser(_, { user_id }, caller) {
      const user = oneself(caller, user_id);
      const entry = entriesOf(dayOf() - 1).find((one) => one.user === user);
      // Status 0 also stands for a draw not yet held; amount is then null.
      return entry ? { id: entry.id, status: entry.amount ? 1 : 0, amount: entry.amount } : null;
    },
  },
  Mutation: {
    joinLuckyDraw(_, __, caller) {
      const user = signedIn(caller);
      // Joining again on the same day gives back the first entry.
      const known = entriesOf(dayOf()).find((entry) => entry.user === user);
      const { id } = known ?? db.drawEntries.add({ user, day: dayOf(), amount: null });
      return { id, statusString: '已参与' };
    },
  },
};
