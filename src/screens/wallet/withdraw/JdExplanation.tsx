/*
 * Draws a fixed box of notes on withdrawing to JD Finance: a heading, then one text per entry of a
 * constant list. It takes no props and observes the theme for its colours.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/base/Text';
import { inLight } from '#/base/theme';

/**
 * The text of a line is also its React key, so two equal lines would clash. The numbers are part
 * of the text and must be adjusted by hand when a line is added or moved.
 */
const lines = [
  '1.该活动仅限京东金融新用户参与',
  '2.请确保注册京东金融的手机号与提现绑定手机号一致。',
  '3.提现申请将在1~3个工作日内审核到账小金库账户，请耐心等候',
  '4.由于京东金融小金库支付需要实名制，请务必开通小金库。',
  '5.提现订单有效期7天，请在有限期内及时开通京东金融小金库并完成提现，逾期失效',
  '6.提现失败或到期未领取的，系统将自动返回您提现时消耗的智慧点',
];

/** How a withdrawal to JD Finance goes. */
export const JdExplanation = observer(function JdExplanation() {
  return (
    <View style={[styles.box, { backgroundColor: inLight('#FFF3F2', Theme.cardColor) }]}>
      <Text style={[styles.heading, { color: Theme.themeRed }]}>提现说明</Text>
      {lines.map((line) => (
        <Text key={line} style={[styles.line, { color: Theme.defaultTextColor }]}>
          {line}
        </Text>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  box: { marginTop: pixel(12), padding: pixel(12), borderRadius: pixel(8) },
  heading: { marginBottom: pixel(4), fontSize: font(14), fontWeight: 'bold' },
  line: { marginTop: pixel(4), fontSize: font(12), lineHeight: font(18) },
});
