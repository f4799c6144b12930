/*
 * Draws one amount as a card that can be chosen once it has opened and isn't disabled. The parent
 * supplies the time elapsed since the data was read, and the card works out its own countdown from
 * that, so it needs no timer. A press hands the whole offer to the store, which in turn tells
 * whether this card is the chosen one.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/base/Text';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { moment } from '#/helpers/format';
import type { WithdrawInfo, WithdrawStore } from './WithdrawStore';

const second = 1000;

type Props = { data: WithdrawInfo; store: WithdrawStore; elapsed: number };

/** An amount on offer. */
export const WithdrawOptionItem = observer(function WithdrawOptionItem({ data, store, elapsed }: Props) {
  const { amount, description, fontColor, disable, tips } = data;
  // Times are in milliseconds. With leftTime 65000 and elapsed 5000, 60000 are left and the badge
  // formats 60 seconds. Below 1000 the card counts as open, so no countdown of 0 appears. A
  // missing leftTime counts as 0 and is open at once, and the amount 3 ignores the countdown.
  const left = (data.leftTime ?? 0) - elapsed;
  const opened = Number(amount) === 3 || left < second;
  // An offer with disable set stays locked after its time has come; its badge then shows the tips
  // on grey.
  const enabled = opened && !disable;
  const chosen = store.isChosen(data);
  const badge = opened ? tips : moment(left / second);
  return (
    <TouchFeedback
      style={[styles.card, { borderColor: chosen ? Theme.primaryColor : Theme.borderColor }]}
      disabled={!enabled}
      onPress={() => store.setSelectWithdraw(data)}
      waitTime={1}
      aria-selected={chosen}
      testID={`withdraw-${amount}`}
    >
      <Text style={[styles.amount, { color: chosen ? Theme.primaryColor : Theme.defaultTextColor }]}>
        {amount}
        <Text style={styles.unit}> 元</Text>
      </Text>
      {!!description && (
        <Text style={[styles.description, { color: fontColor || Theme.defaultTextColor }]}>
          {description}
        </Text>
      )}
      {!!badge && (
        <View style={[styles.badge, { backgroundColor: enabled ? Theme.primaryColor : Theme.grey }]}>
          <Text style={styles.tips}>{badge}</Text>
        </View>
      )}
    </TouchFeedback>
  );
});

const styles = StyleSheet.create({
  card: {
    width: '48%',
    height: pixel(70),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: pixel(8),
  },
  amount: { fontSize: font(20), fontWeight: 'bold' },
  unit: { fontSize: font(13), fontWeight: 'normal' },
  description: { marginTop: pixel(3), fontSize: font(12) },
  badge: {
    position: 'absolute',
    top: -1,
    left: -1,
    paddingVertical: pixel(2),
    paddingHorizontal: pixel(7),
    borderTopLeftRadius: pixel(8),
    borderBottomRightRadius: pixel(8),
  },
  tips: { color: '#FFF', fontSize: font(10) },
});
