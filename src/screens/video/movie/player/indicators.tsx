/*
 * Draws the feedback that lies over the picture while a movie loads, is dragged through, plays
 * faster or has its brightness or volume changed. The buffering and seeking views read PlayerStore
 * and render nothing while their state is off. The level and speed views draw as long as they are
 * mounted, so whoever renders them decides when they show. All of them let touches through, so a
 * gesture that has begun on the picture can go on beneath them.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { Animated, type DimensionValue, StyleSheet, View } from 'react-native';
import { JsonAnimation } from '#/components/base/JsonAnimation';
import { MvText } from '#/components/base/MvText';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { useCirculationAnimation } from '#/hooks/useCirculationAnimation';
import type { Level } from './Level';
import { PlayerStore } from './PlayerStore';

/** Lies over the picture and lets touches through. */
const Shade = ({ children }: { children: ReactNode }) => <View style={styles.shade}>{children}</View>;

/** How far something has come, from 0 to 1. */
export const TrackIndicator = observer(function TrackIndicator(props: {
  /**
   * A share, not a percentage: 0.25 fills 25% of the track. The track clips whatever goes beyond
   * 1.
   */
  part: number;
  width: DimensionValue;
}) {
  return (
    <View style={[styles.track, { width: props.width }]}>
      <View style={[styles.fill, { width: `${100 * props.part}%`, backgroundColor: Theme.primaryColor }]} />
    </View>
  );
});

export const LevelIndicator = observer(function LevelIndicator(props: {
  icon: 'brightness' | 'volume';
  level: Level;
}) {
  // The level runs from 0 to 100, unlike the part of TrackIndicator: 40 gives a bar of 40%. The
  // animated value moves the bar itself, so a drag needs no render for each step.
  const width = props.level.shown.interpolate({ inputRange: [0, 100], outputRange: ['0%', '100%'] });
  return (
    <Shade>
      <View style={styles.pill} testID={`movie-${props.icon}`}>
        <SvgIcon name={SvgPath[props.icon]} size={20} color="#FFF" />
        <View style={[styles.track, { width: pixel(100) }]}>
          <Animated.View style={[styles.fill, { width, backgroundColor: Theme.primaryColor }]} />
        </View>
      </View>
    </Shade>
  );
});

export const BufferingIndicator = observer(function BufferingIndicator() {
  const { loaded, buffering, error, fullscreen } = PlayerStore;
  // Buffering counts only between a finished load and an error; before and after, this view stays
  // away even if the flag is set.
  if (!loaded || !buffering || error) return null;
  return (
    <Shade>
      <JsonAnimation
        source={require('#/assets/animations/player_buffering.json')}
        loop
        style={styles.waiting}
      />
      <MvText style={[styles.white, { fontSize: font(fullscreen ? 15 : 13) }]}>全力加载中...</MvText>
    </Shade>
  );
});

/** How bright each of three arrows is while the light runs through them. */
const glows = [
  [0.4, 0.9, 0.6, 0.2],
  [0.2, 0.4, 0.9, 0.6],
  [0.6, 0.2, 0.4, 0.9],
];

/**
 * Each row of glows is one arrow's opacity at 0, 1/3, 2/3 and 1 of a round. The peak of 0.9 comes
 * at 1/3 for the first arrow, at 2/3 for the second and at the end for the third, so the light
 * runs from left to right. The first number of a row is also its React key and must differ between
 * rows. The 3.0X is fixed text that matches the rate useGestures sets while a finger holds, so
 * change both together.
 */
export const SpeedUpIndicator = observer(function SpeedUpIndicator() {
  const round = useCirculationAnimation({ duration: 600, start: true });
  return (
    <View style={styles.speed}>
      <View style={styles.pill}>
        {glows.map((outputRange) => (
          <Animated.View
            key={outputRange[0]}
            style={{ opacity: round.interpolate({ inputRange: [0, 1 / 3, 2 / 3, 1], outputRange }) }}
          >
            <SvgIcon name={SvgPath.play} size={font(13)} color="#FFF" />
          </Animated.View>
        ))}
        <MvText style={[styles.rate, { color: Theme.primaryColor }]}>3.0X</MvText>
        <MvText style={styles.white}>快进中</MvText>
      </View>
    </View>
  );
});

export const SeekingProgress = observer(function SeekingProgress() {
  const { sliding, seekProgress, duration, fullscreen, controllerBarVisible } = PlayerStore;
  if (!sliding) return null;
  // The small track stands in only while the controller bar is hidden. At 30 of 120 seconds it is
  // a quarter full, and a duration of 0 gives an empty track instead of a division by zero.
  return (
    <Shade>
      <View style={styles.row}>
        <MvText style={{ color: Theme.primaryColor, fontSize: font(fullscreen ? 28 : 20) }}>
          {Helper.dataFormat(seekProgress)}
        </MvText>
        <MvText style={[styles.white, { fontSize: font(fullscreen ? 20 : 14) }]}>
          /{Helper.dataFormat(duration)}
        </MvText>
      </View>
      {!controllerBarVisible && (
        <TrackIndicator part={duration ? seekProgress / duration : 0} width={pixel(120)} />
      )}
    </Shade>
  );
});

/**
 * The pill's radius is half its height, 18 to 36, which makes the ends round; change them
 * together.
 */
const styles = StyleSheet.create({
  shade: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    gap: pixel(8),
    backgroundColor: 'rgba(0,0,0,0.2)',
    pointerEvents: 'none',
  },
  track: { height: pixel(2), overflow: 'hidden', borderRadius: 1, backgroundColor: 'rgba(255,255,255,0.4)' },
  fill: { height: '100%' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: pixel(6),
    height: pixel(36),
    paddingHorizontal: pixel(16),
    borderRadius: pixel(18),
    backgroundColor: 'rgba(0,0,0,0.7)',
  },
  speed: {
    position: 'absolute',
    top: 0.2 * Device.width,
    left: 0,
    right: 0,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  rate: { fontSize: font(14), fontWeight: 'bold' },
  white: { color: '#FFF' },
  row: { flexDirection: 'row', alignItems: 'baseline' },
  waiting: { width: '30%', aspectRatio: 1, maxWidth: pixel(110) },
});
