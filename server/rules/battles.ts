import { isConnected, tellPlayer } from '../players';
import { type Battle, db, type Question, type User } from '../state';
import { address } from './caller';
import { refuse } from './errors';
import { shuffle } from './random';
import { hasBlocked } from './ties';
import { dayOf, SECOND, timeText } from './time';

type Origin = Parameters<typeof address>[1];

export const REWARD = 200;
const QUESTIONS = Number(process.env.BATTLE_QUESTIONS ?? 8);
/** Ten seconds to answer, and one to see the result. */
const QUESTION_TIME = 11 * SECOND;
/** How long a battle waits for a player whose phone is behind, or has lost its connection. */
export const PATIENCE = Number(process.env.BATTLE_PATIENCE ?? 10) * SECOND;

/** Short enough to be read in a hurry. */
const isQuick = ({ status, answer, image, video, gold, description, options }: Question) =>
  status === 1 &&
  answer.length === 1 &&
  !image &&
  !video &&
  gold >= 10 &&
  gold <= 30 &&
  description.length <= 30 &&
  options.length === 4 &&
  options.every((option) => option.length <= 14);

export const hasRobot = ({ players }: Battle) => players.length === 1;
export const rivalOf = ({ players }: Battle, user: User) => players.find((player) => player !== user);
export const worthOf = ({ questions }: Battle) => questions.reduce((sum, { gold }) => sum + gold, 0);
export const scoreOf = ({ scores }: Battle, user: User) => scores.get(user)?.score ?? 0;

/** When its questions are through. */
export const endOf = ({ startedAt, questions }: Battle) =>
  (startedAt ?? Number.POSITIVE_INFINITY) + questions.length * QUESTION_TIME;

/** Whether its result stands. */
export function isOver(battle: Battle) {
  if (battle.left || battle.finished.size === 2) return true;
  return Date.now() >= endOf(battle) + (hasRobot(battle) ? 0 : PATIENCE);
}

/** Null in a draw, and with the robot, whose score only the app knows. */
export function winnerOf(battle: Battle): User | null {
  const [one, other] = battle.players;
  if (!other) return null;
  if (battle.left) return rivalOf(battle, battle.left) ?? null;
  const lead = scoreOf(battle, one) - scoreOf(battle, other);
  return lead ? (lead > 0 ? one : other) : null;
}

const battlesOf = (user: User) => db.battles.list(({ players }) => players.includes(user));

/** The battle that a user is in the middle of. */
export const runningBattle = (user: User) =>
  battlesOf(user).findLast((battle) => !isOver(battle) && !battle.finished.has(user));

/** The battle that keeps a user from another one: his running one, or the one that he left until its time is over. */
export const blockingBattle = (user: User) =>
  battlesOf(user).find(
    (battle) =>
      battle.startedAt &&
      Date.now() < endOf(battle) &&
      (battle.left ? battle.left === user : !battle.finished.has(user)),
  );

export const battlesToday = (user: User) =>
  battlesOf(user).filter(
    (battle) => isOver(battle) && battle.left !== user && dayOf(battle.startedAt ?? 0) === dayOf(),
  ).length;
export const battlesWon = (user: User) =>
  battlesOf(user).filter((battle) => isOver(battle) && winnerOf(battle) === user).length;

const newBattle = (players: User[], startedAt: number | null) =>
  db.battles.add({
    players,
    questions: shuffle(db.questions.list(isQuick)).slice(0, QUESTIONS),
    scores: new Map(),
    startedAt,
    finished: new Set(),
    left: null,
    paid: new Set(),
  });

export const scoresOf = (battle: Battle) =>
  battle.players.map((player) => ({
    user_id: player.id,
    score: scoreOf(battle, player),
    submit_at: timeText(battle.scores.get(player)?.at ?? Date.now()),
  }));

const tellAll = ({ players }: Battle, ...message: [event: string, data?: (player: Origin) => unknown]) => {
  for (const player of players) tellPlayer(player, ...message);
};

const card = ({ id, name, gender, avatar }: User, player: Origin) => ({
  id,
  name,
  gender,
  avatar_url: avatar && address(avatar, player),
});

const announce = (battle: Battle, to: User) =>
  tellPlayer(to, 'game.new.game', (player) => {
    const [user, rival] = battle.players.map((one) => card(one, player));
    return { id: battle.id, reward: REWARD, user, rival };
  });

