/*
 * Checks what the tracking functions send to the analytics service and to the app's own log.
 * `sent` runs one of them and reads the requests back from the mocked `fetch`. The tests share the
 * state of `matomo` and depend on their order: the first one starts it, and the table after it
 * needs it started.
 */
import '#/base/installGlobals';
import { matomo } from './matomo';
import { adClickTrack, pageViewTrack, track, trackWhenStartVideoAd } from './tracking';

const fetchMock = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('{}'));

/** What reached analytics and the app's own log, as name and value. */
function sent(run: () => void) {
  fetchMock.mockClear();
  run();
  // The two channels differ in their bodies: `matomo` posts a `URLSearchParams`, `postForm` a
  // `FormData`. A channel that sent nothing gives undefined.
  const bodies = fetchMock.mock.calls.map(([, options]) => options?.body);
  const analytics = bodies.find((body) => body instanceof URLSearchParams);
  const own = bodies.find((body) => body instanceof FormData);
  return {
    user: analytics?.get('uid'),
    visitor: analytics?.get('_id'),
    analytics: analytics && [analytics.get('e_n'), analytics.get('e_v')],
    own: own && [own.get('name'), own.get('value')],
  };
}

test('nothing reaches analytics before it is started, nor the last user after he has left', () => {
  const event = { category: '页面', action: '进入', name: '首页' };
  // This has to come before `start`, since `matomo` has no way back to silence.
  expect(sent(() => track(event)).analytics).toBeUndefined();
  matomo.start('https://a.cn/matomo.php', 1);
  matomo.setUser('7');
  Device.UUID = '68753A44-4D6F-1226-9C60-0050E4C00067';
  // A value of 0 goes out as 1, because `track` replaces whatever is falsy.
  const { visitor, ...rest } = sent(() => track({ ...event, value: 0 }));
  expect(rest).toMatchObject({ user: '7', analytics: ['首页', '1'] });
  // The service asks for this form. The device's id stays here.
  expect(visitor).toMatch(/^[0-9a-f]{16}$/);
  expect(visitor).not.toBe('68753a444d6f1226');
  matomo.setUser('');
  // Null, not undefined: the event was sent, but without a `uid`.
  expect(sent(() => track(event)).user).toBeNull();
});

// Analytics gets 1 for an ad, as `adTrack` hands the value only to the own log. `ForkQuestion` has
// no entry in `scenes`, so its name follows `playType` and its empty label becomes 1.
test.each([
  [() => adClickTrack({ name: 'Feed广告', value: 5 }), ['Feed广告', '1'], ['Feed广告', '5']],
  [() => trackWhenStartVideoAd({ type: 'Sigin' }), ['全屏视频', '1'], ['全屏视频', '签到']],
  [() => trackWhenStartVideoAd({ type: 'ExamPass' }), ['激励视频', '1'], ['激励视频', '考试及格']],
  [
    () => trackWhenStartVideoAd({ type: 'ForkQuestion', playType: 'fullScreenVideoAd' }),
    ['全屏视频', '1'],
    ['全屏视频', '1'],
  ],
  [() => pageViewTrack({ route: { params: { trackName: '答题' } } }), ['进入答题页', '1'], undefined],
  [() => pageViewTrack({ route: {} }), undefined, undefined],
])('both channels get what each expects %#', (run, analytics, own) =>
  expect(sent(run)).toMatchObject({ analytics, own }),
);
