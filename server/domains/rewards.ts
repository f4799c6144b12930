/*
 * Pays the rewards that users claim. claim() takes the entry for a reason from the rewards table,
 * runs its check, notes the time in user.claims and then pays. A check throws if nothing is due,
 * which stops the claim before anything is noted or paid. Some checks also use up what they
 * reward, by way of counters on the user or the rate of today's sign-in. The hourly reward stands
 * outside the table and keeps its own key in user.claims.
 */
import { type Caller, oneself, signedIn } from '../rules/caller';
import { refuse } from '../rules/errors';
import { page } from '../rules/paging';
import { pay, type Reward } from '../rules/points';
import { HOUR, SECOND, timeAgo, timeText } from '../rules/time';
import type { Resolvers, RewardEnum } from '../schema.gen';
import { nextId, type User } from '../state';
import { signInOfToday } from './signIn';

const time = (at: number) => ({ time: timeText(at), time_unix: Math.floor(at / SECOND) });
/**
 * The next full hour, always later than now: 14:20 gives 15:00, and so does 14:00 sharp.
 */
const nextHour = () => (Math.floor(Date.now() / HOUR) + 1) * HOUR;

const ANSWERS_FOR_VIDEO = 5;

/** Five answers since the last such claim. Returns what they paid. */
function takeAnswers(user: User) {
  // With 12 answers, of which 8 were counted at the last claim, only 4 are new and the claim is
  // refused; the 13th makes it pass.
  if (user.answers.length - user.rewardedAnswers < ANSWERS_FOR_VIDEO) throw refuse('再答几题才能领取哦');
  // Moves up to the full count, so answers beyond five are not saved for another claim: after 9
  // new ones the next claim needs 5 more.
  user.rewardedAnswers = user.answers.length;
  // Adds up the gold noted on the last five answers, where wrong or unpaid ones count 0.
  return user.answers.slice(-ANSWERS_FOR_VIDEO).reduce((sum, { gold }) => sum + gold, 0);
}

function doubleSignIn(user: User): Reward {
  const today = signInOfToday(user);
  if (!today) throw refuse('请先签到');
  if (today.reward_rate > 1) throw refuse('今天的签到奖励已经翻倍了');
  // The rate doubles as the mark that the day is used up, which the test above looks for.
  today.reward_rate = 2;
  // The sign-in itself has already paid once, so paying the same amounts again makes it double.
  return { gold: today.gold_reward, contribute: today.contribute_reward };
}

function once(user: User, reason: RewardEnum, reward: Reward) {
  // Only looks at the claims; claim() makes the entry after this has passed.
  if (user.claims.has(reason)) throw refuse('奖励已经领取过了');
  return reward;
}

/** Each vote on a question earns one of these. */
function takeVote(user: User, contribute: number): Reward {
  if (!user.unrewardedVotes) throw refuse('请先审题');
  // Watching and clicking draw on the same counter, so one vote pays for one of the two, not both.
  user.unrewardedVotes--;
  return { gold: 6, contribute };
}

const forVideo = () => ({ gold: 20, ticket: 5 });
const forFeedAd = () => ({ contribute: 2 });

