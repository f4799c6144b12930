/*
 * Repeats a run from 0 to 1 as long as the view is in front and `start` holds. When either ends,
 * the effect's cleanup halts the value where it is, and the next start waits `delay` again.
 */
import { useEffect, useState } from 'react';
import { Animated, type EasingFunction } from 'react-native';
import { nativeDriver } from '#/platform/nativeDriver';
import { useInFront } from './useInFront';

type Options = { delay?: number; duration: number; start: boolean; easing?: EasingFunction };

/** An animated number that runs from 0 to 1 again and again while `start` holds and its screen is in front. */
export function useCirculationAnimation({ delay = 0, duration, start, easing }: Options): Animated.Value {
  const [value] = useState(() => new Animated.Value(1));

  // The hook stands first so that `&&` can't skip it when `start` is false.
  const runs = useInFront() && start;

  useEffect(() => {
    if (!runs) return;
    // An endless animation that counted as an interaction would hold up work waiting for
    // interactions to end.
    const step = (toValue: number, time: number) =>
      Animated.timing(value, {
        toValue,
        duration: time,
        easing,
        isInteraction: false,
        useNativeDriver: nativeDriver,
      });
    // The value rests at 1, so a step of 1 ms takes it back to 0 before each run.
    const round = Animated.sequence([step(0, 1), step(1, duration)]);
    const timer = setTimeout(() => Animated.loop(round).start(), delay);
    return () => {
      clearTimeout(timer);
      value.stopAnimation();
    };
  }, [value, delay, duration, runs, easing]);

  return value;
}
