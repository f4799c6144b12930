import { address, type Caller, oneself, signedIn } from '../caller';
import { badArguments, gone, refuse } from '../errors';
import { savePicture } from '../pictures';
import { pay, type Reward } from '../points';
import type { Resolvers, SharedType, TaskRecord } from '../schema.gen';
import { type Doing, db, nextId, type TargetType, type TaskMark, type User } from '../state';
import { checkTarget } from '../targets';
import { dayOf, MINUTE, SECOND, startOfDay } from '../time';

const NOT_STARTED = 0;
const UNDER_WAY = 1;
const CLAIMABLE = 2;
const CLAIMED = 3;

type Task = {
  id: number;
  kind: string;
  group: '新人任务' | '每日任务' | '贡献任务' | '成长任务' | '自定义任务';
  icon: string;
  description: string;
  details?: string;
  reward: Reward;
  /** What a claim pays after a click on the video's ad. */
  high?: Reward;
  /** How far the user has come, from 0 to 1, where it follows from what he does. */
  reached?: (user: User) => number;
  progress?: (user: User) => string;
};

const VIDEO_TASK = 5;
const DRAW_VIDEO_TASK = 16;
const DAILY_ANSWERS_TASK = 4;
const REVIEW_TASK = 17;
const VIDEO_WAIT = 3 * MINUTE;
const VIDEOS_A_DAY = 20;
const REVIEW_TIME = MINUTE;
const DAILY_ANSWERS = [1, 50, 100, 300];
const EPIDEMIC_CATEGORY = 140;

const isToday = ({ at }: { at: number }) => at >= startOfDay();
const answersToday = (user: User) => user.answers.filter(isToday);
const withdrawals = (user: User) => db.withdrawals.list((one) => one.user === user);

const doneToday = (user: User, doing: Doing) => {
  const done = user.doings[doing];
  return done?.day === dayOf() ? done.count : 0;
};

/** Notes something that a task asks for. */
export function countDoing(user: User, doing: Doing, times = 1) {
  user.doings[doing] = { day: dayOf(), count: doneToday(user, doing) + times };
}

const video = {
  kind: '看激励视频',
  group: '每日任务' as const,
  icon: 'reward_video',
  description: '看完一段视频就有奖励',
  reward: { gold: 10, ticket: 10 },
  high: { gold: 20, ticket: 10, contribute: 2 },
};
const tryOut = (id: number, kind: string, icon: string, description: string): Task => ({
  id,
  kind,
  group: '自定义任务',
  icon,
  description,
  reward: { gold: 180 },
});

