/*
 * Answers API requests about quiz battles and passes the players' moves on to the battle rules.
 * Resolvers given a battle id go through ownBattle, which asks for a signed-in user who plays in
 * that battle. The battle object is the shared state: its clock starts with the first fetch of its
 * questions, and the Game fields work out status, winner and scores from it when asked.
 */
import { isConnected } from '../players';
import {
  blockingBattle,
  comeBack,
  endOf,
  finish,
  hasRobot,
  isOver,
  leave,
  matchRobot,
  quitMatch,
  REWARD,
  rewardOf,
  rivalOf,
  scoresOf,
  submitScore,
  winnerOf,
} from '../rules/battles';
import { type Caller, oneself, signedIn } from '../rules/caller';
import { refuse } from '../rules/errors';
import { pay } from '../rules/points';
import { timeText } from '../rules/time';
import { findRival } from '../sample/rivals';
import type { Resolvers } from '../schema.gen';
import { type Battle, db, type User } from '../state';

/**
 * The battle id picks the name, so it stays the same between requests without being stored.
 * Changing the order or length here renames the robots of existing battles.
 */
const robots = ['智多星', '题海拾贝', '一题千金', '小诸葛', '百晓生', '学富五车'];

/**
 * An unknown id and a battle of others are refused alike: the optional chain gives undefined for
 * the first and false for the second, and both fail the test.
 */
function ownBattle(caller: Caller, id: number): [User, Battle] {
  const user = signedIn(caller);
  const battle = db.battles.get(id);
  if (!battle?.players.includes(user)) throw refuse('这不是您的对战');
  return [user, battle];
}

/** The robot passes for a user, under an id that none has. */
const robotOf = ({ id, players: [user] }: Battle): User => ({
  ...user,
  id: 1_000_000_000 + id,
  name: robots[id % robots.length],
  gender: id % 2,
  avatar: null,
});

const onlineStatus = (user: User) => (isConnected(user) ? 'ONLINE_STATUS' : 'OFFLINE_STATUS');

export const battles: Resolvers = {
  Query: {
    game: (_, { id }, caller) => ownBattle(caller, id)[1],
    gameQuestions(_, { game_id }, caller) {
      const [, battle] = ownBattle(caller, game_id);
      // Whichever player asks first starts the clock; a later fetch keeps that start.
      battle.startedAt ??= Date.now();
      return battle.questions;
    },
    userGame(_, { user_id }, caller) {
      const user = oneself(caller, user_id);
      const battle = blockingBattle(user);
      const now = timeText(Date.now());
      if (!battle) return { user, online_status: onlineStatus(user), online_at: now, in_game: null };
      const in_game = {
        surplus_ms: endOf(battle) - Date.now(),
        created_at: timeText(battle.startedAt ?? 0),
        end_at: timeText(endOf(battle)),
      };
      return { user, online_status: 'PLAYING_STATUS', online_at: now, in_game };
    },
  },
  Mutation: {
    matchGame(_, __, caller) {
      const user = signedIn(caller);
      const game = findRival(user);
      return game && { user: rivalOf(game, user), game };
    },
    matchRobot: (_, __, caller) => matchRobot(signedIn(caller)),
    quitMatch: (_, __, caller) => quitMatch(signedIn(caller)),
    offlineGame(_, __, caller) {
      const user = signedIn(caller);
      quitMatch(user);
      return { id: user.id, online_at: timeText(Date.now()), online_status: onlineStatus(user) };
    },
    leaveGame(_, { game_id, user_id }, caller) {
      oneself(caller, user_id);
      const [user, battle] = ownBattle(caller, game_id);
      leave(user);
      return battle;
    },
    receiveGameScore(_, { game_id, score, user_id }, caller) {
      oneself(caller, user_id);
      const [user, battle] = ownBattle(caller, game_id);
      submitScore(user, battle, score);
      return battle;
    },
    endGame(_, { game_id }, caller) {
      const [user, battle] = ownBattle(caller, game_id);
      finish(user, battle);
      return battle;
    },
    gameReward(_, { game_id, user_id }, caller) {
      oneself(caller, user_id);
      const [user, battle] = ownBattle(caller, game_id);
      // Comes before left and isOver are read, so the refusals below go by the state it leaves.
      comeBack(battle);
      if (battle.left === user) throw refuse('中途离场，没有奖励');
      if (!isOver(battle)) throw refuse('对战还没有结束哦');
      if (battle.paid.has(user)) throw refuse('奖励已经领取过了');
      // Noted before paying and per player: both may claim once, and a failing pay does not reopen
      // the claim.
      battle.paid.add(user);
      return pay(user, { gold: rewardOf(battle, user) }, '答题PK奖励');
    },
  },
  Game: {
    status: (battle) => (isOver(battle) ? 'END' : 'PLAYING'),
    reward: () => REWARD,
    winner: (battle) => (isOver(battle) ? winnerOf(battle) : null),
    data: (battle) => ({ scores: scoresOf(battle) }),
    end_at: (battle) => (battle.startedAt ? timeText(endOf(battle)) : null),
    robot_odds: (battle) => (hasRobot(battle) ? 0.4 : null),
    // Battle 7 gives id 1000000007, the second robot name and gender 1 on each request; the rest,
    // save the empty avatar, is copied from the first player.
    rival: (battle) => (hasRobot(battle) ? robotOf(battle) : null),
  },
};
