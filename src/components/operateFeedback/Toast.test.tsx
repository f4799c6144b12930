/*
 * Checks with fake timers that two notices shown at once come one after the other. The globals are
 * imported first because `Toast` reads `Device` and `pixel` while it loads.
 */
import '#/base/installGlobals';
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Toast } from './Toast';

test('a notice that comes while another shows waits until that has gone', () => {
  jest.useFakeTimers();
  const toast = createRef<{ show(notice: { content: string; callback?: () => void }): void }>();
  const gone = jest.fn();
  render(<Toast ref={toast} />);
  const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

  act(() => {
    toast.current?.show({ content: '一', callback: gone });
    toast.current?.show({ content: '二' });
  });
  pass(1000);
  screen.getByText('一');
  expect(gone).not.toHaveBeenCalled();
  // It tries again every 1900 ms.
  pass(3000);
  // By 4000 ms the second notice has tried at 1900 and, if the first still showed then, at 3800.
  screen.getByText('二');
  expect(gone).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
