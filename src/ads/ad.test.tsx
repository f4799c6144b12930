/*
 * Checks the `ad` object against fake native modules: which options reach them, which listener
 * gets an event, and how feed views react to native events. The fakes write into module-level
 * variables that the tests share and never reset, so a new test that starts ads or loads feeds can
 * upset the counts expected by those after it.
 */
import '#/base/installGlobals';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { View as MockView } from 'react-native';
import { ad } from './ad';

/**
 * Jest lifts jest.mock above the imports and lets its factory use outer variables only if their
 * names begin with "mock". Their values are read when adModule is called, by which time they are
 * set.
 */
const mockCalls: unknown[] = [];
const mockPrepare = jest.fn();
const mockListeners = new Map<string, (payload: unknown) => void>();
const mockCall = (name: string) => (options: object) => void mockCalls.push([name, options]);
jest.mock('./nativeAds', () => ({
  adModule: () => ({
    init: mockPrepare,
    loadFeedAd: mockPrepare,
    loadSplashAd: mockCall('splash'),
    startAd: mockCall('video'),
    addListener(event: string, listener: (payload: unknown) => void) {
      mockListeners.set(event, listener);
      return { remove: () => mockListeners.delete(event) };
    },
  }),
  adView: (name: string) => (props: object) => <MockView testID={name} {...props} />,
}));

const slot = { appid: '1', codeid: '2' };

test('the native modules get what they need, and their events reach the latest listener', async () => {
  const [first, second] = [jest.fn(), jest.fn()];
  ad.startSplash(slot).subscribe('onAdClose', first);
  ad.startSplash({ ...slot, provider: '腾讯' }).subscribe('onAdClose', second);
  // The fake startAd returns undefined, and the handle's result passes that on.
  await expect(ad.startFullVideo(slot).result).resolves.toBeUndefined();
  expect(mockCalls).toEqual([
    ['splash', { ...slot, provider: '头条', anim: 'default' }],
    ['splash', { ...slot, provider: '腾讯', anim: 'default' }],
    ['video', { ...slot, orientation: 'VERTICAL' }],
  ]);
  // Both splash ads listen under this one name. The second subscription removed the first, so only
  // `second` hears the event.
  mockListeners.get('SplashAd-onAdClose')?.({ by: 'user' });
  expect(first).not.toHaveBeenCalled();
  expect(second).toHaveBeenCalledWith({ by: 'user' });
});

test('a start goes on though ads fail to prepare', () => {
  mockPrepare.mockImplementation(() => {
    throw new Error('no memory');
  });
  // Neither call is awaited or caught here: a throw that got out of `init` would end the test
  // before loadFeedAd is reached.
  ad.init({ appid: '1' });
  ad.loadFeedAd(slot);
  expect(mockPrepare).toHaveBeenCalledTimes(2);
});

test('a feed ad takes the height that it reports, and stays closed', () => {
  const onAdLayout = jest.fn();
  const feed = <ad.Feed codeid="2" adWidth={300} onAdLayout={onAdLayout} />;
  const { rerender } = render(feed);
  const native = () => screen.getByTestId('FeedAd');
  // Of the 300 given, the native view gets 270; below, a reported height of 120 makes it 130 tall.
  expect(native().props.adWidth).toBe(270);
  // A height of 0 does not count as a layout, so onAdLayout must stay silent.
  fireEvent(native(), 'adLayout', { nativeEvent: { height: 0 } });
  expect(onAdLayout).not.toHaveBeenCalled();
  fireEvent(native(), 'adLayout', { nativeEvent: { height: 120 } });
  expect(native()).toHaveStyle({ width: 300, height: 130 });
  fireEvent(native(), 'adClose', { nativeEvent: {} });
  rerender(feed);
  expect(screen.queryByTestId('FeedAd')).toBeNull();
});

test('a hidden ad of the second network shows nothing', () => {
  render(<ad.Feed codeid="2" provider="腾讯" visible={false} />);
  expect(screen.queryByTestId('TxFeedAd')).toBeNull();
});
