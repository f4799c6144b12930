/*
 * Shows the signed-in user's points and what they are worth in money. The amount comes from
 * Apollo's cache, so a query or mutation that writes the user there updates this row without a
 * request of its own. Until the cache holds both fields, the user in userStore stands in.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useFragment } from '@apollo/client/react';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { useRunningNumber } from '#/hooks/useRunningNumber';
import { useStores } from '#/stores';
import { arrival } from './FlyingCoins';

type Points = { gold: number; exchange_rate: number | null };

const points: TypedDocumentNode<Points> = gql`
  fragment Points on User {
    gold
    exchange_rate
  }
`;

/** The user's points and their worth. They run up as soon as the server's new balance is known. */
export const Balance = observer(function Balance() {
  const { appStore, userStore } = useStores();
  const { id = null } = userStore.me;
  const { data, complete } = useFragment({
    client: appStore.client,
    fragment: points,
    from: id === null ? null : { __typename: 'User', id },
  });
  // Signed out, `from` is null and nothing is complete, so the store's user is used then too.
  const user = complete ? (data as Points) : userStore.me;
  // The delay of 500 ms lets the count begin as the first coins land. The money below is worked
  // out from this running number, so both climb together.
  const gold = useRunningNumber(user.gold ?? 0, { delay: arrival });

  return (
    <View style={styles.row} testID="balance">
      <MvText style={[styles.text, { color: Theme.defaultTextColor }]}>当前智慧点:</MvText>
      <MvImage source={{ uri: cdnUri('reward/ic_gold.png') }} size={pixel(18)} />
      <MvText style={[styles.text, { color: Theme.defaultTextColor }]}>{gold}</MvText>
      <MvText style={[styles.text, { color: Theme.themeRed }]}>
        ≈{Helper.exchangeMoney({ ...user, gold })}元
      </MvText>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: pixel(3), marginTop: pixel(15) },
  text: { fontSize: font(14), fontVariant: ['tabular-nums'] },
});
