/*
 * Drives `PageList` with made-up scroll events and fake timers, and checks when it calls `onPage`
 * and `onRest`. One letter stands for one page, so removing a letter from the string removes that
 * page.
 */
import '#/base/installGlobals';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList, Text } from 'react-native';
import { PageList } from './PageList';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the page that fills more of the view is told at once, its rest later, and it stays when others go', () => {
  const onPage = jest.fn();
  const onRest = jest.fn();
  const pages = (items: string) => (
    <PageList
      items={[...items]}
      keyOf={(item) => item}
      height={800}
      renderPage={(item) => <Text>{item}</Text>}
      onPage={onPage}
      onRest={onRest}
    />
  );
  const { rerender } = render(pages('abcdef'));
  const scrollTo = (y: number, height = 800) =>
    fireEvent.scroll(screen.UNSAFE_getByType(FlatList), {
      nativeEvent: { contentOffset: { y }, layoutMeasurement: { height } },
    });
  // Just as long as the list waits without a scroll event before it reports rest.
  const wait = () => act(() => jest.advanceTimersByTime(120));

  // A touch that leads nowhere counts as the first page.
  scrollTo(30);
  expect(onPage).not.toHaveBeenCalled();
  scrollTo(0);
  wait();
  expect(onPage.mock.calls).toEqual([[0]]);

  // With pages 800 high, 390 still rounds to page 0 and 410 to page 1.
  scrollTo(390);
  scrollTo(410);
  expect(onPage.mock.calls).toEqual([[0], [1]]);
  // The event of height 0 that follows is ignored, so the timer started here still reports page 2.
  scrollTo(1600);
  // Another screen covers the list.
  scrollTo(0, 0);
  wait();
  expect(onRest.mock.calls).toEqual([[0], [2]]);

  // b goes: c is in view all the same. Then c goes itself.
  rerender(pages('acdef'));
  expect(onPage).toHaveBeenLastCalledWith(1);
  onPage.mockClear();
  rerender(pages('adef'));
  expect(onPage).not.toHaveBeenCalled();
  // Neither d, in view at index 1, nor a page after it is left, so the list falls back to its last
  // page, index 0.
  rerender(pages('a'));
  expect(onPage.mock.calls).toEqual([[0]]);
});
