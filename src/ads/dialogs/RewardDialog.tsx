/*
 * Follows the reward queue and draws a card with the points won, the entry's buttons and, where
 * withdrawing is enabled, the balance. Closing the card empties the queue through followQueue,
 * which lets a later reward open a new one.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { DialogButtons } from '#/components/operateFeedback/DialogButtons';
import { useStores } from '#/stores';
import type { RewardDialogEntry } from '#/stores/modalStore';
import { AdCard } from '../AdCard';
import { Balance } from './Balance';
import { followQueue } from './cards';
import { RewardText } from './RewardText';

const top = {
  picture: 'reward/bg_reward_modal_top.png',
  height: Device.width * 0.19,
  ratio: 239 / 174,
  rise: pixel(35),
};

type Props = { entry: RewardDialogEntry; close: () => void };

const Card = observer(function Card({ entry, close }: Props) {
  const { reward = {}, title = '偷偷告诉你一个小秘密，看视频点详情更有贡献点奖励哦' } = entry;
  // The useStores call in the last row runs on every render, as it stands before the `&&`; hooks
  // must not move behind a condition.
  return (
    <AdCard name="reward" top={top}>
      <RewardText reward={reward} title={title} />
      <DialogButtons {...entry} close={close} />
      {useStores().appStore.withdrawEnable && <Balance />}
    </AdCard>
  );
});

/** Tells about every reward that is put into `modalStore.RewardDialog`. */
export function RewardDialog() {
  useEffect(() => followQueue('RewardDialog', (entry, close) => <Card entry={entry} close={close} />), []);
  return null;
}
