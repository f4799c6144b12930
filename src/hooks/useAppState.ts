import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';

/** Calls back whenever the app returns to the foreground. */
export function useAppState(callback: () => void): void {
  const latest = useRef(callback);
  latest.current = callback;
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') latest.current();
    });
    return () => subscription.remove();
  }, []);
}
