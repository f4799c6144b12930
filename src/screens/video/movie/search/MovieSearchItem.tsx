/*
 * Draws one search result as a row with the cover on the left and the facts on the right. A tap
 * anywhere on it, the play label included, opens the movie, because that label is a plain view
 * without a handler. The whole item travels to the Movie screen as its parameter, so what the
 * query selects is what that screen starts with.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { MoviesQuery } from '#/api/types';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { track } from '#/services/tracking';
import { MovieCover } from '../MovieCover';
import { originOf } from '../movieTexts';

/**
 * Derived from the query's own type, so a field added there is known here: null is taken off
 * movies, then the type of one element is picked.
 */
type Found = NonNullable<MoviesQuery['movies']>['data'][number];

export const MovieSearchItem = observer(function MovieSearchItem({ item }: { item: Found }) {
  const ink = { color: Theme.defaultTextColor };
  const grey = { color: Theme.textColor };
  const open = () => {
    Helper.rootNavigate('Movie', { movie: item });
    track({ category: '电影', action: '点击', name: '搜索结果' });
  };
  // The badge needs more than one episode: 12 shows 共12集, while 1 or a missing count shows none. A
  // missing score counts as 0 and reads 0.0, and 8 reads 8.0.
  return (
    <TouchFeedback style={styles.item} onPress={open} testID={`movie-${item.id}`}>
      <MovieCover uri={item.cover} width={Device.width / 4}>
        {(item.count_series ?? 0) > 1 && (
          <MvText style={styles.count} numberOfLines={1}>
            共{item.count_series}集
          </MvText>
        )}
      </MovieCover>
      <View style={styles.column}>
        <View style={styles.row}>
          <MvText style={[styles.name, ink]} numberOfLines={1}>
            {item.name}
          </MvText>
          <MvText style={styles.score}>
            {(item.score ?? 0).toFixed(1)}
            <MvText style={styles.small}>分</MvText>
          </MvText>
        </View>
        <MvText style={[styles.small, grey]}>{originOf(item)}</MvText>
        <MvText style={[styles.small, grey]} numberOfLines={3}>
          {item.description}
        </MvText>
        <View style={[styles.play, { backgroundColor: Theme.theme }]}>
          <MvText style={styles.playText}>立即播放</MvText>
        </View>
      </View>
    </TouchFeedback>
  );
});

/**
 * Cover and name take a quarter and a half of the screen, so the paddings, the gap and the score
 * share the last quarter; widening either squeezes the score.
 */
const styles = StyleSheet.create({
  item: { flexDirection: 'row', gap: pixel(10), paddingHorizontal: pixel(15), paddingBottom: pixel(15) },
  count: { color: '#FFF', fontSize: font(11) },
  column: { flex: 1, justifyContent: 'space-between' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  name: { width: Device.width / 2, fontSize: font(14), fontWeight: 'bold' },
  score: { color: '#FFAE59', fontSize: font(15), fontWeight: 'bold' },
  small: { fontSize: font(11), lineHeight: font(17) },
  play: {
    width: Device.width / 4,
    height: pixel(30),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: pixel(15),
  },
  playText: { color: '#FFF', fontSize: font(13) },
});
