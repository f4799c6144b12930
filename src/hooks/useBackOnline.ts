import { useEffect, useRef } from 'react';
import { onBackOnline } from '#/stores/deviceStore';

/** Calls back whenever the network returns. */
export function useBackOnline(callback: () => void): void {
  const latest = useRef(callback);
  latest.current = callback;
  useEffect(() => onBackOnline(() => latest.current()), []);
}
