/*
 * Renders the withdrawal rules as a heading and one paragraph per entry of a fixed list.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/base/Text';

/**
 * The text of a rule is also its React key below, so no two may be equal.
 */
const rules = [
  '1.只有当您绑定支付宝、微信账号之后，才能开始提现。',
  '2.高额提现为限量抢，每个时间段的前十分钟将开。',
  '3.每天只能进行一次提现，为保证资金安全，提现会在24小时内到账(如遇提现高峰，提现到账时间会延长)。',
  '4.为保证资金稳定安全，对于长期未登录的用户，将适时冻结智慧点账户。',
  '5.系统会校验您的奖励获得情况，若发现您通过非正常手段获得智慧点或贡献点（包括但不限于刷单软件、模拟器、一人多开账号等），Pruvex有权取消您的提现资格，情节严重者，Pruvex有权采取封号等必要措施，并保留追究其法律责任的权利；',
];

/**
 * Theme is read while rendering and not in the StyleSheet, which is built once when the module
 * loads and would keep the first colours.
 */
export const WithdrawRules = observer(function WithdrawRules() {
  return (
    <View style={[styles.block, { backgroundColor: Theme.backgroundColor }]}>
      <Text style={[styles.heading, { color: Theme.defaultTextColor }]}>规则说明：</Text>
      {rules.map((rule) => (
        <Text key={rule} style={[styles.rule, { color: Theme.textColor }]}>
          {rule}
        </Text>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  block: { padding: pixel(15), paddingTop: pixel(20) },
  heading: { fontSize: font(14), fontWeight: 'bold' },
  rule: { marginTop: pixel(6), fontSize: font(12), lineHeight: font(19) },
});
