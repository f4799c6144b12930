/*
 * Lists the transactions of one wallet, whose id comes from the invitation record handed over in
 * the route params. wholeList reshapes the answer into the form that usePagedQuery pages through,
 * and QueryList draws the rows and the closing line. Marking the answer as having no more pages
 * keeps the list from asking for a second one.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import type { TransactionsQuery } from '#/api/types';
import { MvText } from '#/components/base/MvText';
import { PageContainer } from '#/components/layout/PageContainer';
import { QueryList } from '#/components/list/QueryList';
import { usePagedQuery } from '#/components/list/usePagedQuery';
import type { ScreenProps } from '#/navigation/routeParams';

/** The server gives it at once. */
const wholeList = ({ transactions }: TransactionsQuery) =>
  transactions && { data: transactions.data, paginatorInfo: { hasMorePages: false } };

/**
 * Kept at module level so that its identity is stable: a component created during render is a new
 * type each time, and React would remount it.
 */
const TheEnd = () => <MvText style={styles.end}>- 支持展示近7天数据 -</MvText>;

/** The movements of the invitation wallet. */
export const InviteIncome = observer(function InviteIncome({ route }: ScreenProps<'InviteIncome'>) {
  const incomes = usePagedQuery({
    query: GQL.TransactionsQuery,
    variables: { walletId: route.params?.invite?.wallet?.id ?? '' },
    page: wholeList,
  });
  const ink = { color: Theme.defaultTextColor };
  const small = [styles.small, { color: Theme.grey }];
  // The plus sign is added here for amounts above zero, so 5 gets one, while 0, a negative or a
  // missing amount gets nothing in front of formated_amount.
  return (
    <PageContainer title="贡献收益" white>
      <QueryList
        queryResult={incomes}
        ListFooterComponent={TheEnd}
        renderItem={({ item }) => (
          <View style={[styles.row, { borderBottomColor: Theme.borderColor }]}>
            <View style={styles.line}>
              <MvText style={[styles.remark, ink]}>{item.remark}</MvText>
              <MvText style={styles.amount}>
                {(item.amount ?? 0) > 0 ? '+' : ''}
                {item.formated_amount}
              </MvText>
            </View>
            <View style={styles.line}>
              <MvText style={small}>{item.created_at}</MvText>
              <MvText style={small}>余额: {item.balance}</MvText>
            </View>
          </View>
        )}
      />
    </PageContainer>
  );
});

const styles = StyleSheet.create({
  row: { gap: pixel(6), marginHorizontal: pixel(15), paddingVertical: pixel(12), borderBottomWidth: 0.5 },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  remark: { flex: 1, fontSize: font(15) },
  amount: { color: '#F2A056', fontSize: font(15), fontWeight: 'bold' },
  small: { fontSize: font(12) },
  end: { paddingVertical: pixel(15), color: '#B4B4B4', fontSize: font(13), textAlign: 'center' },
});
