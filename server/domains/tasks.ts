/*
 * Lists tasks with their rewards and lets a signed-in user move them along and claim them. What a
 * user did is kept in one mark per task, fetched through markOf; status and progress are worked
 * out from that mark and current figures on request, not stored. Receiving, completing and
 * replying set fields on the mark, while claiming checks the derived state, counts the claim and
 * pays. Sharing feeds separate counts through countDoing.
 */
import { address, type Caller, oneself, signedIn } from '../rules/caller';
import { badArguments, gone, refuse } from '../rules/errors';
import { answersToday } from '../rules/figures';
import { savePicture } from '../rules/pictures';
import { pay } from '../rules/points';
import { checkTarget } from '../rules/targets';
import {
  countDoing,
  DAILY_ANSWERS_TASK,
  drawVideo,
  REVIEW_TASK,
  type Task,
  tasks,
  VIDEO_TASK,
} from '../rules/tasks';
import { dayOf, MINUTE, SECOND } from '../rules/time';
import type { Resolvers, SharedType, TaskRecord } from '../schema.gen';
import { nextId, type TargetType, type TaskMark, type User } from '../state';

const NOT_STARTED = 0;
const UNDER_WAY = 1;
const CLAIMABLE = 2;
const CLAIMED = 3;

const VIDEO_WAIT = 3 * MINUTE;
const VIDEOS_A_DAY = 20;
const REVIEW_TIME = MINUTE;
/**
 * Answers needed today for successive claims; the claims count of a mark is the index of the next
 * step.
 */
const DAILY_ANSWERS = [1, 50, 100, 300];

/** What the user did about a task; daily ones start again each day. */
function markOf(user: User, { id, group }: Task): TaskMark {
  const known = user.tasks.get(id);
  const isDaily = group === '每日任务' || group === '贡献任务';
  if (known && (!isDaily || known.day === dayOf())) return known;
  const mark = { day: dayOf(), received: false, completed: false, repliedAt: null, claims: 0, claimedAt: 0 };
  // Stored before it is returned, so callers can change the mark in place. Merely listing the
  // tasks creates marks too.
  user.tasks.set(id, mark);
  return mark;
}

/** Each step reached adds a third, the first a trace. */
function dailyAnswersProgress(count: number) {
  const next = DAILY_ANSWERS.findIndex((step) => count < step);
  if (next === 0) return 0;
  if (next < 0) return 1;
  const from = DAILY_ANSWERS[next - 1];
  // With 75 answers the next step is 100, so start is 1/3 and the result is 1/3 + 1/3 * 25 / 50 =
  // 0.5. A single answer gives 0.01.
  const start = next === 1 ? 0.01 : (next - 1) / 3;
  return start + ((next / 3 - start) * (count - from)) / (DAILY_ANSWERS[next] - from);
}

function progressOf(user: User, task: Task) {
  if (task.id === VIDEO_TASK) return markOf(user, task).claims / VIDEOS_A_DAY;
  if (task.id === DAILY_ANSWERS_TASK) return dailyAnswersProgress(answersToday(user).length);
  // Without a reached function progress stays 0, and such a task becomes claimable through
  // completed or an aged reply.
  return Math.min(1, task.reached?.(user) ?? 0);
}

function stateOf(user: User, task: Task) {
  const { received, completed, repliedAt, claims } = markOf(user, task);
  // claim ignores this state for videos and goes by the count and the wait instead.
  if (task.id === VIDEO_TASK) return NOT_STARTED;
  if (task.id === DAILY_ANSWERS_TASK) {
    if (claims === DAILY_ANSWERS.length) return CLAIMED;
    const count = answersToday(user).length;
    // With 60 answers and one claim the step is 50, so a claim is open; after it the step is 100
    // and the task is under way again. The length check above keeps the index in range.
    if (count >= DAILY_ANSWERS[claims]) return CLAIMABLE;
    return count ? UNDER_WAY : NOT_STARTED;
  }
  if (claims) return CLAIMED;
  const progress = progressOf(user, task);
  // Approval is not stored: a reply counts as approved once REVIEW_TIME has passed since it.
  const approved = repliedAt !== null && Date.now() - repliedAt >= REVIEW_TIME;
  if (progress === 1 || completed || approved) return CLAIMABLE;
  return received || repliedAt || progress ? UNDER_WAY : NOT_STARTED;
}

/**
 * A fresh mark has claimedAt 0, so the first claim waits for nothing. One minute after a claim 2
 * minutes are left, shown to the client as 120 seconds.
 */
const waitOf = (user: User, task: Task) =>
  task.id === VIDEO_TASK ? Math.max(0, markOf(user, task).claimedAt + VIDEO_WAIT - Date.now()) : 0;

function record(user: User, task: Task, caller: Caller): TaskRecord {
  // A task without a high reward shows the ordinary one in the high fields, matching what claim
  // pays.
  const { reward, high } = task;
  return {
    id: task.id,
    name: task.kind.replace('(聚合)', ''),
    description: task.description,
    details: task.details,
    icon: address(`/assets/${task.icon}`, caller),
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
  const isVideo = id === VIDEO_TASK || id === drawVideo.id;
  if (isVideo && mark.claims >= VIDEOS_A_DAY) throw refuse('奖励已经领取过了');
  if (waitOf(user, task)) throw refuse('还没到时间哦，请稍后再来');
  const state = stateOf(user, task);
  if (!isVideo && state === CLAIMED) throw refuse('奖励已经领取过了');
  if (!isVideo && state !== CLAIMABLE) throw refuse('任务还没有完成哦');
  // No await lies between the checks and this count, so two requests at once cannot both use the
  // same claim. One call takes one step: 120 answers today allow three claims.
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

/**
 * Missing or malformed content yields no screenshots, which reply refuses just like an empty list.
 */
function screenshotsIn(content: string | null | undefined) {
  try {
    return JSON.parse(content ?? '')?.screenshots;
  } catch {
    return null;
  }
}

/**
 * null marks a share without a target to check, which is counted as shareIncome.
 */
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
    // An id that is not a number becomes NaN, matches no task and is refused as gone.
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
