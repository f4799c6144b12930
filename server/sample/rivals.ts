import { challenge, finish, leave, match, runningBattle, submitScore } from '../rules/battles';
import { shuffle } from '../rules/random';
import { hasBlocked } from '../rules/ties';
import { SECOND } from '../rules/time';
import { type Battle, db, type User } from '../state';

const after = (seconds: number, run: () => void) => void setTimeout(run, seconds * SECOND).unref();

/** Plays as somebody at another phone would, to the end or until he goes after a number of questions. */
function play(rival: User, battle: Battle, leavesAfter = Number.POSITIVE_INFINITY) {
  let total = 0;
  for (const [i, { gold }] of battle.questions.entries())
    after(i * 11 + 5, () => {
      if (Math.random() < 0.6) total += gold;
      submitScore(rival, battle, total);
    });
  const { length } = battle.questions;
  if (leavesAfter < length) after(leavesAfter * 11, () => leave(rival));
  else after(length * 11, () => finish(rival, battle));
}

/** With nobody else about, a user's first search meets no one, the second a rival who stays, the fourth one who leaves. */
function sendRival(user: User) {
  const search = db.challenges.get(user) ?? 0;
  if (search % 2) return;
  after(3, () => {
    if (!db.challengers.has(user) || db.challenges.get(user) !== search) return;
    // Nobody plays for a person: only for people of the sample content who never sign in.
    const people = new Set(db.tokens.values());
    const free = db.users.list(
      (one) => !one.phone && !people.has(one) && !runningBattle(one) && !hasBlocked(user, one),
    );
    const [rival] = shuffle(free.filter(({ avatar }) => avatar));
    const battle = match(user, rival);
    play(rival, battle, search % 4 ? undefined : Math.min(3, battle.questions.length - 1));
  });
}

/** Looks for a rival for a user. */
export function findRival(user: User) {
  const battle = challenge(user);
  if (!battle && db.challengers.has(user)) sendRival(user);
  return battle;
}
