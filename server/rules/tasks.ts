/*
 * The table of tasks and their rewards, with the counters that some tasks are measured by.
 * Progress is not stored per task: where a task has `reached`, it is worked out on demand from the
 * user's answers, withdrawals, questions, battles or `doings`. Those `doings` are fed by
 * `countDoing`, which keeps one count with its day for each kind of doing, so a new day starts
 * from nothing without any reset.
 */
import { type Doing, db, type User } from '../state';
import { battlesToday } from './battles';
import { answersToday } from './figures';
import type { Reward } from './points';
import { dayOf, startOfDay } from './time';

export type Task = {
  id: number;
  kind: string;
  group: '新人任务' | '每日任务' | '贡献任务' | '成长任务' | '自定义任务';
  icon: string;
  description: string;
  details?: string;
  /**
   * What a claim pays, in the shape that `pay` takes; an empty object pays nothing.
   */
  reward: Reward;
  /** What a claim pays after a click on the video's ad. */
  high?: Reward;
  /** How far the user has come, from 0 to 1, where it follows from what he does. */
  reached?: (user: User) => number;
  progress?: (user: User) => string;
};

/**
 * The ids that other code can refer to by name; the table below uses the same constants, so the
 * two can't drift apart.
 */
export const VIDEO_TASK = 5;
export const DAILY_ANSWERS_TASK = 4;
export const REVIEW_TASK = 17;
const EPIDEMIC_CATEGORY = 140;

/**
 * A count from an earlier day reads as 0. Three shares yesterday still stand in `doings`, but
 * their day differs from `dayOf()`.
 */
const doneToday = (user: User, doing: Doing) => {
  const done = user.doings[doing];
  return done?.day === dayOf() ? done.count : 0;
};

/** Notes something that a task asks for. */
export function countDoing(user: User, doing: Doing, times = 1) {
  // The old count is read before the record is replaced. A stale one reads as 0, so the first
  // doing of a day stores 1 and not yesterday's total plus 1.
  user.doings[doing] = { day: dayOf(), count: doneToday(user, doing) + times };
}

/**
 * With `since` at 0 the whole history counts; `startOfDay()` narrows it to today.
 */
const withdrawals = (user: User, since = 0) =>
  db.withdrawals.list((one) => one.user === user && one.at >= since).length;
const epidemicAnswers = (user: User) =>
  answersToday(user).filter(({ question }) => question.category.id === EPIDEMIC_CATEGORY).length;
/**
 * Stops the text at the goal: 13 answers show as 10/10.
 */
const upTo10 = (count: number) => `${Math.min(count, 10)}/10`;

/**
 * Shared by the listed video task and the draw's video, which add their own ids. `as const` keeps
 * the group a literal type; as a plain string it would not fit `Task`.
 */
const rewardVideo = {
  kind: '看激励视频',
  group: '每日任务' as const,
  icon: 'task/ic_task_reward_video.png',
  description: '看完一段视频就有奖励',
  reward: { gold: 10, ticket: 10 },
  high: { gold: 20, ticket: 10, contribute: 2 },
};
/**
 * No `reached` here: nothing in the user's records tells whether the other app was opened.
 */
const tryOut = (id: number, kind: string, icon: string, description: string): Task => ({
  id,
  kind,
  group: '自定义任务',
  icon,
  description,
  reward: { gold: 180 },
});

/**
 * Ids are keys of `user.tasks`, so a changed id would part a task from what users have already
 * claimed. 16 is left out because `drawVideo` has it.
 */
