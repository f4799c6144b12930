import { useEffect, useRef, useState } from 'react';
import { isRecent } from '#/helpers/clock';

/** A tap function: a second tap within `interval` ms calls `onDouble`, a lone one `onSingle` after twice that. */
export function useDoubleAction(onDouble: () => void, interval: number, onSingle?: () => void): () => void {
  const latest = useRef({ onDouble, onSingle });
  latest.current = { onDouble, onSingle };
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const [tap] = useState(() => {
    let before = 0;
    return () => {
      clearTimeout(timer.current);
      const double = isRecent(before, interval);
      before = Date.now();
      if (double) latest.current.onDouble();
      else if (latest.current.onSingle)
        timer.current = setTimeout(() => latest.current.onSingle?.(), 2 * interval);
    };
  });
  return tap;
}
