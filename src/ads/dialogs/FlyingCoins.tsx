import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { nativeDriver } from '#/platform/nativeDriver';

const size = 23;
const source = { uri: cdnUri('reward/ic_gold.png') };

/** When the first coins arrive, in ms. */
export const arrival = 500;

const steps = Array.from({ length: 9 }, (_, i) => i / 8);

/** The way of one coin: out of the gift above, up and to its side, and down into the middle of its parent. */
function fly(i: number, count: number) {
  const side = (i / (count - 1)) * 2 - 1;
  const start = (i % 5) * 0.07 + (i % 2) * 0.04;
  const bend = (from: number, by: number, to: number) =>
    steps.map((t) => (1 - t) ** 2 * from + 2 * t * (1 - t) * by + t ** 2 * to);
  const inputRange = steps.map((t) => start + t * 0.62);
  return {
    x: { inputRange, outputRange: bend(side * 30, side * 210, 0), extrapolate: 'clamp' as const },
    y: {
      inputRange,
      outputRange: bend(-80, -190 + Math.abs(side) * 70, 0),
      extrapolate: 'clamp' as const,
    },
    scale: {
      inputRange: [inputRange[0], inputRange[4], inputRange[8]],
      outputRange: [0.3, 1.15, 0.6],
      extrapolate: 'clamp' as const,
    },
    opacity: {
      inputRange: [inputRange[0], inputRange[1], inputRange[7], inputRange[8]],
      outputRange: [0, 1, 1, 0],
      extrapolate: 'clamp' as const,
    },
  };
}

const coins = Array.from({ length: 12 }, (_, i) => fly(i, 12));

/** Coins that leap out of the gift and dive into the points below it, once. */
export function FlyingCoins({ delay = 150, duration = 1000 }) {
  const [time] = useState(() => new Animated.Value(0));
  const [flying, setFlying] = useState(true);
  useEffect(() => {
    const run = Animated.timing(time, {
      toValue: 1,
      delay,
      duration,
      easing: Easing.linear,
      useNativeDriver: nativeDriver,
      isInteraction: false,
    });
    run.start(({ finished }) => finished && setFlying(false));
    return () => run.stop();
  }, [time, delay, duration]);

  if (!flying) return null;
  return coins.map(({ x, y, scale, opacity }, i) => (
    <Animated.Image
      // biome-ignore lint/suspicious/noArrayIndexKey: they never change
      key={i}
      source={source}
      style={[
        styles.coin,
        {
          opacity: time.interpolate(opacity),
          transform: [
            { translateX: time.interpolate(x) },
            { translateY: time.interpolate(y) },
            { scale: time.interpolate(scale) },
          ],
        },
      ]}
    />
  ));
}

const styles = StyleSheet.create({
  coin: {
    position: 'absolute',
    left: '50%',
    top: '50%',
    width: size,
    height: size,
    marginLeft: -size / 2,
    marginTop: -size / 2,
    // A layer of its own in browsers, which else paint the page below again with every frame.
    backfaceVisibility: 'hidden',
    pointerEvents: 'none',
  },
});
