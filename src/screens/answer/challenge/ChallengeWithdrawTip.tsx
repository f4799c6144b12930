/*
 * Sets a fixed line of text above a ChallengeProgress that ends in a red package; it takes no
 * props and reads no state, so it looks the same for every question.
 */
import { StyleSheet, View } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { ChallengeProgress } from './ChallengeProgress';

/** What a few answers more would bring. */
export const ChallengeWithdrawTip = () => (
  <View style={styles.card}>
    <MvText style={styles.text}>答10题即可提现0.3元</MvText>
    <ChallengeProgress end="ic_answer_challenge_red_package.png" />
  </View>
);

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    marginTop: pixel(24),
    padding: pixel(14),
    borderRadius: pixel(12),
    backgroundColor: '#E6E6EC',
  },
  text: { color: '#43309B', fontSize: font(14) },
});
