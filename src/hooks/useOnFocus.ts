import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

/** Calls the newest `act` each time the screen comes to the front, the first time too. */
export function useOnFocus(act: () => void): void {
  const latest = useRef(act);
  latest.current = act;
  useFocusEffect(useCallback(() => void latest.current(), []));
}

/** The same without the first time: for what may have changed while the user was elsewhere. */
export function useOnReturn(act: () => void): void {
  const left = useRef(false);
  useOnFocus(() => {
    if (left.current) act();
    left.current = true;
  });
}
