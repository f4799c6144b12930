/*
 * Runs the hooks that start the app against stubs for the ad, the clipboard, the device id and
 * navigation, with `fetch` spied on and the clock faked. Each test renders a hook, moves the clock
 * with `pass`, and then looks at the stores, the toasts and the requests that went out. The stores
 * and `device` are module state that outlives a test, so the hooks around the tests have to put
 * back what a case has changed. The session tests talk to a held server, which answers a request
 * only when the test tells it to.
 */
import '#/base/installGlobals';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import type { ReactNode } from 'react';
import { AppState } from 'react-native';
import { ad } from '#/ads/ad';
import { heldServer } from '#/api/heldServer';
import { readClipboard, writeClipboard } from '#/services/clipboard';
import { deviceStore } from '#/stores';
import { Storage as AppStorage } from '#/stores/storage';
import { userStore as session } from '#/stores/userStore';
import { device } from '../records/device';
import { adStore, appStore, RecordKeys, Storage, userStore } from '../stores';
import { navigate } from '../utils/navigationService';
import { shareClipboardLink, useClipboardLink } from './clipboardLink';
import { useAutoSignIn, useRecallUserProfile } from './session';
import { useFetchAppConfig } from './useFetchAppConfig';

jest.mock('#/ads/ad', () => ({ ad: { init: jest.fn(), startSplash: jest.fn() } }));
jest.mock('#/services/clipboard', () => ({ readClipboard: jest.fn(), writeClipboard: jest.fn() }));
// The rest of the platform module stays real. Only the id is fixed, so that the sign-in test can
// expect exactly `phone` as the UUID it sends.
jest.mock('#/platform/device', () => ({
  ...jest.requireActual('#/platform/device'),
  uniqueId: async () => 'phone',
}));
jest.mock('../utils/navigationService', () => ({ navigate: jest.fn() }));