const tasks: Task[] = [
  {
    id: 1,
    kind: '完善个人资料',
    group: '新人任务',
    icon: 'profile',
    description: '填写签名和生日',
    reward: { gold: 20 },
    reached: ({ introduction, birthday }) => (introduction ? 0.5 : 0) + (birthday ? 0.5 : 0),
  },
  {
    id: 2,
    kind: '新手答题',
    group: '新人任务',
    icon: 'new_user_answer',
    description: '答满10题即可提现',
    reward: { gold: 50 },
    reached: ({ answers }) => answers.length / 10,
    progress: ({ answers }) => `${Math.min(answers.length, 10)}/10`,
  },
  {
    id: 3,
    kind: '首次提现奖励',
    group: '新人任务',
    icon: 'first_withdraw',
    description: '完成第一次提现',
    reward: { gold: 50 },
    reached: (user) => withdrawals(user).length,
  },
  {
    id: DAILY_ANSWERS_TASK,
    kind: '每日答题任务(聚合)',
    group: '每日任务',
    icon: 'daily_answer',
    description: '每天答题，答得越多奖励越多',
    details: '每天答满1题、50题、100题和300题时，都可以领取一次奖励。任务在每天0点重新开始。',
    reward: { gold: 10, contribute: 10 },
  },
  {
    id: VIDEO_TASK,
    ...video,
    details: '每隔3分钟可以看一次，每天最多20次。点击视频里的广告可以得到更多奖励。',
  },
  {
    id: 6,
    kind: '每日分享',
    group: '每日任务',
    icon: 'daily_share',
    description: '把有趣的视频或题目分享给好友',
    reward: { gold: 10 },
    reached: (user) => doneToday(user, 'share'),
  },
  {
    id: 7,
    kind: '刷视频',
    group: '每日任务',
    icon: 'watch_video',
    description: '看10个学习视频',
    reward: { gold: 10, ticket: 5 },
    reached: (user) => doneToday(user, 'watchPost') / 10,
    progress: (user) => `${Math.min(doneToday(user, 'watchPost'), 10)}/10`,
  },
  {
    id: 8,
    kind: '答题PK',
    group: '每日任务',
    icon: 'battle',
    description: '完成一场答题PK',
    reward: { gold: 20 },
    reached: (user) => doneToday(user, 'battle'),
  },
  {
    id: 9,
    kind: '天天提现',
    group: '每日任务',
    icon: 'daily_withdraw',
    description: '每天提现一次',
    reward: { gold: 10 },
    reached: (user) => withdrawals(user).filter(isToday).length,
  },
  {
    id: 10,
    kind: '晒收入',
    group: '每日任务',
    icon: 'share_income',
    description: '把你的收入晒给好友看',
    reward: { gold: 10, contribute: 5 },
    reached: (user) => doneToday(user, 'shareIncome'),
  },
  {
    id: 11,
    kind: '新冠答题数',
    group: '每日任务',
    icon: 'epidemic_answer',
    description: '答10道防疫题目',
    reward: { gold: 20 },
    reached: (user) => epidemicAnswers(user) / 10,
    progress: (user) => `${Math.min(epidemicAnswers(user), 10)}/10`,
  },
  {
    id: 12,
    kind: '在线出题',
    group: '贡献任务',
    icon: 'contribute',
    description: '出一道有意思的题目',
    details: '题目要有清楚的题干和唯一正确的答案，配上解析更容易通过审核。',
    reward: { contribute: 30 },
    reached: (user) => db.questions.list((one) => one.user === user && one.createdAt >= startOfDay()).length,
  },
  {
    id: 13,
    kind: '抖音采集',
    group: '贡献任务',
    icon: 'spider',
    description: '采集一个有知识的短视频',
    reward: { contribute: 10 },
    reached: (user) => doneToday(user, 'import'),
  },
  {
    id: 14,
    kind: '邀请有奖',
    group: '成长任务',
    icon: 'invite',
    description: '邀请好友一起答题赚钱',
    reward: {},
  },
  {
    id: 15,
    kind: '高额提现抽奖',
    group: '成长任务',
    icon: 'luckdraw',
    description: '每晚抽奖，最高10元',
    reward: {},
  },
  {
    id: REVIEW_TASK,
    kind: '应用好评',
    group: '成长任务',
    icon: 'app_review',
    description: '在应用商店写下好评并截图',
    details: '在应用商店写下15字以上的好评，截图后提交。工作人员审核通过后即可领取奖励。',
    reward: { gold: 100 },
  },
  tryOut(18, '试玩Kelvo', 'kelvo', '下载并打开Kelvo'),
  tryOut(19, '引流Medrin', 'medrin', '下载并打开Medrin'),
  tryOut(20, '引流Vistrel', 'vistrel', '下载并打开Vistrel'),
  tryOut(21, '试玩Levrun', 'levrun', '下载并打开Levrun'),
  tryOut(22, '试玩Tessaly', 'tessaly', '下载并打开Tessaly'),
];
/** The video of the draw's page isn't listed, and has no wait. */
const drawVideo: Task = { id: DRAW_VIDEO_TASK, ...video };

function epidemicAnswers(user: User) {
  return answersToday(user).filter(({ question }) => question.category.id === EPIDEMIC_CATEGORY).length;
}

/** What the user did about a task; daily ones start again each day. */
function markOf(user: User, { id, group }: Task): TaskMark {
  const known = user.tasks.get(id);
  const isDaily = group === '每日任务' || group === '贡献任务';
  if (known && (!isDaily || known.day === dayOf())) return known;
  const mark = { day: dayOf(), received: false, completed: false, repliedAt: null, claims: 0, claimedAt: 0 };
  user.tasks.set(id, mark);
  return mark;
}

/** Each step reached adds a third, the first a trace. */
function dailyAnswersProgress(count: number) {
  const next = DAILY_ANSWERS.findIndex((step) => count < step);
  if (next === 0) return 0;
  if (next < 0) return 1;
  const from = DAILY_ANSWERS[next - 1];
  const start = next === 1 ? 0.01 : (next - 1) / 3;
  return start + ((next / 3 - start) * (count - from)) / (DAILY_ANSWERS[next] - from);
}

function progressOf(user: User, task: Task) {
  if (task.id === VIDEO_TASK) return markOf(user, task).claims / VIDEOS_A_DAY;
  if (task.id === DAILY_ANSWERS_TASK) return dailyAnswersProgress(answersToday(user).length);
  return Math.min(1, task.reached?.(user) ?? 0);
}

function stateOf(user: User, task: Task) {
  const { received, completed, repliedAt, claims } = markOf(user, task);
  if (task.id === VIDEO_TASK) return NOT_STARTED;
  if (task.id === DAILY_ANSWERS_TASK) {
    if (claims === DAILY_ANSWERS.length) return CLAIMED;
    const count = answersToday(user).length;
    if (count >= DAILY_ANSWERS[claims]) return CLAIMABLE;
    return count ? UNDER_WAY : NOT_STARTED;
  }
  if (claims) return CLAIMED;
  const progress = progressOf(user, task);
  const approved = repliedAt !== null && Date.now() - repliedAt >= REVIEW_TIME;
  if (progress === 1 || completed || approved) return CLAIMABLE;
  return received || repliedAt || progress ? UNDER_WAY : NOT_STARTED;
}

