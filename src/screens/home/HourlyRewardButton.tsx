/*
 * Shows a countdown to the next hourly reward and claims the reward on a press. useNextReward
 * turns the server's times into a moment on the phone's clock; the button keeps until when a
 * reward counts as received; Label works out its text from both every second. A claim whose answer
 * was lost is remembered, so that a later refusal can be read as a sign that it had paid.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useReducer, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { tellLikelyPaid } from '#/ads/rewards';
import { balances } from '#/api/balances';
import { isLost, isRefusal } from '#/api/errors';
import { GQL } from '#/api/gql';
import { mutateMiddleware, queryMiddleware } from '#/api/middleware';
import { MvText } from '#/components/base/MvText';
import { RewardAnimation } from '#/components/base/RewardAnimation';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { useAppState } from '#/hooks/useAppState';
import { useBackOnline } from '#/hooks/useBackOnline';
import { useStores } from '#/stores';
import { hourlyLabel, secondsToReward } from './hourlyCountdown';
import { TimeRewardModal } from './TimeRewardModal';

/** When the next reward opens, by the phone's clock; the server says how long that is from now. */
function useNextReward(): number | undefined {
  const { appStore } = useStores();
  const { client } = appStore;
  const [next, setNext] = useState<number>();
  // Runs on mount, for a new client, and through the two hooks below. When the answer lacks either
  // time, the earlier value of next stays.
  const ask = async () => {
    const { data } = await queryMiddleware({ query: GQL.SystemConfigQuery, client });
    appStore.saveSystemConfig({ data });
    const { time_unix, next_time_hour_reward } = data?.SystemConfig ?? {};
    // Just the difference of the server's times counts, so a wrong phone clock does no harm. With
    // 1000 and 1600 the reward opens 600 seconds from now, or 600000 milliseconds after
    // Date.now().
    if (time_unix && next_time_hour_reward?.time_unix)
      setNext(Date.now() + 1000 * (next_time_hour_reward.time_unix - time_unix));
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: each user's client asks once
  useEffect(() => {
    ask();
  }, [client]);
  useAppState(ask);
  useBackOnline(ask);
  return next;
}

/** The entry to the reward of every full hour, with the time until the next one. */
export const HourlyRewardButton = observer(function HourlyRewardButton() {
  const { adEnable } = useStores().appStore;
  const next = useNextReward();
  const [received, setReceived] = useState(0);
  /** Until when a refusal means that a claim whose answer was lost has paid. */
  const unheard = useRef(0);
  // The clock is read once, so both terms mean the same instant. With 120 seconds to go, the
  // result is now plus 120000 milliseconds.
  const untilNext = () => {
    const now = Date.now();
    return now + 1000 * secondsToReward(next ?? 0, now);
  };

  const claim = () =>
    mutateMiddleware({
      mutation: GQL.TimeRewardMutation,
      variables: { reward_type: 'HOUR_REWARD' },
      options: { refetchQueries: balances },
      showLoading: true,
      showErrorTips: false,
      onCompleted({ data }) {
        const {
          gold_reward: gold,
          ticket_reward: ticket,
          contribute_reward: contribute,
        } = data.timeReward ?? {};
        if (adEnable)
          TimeRewardModal.showModal({
            reward: { gold, ticket, contribute },
            title: '每个整点都记得来领奖抢提现哦',
          });
        else Toast.show({ content: '领取成功' });
        // Marks the reward as received until the next one opens, and drops any lost claim, since
        // this answer settles it.
        setReceived(untilNext());
        unheard.current = 0;
      },
      onFailure(error) {
        // A lost answer opens a window that lasts until the next reward, and still shows its error
        // below. A refusal within that window counts as received up to the same moment, and the
        // return skips the error message. After the window a refusal is an ordinary failure.
        if (isLost(error)) unheard.current = untilNext();
        else if (Date.now() < unheard.current && isRefusal(error)) {
          setReceived(unheard.current);
          return tellLikelyPaid();
        }
        const description = Helper.handleException({ error });
        // Failures that are not Error objects get the modal when ads are enabled; the rest show a
        // toast.
        const refused = !(error instanceof Error);
        if (adEnable && refused) TimeRewardModal.showModal({ description, title: '领取失败', status: false });
        else Toast.show({ content: description });
      },
    });

  return (
    <TouchFeedback
      style={[styles.pill, { backgroundColor: Theme.cardColor }]}
      authenticated
      waitTime={500}
      onPress={claim}
      accessibilityLabel="整点奖励"
      testID="hourly-reward"
    >
      <View style={styles.picture}>
        <RewardAnimation size={pixel(28)} />
      </View>
      <Label next={next} received={received} />
    </TouchFeedback>
  );
});

/**
 * The timer lives here so that each tick redraws the text alone, not the button and its animation.
 */
const Label = observer(function Label({ next, received }: { next?: number; received: number }) {
  // The count itself is unused: raising it forces a new render, which reads the clock again.
  const [, tick] = useReducer((ticks: number) => ticks + 1, 0);
  useEffect(() => {
    const timer = setInterval(tick, 1000);
    return () => clearInterval(timer);
  }, []);
  const label = hourlyLabel(next, received, Date.now());
  return (
    <MvText style={[styles.label, label !== '领取' && styles.time, { color: Theme.grey }]}>{label}</MvText>
  );
});

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    width: pixel(70),
    height: pixel(31),
    borderRadius: pixel(15.5),
  },
  picture: { width: '40%', alignItems: 'center' },
  label: { flex: 1, fontSize: font(12), textAlign: 'center', fontVariant: ['tabular-nums'] },
  time: { fontWeight: 'bold' },
});
