import { balances } from '#/api/balances';
import { GQL } from '#/api/gql';
import { mutateMiddleware } from '#/api/middleware';
import type { Reread } from '#/api/reread';
import type { RewardEnum, RewardMutation } from '#/api/types';
import { rewardTrack, type VideoAdScene } from '#/services/tracking';
import { appStore, modalStore } from '#/stores';
import type { VideoAdResult } from './videoAds';

type Answer = { data: RewardMutation };

type Claim = {
  reason: RewardEnum;
  reads?: Reread[];
  onCompleted?: (answer: Answer) => void;
  onRefused?: () => void;
};

const claim = ({ reason, reads = balances, onCompleted, onRefused }: Claim) =>
  mutateMiddleware({
    mutation: GQL.RewardMutation,
    variables: { reason },
    client: appStore.rewardClient,
    options: { refetchQueries: reads },
    onCompleted,
    onFailure: onRefused,
  });

const more = '点详情得更多贡献';

/** The reason that the server pays for, and what the scene may say next. */
function reasonOf(type: VideoAdScene, video?: VideoAdResult): [RewardEnum, string] {
  if (type === 'Sigin') return ['DOUBLE_SIGNIN_REWARD', '领取奖励成功'];
  if (type === 'AnswerPass') return ['SUCCESS_ANSWER_VIDEO_REWARD', more];
  if (type === 'AnswerFail') return ['FAIL_ANSWER_VIDEO_REWARD', more];
  if (type === 'Audit')
    return video?.ad_click
      ? ['AUDIT_REWAERD_VIDEO_CLICK', '领取点详情奖励成功']
      : ['AUDIT_REWAERD_VIDEO_WATCH', more];
  return ['VIDEO_PLAY_REWARD', '领取奖励成功'];
}

type VideoReward = {
  type: VideoAdScene;
  video?: VideoAdResult;
  rewardCallback?: (answer: Answer, text: string) => void;
};

/** Claims the reward of a watched video and shows it. */
export function getVideoReward({ type, video, rewardCallback }: VideoReward): void {
  const [reason, text] = reasonOf(type, video);
  claim({
    reason,
    reads: [...balances, { query: GQL.SignInsQuery }],
    onCompleted(answer) {
      modalStore.showRewardDialog({
        reward: answer.data.reward ?? {},
        title: '领取奖励成功',
        hideButtonName: '继续答题',
      });
      rewardCallback?.(answer, text);
    },
  });
}

export const getClickFeedReward = (): void =>
  claim({
    reason: 'CLICK_DRAW_FEED',
    onCompleted({ data }) {
      Toast.show({ content: `恭喜你获得+${data.reward?.contribute}贡献值` });
      rewardTrack({ name: '点击Feed广告奖励' });
    },
  });

/** Claims the reward of a clicked ad. `onRefused` tells that it may be claimed again. */
export const getClickDrawFeedReward = ({
  callback,
  onRefused,
}: {
  callback?: (answer: Answer) => void;
  onRefused?: () => void;
}): void => claim({ reason: 'DRAW_FEED_ADVIDEO_REWARD', onCompleted: callback, onRefused });
