/*
 * Fetches a single withdrawal by the id in the route and lays it out as a receipt. Until the
 * record is there, the page frame shows loading, an error or emptiness, with a way to fetch again.
 * A second query supplies the user for the payee's real name, and the stored user stands in until
 * it answers.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import { Text } from '#/base/Text';
import { MvImage } from '#/components/base/MvImage';
import { PageContainer } from '#/components/layout/PageContainer';
import type { ScreenProps } from '#/navigation/routeParams';
import { useStores } from '#/stores';
import { platformOf } from './platforms';

/**
 * The colours are names of Theme entries, not values, so the colour itself is looked up at render
 * time. The key -1 is stored as the string "-1", which a lookup with the number -1 also finds.
 */
const outcomes = {
  [-1]: { text: '交易失败', color: 'errorColor' },
  0: { text: '待处理', color: 'correctColor' },
  1: { text: '交易成功', color: 'weixin' },
} as const;

/** What became of one withdrawal. */
export const WithdrawLogDetails = observer(function WithdrawLogDetails({
  route,
}: ScreenProps<'withdrawLogDetails'>) {
  const { me } = useStores().userStore;
  const { data, loading, error, refetch } = useQueryMiddleware({
    query: GQL.WithdrawQuery,
    variables: { id: route.params.withdraw_id },
  });
  // The name may have changed since the user signed in.
  const user = useQueryMiddleware({ query: GQL.MeQuery, options: { fetchPolicy: 'cache-first' } }).data?.me;
  const record = data?.withdraw;
  const frame = { title: '提现详情', white: true };
  // An error is passed on only once loading has ended, so a running request shows as loading. An
  // answer without a record takes this branch as well.
  if (!record)
    return (
      <PageContainer {...frame} loading={loading} error={!loading && error} empty refetch={() => refetch()} />
    );

  const { amount, status, to_platform, biz_no, trade_no, created_at, updated_at, remark } = record;
  // A status that is null or not in the table reads as pending.
  const outcome = outcomes[status as keyof typeof outcomes] ?? outcomes[0];
  // Only Alipay withdrawals name a payee. For other platforms this is false, and without a wallet
  // it is undefined. Either way the line is left out below.
  const payee = to_platform === 'alipay' && (user ?? me).wallet?.real_name;
  const color = Theme.defaultTextColor;
  // A status of 1 shows when the record was last updated, as the time of arrival. Any other status
  // shows when the withdrawal was made.
  return (
    <PageContainer {...frame}>
      <ScrollView>
        <View style={styles.head}>
          <View style={styles.user}>
            <MvImage source={{ uri: me.avatar }} size={pixel(38)} round showError />
            <Text style={[styles.name, { color }]}>{me.name}</Text>
          </View>
          <Text style={[styles.amount, { color }]}>￥{amount}</Text>
          <Text style={[styles.text, { color: Theme[outcome.color] }]}>{outcome.text}</Text>
        </View>
        <Line label="提现平台" value={platformOf(to_platform).label} />
        <Line label="提现单号" value={biz_no} />
        <Line label="转账备注" value="智慧点提现" />
        {!!payee && <Line label="收款账户" value={payee} />}
        {status === 1 ? (
          <Line label="到账时间" value={updated_at} />
        ) : (
          <Line label="提现时间" value={created_at} />
        )}
        <Line label="订单号" value={trade_no} />
        <View style={[styles.divider, { backgroundColor: Theme.cardColor }]} />
        <Line label="回执信息" value={remark} />
      </ScrollView>
    </PageContainer>
  );
});

/**
 * The value takes the rest of the width and is aligned right, so a long number wraps instead of
 * pushing the label away. A null value leaves the label standing alone.
 */
const Line = observer(function Line({ label, value }: { label: string; value?: string | null }) {
  return (
    <View style={styles.line}>
      <Text style={[styles.text, { color: Theme.textColor }]}>{label}</Text>
      <Text style={[styles.text, styles.value, { color: Theme.defaultTextColor }]}>{value}</Text>
    </View>
  );
});

const styles = StyleSheet.create({
  head: { alignItems: 'center', paddingVertical: pixel(24), gap: pixel(12) },
  user: { flexDirection: 'row', alignItems: 'center', gap: pixel(10) },
  name: { fontSize: font(16) },
  amount: { fontSize: font(34), fontWeight: 'bold' },
  text: { fontSize: font(14) },
  line: { flexDirection: 'row', paddingVertical: pixel(10), paddingHorizontal: pixel(15) },
  value: { flex: 1, marginLeft: pixel(20), textAlign: 'right' },
  divider: { height: pixel(8), marginVertical: pixel(10) },
});
