/*
 * Confirms that a withdrawal request was submitted, showing the amount from the route in the
 * shared result frame. The user can go back or move on to the task screen.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { Text } from '#/base/Text';
import { PrimaryButton } from '#/components/base/PrimaryButton';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import type { ScreenProps } from '#/navigation/routeParams';
import { ResultPage } from './ResultPage';
import { useReviewPrompt } from './useReviewPrompt';

/** The server has taken up a withdrawal. */
export const WithdrawApply = observer(function WithdrawApply({
  navigation,
  route,
}: ScreenProps<'WithdrawApply'>) {
  // Mounting this screen is what starts the prompt for a store review. It appears over the page
  // after a short delay, and leaving before then cancels it.
  useReviewPrompt();
  return (
    <ResultPage heading="提现申请已提交" amount={route.params.amount}>
      <Text style={[styles.text, { color: Theme.textColor }]}>我们正在为你为您提现，请关注提现通知</Text>
      <PrimaryButton text="确定" style={styles.button} onPress={navigation.goBack} />
      <TouchFeedback style={styles.link} onPress={() => Helper.rootNavigate('Task')}>
        <Text style={[styles.text, { color: Theme.themeRed }]}>做应用商店好评任务、奖励更多、提现更多</Text>
      </TouchFeedback>
    </ResultPage>
  );
});

const styles = StyleSheet.create({
  text: { fontSize: font(13) },
  button: { width: 0.78 * Device.width, marginTop: pixel(40) },
  link: { marginTop: pixel(6), padding: pixel(14) },
});
