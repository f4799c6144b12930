/*
 * Shows a movie's cover, facts and introduction in a layer that is opened by a plain function
 * call. The caller renders nothing for it: the movie is captured in the function that draws the
 * content.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { layersOf } from '#/overlay/layersOf';
import { MovieCover } from './MovieCover';
import { originOf } from './movieTexts';
import type { Movie } from './player/PlayerStore';

/**
 * Made once with the module, so all calls go through the same set of layers.
 */
const sheets = layersOf({ kind: 'pull' });

/** Tells what a movie is about. */
export const showMovieIntro = (movie: Movie): void => sheets.showOne(() => <Intro movie={movie} />);

/**
 * Type and actors vanish with their labels when empty; the double negation keeps an empty string
 * from landing as bare text in a View. The introduction uses || so that an empty one gets the
 * placeholder too.
 */
const Intro = observer(function Intro({ movie }: { movie: Movie }) {
  const ink = { color: Theme.defaultTextColor };
  const grey = { color: Theme.textColor };
  return (
    <ScrollView style={[styles.sheet, { backgroundColor: Theme.backgroundColor }]}>
      <View style={styles.head}>
        <MovieCover uri={movie.cover} width={pixel(90)} />
        <View style={styles.facts}>
          <MvText style={[styles.name, ink]}>{movie.name}</MvText>
          <MvText style={[styles.text, grey]}>{originOf(movie)}</MvText>
          {!!movie.type && <MvText style={[styles.text, grey]}>类型：{movie.type}</MvText>}
          {!!movie.actors && <MvText style={[styles.text, grey]}>主演：{movie.actors}</MvText>}
        </View>
      </View>
      <MvText style={[styles.text, ink]}>{movie.introduction || '暂无简介'}</MvText>
    </ScrollView>
  );
});

/**
 * Without growing, the sheet is as tall as its content up to 0.6 of the screen, and scrolls beyond
 * that.
 */
const styles = StyleSheet.create({
  sheet: {
    flexGrow: 0,
    maxHeight: 0.6 * Device.height,
    padding: pixel(20),
    paddingBottom: pixel(20) + Device.bottomInset,
    borderTopLeftRadius: pixel(12),
    borderTopRightRadius: pixel(12),
  },
  head: { flexDirection: 'row', gap: pixel(15), marginBottom: pixel(15) },
  facts: { flex: 1, gap: pixel(6) },
  name: { fontSize: font(17), fontWeight: 'bold' },
  text: { fontSize: font(14), lineHeight: font(22) },
});
