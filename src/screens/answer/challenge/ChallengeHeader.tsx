/*
 * Puts a row of pictures below the status bar, with the user's gold and three stars. The gold
 * comes from a query that depends on the user in the store, while the stars are drawn from a
 * constant list.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { PictureGround } from '#/components/base/PictureGround';
import { useStatusBarHeight } from '#/hooks/useStatusBarHeight';
import { useStores } from '#/stores';

const stars = ['yellow', 'yellow', 'gray'];

/** The points and stars of the game. */
export const ChallengeHeader = observer(function ChallengeHeader() {
  const { me } = useStores().userStore;
  // Without a user id the query is skipped and data has nothing to show.
  const { data } = useQueryMiddleware({ query: GQL.MeMetaQuery, options: { skip: !me.id } });
  const top = useStatusBarHeight();
  // The fallback uses ||, so a gold of 0 is shown as '000', just like a missing one. The status
  // bar's height is added to the margin so that the row starts beneath it. The colour of a star
  // becomes part of its file name.
  return (
    <View style={[styles.row, { marginTop: top + pixel(25) }]}>
      <MvImage
        source={{ uri: cdnUri('ic_answer_challenge_back.png') }}
        width={pixel(40)}
        height={pixel(42)}
      />
      <PictureGround source={{ uri: cdnUri('bg_answer_challenge_gold.png') }} style={styles.box}>
        <MvImage source={{ uri: cdnUri('ic_coin_yellow.png') }} size={pixel(22)} />
        <MvText style={styles.gold}>{data?.me?.gold || '000'}</MvText>
      </PictureGround>
      <PictureGround source={{ uri: cdnUri('bg_answer_challenge_star.png') }} style={styles.box}>
        {stars.map((colour, i) => (
          <MvImage
            // biome-ignore lint/suspicious/noArrayIndexKey: the stars keep their places
            key={i}
            source={{ uri: cdnUri(`ic_answer_challenge_${colour}_star.png`) }}
            size={pixel(20)}
          />
        ))}
      </PictureGround>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: pixel(6),
    width: pixel(120),
    height: pixel(38),
  },
  gold: { color: '#FFF', fontSize: font(15), fontWeight: 'bold' },
});
