/*
 * Watches the queue of double rewards and draws a card for its first entry, while rendering
 * nothing in its own place. The card offers a video ad or giving up; choosing the video leads
 * through startVideoAd to getVideoReward.
 */
import { useEffect } from 'react';
import { DialogButton } from '#/components/operateFeedback/DialogButtons';
import type { RewardDialogEntry } from '#/stores/modalStore';
import { AdCard } from '../AdCard';
import { getVideoReward } from '../rewards';
import { getVideoAdPlayType, startVideoAd } from '../videoAds';
import { Balance } from './Balance';
import { followQueue } from './cards';
import { RewardText } from './RewardText';

const top = {
  picture: 'bg_reward_overlay_top.png',
  height: Device.width * 0.28,
  ratio: 318 / 216,
  rise: pixel(75),
};

/** Plays a video that pays the reward once more. */
export const playDoubleRewardVideo = (): void =>
  startVideoAd({
    playType: getVideoAdPlayType({ type: 'AnswerPass' }),
    // The reward is asked for only here, when the player reports back with its video, and with the
    // same type that chose the way of playing.
    onVideoPlay: (video) => getVideoReward({ type: 'AnswerPass', video }),
  });

const Card = ({ entry, close }: { entry: RewardDialogEntry; close: () => void }) => (
  <AdCard name="doubleReward" top={top}>
    <RewardText reward={entry.reward ?? {}} title={entry.title ?? '领取奖励成功'} />
    <DialogButton text="智慧点翻倍" animate close={close} onPress={playDoubleRewardVideo} />
    <DialogButton text="放弃领取" outlined close={close} />
    <Balance />
  </AdCard>
);

/** Offers to double every reward that is put into `modalStore.doubleRewardDialog`. */
export function DoubleRewardDialog() {
  // The function that followQueue returns becomes the effect's cleanup: unmounting stops the
  // watching and hides an open card.
  useEffect(
    () => followQueue('doubleRewardDialog', (entry, close) => <Card entry={entry} close={close} />),
    [],
  );
  return null;
}
