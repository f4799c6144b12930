/*
 * Draws the scenery behind the ads: a still SVG of sky, sun and hills, with three clouds and a
 * balloon moving above it. Each moving part has its own looping animation, whose progress from 0
 * to 1 is mapped to offsets that meet again at the end of a round, so no jump is seen. `Landscape`
 * fills its parent, which therefore has to have a size, and the caller chooses only the balloon's
 * width.
 */
import { Animated, Easing, StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, Ellipse, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { useCirculationAnimation } from '#/hooks/useCirculationAnimation';

/**
 * `top` is a share of the view's height, `size` the cloud's width, `duration` the milliseconds of
 * one round, and `start` the share of the way already covered when the round begins.
 */
type Drift = { top: `${number}%`; size: number; duration: number; start: number };

function Cloud({ top, size, duration, start }: Drift) {
  // Linear, as any other easing would slow the cloud down at the seam of each round.
  const way = useCirculationAnimation({ duration, start: true, easing: Easing.linear });
  // It leaves at one side and comes back at the other; `start` is where its round begins.
  const span = Device.width + size;
  // The share of the round that is left until the cloud reaches the right edge.
  const before = 1 - start;
  // On a width of 375, a cloud of 130 has a span of 505. With a start of 0.55 it begins at 147.75,
  // is out at the right (375) after 0.45 of the round, jumps to -130 and is back at 147.75 at the
  // end. The 0.0001 is there because the inputs must ascend; it makes the jump too short to see,
  // and both ends of it are out of view. `start` has to lie between 0 and 1: with 0 the third
  // input would pass 1.
  const translateX = way.interpolate({
    inputRange: [0, before, before + 0.0001, 1],
    outputRange: [start * span - size, span - size, -size, start * span - size],
  });
  return (
    <Animated.View style={[styles.cloud, { top, transform: [{ translateX }] }]}>
      <Svg width={size} height={size / 2} viewBox="0 0 120 60">
        <G fill="#FFF" opacity={0.85}>
          <Circle cx={35} cy={38} r={18} />
          <Circle cx={60} cy={28} r={24} />
          <Circle cx={86} cy={38} r={17} />
          <Rect x={20} y={38} width={80} height={18} rx={9} />
        </G>
      </Svg>
    </Animated.View>
  );
}

function Balloon({ size }: { size: number }) {
  const breath = useCirculationAnimation({ duration: 6000, start: true, easing: Easing.linear });
  // Interpolation runs straight between its points, so nine of them stand in for the curve. The
  // first and the last have the same sine, which closes the loop.
  const steps = [0, 0.125, 0.25, 0.375, 0.5, 0.625, 0.75, 0.875, 1];
  // A phase of 0.25 turns the sine into a cosine. With one of each, the balloon circles a flat
  // ellipse instead of swinging along a line: at a size of 130 it goes 10.4 up and down and 6 to
  // each side.
  const wave = (height: number, phase = 0) =>
    breath.interpolate({
      inputRange: steps,
      outputRange: steps.map((t) => height * Math.sin(2 * Math.PI * (t + phase))),
    });
  return (
    <Animated.View
      style={[
        styles.balloon,
        { transform: [{ translateY: wave(size * 0.08) }, { translateX: wave(6, 0.25) }] },
      ]}
    >
      <Svg width={size} height={size * 1.4} viewBox="0 0 100 140">
        <Path
          d="M50 4a46 46 0 0 1 46 46c0 24-24 42-34 56H38C28 92 4 74 4 50A46 46 0 0 1 50 4z"
          fill="#FF7D35"
        />
        <Path
          d="M50 4c14 0 24 22 24 46 0 24-8 42-14 56H40C34 92 26 74 26 50 26 26 36 4 50 4z"
          fill="#FFB56B"
        />
        <Path d="M50 4c6 0 9 22 9 46s-3 42-5 56h-8c-2-14-5-32-5-56S44 4 50 4z" fill="#FFF3DD" />
        <Path d="M39 106l3 16M61 106l-3 16" stroke="#8A5A33" strokeWidth={1.6} />
        <Rect x={39} y={121} width={22} height={16} rx={4} fill="#A66B3B" />
        <Rect x={39} y={121} width={22} height={5} rx={2.5} fill="#C98A54" />
      </Svg>
    </Animated.View>
  );
}

/** A wide, quiet view for tired eyes: hills, clouds and a balloon. It fills its place. */
export const Landscape = ({ balloon }: { balloon: number }) => (
  <View style={[StyleSheet.absoluteFill, styles.clip]}>
    <Svg width="100%" height="100%" viewBox="0 0 375 500" preserveAspectRatio="xMidYMax slice">
      <Defs>
        <LinearGradient id="sky" x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#5FB7E8" />
          <Stop offset="0.6" stopColor="#BFE6F5" />
          <Stop offset="1" stopColor="#FFEBC9" />
        </LinearGradient>
      </Defs>
      <Rect x={-400} y={-600} width={1200} height={1100} fill="url(#sky)" />
      <Circle cx={290} cy={235} r={62} fill="#FFF4CF" opacity={0.5} />
      <Circle cx={290} cy={235} r={38} fill="#FFE59A" />
      <Path d="M-400 380Q-60 270 90 345T375 315T800 360V500H-400z" fill="#A5D6C4" />
      <Path d="M-400 420Q-20 330 150 390T420 365T800 400V500H-400z" fill="#74BFA0" />
      <Path d="M-400 455Q60 385 210 430T800 420V500H-400z" fill="#4FA381" />
      <G fill="#3C8B6C">
        <Ellipse cx={52} cy={424} rx={9} ry={15} />
        <Ellipse cx={70} cy={428} rx={7} ry={11} />
        <Ellipse cx={318} cy={418} rx={9} ry={15} />
      </G>
    </Svg>
    <Cloud top="24%" size={130} duration={46000} start={0.55} />
    <Cloud top="38%" size={90} duration={34000} start={0.2} />
    <Cloud top="52%" size={64} duration={58000} start={0.8} />
    <Balloon size={balloon} />
  </View>
);

/**
 * `overflow` hides the clouds while they wait outside the edges, and `left: 0` is the point from
 * which their `translateX` counts.
 */
const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  cloud: { position: 'absolute', left: 0 },
  balloon: { position: 'absolute', top: '30%', left: '24%' },
});
