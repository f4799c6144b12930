import type { OperationVariables } from '@apollo/client';
import { balances } from '#/api/balances';
import { isLost, isRefusal } from '#/api/errors';
import { GQL } from '#/api/gql';
import { type MutateArguments, mutateMiddleware } from '#/api/middleware';
import { type Reread, reread } from '#/api/reread';
import type { RewardEnum, RewardMutation, RewardMutationVariables } from '#/api/types';
import { rewardTrack, type VideoAdScene } from '#/services/tracking';
import { appStore, modalStore } from '#/stores';
import type { VideoAdResult } from './videoAds';

/** A claim was refused after its answer got lost: only the balance tells whether it has been paid. */
export function tellLikelyPaid(reads: Reread[] = balances): void {
  reads.forEach(reread);
  Toast.show({ content: '奖励可能已经到账，请查看智慧点' });
}

/** Claims what a watched video has earned. When no answer comes, the user may claim again without another video. */
export function claimForVideo<Data, Variables extends OperationVariables>(
  claim: MutateArguments<Data, Variables>,
  afterLost = false,
): void {
  mutateMiddleware({
    ...claim,
    showErrorTips: false,
    onFailure(error) {
      claim.onFailure?.(error);
      if (afterLost && isRefusal(error)) return tellLikelyPaid(claim.options?.refetchQueries);
      const content = Helper.handleException({ error });
      if (!(error instanceof Error)) return Toast.show({ content });
      modalStore.showErrorDialog({
        title: '奖励可能没有到账',
        content: `${content}\n重新领取不用再看视频`,
        buttonName: '重新领取',
        action: () => claimForVideo(claim, afterLost || isLost(error)),
      });
    },
  });
}

type Answer = { data: RewardMutation };

type Claim = Pick<
  MutateArguments<RewardMutation, RewardMutationVariables>,
  'onCompleted' | 'onFailure' | 'onError' | 'showErrorTips'
> & { reason: RewardEnum; reads?: Reread[] };

/** Claims the reward that the server has for a reason. */
export function claimReward(
  { reason, reads = balances, ...rest }: Claim,
  send: typeof claimForVideo = mutateMiddleware,
): void {
  Log('claim', reason);
  send({
    mutation: GQL.RewardMutation,
    variables: { reason },
    client: appStore.rewardClient,
    options: { refetchQueries: reads },
    ...rest,
  });
}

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
  claimReward(
    {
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
    },
    claimForVideo,
  );
}

export const getClickFeedReward = (): void =>
  claimReward({
    reason: 'CLICK_DRAW_FEED',
    onCompleted({ data }) {
      Toast.show({ content: `恭喜你获得+${data.reward?.contribute ?? 0}贡献值` });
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
}): void => claimReward({ reason: 'DRAW_FEED_ADVIDEO_REWARD', onCompleted: callback, onFailure: onRefused });
