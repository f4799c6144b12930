import { useEffect, useRef } from 'react';

/** Calls `callback` once, `delay` ms after mounting or after `delay` last changed. */
export function useTimeout({ callback, delay }: { callback?: () => void; delay: number }): void {
  const latest = useRef(callback);
  latest.current = callback;
  useEffect(() => {
    const armed = latest.current;
    const timer = setTimeout(() => armed?.(), delay);
    return () => clearTimeout(timer);
  }, [delay]);
}
