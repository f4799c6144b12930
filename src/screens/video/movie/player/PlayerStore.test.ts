/*
 * Drives the store alone, calling its handlers as the video and the user would, and checks its
 * state and the calls to `seek` and `reload`. The store is a single shared object, so each case
 * opens a movie and the clean-up closes it.
 */
import '#/base/installGlobals';
import { deviceStore } from '#/stores';
import { PlayerStore as store } from './PlayerStore';

jest.mock('#/platform/screen', () => ({ lockLandscape: jest.fn(), lockPortrait: jest.fn() }));

/**
 * The first and the last share an address, so going from one to the other needs no loading.
 */
const data = ['a', 'b', 'a'].map((name) => ({ name, url: `https://x/${name}.mp4` }));
const seek = jest.fn();
const reload = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  Object.assign(store, { seek, reload });
});
afterEach(() => {
  // Closing comes before the real timers return, so that the pending timer of the controls is
  // cleared by the clock that made it.
  store.closeMovie();
  jest.useRealTimers();
});

test.each([
  ['12.7', 60, 12],
  ['9.9', 60, null],
  ['59.5', 60, null],
  [null, 60, null],
])('a movie left at %s of %s goes on at %s', (last_watch_progress, duration, place) => {
  store.openMovie({ data, last_watch_series: 1, last_watch_progress });
  // What loads has no places to go to.
  store.slide(5);
  store.endSlide();
  // Choosing the episode that is still loading neither seeks nor loses the place to resume.
  store.setCurrentEpisode(1);
  store.onReady(duration);
  expect(store.currentEpisode?.name).toBe('b');
  expect(seek.mock.calls).toEqual(place === null ? [] : [[place]]);
  expect(store.notice).toBe(place === null ? null : '为您定位到上次观看位置');
  // Only the first episode, and only once.
  store.onReady(duration);
  store.nextEpisode();
  store.onReady(duration);
  expect(seek).toHaveBeenCalledTimes(place === null ? 0 : 1);
});

test('only what has been played is reported, and a movie that has ended begins anew', () => {
  store.openMovie({ data });
  store.onReady(60);
  expect(store.report).toBeNull();
  store.onProgress(5.5);
  expect(store.report).toEqual({ index: 0, progress: 5.5 });
  // With an episode left, the end moves on to index 1, and the report stays since the movie has
  // been played.
  store.onEnd();
  expect(store.report).toEqual({ index: 1, progress: 0 });
  store.onEnd();
  store.onReady(60);
  store.onProgress(59);
  store.onEnd();
  // A look at another page.
  store.setInFront(false);
  store.setInFront(true);
  // The last episode stands at 60 of 60, so coming back to the front leaves it paused.
  expect([store.currentEpisodeIndex, store.paused]).toEqual([2, true]);
  expect(store.report).toEqual({ index: 0, progress: 0 });
  store.togglePaused();
  expect(seek).toHaveBeenCalledWith(0);
  // Ended once more: letting go of the bar at 30 also sets it playing.
  store.onEnd();
  store.slide(30);
  store.endSlide();
  expect(store.paused).toBe(false);
});

test('a video that waits for the network says so until it moves again', () => {
  store.openMovie({ data });
  store.onReady(60);
  // Equal to the place it already has, so it doesn't count as played.
  store.onProgress(0);
  expect(store.report).toBeNull();
  store.onProgress(5);
  store.onLoading();
  store.onProgress(5);
  expect(store.buffering).toBe(true);
  store.onProgress(5.2);
  expect(store.buffering).toBe(false);
});

test('the playing episode begins again without loading; one that failed loads anew', () => {
  store.openMovie({ data });
  store.onReady(60);
  store.onProgress(30);
  // The same file at another place.
  store.setCurrentEpisode(2);
  expect([store.loaded, store.progress, store.currentEpisodeIndex]).toEqual([true, 0, 2]);
  store.onError();
  store.setCurrentEpisode(2);
  expect([store.loaded, store.error]).toEqual([false, false]);
  expect(reload).toHaveBeenCalledTimes(1);
});

test('an episode that breaks off goes on there, and is left there', () => {
  store.openMovie({ data });
  store.onReady(60);
  store.onProgress(30.5);
  store.onError();
  store.setCurrentEpisode(0);
  // Told while the episode loads, and ignored; otherwise it would overwrite the 30.5.
  store.onProgress(0);
  expect(store.report).toEqual({ index: 0, progress: 30.5 });
  store.onReady(60);
  expect(seek).toHaveBeenCalledWith(30.5);
  store.onError();
  // Another episode doesn't inherit the place of the one that failed.
  store.setCurrentEpisode(1);
  expect(store.report).toEqual({ index: 1, progress: 0 });
});

test('nothing of a movie stays for the next', () => {
  store.openMovie({ data: [{ name: 'no address', url: '' }] });
  expect(store.sourceException).toBe(true);
  store.toggleFullscreen(true);
  store.toggleLocked(true);
  store.setRateValue(2);
  store.closeMovie();
  expect([store.fullscreen, deviceStore.isFullScreen, store.locked, store.rate]).toEqual([
    false,
    false,
    false,
    1,
  ]);
});

test('controls leave after a while, but not under the finger', () => {
  store.openMovie({ data });
  store.onReady(60);
  // 70 is held to the duration of 60, and the drag stops the timer that would hide the controls.
  store.slide(70);
  expect(store.shownProgress).toBe(60);
  jest.advanceTimersByTime(9000);
  expect(store.controllerBarVisible).toBe(true);
  // Letting go starts the four seconds again.
  store.endSlide(20);
  expect([store.progress, store.shownProgress]).toEqual([20, 20]);
  jest.advanceTimersByTime(4000);
  expect(store.controllerBarVisible).toBe(false);
});