const announceEnd = (battle: Battle) =>
  tellAll(battle, `game.${battle.id}.over`, (player) => {
    const winner = winnerOf(battle);
    return {
      id: battle.id,
      status: -1,
      reward: REWARD,
      winner: winner && card(winner, player),
      data: { scores: scoresOf(battle) },
    };
  });

export function match(user: User, rival: User) {
  db.challengers.delete(user);
  db.challengers.delete(rival);
  const battle = newBattle([user, rival], Date.now());
  for (const player of battle.players) announce(battle, player);
  const wait = endOf(battle) + PATIENCE - Date.now();
  setTimeout(() => !battle.left && battle.finished.size < 2 && announceEnd(battle), wait).unref();
  return battle;
}

/** Who has waited longest for a rival like him. */
const waitingFor = (user: User) =>
  [...db.challengers].find(
    (one) => one !== user && isConnected(one) && !hasBlocked(one, user) && !hasBlocked(user, one),
  );

/** Looks for a rival: the one who has waited longest, or whoever comes next. */
export function challenge(user: User): Battle | null {
  if (db.challengers.has(user) || blockingBattle(user)) return null;
  const rival = waitingFor(user);
  if (rival) return match(rival, user);
  db.challengers.add(user);
  db.challenges.set(user, (db.challenges.get(user) ?? 0) + 1);
  return null;
}

/** False when he has a rival already. */
export function quitMatch(user: User) {
  db.challengers.delete(user);
  const battle = runningBattle(user);
  return !battle || hasRobot(battle);
}

export function matchRobot(user: User) {
  if (blockingBattle(user)) throw refuse('上一场游戏未结束，请稍后再试');
  db.challengers.delete(user);
  return newBattle([user], null);
}

/** Nobody waits for a player of the robot: he may lose his connection, and tell his score or ask for his reward late. */
export function comeBack(battle: Battle) {
  if (hasRobot(battle)) battle.left = null;
}

/** Takes a player's running total; what can't be one is ignored. */
export function submitScore(user: User, battle: Battle, score: number) {
  comeBack(battle);
  const isPossible = Number.isInteger(score) && score >= scoreOf(battle, user) && score <= worthOf(battle);
  const isLate = hasRobot(battle) ? battle.paid.has(user) : battle.finished.has(user) || isOver(battle);
  if (!isPossible || isLate) return;
  battle.scores.set(user, { score, at: Date.now() });
  tellAll(battle, `game.${battle.id}.scores`, () => scoresOf(battle));
}

export function finish(user: User, battle: Battle) {
  const wasOver = isOver(battle);
  battle.finished.add(user);
  if (!wasOver && isOver(battle)) announceEnd(battle);
}

/** Goes away: from the queue, and from a battle, which that ends before its time. */
export function leave(user: User) {
  db.challengers.delete(user);
  const battle = battlesOf(user).at(-1);
  if (!battle?.startedAt || battle.left === user || battle.finished.has(user)) return;
  if (isOver(battle) || Date.now() >= endOf(battle)) return finish(user, battle);
  battle.left = user;
  const rival = rivalOf(battle, user);
  if (!rival) return;
  tellPlayer(rival, `game.${battle.id}.leave`);
  announceEnd(battle);
}

/** Tells a player who is back what he may have missed. */
export function catchUp(user: User) {
  // Nobody could meet him while he was away.
  const waiting = db.challengers.has(user) && waitingFor(user);
  if (waiting) return void match(waiting, user);
  const battle = battlesOf(user).at(-1);
  if (!battle || hasRobot(battle) || battle.left === user || battle.finished.has(user)) return;
  if (Date.now() >= endOf(battle)) return;
  announce(battle, user);
  tellPlayer(user, `game.${battle.id}.scores`, () => scoresOf(battle));
  if (battle.left) tellPlayer(user, `game.${battle.id}.leave`);
}

/** Winners are paid twice their score, losers a consolation. */
export function rewardOf(battle: Battle, user: User) {
  const score = scoreOf(battle, user);
  const winner = winnerOf(battle);
  if (winner === user) return Math.min(200, Math.max(20, 2 * score));
  return winner ? 10 : Math.min(200, Math.max(10, score));
}
