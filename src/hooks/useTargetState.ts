import { useState } from 'react';

/**
 * State that belongs to a target. Another target starts afresh, and what comes late for the one before it
 * changes nothing.
 */
export function useTargetState<State>(target: unknown, first: State) {
  const [held, setHeld] = useState({ target, state: first });
  const current = held.target === target ? held : { target, state: first };
  if (current !== held) setHeld(current);
  const change = (next: (now: State) => State) =>
    setHeld((now) => (now.target === target ? { target, state: next(now.state) } : now));
  return [current.state, change] as const;
}
