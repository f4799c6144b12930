import { useCallback, useState } from 'react';
import { Animated } from 'react-native';
import { nativeDriver } from '#/platform/nativeDriver';

/** An animated number, and the function that lets it spring from `value` to `toValue`. */
export function useBounceAnimation({ value, toValue }: { value: number; toValue: number }) {
  const [animated] = useState(() => new Animated.Value(value));
  const start = useCallback(() => {
    animated.setValue(value);
    Animated.spring(animated, { toValue, friction: 5, useNativeDriver: nativeDriver }).start();
  }, [animated, value, toValue]);
  return [animated, start] as const;
}
