/*
 * Shows the first six movies of a query in rows of three, each with its score on the cover and its
 * name below. A tap opens the Movie screen with that movie as its parameter. Until there is an
 * answer, the heading stands alone.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { MovieCover } from './MovieCover';
import { scoreOf } from './movieTexts';

/**
 * The 60 is all the space between and around three tiles: 15 of block padding and six margins of
 * 7.5. Where pixel changes nothing, a device 375 wide gives tiles of 105.
 */
const width = (Device.width - pixel(60)) / 3;

/** The movies that most people watch. */
export const MovieRecommend = observer(function MovieRecommend() {
  const { data } = useQueryMiddleware({ query: GQL.MoviesQuery });
  const ink = { color: Theme.defaultTextColor };
  return (
    <View style={styles.block}>
      <MvText style={[styles.title, ink]}>为你推荐</MvText>
      <View style={styles.tiles}>
        {data?.movies?.data.slice(0, 6).map((movie) => (
          <TouchFeedback
            key={movie.id}
            style={styles.tile}
            onPress={() => Helper.rootNavigate('Movie', { movie })}
            testID={`movie-${movie.id}`}
          >
            <MovieCover uri={movie.cover} width={width}>
              <MvText shadowText style={[styles.score, { color: Theme.theme }]}>
                {scoreOf(movie.score)}
              </MvText>
            </MovieCover>
            <MvText style={[styles.name, ink]} numberOfLines={1}>
              {movie.name}
            </MvText>
          </TouchFeedback>
        ))}
      </View>
    </View>
  );
});

/**
 * The tile height repeats the proportions of coverHeight and adds 50 for the name, so 105 wide
 * makes 147 + 50 = 197. The two must change together, or names and covers no longer fit their
 * tiles.
 */
const styles = StyleSheet.create({
  block: { paddingHorizontal: pixel(7.5), paddingTop: pixel(10) },
  title: { marginHorizontal: pixel(7.5), marginBottom: pixel(10), fontSize: font(16), fontWeight: 'bold' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: { width, height: (width * 308) / 220 + pixel(50), marginHorizontal: pixel(7.5) },
  score: { fontSize: font(13) },
  name: { marginTop: pixel(5), fontSize: font(13), textAlign: 'center' },
});
