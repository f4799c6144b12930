import { useEffect, useRef } from 'react';
import { Keys, Storage, userStore } from '#/stores';

/** Two seconds after its host was drawn, calls `autoLoginMethod` if nobody ever signed in here. */
export function useCanAutoLogin({ autoLoginMethod }: { autoLoginMethod: () => void }): void {
  const latest = useRef(autoLoginMethod);
  latest.current = autoLoginMethod;
  useEffect(() => {
    const timer = setTimeout(async () => {
      const version = await Storage.getItem<string>(Keys.lastLoginVersion);
      if (!userStore.login && !version) latest.current();
    }, 2000);
    return () => clearTimeout(timer);
  }, []);
}
