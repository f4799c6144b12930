/*
 * Renders the card with null, at once and with defaults, and checks which events each case sends.
 */
import '#/base/installGlobals';
import { act, render, screen } from '@testing-library/react-native';
import { events } from '#/base/events';
import { MovieCard } from './MovieCard';

test('the card says when it comes and when it goes; without a movie it is a sample, for none there is no card', () => {
  // The card arrives by timer, one millisecond after mounting by default; advancing by 10 is
  // enough.
  jest.useFakeTimers();
  const heard: string[] = [];
  for (const name of ['showMovieCard', 'hideMovieCard'] as const) events.listen(name, () => heard.push(name));
  render(<MovieCard movie={null} />);
  act(() => jest.advanceTimersByTime(10));
  expect(screen.toJSON()).toBeNull();
  render(<MovieCard atOnce />);
  act(() => jest.advanceTimersByTime(10));
  screen.unmount();
  // Neither the null card nor the one that stands at once may have sent anything, even on
  // unmounting.
  expect(heard).toEqual([]);

  render(<MovieCard />);
  act(() => jest.advanceTimersByTime(10));
  screen.getByText('点击观看《杀人回忆》');
  screen.unmount();
  expect(heard).toEqual(['showMovieCard', 'hideMovieCard']);
});