const fetcher = jest.spyOn(globalThis, 'fetch');
const told = jest.fn();
/**
 * The async advance also lets promise callbacks run, so `pass(0)` is enough to settle answers that
 * need no time. `act` has React apply the state they set before the test goes on.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.useFakeTimers();
  // This forgets the recorded calls but keeps the implementations, so a test that depends on what
  // `fetch` answers sets that itself.
  jest.clearAllMocks();
  globalThis.Toast = { show: ({ content }) => told(content) };
});
// A user left signed in would make the next sign-in test return early. The returned promise has
// Jest wait until the storage is empty.
afterEach(() => {
  session.signOut();
  jest.useRealTimers();
  return Storage.clearAll();
});

describe('the way into the app', () => {
  /** What the splash ad tells, by event. */
  let events: Record<string, () => void>;
  // Puts a new `netInfo` in place instead of changing a field of the old one, inside an action as
  // MobX wants it for a change of state.
  const online = (isInternetReachable: boolean) =>
    runInAction(() => {
      deviceStore.netInfo = { ...deviceStore.netInfo, isInternetReachable };
    });

  // The cases below overwrite `adStore` with their own settings, so the app id and the ad switch
  // are set again before each one.
  beforeEach(() => {
    events = {};
    appStore.entered = false;
    Object.assign(adStore, { tt_appid: '5', enableAd: true });
    // `result` never settles here, so nothing but an event of the ad can let the user in. The
    // callbacks are kept by event name for the test to fire.
    jest.mocked(ad.startSplash).mockImplementation(() => ({
      result: new Promise(() => {}),
      subscribe: (event, callback) => {
        events[event] = () => callback(undefined);
        return undefined;
      },
    }));
  });

  // Huawei waits for the server before it shows an ad, the other brand does not. An answer after
  // 4000 ms is still in time, since the limit is inclusive; one after 4001 ms lets the user in
  // without an ad. At 30 000 ms the answer lies beyond the 5000 ms that pass, so it is the hook's
  // own timer that lets him in. The lower-case brand shows that case doesn't matter.
  test.each([
    { brand: 'Xiaomi', ads: 1, entered: false },
    { brand: 'Xiaomi', enableAd: false, ads: 0, entered: true },
    { brand: 'Xiaomi', tt_appid: '', ads: 0, entered: true },
    { brand: 'huawei', after: 4000, ads: 1, entered: false },
    { brand: 'huawei', after: 4001, ads: 0, entered: true },
    { brand: 'huawei', after: 30_000, ads: 0, entered: true },
    { brand: 'huawei', switches: { ad: 'off' }, ads: 0, entered: true },
    { brand: 'huawei', tt_appid: '', ads: 0, entered: true },
  ])('%j', async ({ brand, after = 100, switches = { ad: 'on' }, ads, entered, ...settings }) => {
    Object.assign(device, { Brand: brand });
    Object.assign(adStore, settings);
    fetcher.mockImplementation(async () => {
      await new Promise((done) => setTimeout(done, after));
      return Response.json(switches);
    });
    renderHook(useFetchAppConfig);
    await pass(5000);
    expect(ad.startSplash).toHaveBeenCalledTimes(ads);
    expect(appStore.entered).toBe(entered);
    // Where no ad was started there is no callback to fire, and the user is in already. Where one
    // was, skipping it must open the app.
    events.onAdSkip?.();
    expect(appStore.entered).toBe(true);
  });

  test('an ad that never began keeps nobody out', async () => {
    Object.assign(device, { Brand: 'Xiaomi' });
    // A rejected `result` stands for an ad that sends no event at all, so `entered` can only come
    // from the hook's `catch`.
    const result = Promise.reject(new Error('not part of this build'));
    jest.mocked(ad.startSplash).mockReturnValue({ result, subscribe: () => undefined });
    fetcher.mockImplementation(async () => Response.json({}));
    renderHook(useFetchAppConfig);
    await pass(0);
    expect(appStore.entered).toBe(true);
  });

  test('what the server could not say is asked for once more when the network is back', async () => {
    fetcher.mockRejectedValue(new Error('Network request failed'));
    online(false);
    renderHook(useFetchAppConfig);
    await pass(0);
    // The request at mount fails and leaves a retry pending. The first return of the network uses
    // it up, and the second finds none, although the retry failed too: 1 + 1 = 2 requests.
    for (const reachable of [true, false, true]) {
      act(() => online(reachable));
      await pass(0);
    }
    expect(fetcher).toHaveBeenCalledTimes(2);
  });
});

