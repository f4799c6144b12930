/*
 * Draws a card with a progress bar that lies over the page until the user has reached
 * firstAnswers. The count comes from the user in the props, the switch for withdrawals from the
 * app store. The same constant sets the limit, the bar and the text.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { MeGuidanceQuery } from '#/api/types';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { useStores } from '#/stores';

/** The answers that lead to the first withdrawal. */
export const firstAnswers = 10;

type Props = { user?: MeGuidanceQuery['me'] };

/** How far a new user is on the way to his first withdrawal. */
export const WithdrawTaskProgress = observer(function WithdrawTaskProgress({ user }: Props) {
  const { withdrawEnable } = useStores().appStore;
  const count = user?.profile?.answers_count ?? 0;
  // An unknown user shows nothing, whereas a known one without a count starts at 0. At 10 answers
  // the card is gone, so the bar is drawn for 0 to 9: 4 answers fill 40%, and 9 fill 90%.
  if (!user || !withdrawEnable || count >= firstAnswers) return null;
  const color = Theme.defaultTextColor;
  const accent = { color: Theme.primaryColor };
  return (
    <View style={[styles.card, { backgroundColor: Theme.backgroundColor }]} testID="withdraw-progress">
      <View style={[styles.track, { backgroundColor: Theme.borderColor }]}>
        <View style={[styles.done, { width: `${(100 * count) / firstAnswers}%` }]} />
      </View>
      <View style={styles.texts}>
        <MvText style={[styles.text, { color }]}>完成答题任务即可提现0.3元</MvText>
        <MvText style={[styles.text, { color }]}>
          完成
          <MvText style={accent}>
            {count}/{firstAnswers}
          </MvText>
        </MvText>
      </View>
      <MvImage source={{ uri: cdnUri('ic_withdraw_badge.png') }} style={styles.badge} resizeMode="contain" />
    </View>
  );
});

/**
 * The card is taken out of the layout and placed above the bottom inset. With pointerEvents set to
 * none, touches pass through to the questions beneath it.
 */
const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    left: pixel(15),
    right: pixel(15),
    bottom: pixel(70) + Device.bottomInset,
    padding: pixel(14),
    borderRadius: pixel(10),
    boxShadow: '0 2px 10px rgba(0,0,0,0.12)',
    pointerEvents: 'none',
  },
  track: { height: pixel(8), overflow: 'hidden', borderRadius: pixel(4) },
  done: { height: '100%', borderRadius: pixel(4), backgroundColor: '#FF7D35' },
  texts: { flexDirection: 'row', justifyContent: 'space-between', marginTop: pixel(8) },
  text: { fontSize: font(12) },
  badge: { position: 'absolute', top: -pixel(14), right: pixel(8), width: pixel(40), height: pixel(40) },
});