export const tasks: Task[] = [
  {
    id: 1,
    kind: '完善个人资料',
    group: '新人任务',
    icon: 'task/ic_task_profile.png',
    description: '填写签名和生日',
    reward: { gold: 20 },
    // Each filled field is worth half: a signature without a birthday gives 0.5, both give 1.
    reached: ({ introduction, birthday }) => (introduction ? 0.5 : 0) + (birthday ? 0.5 : 0),
  },
  {
    id: 2,
    kind: '新手答题',
    group: '新人任务',
    icon: 'task/ic_task_new_user_answer.png',
    description: '答满10题即可提现',
    reward: { gold: 50 },
    // Not capped, unlike the text beside it: 5 answers give 0.5, and 25 give 2.5.
    reached: ({ answers }) => answers.length / 10,
    progress: ({ answers }) => upTo10(answers.length),
  },
  {
    id: 3,
    kind: '首次提现奖励',
    group: '新人任务',
    icon: 'task/ic_task_first_withdraw.png',
    description: '完成第一次提现',
    reward: { gold: 50 },
    reached: (user) => withdrawals(user),
  },
  {
    id: DAILY_ANSWERS_TASK,
    kind: '每日答题任务(聚合)',
    group: '每日任务',
    icon: 'task/ic_task_daily_answer.png',
    description: '每天答题，答得越多奖励越多',
    details: '每天答满1题、50题、100题和300题时，都可以领取一次奖励。任务在每天0点重新开始。',
    reward: { gold: 10, contribute: 10 },
  },
  {
    id: VIDEO_TASK,
    ...rewardVideo,
    details: '每隔3分钟可以看一次，每天最多20次。点击视频里的广告可以得到更多奖励。',
  },
  {
    id: 6,
    kind: '每日分享',
    group: '每日任务',
    icon: 'task/ic_task_daily_share.png',
    description: '把有趣的视频或题目分享给好友',
    reward: { gold: 10 },
    reached: (user) => doneToday(user, 'share'),
  },
  {
    id: 7,
    kind: '刷视频',
    group: '每日任务',
    icon: 'task/ic_task_watch_video.png',
    description: '看10个学习视频',
    reward: { gold: 10, ticket: 5 },
    reached: (user) => doneToday(user, 'watchPost') / 10,
    progress: (user) => upTo10(doneToday(user, 'watchPost')),
  },
  {
    id: 8,
    kind: '答题PK',
    group: '每日任务',
    icon: 'task/ic_task_battle.png',
    description: '完成一场答题PK',
    reward: { gold: 20 },
    reached: battlesToday,
  },
  {
    id: 9,
    kind: '天天提现',
    group: '每日任务',
    icon: 'task/ic_task_daily_withdraw.png',
    description: '每天提现一次',
    reward: { gold: 10 },
    reached: (user) => withdrawals(user, startOfDay()),
  },
  {
    id: 10,
    kind: '晒收入',
    group: '每日任务',
    icon: 'task/ic_task_share_income.png',
    description: '把你的收入晒给好友看',
    reward: { gold: 10, contribute: 5 },
    reached: (user) => doneToday(user, 'shareIncome'),
  },
  {
    id: 11,
    kind: '新冠答题数',
    group: '每日任务',
    icon: 'task/ic_task_epidemic_answer.png',
    description: '答10道防疫题目',
    reward: { gold: 20 },
    reached: (user) => epidemicAnswers(user) / 10,
    progress: (user) => upTo10(epidemicAnswers(user)),
  },
  {
    id: 12,
    kind: '在线出题',
    group: '贡献任务',
    icon: 'task/ic_task_contribute.png',
    description: '出一道有意思的题目',
    details: '题目要有清楚的题干和唯一正确的答案，配上解析更容易通过审核。',
    reward: { contribute: 30 },
    // Counts what was written today whatever its status, so a question still under review is
    // enough.
    reached: (user) => db.questions.list((one) => one.user === user && one.createdAt >= startOfDay()).length,
  },
  {
    id: 13,
    kind: '抖音采集',
    group: '贡献任务',
    icon: 'task/ic_task_spider.png',
    description: '采集一个有知识的短视频',
    reward: { contribute: 10 },
    reached: (user) => doneToday(user, 'import'),
  },
  {
    id: 14,
    kind: '邀请有奖',
    group: '成长任务',
    icon: 'task/ic_task_invite.png',
    description: '邀请好友一起答题赚钱',
    reward: {},
  },
  {
    id: 15,
    kind: '高额提现抽奖',
    group: '成长任务',
    icon: 'task/ic_task_luckdraw.png',
    description: '每晚抽奖，最高10元',
    reward: {},
  },
  {
    id: REVIEW_TASK,
    kind: '应用好评',
    group: '成长任务',
    icon: 'task/ic_task_app_review.png',
    description: '在应用商店写下好评并截图',
    details: '在应用商店写下15字以上的好评，截图后提交。工作人员审核通过后即可领取奖励。',
    reward: { gold: 100 },
  },
  tryOut(18, '试玩Kelvo', 'ic_kelvo.png', '下载并打开Kelvo'),
  tryOut(19, '引流Medrin', 'task/ic_task_medrin.png', '下载并打开Medrin'),
  tryOut(20, '引流Vistrel', 'task/ic_task_vistrel.png', '下载并打开Vistrel'),
  tryOut(21, '试玩Levrun', 'task/ic_task_levrun.png', '下载并打开Levrun'),
  tryOut(22, '试玩Tessaly', 'task/ic_task_tessaly.png', '下载并打开Tessaly'),
];
/** The video of the draw's page isn't listed, and has no wait. */
export const drawVideo: Task = { id: 16, ...rewardVideo };
