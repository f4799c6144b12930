import { useEffect, useState } from 'react';
import { Animated, type EasingFunction } from 'react-native';
import { nativeDriver } from '#/platform/nativeDriver';

type Options = { delay?: number; duration: number; start: boolean; easing?: EasingFunction };

/** An animated number that runs from 0 to 1 again and again while `start` holds. */
export function useCirculationAnimation({ delay = 0, duration, start, easing }: Options): Animated.Value {
  const [value] = useState(() => new Animated.Value(1));

  useEffect(() => {
    if (!start) return;
    const step = (toValue: number, time: number) =>
      Animated.timing(value, {
        toValue,
        duration: time,
        easing,
        isInteraction: false,
        useNativeDriver: nativeDriver,
      });
    const round = Animated.sequence([step(0, 1), step(1, duration)]);
    const timer = setTimeout(() => Animated.loop(round).start(), delay);
    return () => {
      clearTimeout(timer);
      value.stopAnimation();
    };
  }, [value, delay, duration, start, easing]);

  return value;
}
