import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';

type Options = {
  onBackgroundCallback?: (ms: number, owner?: string) => void;
  /** Whose time it is. One who leaves ends his stretch; one who comes takes over that of a visitor. */
  owner?: string;
};

/** Tells the ms of each stretch in the foreground when the app goes to the background. */
export function useGetActiveDuration({ onBackgroundCallback, owner }: Options): void {
  const latest = useRef(onBackgroundCallback);
  latest.current = onBackgroundCallback;
  const activeSince = useRef(Date.now());
  useEffect(() => {
    const tell = () => latest.current?.(Date.now() - activeSince.current, owner);
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') activeSince.current = Date.now();
      if (state === 'background') tell();
    });
    return () => {
      subscription.remove();
      if (!owner || AppState.currentState === 'background') return;
      tell();
      activeSince.current = Date.now();
    };
  }, [owner]);
}
