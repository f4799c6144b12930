/*
 * Draws a withdrawal as a row with platform icon, outcome, optional remark, time and amount, and
 * opens its details on a press. The platform table supplies icon, size and hint, while the status
 * sets the wording and the colour of the amount.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { WithdrawsQuery } from '#/api/types';
import { Text } from '#/base/Text';
import { MvImage } from '#/components/base/MvImage';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { platformOf } from './platforms';

/**
 * The type of one entry in a page of the query's answer, so it follows the fields which that query
 * selects.
 */
export type WithdrawRecord = NonNullable<WithdrawsQuery['withdraws']>['data'][number];

/**
 * Anything but -1 and 1, null included, reads as pending. Theme is read inside the function, so
 * each call takes the current colours.
 */
const statusOf = (status?: number | null) => {
  if (status === -1) return { text: '提现失败', color: Theme.errorColor };
  if (status === 1) return { text: '提现成功', color: Theme.weixin };
  return { text: '待处理', color: Theme.correctColor };
};

/** One withdrawal. What is still under way has no details yet. */
export const WithdrawLogItem = observer(function WithdrawLogItem({ record }: { record: WithdrawRecord }) {
  const { id, status, amount, remark, to_platform, created_at } = record;
  const platform = platformOf(to_platform);
  const { text, color } = statusOf(status);
  // A status of exactly 0 gives the row no press handler. The others pass their id on to the
  // details screen.
  return (
    <TouchFeedback
      style={[styles.row, { borderBottomColor: Theme.borderColor }]}
      onPress={
        status === 0 ? undefined : () => Helper.rootNavigate('withdrawLogDetails', { withdraw_id: id })
      }
    >
      <View style={styles.icon}>
        <MvImage source={{ uri: cdnUri(platform.icon) }} size={pixel(platform.size)} radius={pixel(8)} />
      </View>
      <View style={styles.texts}>
        <Text style={[styles.status, { color: Theme.defaultTextColor }]}>
          {text} {platform.hint}
        </Text>
        {!!remark && (
          <Text style={[styles.small, { color: Theme.themeRed }]} numberOfLines={1}>
            {remark}
          </Text>
        )}
        <Text style={[styles.small, { color: Theme.textColor }]}>{created_at}</Text>
      </View>
      <Text style={[styles.amount, { color }]}>￥{amount}</Text>
    </TouchFeedback>
  );
});

/**
 * The icon column is 46 wide, like the largest icon in the platform table. Icons of 40 are centred
 * in it, so the texts of all rows line up.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: pixel(15),
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  icon: { width: pixel(46), alignItems: 'center' },
  texts: { flex: 1, gap: pixel(4), marginHorizontal: pixel(12) },
  status: { fontSize: font(15) },
  small: { fontSize: font(12) },
  amount: { fontSize: font(18), fontWeight: 'bold' },
});
