import { useEffect, useState } from 'react';
import { stopwatch } from '#/helpers/clock';
import type { WithdrawInfo } from './WithdrawStore';

const second = 1000;

/**
 * How long ago, in ms, these offers were read. They are read again when one of them opens, once for all that
 * open together.
 */
export function useSinceRead(offers: WithdrawInfo[], refetch: () => void): number {
  const [elapsed, setElapsed] = useState(0);
  // A binding changes the record, but not these.
  const openings = offers.map(({ leftTime }) => leftTime ?? 0).join();

  useEffect(() => {
    let waiting = openings
      .split(',')
      .map(Number)
      .filter((left) => left >= second);
    setElapsed(0);
    if (waiting.length === 0) return;
    const sinceRead = stopwatch();
    const timer = setInterval(() => {
      const passed = sinceRead();
      setElapsed(passed);
      const closed = waiting.filter((left) => left > passed);
      if (closed.length < waiting.length) refetch();
      waiting = closed;
      if (closed.length === 0) clearInterval(timer);
    }, second);
    return () => clearInterval(timer);
  }, [openings, refetch]);

  return elapsed;
}
