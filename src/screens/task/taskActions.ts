/*
 * Decides what the button of a task says, how it is coloured and what a press does. A table holds
 * the normal action of each kind, keyed by the text from kindOf; actionOf looks the kind up and
 * then lets the task's status override it wholly or in part. The table's entries are shared by all
 * tasks of a kind, so they must not be changed in place.
 */
import { appConfigJson } from '#/base/config';
import { mayAuthor } from '#/components/social/mayAuthor';
import { openApp } from '#/platform/storePage';
import { morvaneTrack } from '#/services/tracking';
import { appStore } from '#/stores';
import { claimTaskReward, playRewardVideo, type Refetch } from './claimTaskReward';
import { ShareIncomeOverlay } from './ShareIncomeOverlay';
import { kindOf, Status, type TaskRecord } from './taskRecord';

/**
 * The caller may pass a refetch, but few acts use it: sharing the income hands it to its overlay,
 * and playRewardVideo is given it directly.
 */
type Act = (task: TaskRecord, refetch?: Refetch) => void;
/**
 * Both colour and act may be absent, so whoever draws the button must cope with one that does
 * nothing.
 */
type Action = { caption: string; color?: string; act?: Act };

const blue = '#2FC6FC';
export const red = '#FE6767';
const yellow = '#FCDB09';

const epidemic = { id: 140, name: '新型肺炎防治' };

/**
 * When mayAuthor refuses, no screen is opened.
 */
const contribute = () => mayAuthor() && Helper.rootNavigate('Contribute');

function invite() {
  Helper.rootNavigate('Invite');
  morvaneTrack('邀请', '点击', '邀请按钮', 1);
}

/** The first time it leads to the introduction, later to where the videos are. */
async function collectVideos() {
  // The mark is set as soon as the introduction is opened, whether or not it is read to the end.
  // From the next press on the other app is opened, and the toast appears if that fails.
  if (!appStore.firstReadSpiderVideoTask) {
    Helper.rootNavigate('SpiderVideoTask');
    appStore.setReadSpiderVideoTask(true);
  } else if (!(await openApp(appConfigJson.Douyin[Device.IOS ? 'ios' : 'android'])))
    Toast.show({ content: '请先安装抖音' });
}

/**
 * It has no act of its own. Five kinds share this one object.
 */
const tryOut: Action = { caption: '去试玩', color: blue };

/** What each kind of task asks the user to do. */
const kinds: Record<string, Action> = {
  完善个人资料: { caption: '去完善', color: blue, act: () => Helper.rootNavigate('EditProfile') },
  新手答题: { caption: '去答题', color: blue, act: () => Helper.rootNavigate('RandomAnswer') },
  首次提现奖励: { caption: '去提现', color: red, act: () => Helper.rootNavigate('Withdraw') },
  '每日答题任务(聚合)': { caption: '去答题', color: blue, act: () => Helper.rootNavigate('Home') },
  每日分享: { caption: '去分享', color: blue, act: () => Helper.rootNavigate('Video') },
  新冠答题数: {
    caption: '去答题',
    color: blue,
    act: () => Helper.rootNavigate('Answer', { category: epidemic }),
  },
  答题PK: { caption: '去PK', color: blue, act: () => Helper.rootNavigate('Matching') },
  刷视频: { caption: '去学习', color: blue, act: () => Helper.rootNavigate('Video') },
  天天提现: { caption: '去提现', color: red, act: () => Helper.rootNavigate('Withdraw') },
  晒收入: { caption: '去分享', color: blue, act: (_, refetch) => ShareIncomeOverlay.show({ refetch }) },
  高额提现抽奖: { caption: '去抽奖', color: red, act: () => Helper.rootNavigate('LuckDraw') },
  应用好评: { caption: '去好评', color: red, act: (task) => Helper.rootNavigate('SubmitTask', { task }) },
  试玩Kelvo: tryOut,
  引流Medrin: tryOut,
  引流Vistrel: tryOut,
  试玩Levrun: tryOut,
  试玩Tessaly: tryOut,
  看激励视频: { caption: '领奖励', color: red, act: playRewardVideo },
  在线出题: { caption: '去出题', color: blue, act: contribute },
  邀请有奖: { caption: '去邀请', color: blue, act: invite },
  抖音采集: { caption: '去采集', color: blue, act: collectVideos },
};
/**
 * Also taken by a task without a review flow, whose kind is the empty text.
 */
const anyOther: Action = { caption: '做任务', color: blue };

/** What a task's button says and does. */
export function actionOf(task: TaskRecord): Action {
  const kind = kinds[kindOf(task)] ?? anyOther;
  switch (task.assignment_status) {
    case Status.takenUp:
      // A review has been handed in and waits for the staff. Leaving out act keeps the user from
      // submitting it again; other kinds keep their normal button.
      return kindOf(task) === '应用好评' ? { caption: '审核中', color: yellow } : kind;
    case Status.claimable:
      // Whatever the kind, a press now claims the reward instead of leading to the task.
      return { caption: '领奖励', color: yellow, act: (it) => claimTaskReward(it) };
    case Status.completed:
      // The kind's act remains, so the user can still go there.
      return { caption: '已完成', act: kind.act };
    case Status.highlighted:
      // A copy, because recolouring the entry itself would turn every task of this kind yellow.
      return { ...kind, color: yellow };
    default:
      // Open tasks, and those whose status is missing or unknown.
      return kind;
  }
}
