/*
 * Drives a ScrollTabView of three pages with pressed tabs, made-up scroll events and layouts, and
 * reads the result from the shared `changed` mock and from calls of scrollTo. Each test starts on
 * page 0 with fake timers, because the view waits 120 ms after the last scroll event before it
 * settles a tapped page.
 */
import '#/base/installGlobals';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';
import { ScrollTab } from './ScrollTab';
import { ScrollTabView, TabPage } from './ScrollTabView';

const { width } = Device;
const changed = jest.fn();

/**
 * `measured` is the width the event claims for the scroll view. The view takes no position from an
 * event where it is 0 or differs from its own width by more than 1.
 */
const tell = (x: number, measured: number) =>
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), {
    nativeEvent: { contentOffset: { x, y: 0 }, layoutMeasurement: { width: measured, height: measured } },
  });
/** A page comes in under the finger. */
const scroll = (...positions: number[]) => {
  for (const position of positions) tell(position * width, width);
};

const draw = (initialPage?: number) =>
  render(
    <ScrollTabView
      initialPage={initialPage}
      renderTabBar={(bar) => <ScrollTab {...bar} />}
      onChangeTab={changed}
    >
      {['一', '二', '三'].map((name) => (
        <TabPage key={name} tabLabel={name}>
          <Text>{`${name}页`}</Text>
        </TabPage>
      ))}
    </ScrollTabView>,
  );

afterEach(() => jest.useRealTimers());
beforeEach(() => {
  jest.useFakeTimers();
  changed.mockClear();
  draw();
});

test('pages stand before they are seen; the first does without a scroll, which costs a layout', () => {
  const scrolls = () => screen.UNSAFE_getByType(ScrollView).instance.scrollTo.mock.calls;
  expect(scrolls()).toEqual([]);
  screen.unmount();
  draw(2);
  expect(scrolls()).toEqual([[{ x: 2 * width, animated: false }]]);
});

test('what a tapped tab passes on its way does not count', () => {
  fireEvent.press(screen.getByText('三'));
  // Each event restarts the wait, so only the last position, 2, is judged. That page is already
  // open, and `changed` isn't called again.
  scroll(0.4, 1, 1.6, 2);
  act(() => jest.runAllTimers());
  expect(changed.mock.calls).toEqual([[2]]);
});

test('a page caught on its way is the one that is open', () => {
  fireEvent.press(screen.getByText('三'));
  scroll(0.4, 0.9, 1);
  act(() => jest.runAllTimers());
  expect(changed.mock.calls).toEqual([[2], [1]]);
});

test('after a tap on the open tab, a swipe opens the next one', () => {
  // This tap starts no wait, as page 0 is already open, so 0.7 rounds to 1 and counts at once,
  // without running timers.
  fireEvent.press(screen.getByText('一'));
  scroll(0.2, 0.7, 1);
  expect(changed.mock.calls).toEqual([[1]]);
});

test('a screen that is covered while a tapped page comes in keeps that one', () => {
  fireEvent.press(screen.getByText('三'));
  scroll(0.4);
  // Width 0 stops the wait that 0.4 began; otherwise that would round to page 0 and report it.
  tell(0, 0);
  act(() => jest.runAllTimers());
  expect(changed.mock.calls).toEqual([[2]]);
});

test('a size that is told late takes no tap back', () => {
  const scroller = screen.UNSAFE_getByType(ScrollView);
  const { onLayout } = scroller.props;
  const scrollTo = jest.spyOn(scroller.instance, 'scrollTo');
  fireEvent.press(screen.getByText('三'));
  act(() => onLayout({ nativeEvent: { layout: { width } } }));
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 2 * width, animated: true });
});

test('a phone that turns or unfolds keeps the open page, though the place grows before the pages', () => {
  const scroller = screen.UNSAFE_getByType(ScrollView);
  const scrollTo = jest.spyOn(scroller.instance, 'scrollTo');
  scroll(1);
  // Offset 0 comes with the doubled width while the pages are still `width` wide. Taken as a
  // position, it would open page 0.
  tell(0, 2 * width);
  act(() => scroller.props.onLayout({ nativeEvent: { layout: { width: 2 * width } } }));
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 2 * width, animated: false });
  expect(changed.mock.calls).toEqual([[1]]);
});
