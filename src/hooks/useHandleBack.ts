import { useEffect, useRef } from 'react';
import { onBackKey } from '#/platform/backKey';

/** Lets a screen take the back key: `callback` answers true when it did. */
export function useHandleBack({ callback }: { callback: () => boolean }): void {
  const latest = useRef(callback);
  latest.current = callback;
  useEffect(() => onBackKey(() => latest.current() === true), []);
}
