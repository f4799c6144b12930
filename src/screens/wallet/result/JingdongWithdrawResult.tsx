/*
 * Tells the user that a withdrawal to JD Finance is being processed, names the phone account it
 * belongs to, and offers the download of that app. The shared result page draws the frame, and the
 * explanation of the steps is a component shared with the withdraw screens.
 */
import { observer } from 'mobx-react-lite';
import { Linking, StyleSheet, View } from 'react-native';
import { jingdongRoot } from '#/base/sites';
import { Text } from '#/base/Text';
import { PrimaryButton } from '#/components/base/PrimaryButton';
import type { ScreenProps } from '#/navigation/routeParams';
import { adClickTrack } from '#/services/tracking';
import { useStores } from '#/stores';
import { JdExplanation } from '../withdraw/JdExplanation';
import { ResultPage } from './ResultPage';

/** A withdrawal to JD Finance is on its way, the new one or one that stood before it. */
export const JingdongWithdrawResult = observer(function JingdongWithdrawResult({
  route,
}: ScreenProps<'JingdongWithdrawResult'>) {
  const { me } = useStores().userStore;
  // The route may be opened without params. Heading and amount are then undefined, and the frame
  // leaves both out.
  const { amount, message } = route.params ?? {};
  // The click is recorded before the browser is opened, so it counts even when the link fails to
  // open and only a toast appears.
  const download = () => {
    adClickTrack({ name: '京东金融下载按钮' });
    Linking.openURL(`${jingdongRoot}/jdjr/download.html`).catch(() =>
      Toast.show({ content: '打开失败，请稍后再试' }),
    );
  };
  const line = [styles.line, { color: Theme.defaultTextColor }];
  return (
    <ResultPage heading={message} amount={amount}>
      <Text style={line}>手机号：{me.account}</Text>
      <Text style={line}>提现状态：处理中</Text>
      <PrimaryButton text="立即下载" style={styles.button} onPress={download} />
      <View style={styles.explanation}>
        <JdExplanation />
      </View>
    </ResultPage>
  );
});

const styles = StyleSheet.create({
  line: { marginTop: pixel(8), fontSize: font(14) },
  button: { width: 0.78 * Device.width, marginTop: pixel(24) },
  explanation: { width: '100%', paddingTop: pixel(12), paddingHorizontal: pixel(15) },
});
