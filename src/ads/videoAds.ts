import { GQL } from '#/api/gql';
import type { VideoAdPlayType, VideoAdScene } from '#/services/tracking';
import { adStore, appStore } from '#/stores';
import { adIds } from '#/stores/adIds';
import { type AdHandle, ad } from './ad';

export type VideoAdResult = {
  /** The video was played. */
  video_play?: boolean;
  /** The user looked at the ad's details. */
  ad_click?: boolean;
  /** The network confirms that the video earned its reward. */
  verify_status?: boolean;
};

/** Without `onVideoPlay` nothing hangs on the video, and the user isn't told that he has lost anything. */
type Play = { onVideoPlay?: (result: VideoAdResult) => void };

const coin = () => Math.random() < 0.5;

const playTypes: Partial<Record<VideoAdScene, VideoAdPlayType>> = {
  AnswerFail: 'fullScreenVideoAd',
  ForkQuestion: 'fullScreenVideoAd',
  Task: 'rewardVideoAd',
  ExamFail: 'rewardVideoAd',
  Contribute: 'rewardVideoAd',
  Audit: 'rewardVideoAd',
  Spider: 'rewardVideoAd',
  AnswerPass: 'rewardVideoAd',
};

/** The kind of video for a scene. The scenes that have none of their own get either. */
export const getVideoAdPlayType = ({ type }: { type: VideoAdScene }): VideoAdPlayType =>
  playTypes[type] ?? (coin() ? 'rewardVideoAd' : 'fullScreenVideoAd');

export function startVideoAd({ playType, onVideoPlay }: Play & { playType?: VideoAdPlayType } = {}): void {
  if (playType === 'rewardVideoAd') startRewardVideo({ onVideoPlay });
  else startFullVideo({ onVideoPlay });
}

/** People who have withdrawn more than 3 yuan see the ads of both networks. */
export function prefersTencent(): boolean {
  const user = appStore.client.readQuery({ query: GQL.MeQuery })?.me;
  return (user?.wallet?.total_withdraw_amount ?? 0) > 3 && coin();
}

const tencentRewardVideo = () =>
  ad.startRewardVideo({ appid: adStore.txAppid, codeid: adIds.TXCodeIdRewardVideo, provider: '腾讯' });

let playing = 0;
/** A video lies over the app, or hasn't told its end. Only Android says itself that the app isn't in front then. */
export const isVideoPlaying = (): boolean => playing > 0;

async function endOf(video: AdHandle): Promise<unknown> {
  playing += 1;
  try {
    return await video.result;
  } finally {
    playing -= 1;
  }
}

/** Waits for the end of a video. It counts when it was played, and pays only when `earned` says so. */
async function settle(
  video: AdHandle,
  earned: keyof VideoAdResult,
  { onVideoPlay }: Play,
  count?: () => void,
): Promise<void> {
  try {
    const text = await endOf(video);
    // What iPhones answer tells nothing: there every video that has ended pays.
    if (Device.IOS) {
      count?.();
      return onVideoPlay?.({ video_play: false, ad_click: false, verify_status: false });
    }
    if (!text) return onVideoPlay && Toast.show({ content: '没看完视频，或其他异常...' });
    const result: VideoAdResult = JSON.parse(String(text));
    count?.();
    if (result[earned]) onVideoPlay?.(result);
  } catch (error) {
    Log('加载奖励视频出错:', error);
  }
}

/** Plays a video that the network verifies. The task centre's own video is free of the daily limit. */
export function startRewardVideo({
  onVideoPlay,
  unCheckLimitShowAdCount,
}: Play & { unCheckLimitShowAdCount?: boolean } = {}): void {
  const used = adStore.uuidTodayShowTTRewardVideoAdCount >= adStore.maxShowTTRewardVideoAdCount;
  if (used && adStore.isLimitShowAdCount && !unCheckLimitShowAdCount) {
    Toast.show({ content: '今日通过看激励视频获取奖励已达上限，请尝试其他方式获取奖励' });
    return;
  }
  const video =
    appStore.useTxRewardVideoAd || prefersTencent()
      ? tencentRewardVideo()
      : ad.startRewardVideo({
          appid: adStore.tt_appid,
          codeid: adStore.codeid_reward_video,
          provider: '头条',
        });
  settle(
    video,
    'verify_status',
    { onVideoPlay },
    unCheckLimitShowAdCount ? undefined : adStore.addShowAdCount,
  );
}

export function startFullVideo({ onVideoPlay }: Play = {}): void {
  const used = adStore.uuidTodayShowTTFullVideoAdCount >= adStore.maxShowTTFullVideoAdCount;
  if (used && adStore.isLimitShowAdCount) {
    if (onVideoPlay) Toast.show({ content: '今日通过看视频方式获取奖励已达上限，请尝试其他方式获取奖励' });
    return;
  }
  const count = adStore.addShowFullVideoAdCount;
  if (appStore.useTxRewardVideoAd) settle(tencentRewardVideo(), 'verify_status', { onVideoPlay }, count);
  else {
    const slot = { appid: adStore.tt_appid, codeid: adStore.codeid_full_video };
    settle(ad.startFullVideo(slot), 'video_play', { onVideoPlay }, count);
  }
}
