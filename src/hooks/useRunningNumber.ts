/*
 * Draws the number frame by frame. The ref holds the last number shown, so a change of `value` in
 * mid-run goes on from there without a jump.
 */
import { useEffect, useRef, useState } from 'react';

/** A whole number that runs to `value` whenever that changes, `delay` ms later; first from `from`. */
export function useRunningNumber(value: number, { from = value, delay = 0, duration = 700 } = {}): number {
  const [shown, setShown] = useState(from);
  const now = useRef(from);

  useEffect(() => {
    const start = now.current;
    if (start === value) return;
    let begin: number | undefined;
    const step = (time: number) => {
      begin ??= time + delay;
      // Held at 0 during the delay. From 0 to 10 in 700 ms, 350 ms give 0.5 and show 5.
      const part = Math.min(1, Math.max(0, (time - begin) / duration));
      now.current = Math.round(start + (value - start) * part);
      setShown(now.current);
      if (part < 1) frame = requestAnimationFrame(step);
    };
    let frame = requestAnimationFrame(step);
    return () => cancelAnimationFrame(frame);
  }, [value, delay, duration]);

  return shown;
}
