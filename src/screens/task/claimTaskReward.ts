import { startRewardVideo } from '#/ads/videoAds';
import { balances } from '#/api/balances';
import { GQL } from '#/api/gql';
import { mutateMiddleware } from '#/api/middleware';
import { track, trackWhenStartVideoAd } from '#/services/tracking';
import { appStore, modalStore } from '#/stores';
import type { TaskRecord } from './taskRecord';

/** Asks for the task list again. */
export type Refetch = () => void;

/** Claims what a task pays, and shows it; `high` is the reward for a click on the video's ad. */
export function claimReward(id: number, high: boolean, onPaid: () => void): void {
  mutateMiddleware({
    mutation: GQL.TaskRewardMutation,
    variables: { id, high },
    client: appStore.rewardClient,
    options: {
      refetchQueries: balances,
    },
    showLoading: true,
    onCompleted({ data }) {
      const paid = data.taskReward?.reward_info;
      modalStore.showRewardDialog({
        reward: high
          ? { gold: paid?.gold_high, ticket: paid?.ticket_high, contribute: paid?.contribute_high }
          : { gold: paid?.gold, ticket: paid?.ticket, contribute: paid?.contribute },
        title: '领取任务奖励成功',
      });
      onPaid();
    },
  });
}

/** Claims the reward of a finished task of the task centre. */
export const claimTaskReward = (task: TaskRecord, refetch?: Refetch, high = false): void =>
  claimReward(task.id, high, () => {
    refetch?.();
    const name = `领取${task.name}任务奖励`;
    track({ category: '任务', action: name, name });
  });

/** Plays the video of the reward-video task, and claims. */
export function playRewardVideo(task: TaskRecord, refetch?: Refetch): void {
  startRewardVideo({
    unCheckLimitShowAdCount: true,
    onVideoPlay: ({ ad_click }) => claimTaskReward(task, refetch, ad_click),
  });
  trackWhenStartVideoAd({ type: 'Task', playType: 'rewardVideoAd' });
}