/** Checks whether the user may have a reward and tells what it is. */
const rewards: { [reason in RewardEnum]: [reason: string, claim: (user: User) => Reward] } = {
  VIDEO_PLAY_REWARD: ['看视频奖励', forVideo],
  WATCH_REWARD_VIDEO: ['看视频奖励', forVideo],
  SIGNIN_VIDEO_REWARD: ['签到看视频奖励', forVideo],
  DOUBLE_SIGNIN_REWARD: ['签到翻倍奖励', doubleSignIn],
  SUCCESS_ANSWER_VIDEO_REWARD: ['答题看视频奖励', (user) => ({ gold: takeAnswers(user), ticket: 5 })],
  FAIL_ANSWER_VIDEO_REWARD: [
    '答题看视频奖励',
    (user) => {
      // Called for its check and to use up the answers; the sum is dropped because this reward is
      // a fixed 10 gold.
      takeAnswers(user);
      return { gold: 10, ticket: 5 };
    },
  ],
  AUDIT_REWAERD_VIDEO_WATCH: ['审题看视频奖励', (user) => takeVote(user, 1)],
  AUDIT_REWAERD_VIDEO_CLICK: ['审题看视频奖励', (user) => takeVote(user, 2)],
  DRAW_FEED_ADVIDEO_REWARD: ['看广告奖励', forFeedAd],
  CLICK_DRAW_FEED: ['看广告奖励', forFeedAd],
  NEW_USER_REWARD: ['新人红包', (user) => once(user, 'NEW_USER_REWARD', { gold: 180 })],
  NEW_YEAR_REWARD: ['新年红包', (user) => once(user, 'NEW_YEAR_REWARD', { gold: 88 })],
};

function claim(caller: Caller, reason: RewardEnum) {
  const user = signedIn(caller);
  const [remark, check] = rewards[reason];
  // The check must come before the entry in claims, or once() would find that entry and refuse the
  // first claim.
  const reward = check(user);
  user.claims.set(reason, Date.now());
  return pay(user, reward, remark);
}

function clickAd(_: unknown, __: unknown, caller: Caller) {
  const { contribute } = claim(caller, 'CLICK_DRAW_FEED');
  // The id is made for this reply alone; nothing is stored under it here.
  return { id: nextId(), created_at: timeText(Date.now()), amount: contribute, message: '奖励领取成功' };
}

export const rewardClaims: Resolvers = {
  Query: {
    SystemConfig: () => ({
      ...time(Date.now()),
      next_time_hour_reward: time(nextHour()),
      modules: { game: { status: 1, ticket_loss: 3, gold_loss: 50, match_time_ms: 7000 } },
    }),
    // A reversed copy, so the user's own list keeps its order.
    golds: (_, { user_id, orderBy: __, ...paging }, caller) =>
      page(oneself(caller, user_id).golds.toReversed(), paging),
    hasReward: (_, { user_id, remark }, caller) => oneself(caller, user_id).claims.has(remark),
    hasNewUserReward: (_, { user_id }, caller) => !oneself(caller, user_id).claims.has('NEW_USER_REWARD'),
  },
  Mutation: {
    timeReward(_, __, caller) {
      const user = signedIn(caller);
      // nextHour() - HOUR is the start of the current hour. A claim at 14:20 blocks others until
      // 15:00, and one at 15:01 passes although less than an hour has gone by.
      if ((user.claims.get('HOUR_REWARD') ?? 0) >= nextHour() - HOUR) throw refuse('还没到整点哦');
      user.claims.set('HOUR_REWARD', Date.now());
      const { gold, ticket, contribute } = pay(user, { gold: 30, ticket: 5 }, '整点奖励');
      return { gold_reward: gold, ticket_reward: ticket, contribute_reward: contribute };
    },
    reward(_, { reason }, caller) {
      // Without this, a signed-out caller who gives no reason would hear about the reason first.
      signedIn(caller);
      if (!reason) throw refuse('参数错误');
      return claim(caller, reason);
    },
    videoPlayReward: (_, __, caller) => claim(caller, 'VIDEO_PLAY_REWARD'),
    // The reply is a plain yes, so the payment is turned into true; a refusal throws before that.
    newUserReword: (_, __, caller) => !!claim(caller, 'NEW_USER_REWARD'),
    clickAD: clickAd,
    clickFeedAD2: clickAd,
  },
  User: {
    contributes: (user, paging, caller) =>
      page(caller.user === user ? user.contributes.toReversed() : [], paging),
  },
  GoldRecord: { created_at: ({ at }) => timeText(at), time_ago: ({ at }) => timeAgo(at) },
  ContributeRecord: { time: ({ at }) => timeText(at), type: ({ amount }) => (amount < 0 ? '支出' : '收入') },
};
