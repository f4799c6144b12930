/*
 * Lays out a movie's name, facts, user and actions in one scroll view, followed by its episodes
 * and other movies to watch. The movie comes in as a prop and may still be missing; then the name
 * passed beside it is shown and the parts that need more are left out. The episode strip works
 * differently: it reads the list and the current place from the shared PlayerStore and writes a
 * choice back there, as EpisodeChooser does.
 */
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { JsonAnimation } from '#/components/base/JsonAnimation';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { SharePosterSheet } from '#/components/operateFeedback/SharePosterSheet/SharePosterSheet';
import type { SheetHandle } from '#/components/operateFeedback/ShareSheet/ShareSheet';
import { Favorite } from '#/components/social/Favorite';
import { UserAvatar } from '#/components/social/UserAvatar';
import { track } from '#/services/tracking';
import { MoviePoster } from './MoviePoster';
import { MovieRecommend } from './MovieRecommend';
import { scoreOf } from './movieTexts';
import { type Movie, PlayerStore } from './player/PlayerStore';
import { showMovieIntro } from './showMovieIntro';

type Props = {
  /** Nothing while it loads. */
  movie?: Movie | null;
  /**
   * Stands in until the movie is there, and also when the movie itself has no name.
   */
  name?: string | null;
};

/** What there is to know of a movie, its episodes, and others to watch. */
export const MovieInfo = observer(function MovieInfo({ movie, name }: Props) {
  // Theme colours are read here at each render and not in the StyleSheet below, which is built
  // just once, when the module loads.
  const ink = { color: Theme.defaultTextColor };
  const grey = { color: Theme.textColor };
  // The share button opens the sheet through this. Both are drawn under the same condition, so
  // there is no button without a sheet to open.
  const sheet = useRef<SheetHandle>(null);
  // Gaps in the data are filled as they are drawn: a count_series of null or 0 reads as 1 episode,
  // and an empty year or country as 未知. The empty View in the third row holds the avatar's place,
  // since with space-between a lone child would move to the left and take the actions with it.
  // Episodes appear from a count of 2 up; with 1, 0 or null there is nothing to choose.
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <View style={styles.padded}>
        <View style={styles.row}>
          <MvText style={[styles.name, ink]}>{movie?.name ?? name}</MvText>
          {movie && <MvText style={styles.score}>{scoreOf(movie.score)} 分</MvText>}
        </View>
        <View style={styles.row}>
          {movie && (
            <>
              <MvText style={[styles.small, grey]}>
                共{movie.count_series || 1}集· {movie.year || '未知'} · {movie.country || '未知'}
              </MvText>
              <TouchFeedback style={styles.intro} onPress={() => showMovieIntro(movie)}>
                <MvText style={[styles.small, grey]}>简介</MvText>
                <SvgIcon name={SvgPath.right} size={pixel(12)} color={Theme.textColor} />
              </TouchFeedback>
            </>
          )}
        </View>
        <View style={styles.row}>
          {movie?.user ? (
            <UserAvatar user={movie.user} size={32}>
              <MvText style={[styles.user, ink]}>{movie.user.name}</MvText>
            </UserAvatar>
          ) : (
            <View />
          )}
          {movie && (
            <View style={styles.actions}>
              <TouchFeedback onPress={() => sheet.current?.showModal()} accessibilityLabel="分享">
                <MvImage source={{ uri: cdnUri('ic_movie_share.png') }} size={pixel(30)} />
              </TouchFeedback>
              <Favorite
                media={movie}
                favoriteType="MOVIE"
                favorited={movie.favorited}
                favoriteIconSource={cdnUri('ic_movie_collect.png')}
                favoritedIconSource={cdnUri('ic_movie_collected.png')}
                favoriteIconStyle={styles.favorite}
                onPress={() =>
                  track({ category: '电影', action: '点击收藏', name: `点击收藏电影${movie.name}` })
                }
              />
              <SharePosterSheet ref={sheet} poster={() => <MoviePoster movie={movie} />} />
            </View>
          )}
        </View>
      </View>
      {movie && (movie.count_series ?? 0) > 1 && <Episodes />}
      {movie && <MovieRecommend />}
    </ScrollView>
  );
});

const Episodes = observer(function Episodes() {
  // Since the current index comes from the store, the playing mark also moves when the episode is
  // changed elsewhere, for example in EpisodeChooser. The index counts from 0 and the labels from
  // 1: index 2 is drawn as 3 and read out as 第3集, but setCurrentEpisode gets 2. The key joins
  // index and url, so two episodes with the same url still have different keys.
  const { series, currentEpisodeIndex } = PlayerStore;
  const ink = { color: Theme.defaultTextColor };
  return (
    <>
      <MvText style={[styles.title, styles.padded, ink]}>选集</MvText>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[styles.padded, styles.tiles]}
      >
        {series.map(({ url, name }, index) => (
          <TouchableOpacity
            // biome-ignore lint/suspicious/noArrayIndexKey: episodes keep their places
            key={`${index} ${url}`}
            style={[styles.tile, { backgroundColor: Theme.cardColor }]}
            onPress={() => PlayerStore.setCurrentEpisode(index)}
            accessibilityRole="button"
            accessibilityLabel={`第${index + 1}集 ${name ?? ''}`}
            aria-selected={index === currentEpisodeIndex}
          >
            {index === currentEpisodeIndex ? (
              <JsonAnimation
                source={require('#/assets/animations/now_playing.json')}
                loop
                style={styles.playing}
              />
            ) : (
              <MvText style={[styles.small, ink]}>{index + 1}</MvText>
            )}
          </TouchableOpacity>
        ))}
      </ScrollView>
    </>
  );
});

/**
 * The minHeight of row holds the place of the facts and actions while there is no movie yet, so
 * the layout moves less when they arrive. The animation takes 70% of its tile, about 36 of 52, and
 * gets its height from the aspectRatio.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: Device.bottomInset + pixel(15) },
  padded: { paddingHorizontal: pixel(15) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: pixel(40) },
  name: { flex: 1, fontSize: font(17), fontWeight: 'bold' },
  score: { marginLeft: pixel(10), color: '#FFAE59', fontSize: font(15) },
  small: { fontSize: font(13) },
  intro: { flexDirection: 'row', alignItems: 'center', gap: pixel(3), paddingVertical: pixel(8) },
  user: { marginLeft: pixel(8), fontSize: font(14) },
  actions: { flexDirection: 'row', alignItems: 'center', gap: pixel(18) },
  favorite: { width: pixel(25), height: pixel(25) },
  title: { marginTop: pixel(10), fontSize: font(16), fontWeight: 'bold' },
  tiles: { gap: pixel(10), paddingVertical: pixel(10) },
  tile: {
    width: pixel(52),
    height: pixel(52),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: pixel(6),
  },
  playing: { width: '70%', aspectRatio: 1 },
});
