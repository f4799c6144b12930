/*
 * Tells the user in a card how a claim for a timed reward ended. A call to show it passes the
 * payload to a shared card holder, which supplies the function that closes the card. The payload
 * then decides the picture, the text, the points and the buttons, and coins fly when the reward
 * includes gold.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AdCard } from '#/ads/AdCard';
import { Balance } from '#/ads/dialogs/Balance';
import { cards } from '#/ads/dialogs/cards';
import { FlyingCoins } from '#/ads/dialogs/FlyingCoins';
import { pointsOf } from '#/ads/dialogs/RewardText';
import { MvText } from '#/components/base/MvText';
import { DialogButtons } from '#/components/operateFeedback/DialogButtons';
import { useStores } from '#/stores';
import type { RewardDialogEntry } from '#/stores/modalStore';

type Payload = Partial<RewardDialogEntry> & {
  title: string;
  /** Why there is no reward. */
  description?: string;
  /** Whether the claim went well. */
  status?: boolean;
};

const height = 0.28 * Device.width;
const top = { height, ratio: 290 / 262, rise: pixel(65) };

const Card = observer(function Card({ close, ...payload }: Payload & { close: () => void }) {
  // A payload without a status counts as a success, so a failure must pass false. These defaults
  // hold for the names here only: the payload handed on to the buttons stays as the caller gave
  // it.
  const { reward = {}, title, description, status = true } = payload;
  const points = pointsOf(reward);
  // From two kinds of points on, a fixed caption takes the place of the description. With one kind
  // or none the description stands, followed by the points if there are any.
  return (
    <AdCard
      name="timeReward"
      top={{ ...top, picture: status ? 'bg_time_reward_sucess.png' : 'bg_time_reward_fail.png' }}
    >
      <MvText style={[styles.title, { color: Theme.defaultTextColor }]}>{title}</MvText>
      <View style={styles.line}>
        <MvText style={[styles.text, { color: Theme.grey }]}>
          {points.length > 1 ? '额外奖励' : description}
          {points.map(({ kind, value, unit }) => (
            <MvText key={kind} style={{ color: Theme.primaryColor }}>
              {` ${value}${unit}`}
            </MvText>
          ))}
        </MvText>
        {!!reward.gold && <FlyingCoins />}
      </View>
      <DialogButtons {...payload} close={close} />
      {useStores().appStore.withdrawEnable && <Balance />}
    </AdCard>
  );
});

/**
 * Made once when the module loads, so that showing and hiding act on the same holder.
 */
const claims = cards();

/** Tells how the claim of an hourly reward went. One at a time. */
export const TimeRewardModal = {
  showModal(payload: Payload): void {
    claims.showOne((close) => <Card {...payload} close={close} />);
  },
  hideModal: claims.hide,
};

const styles = StyleSheet.create({
  title: {
    marginTop: pixel(12),
    marginHorizontal: pixel(20),
    fontSize: font(18),
    fontWeight: 'bold',
    textAlign: 'center',
  },
  line: { zIndex: 1, marginTop: pixel(12), marginHorizontal: pixel(20) },
  text: { fontSize: font(14), lineHeight: font(19), textAlign: 'center' },
});
