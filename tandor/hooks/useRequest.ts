/*
 * Turns a promise-returning function into loading, error and data state through a reducer. Callers
 * must keep `run` stable, for instance with `useCallback`, since a new function on each render
 * would start a new request each time.
 */
import { useEffect, useReducer } from 'react';

export type RequestState<T> = { loading: boolean; error: unknown; data: T };

type Action<T> =
  { type: 'FETCH_INIT' } | { type: 'FETCH_SUCCESS'; data: T } | { type: 'FETCH_FAILURE'; error: unknown };

function next<T>(state: RequestState<T>, action: Action<T>): RequestState<T> {
  switch (action.type) {
    case 'FETCH_INIT':
      // The spread keeps the earlier data on show while the next run loads.
      return { ...state, loading: true, error: null };
    case 'FETCH_SUCCESS':
      return { loading: false, error: null, data: action.data };
    case 'FETCH_FAILURE':
      return { ...state, loading: false, error: action.error };
  }
}

/** Runs `run`, and again whenever it is another function. Only the newest run tells its outcome. */
export function useRequest<T>(run: () => Promise<T>, initialData: T): RequestState<T> {
  const [state, dispatch] = useReducer(next<T>, { loading: false, error: false, data: initialData });

  useEffect(() => {
    let newest = true;
    // A run that was replaced or unmounted finds `newest` false and dispatches nothing.
    const tell = (action: Action<T>) => newest && dispatch(action);
    tell({ type: 'FETCH_INIT' });
    run().then(
      (data) => tell({ type: 'FETCH_SUCCESS', data }),
      (error) => tell({ type: 'FETCH_FAILURE', error }),
    );
    return () => {
      newest = false;
    };
  }, [run]);

  return state;
}
