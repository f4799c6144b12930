import { useEffect, useRef } from 'react';
import { useInFront } from '#/hooks/useInFront';
import { beginnerGuidance, type Request } from './beginnerGuidance';

/** Asks for a guidance whenever the user comes to where it belongs, as soon as what it points at is there. */
export function useGuidance(isThere: boolean, request: Omit<Request, 'isInFront'>): void {
  const latest = useRef(request);
  latest.current = request;
  const inFront = useInFront() && isThere;
  const isInFront = useRef(false);
  useEffect(() => {
    if (!inFront) return;
    isInFront.current = true;
    beginnerGuidance({ ...latest.current, isInFront: () => isInFront.current });
    return () => {
      isInFront.current = false;
    };
  }, [inFront]);
}
