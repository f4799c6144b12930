import { useEffect, useRef } from 'react';
import { useBackOnline } from '#/hooks/useBackOnline';

/** Runs `refetch` once when the network returns, if somebody has `waited` for that. */
export function useNetworkConnected({ refetch, waited }: { refetch?: () => void; waited: boolean }): void {
  const pending = useRef<() => void>(undefined);
  useEffect(() => {
    pending.current = waited ? refetch : undefined;
  }, [refetch, waited]);
  useBackOnline(() => {
    const run = pending.current;
    pending.current = undefined;
    run?.();
  });
}
