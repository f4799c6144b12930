/*
 * Shows one ranking as a list: the signed-in user's own standing on top, then the first three on
 * the Podium, then everybody else in rows. The parent owns the query and passes its result in,
 * with figureOf to write the figure for every user shown. The order of the answer is the ranking;
 * places are counted from positions and not read from the users. OwnStanding runs a query of its
 * own and falls back on the rank in it when the user isn't in the list.
 */
import { observer } from 'mobx-react-lite';
import { FlatList, StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { EmptyView } from '#/components/layout/EmptyView';
import { ListFooter } from '#/components/layout/ListFooter';
import { LoadingView } from '#/components/layout/LoadingView';
import { avatarOf } from '#/components/social/avatar';
import { UserAvatar } from '#/components/social/UserAvatar';
import { useStores } from '#/stores';
import { Podium } from './Podium';

/** What somebody is ranked by. */
type Standing = {
  /**
   * Each figure may be missing: one ranking reads the sum, the other today's answers.
   */
  transaction_sum_amount?: number | null;
  profile?: { answers_count_today?: number | null } | null;
};
export type Ranked = Standing & { id: number; name?: string | null; avatar?: string | null };

type Props = {
  ranking: {
    data?: { usersByRank?: { data: readonly (Ranked | null)[] } | null };
    loading: boolean;
    refetch: () => Promise<unknown>;
  };
  /**
   * Asks for no more than a Standing, so it serves the listed users and the user's own answer from
   * MeRankQuery alike.
   */
  figureOf: (user: Standing) => string;
};

export const RankTab = observer(function RankTab({ ranking, figureOf }: Props) {
  // Nulls go before any place is counted, so whoever follows one moves up: for A, null, B, B is
  // second.
  const users = (ranking.data?.usersByRank?.data ?? []).filter((user) => user !== null);
  if (ranking.loading) return <LoadingView />;

  // A failed reload is swallowed here, so it leaves no unhandled rejection.
  const again = () => ranking.refetch().catch(() => null);
  // An answer without users means that nobody is ranked; no answer at all is shown as an error
  // with a reload.
  const none = ranking.data ? <EmptyView /> : <EmptyView type="error" showReload reloadAction={again} />;
  // The rows begin after the podium, so index 0 is the fourth user, hence index + 4. With three
  // users or fewer the list has no rows, but the header is still drawn. The footer is hidden when
  // there is no answer.
  return (
    <FlatList
      data={users.slice(3)}
      keyExtractor={({ id }) => String(id)}
      initialNumToRender={50}
      contentContainerStyle={{ paddingBottom: Device.bottomInset }}
      ListHeaderComponent={
        <>
          <OwnStanding users={users} figureOf={figureOf} />
          {users.length ? (
            <Podium users={users.slice(0, 3)} figureOf={figureOf} />
          ) : (
            <View style={styles.state}>{none}</View>
          )}
        </>
      }
      renderItem={({ item, index }) => <RankedUser user={item} place={index + 4} value={figureOf(item)} />}
      ListFooterComponent={<ListFooter finished hidden={!ranking.data} />}
    />
  );
});

type OwnProps = Pick<Props, 'figureOf'> & { users: Ranked[] };

/** Where the signed-in user stands himself. */
const OwnStanding = observer(function OwnStanding({ users, figureOf }: OwnProps) {
  const { me } = useStores().userStore;
  const { data } = useQueryMiddleware({ query: GQL.MeRankQuery, options: { skip: !me.id } });
  // The id is tested again beside the skip, so an answer still held after signing out isn't shown.
  const own = me.id && data?.me;
  if (!own) return null;
  // The server knows of one ranking only.
  const place = users.findIndex(({ id }) => id === own.id) + 1 || own.rank;
  const color = { color: Theme.defaultTextColor };
  // A user found at index 4 gets place 5. One who isn't found gives -1 + 1 = 0, which is falsy, so
  // the || takes own.rank; a rank of -1 then reads "未上榜".
  return (
    <View style={[styles.card, { backgroundColor: Theme.cardColor }]} testID="own-standing">
      <MvImage source={avatarOf(own)} size={pixel(45)} round />
      <MvText style={[styles.name, color]} numberOfLines={1}>
        {own.name}
      </MvText>
      <View style={styles.figures}>
        <MvText style={[styles.place, color]}>{place === -1 ? '未上榜' : `第 ${place} 名`}</MvText>
        <MvText style={[styles.value, { color: Theme.textColor }]}>{figureOf(own)}</MvText>
      </View>
    </View>
  );
});

/**
 * The place comes from the parent, since a row can't know how many users stand on the podium above
 * it.
 */
const RankedUser = observer(function RankedUser(props: { user: Ranked; place: number; value: string }) {
  const { user, place, value } = props;
  const color = { color: Theme.defaultTextColor };
  return (
    <View style={[styles.row, { borderColor: Theme.borderColor }]}>
      <UserAvatar user={user} size={pixel(40)} style={styles.user}>
        <MvText style={[styles.number, color]}>{place}</MvText>
        <MvText style={[styles.name, color]} numberOfLines={1}>
          {user.name}
        </MvText>
      </UserAvatar>
      <MvText style={[styles.value, { color: Theme.textColor }]}>{value}</MvText>
    </View>
  );
});

/**
 * The number is positioned absolutely at the left, and the user's left padding of 34 keeps room
 * for it. Names therefore line up whether the place has one digit or two.
 */
const styles = StyleSheet.create({
  state: { height: pixel(300) },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    margin: pixel(15),
    padding: pixel(12),
    borderRadius: pixel(10),
  },
  figures: { alignItems: 'flex-end', gap: pixel(4) },
  place: { fontSize: font(15), fontWeight: 'bold' },
  value: { fontSize: font(13) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: pixel(15),
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  user: { flex: 1, paddingVertical: pixel(10), paddingLeft: pixel(34) },
  number: { position: 'absolute', left: 0, fontSize: font(15), fontWeight: 'bold' },
  name: { flex: 1, marginHorizontal: pixel(10), fontSize: font(14) },
});
