import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { nativeDriver } from '#/platform/nativeDriver';

/** Goes to 1 while something is to be seen, and back to 0. */
export function useFade(visible: boolean): Animated.Value {
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(shown, {
      toValue: visible ? 1 : 0,
      duration: 400,
      useNativeDriver: nativeDriver,
    }).start();
  }, [shown, visible]);
  return shown;
}
