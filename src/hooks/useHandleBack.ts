import { useEffect, useRef } from 'react';
import { onBackKey } from '#/platform/backKey';
import { useInFront } from './useInFront';

/** Lets a screen take the back key while it is in front: `callback` answers true when it did. */
export function useHandleBack({ callback }: { callback: () => boolean }): void {
  const inFront = useInFront();
  const latest = useRef(callback);
  latest.current = () => inFront && callback();
  useEffect(() => onBackKey(() => latest.current() === true), []);
}
