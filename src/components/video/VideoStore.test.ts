/*
 * Checks VideoStore without a player, by calling its methods in the order a player and a user
 * would and reading its fields. The import of the globals stands first so that its effects are in
 * place before the other modules load. The tests share one deviceStore, so the network is set
 * again before each of them.
 */
import '#/base/installGlobals';
import { runInAction } from 'mobx';
import { lockLandscape, lockPortrait } from '#/platform/screen';
import { deviceStore } from '#/stores';
import { VideoStore } from './VideoStore';

// Jest lifts this call above the imports, so the store gets these mocks instead of the real screen
// lock.
jest.mock('#/platform/screen', () => ({ lockLandscape: jest.fn(), lockPortrait: jest.fn() }));

const wide = { url: 'https://x/a.mp4', width: 640, height: 360 };
/**
 * 540 is not more than 960, so this counts as portrait and the screen lock is left alone.
 */
const tall = { url: 'https://x/a.mp4', width: 540, height: 960 };
const network = (type: string) =>
  runInAction(() => {
    // The store reads this once, in its constructor, so it must be set before a store is made.
    deviceStore.netInfoStateType = type;
  });

beforeEach(() => {
  jest.useFakeTimers();
  // Clears the call counts, which the tests below compare with exact numbers.
  jest.clearAllMocks();
  network('wifi');
});
afterEach(() => jest.useRealTimers());

test('off Wi-Fi it asks first; in a list it waits', () => {
  network('cellular');
  const asking = new VideoStore({ video: wide });
  expect([asking.status, asking.paused]).toEqual(['notWifi', true]);
  asking.continueToPlay();
  expect([asking.status, asking.paused]).toEqual(['hide', false]);
  network('wifi');
  expect(new VideoStore({ video: wide, isVideoList: true }).paused).toBe(true);
});

test('only a wide video turns the screen, and the full screen ends with its player', () => {
  const store = new VideoStore({ video: wide });
  store.onFullScreen();
  expect(deviceStore.isFullScreen).toBe(true);
  expect(lockLandscape).toHaveBeenCalledTimes(1);
  store.end();
  expect(deviceStore.isFullScreen).toBe(false);
  expect(lockPortrait).toHaveBeenCalledTimes(1);

  const onLeave = jest.fn();
  const whole = new VideoStore({ video: tall, inScreen: true, onLeave });
  expect(whole.isFullScreen).toBe(true);
  whole.onFullScreen();
  expect(onLeave).toHaveBeenCalledTimes(1);
  // Still the one call from the first store.
  expect(lockLandscape).toHaveBeenCalledTimes(1);
});

test('controls stay while the video is paused or the slider moves, and leave later', () => {
  const store = new VideoStore({ video: wide });
  store.controlSwitch();
  store.playButtonHandler();
  // Well past the 4000 ms after which controls hide, but pausing has cleared that timer.
  jest.advanceTimersByTime(9000);
  expect(store.showControl).toBe(true);
  store.onSliderValueChanged(5);
  store.onProgressChanged(2);
  expect(store.currentTime).toBe(0);
  store.onSlidingComplete(6);
  expect(store.currentTime).toBe(6);
  jest.advanceTimersByTime(3999);
  expect(store.showControl).toBe(true);
  jest.advanceTimersByTime(1);
  expect(store.showControl).toBe(false);
});

test('leaving a list’s view pauses what plays or loads, and nothing that has ended', () => {
  const store = new VideoStore({ video: wide });
  store.loadStart();
  store.setIntoView(false);
  expect(store.paused).toBe(true);
  store.setIntoView(true);
  // Status is now 'finished', which setIntoView leaves alone, so coming back into view doesn't
  // restart the video.
  store.onPlayEnd();
  store.setIntoView(true);
  expect([store.status, store.paused]).toEqual(['finished', true]);
});