describe('a copied video', () => {
  const text = '看看 https://v.douyin.com/a?b=1&c=2 复制打开';
  const answer = {
    raw: {
      video: { play_url: 'play' },
      raw: { item_list: [{ share_info: { share_title: '猫' }, video: {} }] },
    },
  };
  // The title comes from `share_title`. The answer's `video` is empty, so there is no cover.
  const shareBody = { link: 'https://v.douyin.com/a?b=1&c=2', url: 'play', title: '猫', cover: undefined };
  let comeBack: () => Promise<void>;

  beforeEach(() => {
    const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove() {} } as never);
    // Reads the listeners when it is called, not at setup, so it reaches a hook that was rendered
    // in between.
    comeBack = () =>
      act(async () => {
        for (const [, changed] of listen.mock.calls) changed('active');
        await jest.advanceTimersByTimeAsync(0);
      });
    listen.mockClear();
  });

  // Three returns to the app. The first meets a 502, so nothing is kept and the clipboard is left
  // alone. The second gets the answer, remembers the text as parsed and empties the clipboard. The
  // third finds the text among the parsed ones and sends nothing, which is why `fetch` stays at
  // two calls.
  test('is recognised on return, and another time only told', async () => {
    fetcher.mockResolvedValueOnce(new Response('<html>', { status: 502 }));
    fetcher.mockImplementation(async () => Response.json(answer));
    jest.mocked(readClipboard).mockResolvedValueOnce('').mockResolvedValue(text);
    const { result } = renderHook(useClipboardLink);
    await comeBack();
    expect([result.current[0], writeClipboard]).toEqual([{}, expect.any(Function)]);
    expect(writeClipboard).not.toHaveBeenCalled();
    await comeBack();
    expect(result.current[0]).toEqual({ shareLink: text, shareBody });
    // The link has to travel as one encoded value. With a bare `&`, its `c=2` would become a
    // parameter of the request.
    expect(String(fetcher.mock.lastCall?.[0])).toMatch(
      /share_link=https%3A%2F%2Fv.douyin.com%2Fa%3Fb%3D1%26c%3D2$/,
    );
    expect(writeClipboard).toHaveBeenCalledWith('');
    expect(await AppStorage.getItem(RecordKeys.parsedLinks)).toEqual({ [text]: true });

    await comeBack();
    await pass(3200);
    expect(fetcher).toHaveBeenCalledTimes(2);
    expect(told.mock.calls.flat()).toEqual([...Array(3).fill('正在处理粘贴操作...'), '已处理过...']);
  });

  test('an empty clipboard is read five times', async () => {
    // The test before leaves a clipboard that returns the copied text for good, so the mock is
    // reset and not just cleared.
    jest.mocked(readClipboard).mockReset().mockResolvedValue('');
    renderHook(useClipboardLink);
    await comeBack();
    expect(readClipboard).toHaveBeenCalledTimes(5);
  });

  // The promise rejects with the message itself, a string and not an `Error`, so `toBe` can
  // compare it.
  test.each([
    ['http kuaishou', '分享失败，请检查分享链接是否正确'],
    ['https://a.example', '分享失败，请复制正确的分享链接'],
  ])('"%s" is refused', (shared, reason) => expect(shareClipboardLink(shared)).rejects.toBe(reason));
});

describe('the session', () => {
  let server: ReturnType<typeof heldServer>;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ApolloProvider client={server.client}>{children}</ApolloProvider>
  );
  beforeEach(() => {
    server = heldServer();
  });

  test('a device is signed in by its id, or its user asked to do it', async () => {
    const first = { isLogin: false, firstInstall: true };
    renderHook(useAutoSignIn, { wrapper, initialProps: { ...first, isLogin: true } });
    await pass(0);
    expect(server.sent).toEqual([]);
    // A new render is needed for each attempt, because the effect runs again only when the client
    // or one of its two flags changes.
    renderHook(useAutoSignIn, { wrapper, initialProps: first });
    await pass(0);
    expect(server.sent).toMatchObject([{ variables: { UUID: 'phone' } }]);
    // A refusal by the server leaves no user in the result, and that leads to the login screen.
    server.sent[0].answer({ errors: [{ message: '不可以' }] });
    await pass(10);
    expect(jest.mocked(navigate).mock.calls).toEqual([['Login']]);

    renderHook(useAutoSignIn, { wrapper, initialProps: first });
    await pass(0);
    const user = { __typename: 'User', id: 3, token: 'abc' };
    server.sent[1].answer({ data: { autoSignIn: user } });
    await pass(10);
    expect([userStore.me.id, TOKEN]).toEqual([3, 'abc']);
  });

  test('the stored user comes back, then what the server knows of him', async () => {
    await AppStorage.setItem(RecordKeys.me, { id: 3, token: 'abc', name: '旧' });
    renderHook(useRecallUserProfile, { wrapper, initialProps: true });
    // The query for the profile is never answered here, so what shows up can only come from
    // storage.
    await pass(0);
    expect(userStore.me).toMatchObject({ id: 3, name: '旧' });
    session.setMe({ id: 4, token: 'def', name: '别人' });
    // A late profile of user 3 must not overwrite user 4, who has signed in meanwhile. The user
    // set through `session` is also the one `userStore` shows.
    userStore.changeProfile({ id: 3, name: '新' });
    expect(userStore.me).toMatchObject({ id: 4, name: '别人' });
  });
});
