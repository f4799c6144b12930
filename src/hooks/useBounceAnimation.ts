import { useCallback, useState } from 'react';
import { Animated } from 'react-native';
import { nativeDriver } from '#/platform/nativeDriver';

type Bounce = { value: number; toValue: number; friction?: number; tension?: number };
/** An animated number, and the function that lets it spring from `value` to `toValue`. */
export function useBounceAnimation({ value, toValue, friction = 5, tension = 40 }: Bounce) {
  const [animated] = useState(() => new Animated.Value(value));
  const start = useCallback(() => {
    animated.setValue(value);
    Animated.spring(animated, { toValue, friction, tension, useNativeDriver: nativeDriver }).start();
  }, [animated, value, toValue, friction, tension]);
  return [animated, start] as const;
}
