/*
 * Shows a small card that slides up over a video after a delay and names the movie to watch. One
 * animated value from 0 to 1 drives both height and opacity. Arrival and departure are announced
 * twice, to the `onShow` callback and as app-wide events, unless the card stands there from the
 * start.
 */
import { useEffect, useState } from 'react';
import { Animated, Image, StyleSheet } from 'react-native';
import { events } from '#/base/events';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { nativeDriver } from '#/platform/nativeDriver';

type Movie = { id?: number; name?: string | null; cover?: string | null };

type Props = {
  movie: Movie;
  viewportHeight?: number;
  /** How far above the foot of the page it comes to rest. */
  marginBottom?: number;
  /** Milliseconds before it slides in. */
  delayDuration?: number;
  /** It stands there from the start, and nobody hears of it. */
  atOnce?: boolean;
  onPress?: () => void;
  /**
   * Gets true when the slide begins and false on unmount. The effect runs once, so it is the
   * callback of the first render that is called.
   */
  onShow?: (shown: boolean) => void;
};

const height = 50;
const sample: Movie = { id: 1, name: '杀人回忆' };

/** Slides in over a video and invites to the movie that it is from. Without one it shows a sample, for null nothing. */
export const MovieCard = ({ movie = sample, ...props }: Omit<Props, 'movie'> & { movie?: Movie | null }) =>
  movie && <Card {...props} movie={movie} />;

function Card(props: Props) {
  const { movie, viewportHeight = Device.height, marginBottom = 126, delayDuration = 1 } = props;
  const { atOnce = false, onPress, onShow } = props;
  // Starts at 1 for `atOnce`, so the first frame already has the card opaque and in place.
  const [slide] = useState(() => new Animated.Value(Number(atOnce)));
  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useEffect(() => {
    // Leaving here also skips the cleanup, so no hide event follows a card that never announced
    // itself.
    if (atOnce) return;
    const coming = setTimeout(() => {
      onShow?.(true);
      events.emit('showMovieCard');
      // Only opacity and transform depend on this value, which is what the native driver can
      // animate; a layout property such as `top` would fail with it.
      Animated.timing(slide, { toValue: 1, duration: 1300, useNativeDriver: nativeDriver }).start();
    }, delayDuration);
    return () => {
      // A card removed during its delay must not announce its arrival afterwards.
      clearTimeout(coming);
      onShow?.(false);
      events.emit('hideMovieCard');
    };
  }, []);

  // Measured from the top of the page. With a height of 800 it goes from 900, below the edge, to
  // 674; `marginBottom` thus reaches to the top of the view, not to its lower edge.
  const translateY = slide.interpolate({
    inputRange: [0, 1],
    outputRange: [viewportHeight + 100, viewportHeight - marginBottom],
  });
  return (
    <Animated.View style={[styles.place, { opacity: slide, transform: [{ translateY }] }]}>
      <TouchFeedback style={styles.card} onPress={onPress} testID="movie-card">
        <MvImage source={{ uri: movie.cover }} width={(height * 27) / 38} height={height} radius={4} />
        <MvText style={styles.text} numberOfLines={2}>
          点击观看《{movie.name}》
        </MvText>
        <Image source={require('./paused.png')} style={styles.icon} />
      </TouchFeedback>
    </Animated.View>
  );
}

/**
 * `top: 0` is the origin that the offsets above count from.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', top: 0, left: pixel(15) },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    height,
    minWidth: 0.6 * Device.width,
    maxWidth: 0.7 * Device.width,
    marginTop: 10,
    paddingRight: pixel(10),
    overflow: 'hidden',
    borderRadius: 4,
    backgroundColor: 'rgba(30,30,30,0.6)',
  },
  text: {
    flex: 1,
    marginHorizontal: pixel(10),
    color: 'rgba(255,255,255,0.9)',
    fontSize: font(14),
    lineHeight: font(20),
  },
  icon: { width: 16, height: 16 },
});
