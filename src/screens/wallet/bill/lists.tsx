/*
 * Provides the three lists behind the tabs of the bill. Each runs a paged query, names the part of
 * the answer that holds the pages, and hands the result to the same list component with its own
 * row. The selectors, the key function and the footer live at module level, so they stay the same
 * functions from render to render.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { GQL } from '#/api/gql';
import type { ContributesQuery, GoldsQuery, WithdrawsQuery } from '#/api/types';
import { events } from '#/base/events';
import { Text } from '#/base/Text';
import { QueryList } from '#/components/list/QueryList';
import { usePagedQuery } from '#/components/list/usePagedQuery';
import { useStores } from '#/stores';
import { BillRow } from './BillRow';
import { WithdrawLogItem } from './WithdrawLogItem';

/**
 * Defined inside a component, this would be a new component type on each render, and React would
 * remount the footer every time.
 */
const end = () => <Text style={styles.end}>没有更多了哦</Text>;
// Neither has an id.
const byPlace = (_: unknown, index: number) => String(index);

const withdraws = (data: WithdrawsQuery) => data.withdraws;
const golds = (data: GoldsQuery) => data.golds;
/**
 * Contributions hang below the user in the answer, and an answer without a user gives undefined.
 */
const contributes = (data: ContributesQuery) => data.me?.contributes;

export const WithdrawList = observer(function WithdrawList() {
  const query = usePagedQuery({ query: GQL.WithdrawsQuery, page: withdraws });
  const { refetch } = query;
  // A finished withdrawal announced elsewhere in the app reloads the list while it is mounted.
  // What listen returns serves as the clean-up of the effect.
  useEffect(() => events.listen('withdrawalDone', refetch), [refetch]);
  return (
    <QueryList
      queryResult={query}
      renderItem={({ item }) => <WithdrawLogItem record={item} />}
      ListFooterComponent={end}
    />
  );
});

export const GoldList = observer(function GoldList() {
  const { login, me } = useStores().userStore;
  // The query is skipped while nobody is logged in. The stored id is turned into a number for its
  // variable.
  const query = usePagedQuery({
    query: GQL.GoldsQuery,
    variables: { user_id: Number(me.id) },
    options: { skip: !login },
    page: golds,
  });
  return (
    <QueryList
      queryResult={query}
      keyExtractor={byPlace}
      renderItem={({ item }) => (
        <BillRow
          title={item.remark}
          time={item.created_at}
          change={item.gold}
          lossColor={Theme.secondaryColor}
        >
          <Text style={[styles.balance, { color: Theme.textColor }]}>剩余智慧点: {item.balance}</Text>
        </BillRow>
      )}
      ListFooterComponent={end}
    />
  );
});

/**
 * Losses are red here, unlike in the gold list, and no closing line is shown.
 */
export const ContributeList = observer(function ContributeList() {
  const query = usePagedQuery({ query: GQL.ContributesQuery, page: contributes });
  return (
    <QueryList
      queryResult={query}
      renderItem={({ item }) => (
        <BillRow title={item.reason} time={item.time} change={item.amount} lossColor={Theme.themeRed} />
      )}
    />
  );
});

const styles = StyleSheet.create({
  end: { paddingVertical: pixel(15), color: '#b4b4b4', fontSize: font(13), textAlign: 'center' },
  balance: { fontSize: font(12) },
});
