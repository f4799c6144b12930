import { useEffect } from 'react';
import { appStore } from '#/stores';
import type { CachedRecord } from '#/stores/appStore';

/** Keeps what the server last answered, for a start without network. */
export function useUpdateCache({ data, name }: { data?: CachedRecord | null; name: string }): void {
  useEffect(() => {
    if (name === 'withdraw' && data && !isEmpty(data)) appStore.updateWithdrawCache(data);
  }, [data, name]);
}

/** What the server answers, and until then what it answered last. */
export const useCache = <Value>(fresh?: Value | null, stored?: Value | null): Value | null => {
  const known = [fresh, stored].find((value) => !isEmpty(value));
  return known ?? null;
};
