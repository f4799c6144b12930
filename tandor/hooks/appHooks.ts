/** Hooks of the app, called as the library calls them. */
import { Easing } from 'react-native';
import { useCirculationAnimation as useCirculation } from '#/hooks/useCirculationAnimation';
import { useCountDown as useAppCountDown } from '#/hooks/useCountDown';
import { useDoubleAction } from '#/hooks/useDoubleAction';
import { useLinearAnimation as useLinear } from '#/hooks/useLinearAnimation';

/**
 * The library's `count` goes on as the app hook's `expirationTime`.
 */
export const useCountDown = ({ count }: { count: number }) => useAppCountDown({ expirationTime: count });

type Taps = { doubleClick: () => void; singleClick?: () => void; interval?: number };
/**
 * The app's hook takes its arguments by position, with the interval between the two functions.
 */
export const useDoubleHandler = ({ doubleClick, singleClick, interval = 200 }: Taps) =>
  useDoubleAction(doubleClick, interval, singleClick);

/**
 * The easing comes after the spread, so it is linear whatever the options hold.
 */
export const useCirculationAnimation = (options: { duration: number; start: boolean }) =>
  useCirculation({ ...options, easing: Easing.linear });

type Run = { initValue?: number; duration?: number; callback?: () => void };
/**
 * `callback` is kept out of the options because the app's hook takes it with each start, after the
 * two bounds.
 */
export function useLinearAnimation({ callback, ...options }: Run = {}) {
  const [value, start] = useLinear(options);
  return [value, (from?: number, to?: number) => start(from, to, callback)] as const;
}
