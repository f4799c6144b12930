/*
 * Checks notices and layers through the real root, store and components, with a page below them
 * that counts its drawings. Time is faked and moved by `pass`, so waits and animations run without
 * real delay. The store `overlays` is a single one for all tests and a new render doesn't empty
 * it, so tests close the layers they have opened.
 */
import '#/base/installGlobals';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Pressable, Text } from 'react-native';
import { Loading } from './Loading';
import { NoticeManager } from './NoticeManager';
import { NoticeRoot } from './NoticeRoot';
import { overlays } from './overlays';

const drawn = jest.fn();
const Page = () => {
  drawn();
  return <Text>page</Text>;
};

const Broken = () => {
  throw new Error('broken');
};

// Fake timers must be in place before the render, so that every timer the app starts is one that
// `pass` can move.
beforeEach(() => {
  jest.useFakeTimers();
  drawn.mockClear();
  render(
    <NoticeRoot>
      <Page />
    </NoticeRoot>,
  );
});
afterEach(() => jest.useRealTimers());

/**
 * `act` lets React apply the state changes that the timers cause before the next expectation looks
 * at the screen.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('a notice comes and goes by itself, and the page is not drawn again', () => {
  const onHide = jest.fn();
  act(() => {
    NoticeManager.toast({ content: 'toast' });
    NoticeManager.message({ title: 'banner', duration: 15_000, onHide });
  });
  // This banner has no `handler`, so the press must not shorten its time: it is still there after
  // 14 of its 15 seconds.
  fireEvent.press(screen.getByTestId('banner'));
  pass(14_000);
  expect(screen.getByText('banner')).toBeTruthy();
  pass(1500);
  expect(screen.queryByText('banner')).toBeNull();
  expect(onHide).toHaveBeenCalledTimes(1);
  // The one call is the first render; `mockClear` ran before it.
  expect(drawn).toHaveBeenCalledTimes(1);
});

test('the loading layer stays until everybody who asked for it has finished', () => {
  act(() => {
    Loading.show();
    Loading.show('other');
    // Two calls of `show` and one of `hide` leave one asker, so the layer has to stay until the
    // second `hide`.
    Loading.hide();
  });
  pass(500);
  expect(screen.getByText('loading...')).toBeTruthy();
  act(() => Loading.hide());
  pass(500);
  expect(screen.queryByText('loading...')).toBeNull();
  expect(overlays.layers).toEqual([]);
});

test('after everything was removed, the next loading mask shows at once', () => {
  act(() => NoticeManager.loading({ content: 'one' }));
  // `loading` is a toggle that goes by its stored key. If this event didn't clear the key, the
  // next call would take a mask away instead of showing one.
  act(() => NoticeRoot.removeAll());
  act(() => NoticeManager.loading({ content: 'two' }));
  expect(screen.getByText('two')).toBeTruthy();
});

test('a layer that fails to draw goes, and the app stays', () => {
  // React reports the caught error on the console, which would only clutter the test output.
  const silent = jest.spyOn(console, 'error').mockImplementation(() => {});
  // `modal` keeps taps and the back key from closing a layer, but not the `close` that a failure
  // calls.
  act(() => void overlays.show({ modal: true, draw: () => <Broken /> }));
  pass(500);
  expect(overlays.layers).toEqual([]);
  expect(screen.getByText('page')).toBeTruthy();
  silent.mockRestore();
});

test('a tap beside a layer closes it, but not the second tap of what has opened it', () => {
  act(() => void overlays.show({ kind: 'pop', draw: () => <Text>pop</Text> }));
  // Comes at 0 ms, before the 240 ms after which the layer takes taps, so it is ignored. The same
  // press after 500 ms closes it.
  fireEvent.press(screen.getByLabelText('关闭'));
  pass(500);
  expect(screen.getByText('pop')).toBeTruthy();
  fireEvent.press(screen.getByLabelText('关闭'));
  pass(500);
  expect(screen.queryByText('pop')).toBeNull();
});

// `after` is a time by which taps must count: 250 is just past the 240 ms of an ordinary opening,
// and 700 is the wait of a layer marked `unasked`. The presses come at 230 and 250 ms, or at 680
// and 700.
test.each([
  { comes: 'at a tap', after: 250, show: (run: () => void) => run() },
  { comes: 'by itself', after: 700, show: overlays.whenClear },
])('a dialog that comes $comes takes no taps that were meant for the page', ({ after, show }) => {
  const tapped = jest.fn();
  const button = (
    <Pressable onPress={tapped}>
      <Text>button</Text>
    </Pressable>
  );
  act(() => show(() => overlays.show({ kind: 'pop', draw: () => button })));
  pass(after - 20);
  fireEvent.press(screen.getByText('button'));
  expect(tapped).not.toHaveBeenCalled();
  pass(20);
  fireEvent.press(screen.getByText('button'));
  expect(tapped).toHaveBeenCalledTimes(1);
  act(() => overlays.hide());
  pass(500);
});

test('what lies behind a layer is out of reach for screen readers until it closes', () => {
  act(() => {
    overlays.show({ draw: () => <Text>below</Text> });
    overlays.show({ draw: () => <Text>above</Text> });
  });
  // Text queries pass over elements hidden from accessibility, so this lists what a screen reader
  // could still reach, not all that is mounted.
  const heard = () => ['page', 'below', 'above'].filter((text) => screen.queryByText(text));
  expect(heard()).toEqual(['above']);
  act(() => overlays.hide());
  // No time has passed since `hide`: a closing layer no longer counts as the front, so the one
  // below is reachable before the animation ends.
  expect(heard()).toEqual(['below']);
  act(() => overlays.hide());
  expect(heard()).toEqual(['page']);
  pass(500);
});

test('back closes the newest layer, but not a modal one', () => {
  act(() => {
    overlays.show({ modal: true, draw: () => <Text>below</Text> });
    overlays.show({ draw: () => <Text>above</Text> });
  });
  act(() => void overlays.back());
  pass(500);
  expect(screen.queryByText('above')).toBeNull();
  let taken = false;
  act(() => {
    taken = overlays.back();
  });
  pass(500);
  // The modal layer takes the press although it stays open; with false, the press would go on to
  // whatever else handles back.
  expect(taken).toBe(true);
  expect(screen.getByText('below')).toBeTruthy();
  act(() => overlays.hide());
});
