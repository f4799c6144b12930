/*
 * Checks when a reward or full-screen video pays, when it counts towards its daily limit and when
 * the user is told something. The native module and the clock are faked: a test sets what
 * `startAd` answers, starts a video, lets the promises settle with `flush` and then looks at
 * `paid`, `counted` and `toast`. The counts live in `adStore` and outlast a test, so those that
 * compare them move to a day of their own.
 */
import '#/base/installGlobals';
import { makeApolloClient } from '#/api/clients';
import { adStore, appStore, Keys, Storage } from '#/stores';
import { isVideoPlaying, startFullVideo, startRewardVideo } from './videoAds';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use only outer names that begin
 * with `mock`. The arrow around the call reads it late, once it has a value, and passes the
 * module's name on so that a test can see which one was started.
 */
const mockStartAd = jest.fn();
jest.mock('./nativeAds', () => ({
  adModule: (name: string) => ({ startAd: (options: object) => mockStartAd(name, options) }),
  adView: () => null,
}));

const toast = jest.spyOn(Toast, 'show');
const paid = jest.fn();
/**
 * Moves the clock by nothing, yet lets waiting promises run, which fake timers would otherwise
 * leave to the test.
 */
const flush = () => jest.advanceTimersByTimeAsync(0);
/** How many reward and full-screen videos count for today. */
const counted = () => [adStore.uuidTodayShowTTRewardVideoAdCount, adStore.uuidTodayShowTTFullVideoAdCount];

const answer = (video_play: boolean, verify_status: boolean) =>
  JSON.stringify({ video_play, ad_click: false, verify_status });

beforeEach(() => {
  // The iPhone test sets this to true, so it has to be put back here.
  Device.IOS = false;
  jest.useFakeTimers({ now: new Date(2026, 0, 5, 12) });
  jest.clearAllMocks();
  makeApolloClient({ id: 7 });
  appStore.setAppModuleManage([{ name: 'useTxRewardVideoAd', enable_status: 0 }]);
});

/**
 * Counts through February 2026, away from the January day of `beforeEach` and from March and April
 * in the limit test.
 */
let day = 0;
/** Each test has a day of its own, as the counts outlive it. */
const nextDay = () => jest.setSystemTime(new Date(2026, 1, ++day, 12));

// The columns are the kind, a label, the module's answer, whether it pays and how much it counts.
// A reward video pays by `verify_status`, a full-screen one by `video_play`. Any readable result
// counts, paid or not.
test.each([
  ['reward', 'watched', answer(true, true), true, 1],
  ['reward', 'not verified', answer(true, false), false, 1],
  ['reward', 'left early', '', false, 0],
  ['reward', 'answered with nonsense', 'ok', false, 0],
  ['full', 'watched', answer(true, false), true, 1],
  ['full', 'not played', answer(false, false), false, 1],
  ['full', 'left early', '', false, 0],
])('a %s video that was %s', async (kind, _, result, pays, counts) => {
  nextDay();
  mockStartAd.mockResolvedValue(result);
  (kind === 'full' ? startFullVideo : startRewardVideo)({ onVideoPlay: paid });
  await flush();
  expect(paid).toHaveBeenCalledTimes(pays ? 1 : 0);
  expect(counted()).toEqual(kind === 'full' ? [0, counts] : [counts, 0]);
  // Only the empty text, which means that the user left early, brings a toast; the unreadable `ok`
  // passes in silence.
  expect(toast).toHaveBeenCalledTimes(result ? 0 : 1);
});

test.each([undefined, '', 'ok', answer(false, false)])(
  'on an iPhone both kinds pay once they have ended, though it answers %j',
  async (result) => {
    nextDay();
    Device.IOS = true;
    mockStartAd.mockResolvedValue(result);
    // Both start without waiting in between, so the check below sees them still running.
    for (const start of [startRewardVideo, startFullVideo]) start({ onVideoPlay: paid });
    // New logic of the app must not restart it now, though iPhones call it active.
    expect(isVideoPlaying()).toBe(true);
    await flush();
    expect(isVideoPlaying()).toBe(false);
    // The same for all four answers, even the readable one: on an iPhone the end of the video is
    // what pays.
    const untold = { video_play: false, ad_click: false, verify_status: false };
    expect(paid.mock.calls).toEqual([[untold], [untold]]);
    expect(counted()).toEqual([1, 1]);
    expect(toast).not.toHaveBeenCalled();
  },
);

test('nobody is told that he lost something with a video that pays nothing', async () => {
  // The same answer brings a toast in the table above; here no `onVideoPlay` is given.
  mockStartAd.mockResolvedValue('');
  startFullVideo();
  await flush();
  expect(toast).not.toHaveBeenCalled();
});

test('a phone without the ad modules goes on without ads', async () => {
  mockStartAd.mockRejectedValue(new Error('not part of this build'));
  startRewardVideo({ onVideoPlay: paid });
  await flush();
  expect(paid).not.toHaveBeenCalled();
});

test('the daily limit ends at midnight, and a count of the same day last month is none', async () => {
  const play = async (options = {}) => {
    // Forgets the calls but keeps the answer, so the length below tells whether this one play
    // reached the module.
    mockStartAd.mockClear();
    startRewardVideo(options);
    await flush();
    return mockStartAd.mock.calls.length === 1;
  };
  mockStartAd.mockResolvedValue(answer(true, true));
  jest.setSystemTime(new Date(2026, 2, 5, 23, 50));
  for (let i = 0; i < 25; i++) expect(await play()).toBe(true);
  expect(await play()).toBe(false);
  expect(toast).toHaveBeenCalledWith({
    content: '今日通过看激励视频获取奖励已达上限，请尝试其他方式获取奖励',
  });
  // Goes past the limit and isn't counted either, hence still 25 below.
  expect(await play({ unCheckLimitShowAdCount: true })).toBe(true);
  expect(adStore.uuidTodayShowTTRewardVideoAdCount).toBe(25);

  // Taken before midnight, so it holds the full count of 5 March.
  const stored = await Storage.getItem(Keys.todayShowTTRewardVideoAdCount);
  jest.setSystemTime(new Date(2026, 2, 6, 0, 10));
  expect(await play()).toBe(true);

  // The app starts again a month later, with what was stored on that day of the last one.
  await Storage.setItem(Keys.todayShowTTRewardVideoAdCount, stored);
  // 5 April has the same day number as the stored 5 March, so a comparison by day alone would
  // still refuse the play.
  jest.setSystemTime(new Date(2026, 3, 5, 12));
  await adStore.restoreCounts();
  expect(await play()).toBe(true);
});

test('the server can move every video to Tencent; full-screen ones keep their own limit', async () => {
  nextDay();
  appStore.setAppModuleManage([{ name: 'useTxRewardVideoAd', enable_status: 1 }]);
  mockStartAd.mockResolvedValue(answer(true, true));
  startFullVideo({ onVideoPlay: paid });
  await flush();
  // The full-screen video runs through the `RewardVideo` module here, yet below it counts as a
  // full-screen one.
  expect(mockStartAd).toHaveBeenCalledWith('RewardVideo', expect.objectContaining({ provider: '腾讯' }));
  expect(counted()).toEqual([0, 1]);
});
