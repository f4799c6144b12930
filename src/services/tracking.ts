import { GQL } from '#/api/gql';
import { mutateMiddleware } from '#/api/middleware';
import type { userPostData } from '#/api/types';
import { reportRoot } from '#/base/sites';
import { userStore } from '#/stores';
import { matomo } from './matomo';

type Event = { category: string; action: string; name?: string; value?: number | string };
type AdEvent = { name: string; value?: number | string };

export type VideoAdScene =
  | 'Task'
  | 'AnswerPass'
  | 'AnswerFail'
  | 'ExamPass'
  | 'ExamFail'
  | 'Sigin'
  | 'TimeReward'
  | 'Guide'
  | 'Contribute'
  | 'Audit'
  | 'Spider'
  | 'Compete'
  | 'ForkQuestion';
export type VideoAdPlayType = 'rewardVideoAd' | 'fullScreenVideoAd';

/** Sends a form and forgets it. Addresses and fields may hold the token, so only the failure is logged. */
export function postForm(address: string, fields: Record<string, string>): void {
  const body = new FormData();
  for (const [name, value] of Object.entries(fields)) body.append(name, value);
  fetch(address, { method: 'POST', body }).catch((error) => Log('report failed', error.message));
}

/** One event for the analytics service. */
export const track = ({ value, ...event }: Event): void => matomo.send({ ...event, value: value || 1 });

/** One event for a reward that was taken. */
export const rewardTrack = ({ name }: { name: string }): void =>
  track({ category: '奖励', action: '领取', name });

/** One event for the app's own log. */
export function morvaneTrack(
  category: string,
  action: string,
  name: string,
  value: number | string = 1,
): void {
  const token = encodeURIComponent(TOKEN ?? '');
  postForm(`${Config.QueryServer}/api/track/matomo?api_token=${token}`, {
    category,
    action,
    name,
    value: String(value),
  });
}

function adTrack(action: string, { name, value }: AdEvent): void {
  morvaneTrack('广告', action, name, value || 1);
  track({ category: '广告', action, name });
}
export const adClickTrack = (event: AdEvent): void => adTrack('点击', event);
export const adViewTrack = (event: AdEvent): void => adTrack('展示', event);

const reward = '激励视频';
const fullScreen = '全屏视频';

// Without a name of its own a scene is called after the kind of video that plays.
const scenes: Partial<Record<VideoAdScene, { name?: string; label: string }>> = {
  Task: { name: reward, label: '任务' },
  AnswerPass: { name: reward, label: '答题及格' },
  AnswerFail: { name: fullScreen, label: '答题不及格' },
  ExamPass: { name: reward, label: '考试及格' },
  ExamFail: { name: fullScreen, label: '考试不及格' },
  Sigin: { label: '签到' },
  TimeReward: { label: '时段奖励' },
  Guide: { label: '新人引导' },
  Contribute: { name: reward, label: '出题加速' },
  Audit: { name: reward, label: '审题' },
  Spider: { name: reward, label: '采集视频' },
  Compete: { label: '答题PK' },
};

export function trackWhenStartVideoAd({
  type,
  playType,
}: {
  type?: VideoAdScene;
  playType?: VideoAdPlayType;
}): void {
  const { name = playType === 'rewardVideoAd' ? reward : fullScreen, label = '' } =
    (type && scenes[type]) ?? {};
  adViewTrack({ name, value: label });
}

/** One event for a page that carries its name. */
export function pageViewTrack({ route }: { route: { params?: { trackName?: string } } }): void {
  const { trackName } = route.params ?? {};
  if (!trackName) return;
  const action = `进入${trackName}页`;
  track({ category: '页面', action, name: action });
}

/** Reports the milliseconds of one stretch in the foreground, for whoever has the token. */
export const reportActiveDuration = (ms: number, token = TOKEN): void =>
  postForm(`${reportRoot}/api/access/time/report`, {
    api_token: token ?? '',
    access_time: String(ms),
  });

/** Reports how a user watched a post. */
export function reportUserActionData({ input }: { input: userPostData }): void {
  if (userStore.login && input.post_id)
    mutateMiddleware({ mutation: GQL.ReportUserPostDataMutation, variables: { input: [input] } });
}

export const handleStatusCode = ({ status }: { status?: { code?: number } }): string | undefined =>
  status?.code === 500 ? '服务器开小差了，请联系官方人员处理~' : undefined;
