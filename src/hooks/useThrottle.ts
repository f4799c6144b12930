import { useRef, useState } from 'react';

/** A function whose first call acts; calls within `wait` ms after it do nothing, redrawn meanwhile or not. */
export function useThrottle<A extends unknown[]>(call: (...args: A) => void, wait: number) {
  const latest = useRef({ call, wait });
  latest.current = { call, wait };
  const [throttled] = useState(() => {
    let last = Number.NEGATIVE_INFINITY;
    return (...args: A) => {
      const now = Date.now();
      if (now - last < latest.current.wait) return;
      last = now;
      latest.current.call(...args);
    };
  });
  return throttled;
}
