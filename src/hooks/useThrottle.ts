import { useMemo, useRef } from 'react';
import { throttle } from '#/base/utility';

/** A throttled function that stays the same when its view redraws, and then runs the new `call`. */
export function useThrottle<A extends unknown[]>(call: (...args: A) => void, wait: number) {
  const latest = useRef(call);
  latest.current = call;
  return useMemo(() => throttle((...args: A) => latest.current(...args), wait), [wait]);
}
