/*
 * Derives the time left from a stopwatch instead of counting ticks, so late or missed ticks are
 * made up for by the next one. The state holds only the ms left, and the parts are worked out from
 * it at each drawing.
 */
import { useEffect, useState } from 'react';
import { stopwatch } from '#/helpers/clock';
import { two } from '#/helpers/format';

const second = 1000;
const part = (value: number) => two(Math.max(0, Math.trunc(value)));

/** Counts down once a second from `expirationTime` ms, and starts again when that changes. */
export function useCountDown({ expirationTime }: { expirationTime: number }) {
  const [remaining, setRemaining] = useState(expirationTime);

  useEffect(() => {
    setRemaining(expirationTime);
    if (expirationTime < second) return;
    const passed = stopwatch();
    const timer = setInterval(() => {
      // Rounded to whole seconds: a tick after 1004 ms takes off exactly 1000.
      const left = expirationTime - second * Math.round(passed() / second);
      if (left <= 0) clearInterval(timer);
      setRemaining(left);
    }, second);
    return () => clearInterval(timer);
  }, [expirationTime]);

  // For 90,061 s the hours are 25.01 % 24, cut to 1.
  const seconds = remaining / second;
  return {
    day: part(seconds / 86_400),
    hours: part((seconds / 3600) % 24),
    minutes: part((seconds / 60) % 60),
    seconds: part(seconds % 60),
    isEnd: remaining < second,
    /** What is left, in ms. */
    subTime: remaining,
  };
}
