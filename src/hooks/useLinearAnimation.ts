/*
 * Keeps one animated value for the life of the view; each `start` puts it at `from` and runs it to
 * `to`.
 */
import { useCallback, useState } from 'react';
import { Animated } from 'react-native';
import { nativeDriver } from '#/platform/nativeDriver';

/** An animated number, and the function that runs it once. */
export function useLinearAnimation({ initValue = 1, duration = 300 } = {}) {
  const [value] = useState(() => new Animated.Value(initValue));
  const start = useCallback(
    (from = 0, to = 1, onDone?: () => void) => {
      // This stops a run still under way, whose `onDone` is then called too, before its end.
      value.setValue(from);
      Animated.timing(value, { toValue: to, duration, useNativeDriver: nativeDriver }).start(() =>
        onDone?.(),
      );
    },
    [value, duration],
  );
  return [value, start] as const;
}
