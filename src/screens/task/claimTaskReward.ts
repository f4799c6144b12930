import { claimForVideo } from '#/ads/rewards';
import { startRewardVideo, type VideoAdResult } from '#/ads/videoAds';
import { balances } from '#/api/balances';
import { GQL } from '#/api/gql';
import { mutateMiddleware } from '#/api/middleware';
import { reread } from '#/api/reread';
import { track, trackWhenStartVideoAd } from '#/services/tracking';
import { appStore, modalStore } from '#/stores';
import type { TaskRecord } from './taskRecord';

/** Asks for the task list again. */
export type Refetch = () => void;

const taskList = { query: GQL.TasksQuery };

/** Claims what a task pays, and shows it. One that asks for a `video` pays more for a click on its ad. */
export function claimReward(id: number, onPaid: () => void, video?: VideoAdResult): void {
  const high = video?.ad_click ?? false;
  const send: typeof claimForVideo = video ? claimForVideo : mutateMiddleware;
  send({
    mutation: GQL.TaskRewardMutation,
    variables: { id, high },
    client: appStore.rewardClient,
    options: { refetchQueries: [...balances, taskList] },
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
    // It was claimed elsewhere, or a new day has begun.
    onError: () => reread(taskList),
  });
}

/** Claims the reward of a finished task of the task centre. */
export function claimTaskReward(task: TaskRecord, video?: VideoAdResult): void {
  const name = `领取${task.name}任务奖励`;
  claimReward(task.id, () => track({ category: '任务', action: name, name }), video);
}

/** Plays the video of the reward-video task, and claims. */
export function playRewardVideo(task: TaskRecord): void {
  startRewardVideo({
    unCheckLimitShowAdCount: true,
    onVideoPlay: (video) => claimTaskReward(task, video),
  });
  trackWhenStartVideoAd({ type: 'Task', playType: 'rewardVideoAd' });
}
