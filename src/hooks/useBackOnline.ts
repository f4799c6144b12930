import { reaction } from 'mobx';
import { useEffect, useRef } from 'react';
import { deviceStore } from '#/stores';

/** Calls back whenever the network returns. */
export function useBackOnline(callback: () => void): void {
  const latest = useRef(callback);
  latest.current = callback;
  useEffect(
    () =>
      reaction(
        () => deviceStore.netInfo.isInternetReachable,
        (reachable) => reachable && latest.current(),
      ),
    [],
  );
}
