import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useMemo, useRef } from 'react';
import { events } from '#/base/events';
import { throttle } from '#/base/utility';

/** A throttled function that stays the same when its view redraws, and then runs the new `call`. */
export function useThrottle<A extends unknown[]>(call: (...args: A) => void, wait: number) {
  const latest = useRef(call);
  latest.current = call;
  const throttled = useMemo(() => throttle((...args: A) => latest.current(...args), wait), [wait]);

  // Whoever comes back from another page, or from a dialog, means his tap anew.
  const navigation = useContext(NavigationContext);
  useEffect(() => navigation?.addListener('focus', throttled.cancel), [navigation, throttled]);
  useEffect(() => events.listen('layerGone', throttled.cancel), [throttled]);
  return throttled;
}
