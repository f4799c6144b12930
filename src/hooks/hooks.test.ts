/*
 * Runs the time-dependent hooks on a fake clock. `pass` moves timers and `Date.now()` together,
 * while `jest.setSystemTime` moves the date alone, which imitates an app asleep or a clock that
 * was changed.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { throttle } from '#/base/utility';
import { useCountDown } from './useCountDown';
import { useDoubleAction } from './useDoubleAction';
import { useGetActiveDuration } from './useGetActiveDuration';

// Must stand before a hook is rendered, since the hooks read the time as they start.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Wrapped in `act` so that state set by the timers is drawn before the next expectation.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('a countdown splits what is left, stops at its end and starts again with a new time', () => {
  // 90,061 s are 86,400 + 3,600 + 60 + 1, so one of each unit.
  const { result, rerender } = renderHook(useCountDown, { initialProps: { expirationTime: 90_061_000 } });
  expect(result.current).toMatchObject({
    day: '01',
    hours: '01',
    minutes: '01',
    seconds: '01',
    isEnd: false,
  });
  pass(1000);
  expect(result.current.seconds).toBe('00');

  rerender({ expirationTime: 2500 });
  expect(result.current).toMatchObject({ day: '00', seconds: '02', isEnd: false });
  pass(60_000);
  // The ticks leave 1500, 500 and then -500, where the timer stops. The parts are held at 0, but
  // `subTime` keeps the negative rest.
  expect(result.current).toMatchObject({ seconds: '00', isEnd: true, subTime: -500 });
});

test('a countdown goes on while the app is in the background', () => {
  const { result } = renderHook(() => useCountDown({ expirationTime: 60_000 }));
  pass(1000);
  // No tick runs during these 40 s. The next one finds 42 s gone and shows 18, where counting
  // ticks would show 58.
  jest.setSystemTime(Date.now() + 40_000);
  pass(1000);
  expect(result.current.seconds).toBe('18');
});

test('with the clock set back a countdown goes on, and no pause of a button grows', () => {
  // Hides the imported `act` in this test only; `pass` still uses the library's.
  const act = jest.fn();
  const limited = throttle(act, 3000);
  const { result } = renderHook(() => useCountDown({ expirationTime: 60_000 }));
  limited();
  pass(10_000);
  jest.setSystemTime(Date.now() - 3_600_000);
  limited();
  limited();
  expect(act).toHaveBeenCalledTimes(2);
  pass(30_000);
  // 40 s of ticks leave 20 s; the bound allows for one second lost when the clock jumps.
  expect(result.current.subTime).toBeLessThan(22_000);
});

test('two quick taps are a double tap, a lone one acts later', () => {
  const onDouble = jest.fn();
  const onSingle = jest.fn();
  const { result } = renderHook(() => useDoubleAction(onDouble, 200, onSingle));
  result.current();
  pass(150);
  // 150 ms after the first tap, so within the 200: this cancels the waiting single action and
  // calls `onDouble`.
  result.current();
  pass(1000);
  expect([onDouble.mock.calls.length, onSingle.mock.calls.length]).toEqual([1, 0]);
  result.current();
  pass(399);
  expect(onSingle).not.toHaveBeenCalled();
  pass(1);
  expect(onSingle).toHaveBeenCalledTimes(1);
});

test('active time goes to whoever spent it, and a visitor takes his along when he signs in', () => {
  let turn = (_: AppState['currentState']) => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    // Each change of owner subscribes anew, so `turn` has to be the latest listener to report for
    // the current owner.
    turn = listener as typeof turn;
    return { remove() {} } as ReturnType<typeof AppState.addEventListener>;
  });
  const told = jest.fn();
  const { rerender } = renderHook(
    (owner: string | undefined) => useGetActiveDuration({ onBackgroundCallback: told, owner }),
    { initialProps: undefined },
  );
  pass(1000);
  rerender('a');
  pass(2000);
  // `a` leaves and is told 1000 + 2000 ms, the first second being the visitor's. The next 4000 go
  // to `b` in the same way, with his own 8000.
  rerender(undefined);
  pass(4000);
  rerender('b');
  pass(8000);
  turn('background');
  // Time in the background counts for nobody, as turning active sets the start anew.
  pass(16_000);
  turn('active');
  pass(500);
  turn('background');
  expect(told.mock.calls).toEqual([
    [3000, 'a'],
    [12_000, 'b'],
    [500, 'b'],
  ]);
});
