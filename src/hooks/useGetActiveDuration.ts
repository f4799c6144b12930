import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';

/** Tells the ms of each stretch in the foreground when the app goes to the background. */
export function useGetActiveDuration({
  onBackgroundCallback,
}: {
  onBackgroundCallback?: (ms: number) => void;
}): void {
  const latest = useRef(onBackgroundCallback);
  latest.current = onBackgroundCallback;
  useEffect(() => {
    let activeSince = Date.now();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') activeSince = Date.now();
      if (state === 'background') latest.current?.(Date.now() - activeSince);
    });
    return () => subscription.remove();
  }, []);
}