const waitOf = (user: User, task: Task) =>
  task.id === VIDEO_TASK ? Math.max(0, markOf(user, task).claimedAt + VIDEO_WAIT - Date.now()) : 0;

function record(user: User, task: Task, caller: Caller): TaskRecord {
  const { reward, high } = task;
  return {
    id: task.id,
    name: task.kind.replace('(聚合)', ''),
    description: task.description,
    details: task.details,
    icon: address(`/assets/task/ic_task_${task.icon}.png`, caller),
    group: task.group,
    assignment_status: stateOf(user, task),
    assignment_progress: progressOf(user, task),
    progress_details: task.progress?.(user),
    reward_info: {
      gold: reward.gold ?? 0,
      ticket: reward.ticket ?? 0,
      contribute: reward.contribute ?? 0,
      gold_high: (high ?? reward).gold ?? 0,
      ticket_high: (high ?? reward).ticket ?? 0,
      contribute_high: (high ?? reward).contribute ?? 0,
    },
    review_flow: { id: task.id, name: task.kind },
    next_reward_video_time: Math.ceil(waitOf(user, task) / SECOND),
  };
}

function find(id: number) {
  const task = [...tasks, drawVideo].find((one) => one.id === id);
  if (!task) throw gone();
  return task;
}

function claim(caller: Caller, id: number, high?: boolean | null) {
  const user = signedIn(caller);
  const task = find(id);
  const mark = markOf(user, task);
  const isVideo = task.kind === video.kind;
  if (isVideo && mark.claims >= VIDEOS_A_DAY) throw refuse('奖励已经领取过了');
  if (waitOf(user, task)) throw refuse('还没到时间哦，请稍后再来');
  const state = stateOf(user, task);
  if (!isVideo && state === CLAIMED) throw refuse('奖励已经领取过了');
  if (!isVideo && state !== CLAIMABLE) throw refuse('任务还没有完成哦');
  mark.claims++;
  mark.claimedAt = Date.now();
  pay(user, (high && task.high) || task.reward, `${task.kind.replace('(聚合)', '')}奖励`);
  return record(user, task, caller);
}

function reply(caller: Caller, id: number, screenshots: unknown) {
  const user = signedIn(caller);
  if (id !== REVIEW_TASK) throw badArguments();
  if (!Array.isArray(screenshots) || !screenshots.length) throw refuse('请上传评论截图');
  const task = find(id);
  if (stateOf(user, task) === NOT_STARTED) markOf(user, task).repliedAt = Date.now();
  return task;
}

function screenshotsIn(content: string | null | undefined) {
  try {
    return JSON.parse(content ?? '')?.screenshots;
  } catch {
    return null;
  }
}

const sharedTypes: { [type in SharedType]: TargetType | null } = {
  Post: 'posts',
  Question: 'questions',
  Category: 'categories',
  InCome: null,
};

export const taskList: Resolvers = {
  Query: {
    tasks(_, __, caller) {
      const user = signedIn(caller);
      return tasks.map((task) => record(user, task, caller));
    },
  },
  Mutation: {
    receiveTask(_, { task_id }, caller) {
      const user = signedIn(caller);
      markOf(user, find(task_id)).received = true;
      return true;
    },
    completeTask(_, { id }, caller) {
      const user = signedIn(caller);
      const task = find(id);
      if (task.group !== '自定义任务') throw refuse('任务还没有完成哦');
      markOf(user, task).completed = true;
      return true;
    },
    replyTask: (_, { id, content }, caller) => !!reply(caller, id, screenshotsIn(content)),
    highPraiseTask(_, { user_id, images }, caller) {
      const user = oneself(caller, user_id);
      return record(user, reply(caller, REVIEW_TASK, images), caller);
    },
    taskReward: (_, { id, high }, caller) => claim(caller, id, high),
    rewardTask: (_, { id, high }, caller) => claim(caller, Number(id), high),
    uploadImage(_, { image }, caller) {
      signedIn(caller);
      if (!image?.length || image.length > 6) throw refuse('图片格式错误');
      return image.map((one) => address(savePicture(one).path, caller));
    },
    share(_, { shared_id, shared_type }, caller) {
      const user = signedIn(caller);
      if (!shared_type) throw badArguments();
      const type = sharedTypes[shared_type];
      if (type) checkTarget(type, Number(shared_id), user);
      countDoing(user, type ? 'share' : 'shareIncome');
      return { id: nextId() };
    },
  },
};
