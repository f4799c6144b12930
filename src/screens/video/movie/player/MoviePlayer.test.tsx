/*
 * Plays a movie in the real component tree, with only the native edges mocked, and checks what
 * reaches the device: brightness, volume, orientation and system bars. `play` mounts the player
 * and brings it to the loaded state, after which `drag` and presses act as the user. Assertions
 * read the mocks and the shared `PlayerStore`, so each case needs `play` first and the mock
 * clean-up around it.
 */
import '#/base/installGlobals';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import * as brightness from 'expo-brightness';
import * as navigationBar from 'expo-navigation-bar';
import { lockAsync, OrientationLock } from 'expo-screen-orientation';
import { NativeModules, Platform, StatusBar } from 'react-native';
import { NoticeRoot } from '#/overlay/NoticeRoot';
import { overlays } from '#/overlay/overlays';
import { MoviePlayer } from './MoviePlayer';
import { type Movie, PlayerStore } from './PlayerStore';

jest.mock('#/components/base/JsonAnimation', () => ({ JsonAnimation: 'JsonAnimation' }));
jest.mock('expo-brightness', () => ({
  getBrightnessAsync: jest.fn(async () => 0.5),
  setBrightnessAsync: jest.fn(async () => {}),
  restoreSystemBrightnessAsync: jest.fn(async () => {}),
}));
/**
 * The `mock` prefix matters: Jest lifts `jest.mock` calls above the imports and lets their
 * factories refer only to outer variables named like this.
 */
const mockVolume = { getVolume: jest.fn(async () => ({ volume: 0.5 })), setVolume: jest.fn(async () => {}) };
jest.mock('react-native-volume-manager', () => ({ VolumeManager: mockVolume }));
jest.mock('expo-screen-orientation', () => ({
  lockAsync: jest.fn(async () => {}),
  OrientationLock: { PORTRAIT_UP: 'upright', LANDSCAPE: 'aside' },
}));
jest.mock('expo-navigation-bar', () => ({ setVisibilityAsync: jest.fn(async () => {}) }));

const movie = { id: 1, data: [{ name: '1', url: 'https://x/1.mp4' }] } as Movie;
/**
 * The height of the picture in the page. A drag of this length moves a level through its whole
 * range, from 0 to 1.
 */
const span = 0.58 * Device.width;

/**
 * The platform has to be replaced before the render, since the player reads its levels as it
 * mounts.
 */
async function play(os: typeof Platform.OS) {
  jest.replaceProperty(Platform, 'OS', os);
  NativeModules.VolumeManager = {};
  render(
    <NoticeRoot>
      <MoviePlayer movie={movie} />
    </NoticeRoot>,
  );
  // The levels are read by then.
  await act(async () => {
    // A timer fires only after the promises that are already resolved, so the mocked reads of 0.5
    // have arrived before the first drag.
    await new Promise((done) => setTimeout(done));
    PlayerStore.onReady(4 * Device.width);
  });
  // The test renderer lays nothing out, so the width that the gestures reckon with is handed in
  // here.
  fireEvent(screen.getByTestId('movie-picture'), 'layout', {
    nativeEvent: { layout: { width: Device.width } },
  });
}

/** One finger, from a place to another. */
function drag(from: [number, number], by: [number, number]) {
  const picture = screen.getByTestId('movie-picture');
  // `touchHistory` has the form from which React Native's PanResponder works out distances. The
  // time stamps must rise from event to event, as it passes over a move whose stamp it has already
  // counted.
  const event = (timeStamp: number, part: number) => {
    const [x, y] = [from[0] + by[0] * part, from[1] + by[1] * part];
    const touch = {
      touchActive: true,
      startPageX: from[0],
      startPageY: from[1],
      startTimeStamp: 1,
      currentPageX: x,
      currentPageY: y,
      currentTimeStamp: timeStamp,
      previousPageX: from[0],
      previousPageY: from[1],
      previousTimeStamp: 1,
    };
    return {
      nativeEvent: { touches: [touch], changedTouches: [touch] },
      touchHistory: {
        touchBank: [touch],
        numberActiveTouches: 1,
        indexOfSingleActiveTouch: 0,
        mostRecentTimeStamp: timeStamp,
      },
    };
  };
  fireEvent(picture, 'responderGrant', event(1, 0));
  fireEvent(picture, 'responderMove', event(2, 1));
  fireEvent(picture, 'responderRelease', event(3, 1));
}

// Clearing forgets the calls but keeps the implementations, so counts such as
// `toHaveBeenCalledTimes(1)` belong to one case.
beforeEach(() => jest.clearAllMocks());
// Puts back `Platform.OS` and the spied `StatusBar`.
afterEach(() => jest.restoreAllMocks());

test.each(['android', 'ios'] as const)(
  '%s: fingers set the levels, which end with the player',
  async (os) => {
    await play(os);
    // A quarter of the span upwards adds 0.25 to the 0.5 that was read. The next drag would lead
    // to 1.75 and stops at 1.
    drag([10, 100], [0, -span / 4]);
    expect(brightness.setBrightnessAsync).toHaveBeenLastCalledWith(0.75);
    drag([10, 100], [0, -span]);
    expect(brightness.setBrightnessAsync).toHaveBeenLastCalledWith(1);
    drag([Device.width - 10, 100], [0, span]);
    expect(mockVolume.setVolume).toHaveBeenLastCalledWith(0, { showUI: false });
    drag([100, 100], [50, 0]);
    expect(PlayerStore.progress).toBe(150);
    // Unmounting restores both levels to the 0.5 from before the drags.
    screen.unmount();
    expect(mockVolume.setVolume).toHaveBeenLastCalledWith(0.5, { showUI: false });
    // A level of the app's own would outlast the system's.
    if (os === 'android') expect(brightness.restoreSystemBrightnessAsync).toHaveBeenCalledTimes(1);
    else expect(brightness.setBrightnessAsync).toHaveBeenLastCalledWith(0.5);
  },
);

test('the full screen turns the phone and takes its bars away; back ends it, though the controls are locked', async () => {
  await play('android');
  const bar = jest.spyOn(StatusBar, 'pushStackEntry');
  fireEvent.press(screen.getByLabelText('全屏'));
  expect(lockAsync).toHaveBeenLastCalledWith(OrientationLock.LANDSCAPE);
  expect(navigationBar.setVisibilityAsync).toHaveBeenLastCalledWith('hidden');
  expect(bar).toHaveBeenLastCalledWith(expect.objectContaining({ hidden: true }));

  // A full screen that is just coming takes no taps.
  await waitFor(() => {
    fireEvent.press(screen.getByLabelText('锁定'));
    screen.getByTestId('movie-lock');
  });
  // Back is answered with true because the full screen used it up. Leaving doesn't touch `locked`,
  // so the lock is still there below.
  act(() => void expect(overlays.back()).toBe(true));
  expect(lockAsync).toHaveBeenLastCalledWith(OrientationLock.PORTRAIT_UP);
  expect(navigationBar.setVisibilityAsync).toHaveBeenLastCalledWith('visible');
  expect(screen.getByTestId('movie-lock')).toBeTruthy();
  // The next one belongs to the page.
  expect(overlays.back()).toBe(false);
});
