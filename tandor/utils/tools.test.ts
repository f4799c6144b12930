/*
 * Runs the sharing, download, upload, photo, sign-in and update code against faked native modules,
 * a faked `fetch` and mocked platform services. The stores, the toasts and the `device` record are
 * shared by the tests, so `beforeEach` puts back the common ground before each one. A test then
 * sets the answers it needs, calls the code and compares what reached the native mocks, the
 * system's sheet or `told`.
 */
import '#/base/installGlobals';
import { renderHook, waitFor } from '@testing-library/react-native';
import { requireOptionalNativeModule } from 'expo';
import { Linking, Share as SystemShare } from 'react-native';
import { heldServer } from '#/api/heldServer';
import { overlays } from '#/overlay/overlays';
import { download as fetchFile, hashOf, mayAddToAlbum, saveToAlbum } from '#/platform/files';
import { newestItems, photoAccess, readQrCode, readVideoTag } from '#/platform/photos';
import { updateNow } from '#/platform/updates';
import { openPicker } from '#/services/pickers';
import { sendVideo } from '#/services/vodUpload';
import { userStore as session } from '#/stores/userStore';
import { bindWeChatWallet } from '../hooks/bindWeChatWallet';
import { useResolveContent } from '../hooks/useResolveContent';
import { device } from '../records/device';
import { tandorConfig } from '../records/tandorConfig';
import { appStore, notificationStore, RecordKeys, Storage } from '../stores';
import { checkCodePushBuild, checkUpdate } from './checkUpdate';
import { detectPhotos } from './detectPhotos';
import { download, downloadImg } from './download';
import { Share } from './nativeShare';
import { openImagePicker } from './pickers';
import { ShareUtil } from './ShareUtil';
import { uploadCos } from './uploadCos';
import { uploadVod } from './uploadVod';
import { viewShotUtil } from './viewShotUtil';
import { WeChatAuth } from './WeChatAuth';

// Jest lifts this call above the imports, so the modules under test already get the fakes when
// they load. The mocks are made inside the factory because variables of the outer scope aren't set
// up at that time.
jest.mock('expo', () => {
  const names = [
    ...['isWXAppInstalled', 'sendAuthRequest', 'shareVideo', 'shareImage'],
    ...['shareTextToQQ', 'shareImageToQQ', 'shareImageToQQZone', 'shareToSinaFriends'],
    ...['upload', 'addListener'],
  ];
  const native = Object.fromEntries(names.map((name) => [name, jest.fn()]));
  const own = { shareWechatFriend: async (picture: string) => `the library's ${picture}` };
  return {
    ...jest.requireActual('expo'),
    // One object answers for all module names but 'NativeShare'. That is why asking for 'any'
    // further down yields the very mocks that the code under test calls.
    requireOptionalNativeModule: (name: string) => (name === 'NativeShare' ? own : native),
  };
});
jest.mock('#/platform/files');
jest.mock('#/platform/photos');
jest.mock('#/platform/updates');
jest.mock('#/services/pickers');
jest.mock('#/services/vodUpload');
jest.mock('norvo-app-utils/UpdateDialog', () => ({ UpdateDialog: { show: jest.fn() } }));

const native = requireOptionalNativeModule('any') as Record<string, jest.Mock>;
const { UpdateDialog } = jest.requireMock('norvo-app-utils/UpdateDialog');
/**
 * A bare spy still calls the real `fetch`. A test whose code asks a server has to set an answer
 * first.
 */
const fetcher = jest.spyOn(globalThis, 'fetch');
const system = jest.spyOn(SystemShare, 'share').mockResolvedValue({ action: 'sharedAction' });
const told = jest.fn();

function beOn(os: 'ios' | 'android') {
  Object.assign(device, { isIOS: os === 'ios', isAndroid: os === 'android' });
}

beforeEach(() => {
  // This forgets recorded calls but keeps implementations. What one test sets therefore lives on
  // in the next, unless it is set anew here or in that test.
  jest.clearAllMocks();
  beOn('android');
  // Toasts are boiled down to their text, so `told.mock.calls` lists the messages in order, each
  // in an array of its own.
  globalThis.Toast = { show: ({ content }) => told(content) };
  session.setMe({ id: 9, token: 't' });
  native.addListener.mockReturnValue({ remove() {} });
  jest.mocked(mayAddToAlbum).mockResolvedValue(true);
  // Echoing the address stands for a successful save; null stands for a refused one.
  jest.mocked(saveToAlbum).mockImplementation(async (uri) => uri);
  jest.mocked(fetchFile).mockImplementation(async (_, name) => `file:///downloads/${name}`);
});

const refusal = `${tandorConfig.DisplayName}需要读取、写入或者删除存储空间和权限，已保证你能正常保存图片`;
/**
 * What `shareLink` builds for the collection 7 when the user 9, set in `beforeEach`, shares it.
 */
const page = `${tandorConfig.ServerRoot}/share/collection/7?user_id=9`;

describe('sharing', () => {
  const item = { id: 7, description: '一集' };

  test('a collection goes to WeChat as a video that leads to its page', async () => {
    await ShareUtil.shareToTimeline(item, 'collection');
    expect(native.shareVideo).toHaveBeenCalledWith({
      title: `我在${tandorConfig.DisplayName}发现一些很好看的小视频，分享给你`,
      description: '一集',
      thumbImageUrl: `${tandorConfig.ServerRoot}/logo/${tandorConfig.AppName}.com.png`,
      videoUrl: page,
      scene: 1,
    });
  });

  // The columns are the platform, QQ's answer and the calls expected at the system's sheet. On
  // Android 1 ends the matter and 0 opens the sheet with the link as its text. On iPhones the
  // sheet opens even though the mock would answer 1, since QQ isn't asked there.
  test.each([
    ['android', 1, []],
    ['android', 0, [[{ title: '分享给朋友', message: page }]]],
    ['ios', 1, [[{ title: '分享给朋友', url: page }]]],
  ] as const)('a link to QQ on %s, which answers %s', async (os, answer, sheets) => {
    beOn(os);
    native.shareTextToQQ.mockResolvedValue(answer);
    await ShareUtil.shareToQQ(item, 'collection');
    expect(system.mock.calls).toEqual(sheets);
  });

  // 0 is falsy but not false, so it brings no toast. False tells of a failed share, and a
  // rejection asks the user to install QQ.
  test.each([
    [async () => 0, []],
    [async () => false, [['分享失败']]],
    [() => Promise.reject(new Error('no app')), [['请先安装QQ客户端']]],
  ])('a picture to QQ', async (answer, toasts) => {
    native.shareImageToQQ.mockImplementation(answer);
    await ShareUtil.shareImageToQQ('a.png');
    expect(told.mock.calls).toEqual(toasts);
  });

  test('native calls get as many values as they take', async () => {
    await ShareUtil.shareImageToQQ('a.png');
    await ShareUtil.shareImageToQQZone('a.png');
    await ShareUtil.shareImageToSina('a.png');
    const { shareImageToQQ, shareImageToQQZone, shareToSinaFriends } = native;
    const calls = [shareImageToQQ, shareImageToQQZone, shareToSinaFriends].map(({ mock }) => mock.lastCall);
    // `toEqual` compares the lengths of arrays, so ['a.png'] and ['a.png', undefined] differ here.
    // The undefined has to be passed on as a value of its own.
    expect(calls).toEqual([['a.png'], ['a.png', undefined], ['a.png', undefined]]);
    // The answer comes from the object behind 'NativeShare', which proves that `Share` goes
    // through that module and not through the common one.
    expect(await Share.shareWechat('a.png')).toBe("the library's a.png");
  });

  test('a picture waits for what WeChat says', async () => {
    native.shareImage.mockImplementation(async () => {
      // Puts the failure off to a later turn. Code that didn't wait for the promise would return
      // before the toast.
      await null;
      throw new Error('cancelled');
    });
    await ShareUtil.shareImageToTimeline('a.png', '一图');
    expect(native.shareImage).toHaveBeenCalledWith({
      type: 'imageFile',
      title: `我在${tandorConfig.DisplayName}发现一个很好看的小视频，分享给你`,
      description: '一图',
      imageUrl: 'a.png',
      scene: 1,
    });
    // The error says 'cancelled', yet the toast is the one for an absent WeChat: pictures have one
    // message for whatever goes wrong.
    expect(told.mock.calls).toEqual([['未安装微信或当前微信版本较低']]);
  });
});

test('a picture is saved once for each key, and asked for again after a refusal', async () => {
  // Only the first save is refused; later ones fall back to the echo from `beforeEach`. The third
  // call brings b.png under the key 'k', gets the a.png kept for it and saves nothing, which
  // leaves two calls to `saveToAlbum`.
  jest.mocked(saveToAlbum).mockResolvedValueOnce(null);
  expect(await viewShotUtil.saveImage('a.png', 'k')).toBeUndefined();
  expect(await viewShotUtil.saveImage('a.png', 'k')).toBe('a.png');
  expect(await viewShotUtil.saveImage('b.png', 'k')).toBe('a.png');
  expect(told.mock.calls).toEqual([[refusal], ['图片保存到相册'], ['图片已保存']]);
  expect(saveToAlbum).toHaveBeenCalledTimes(2);
});

describe('downloads', () => {
  const video = { url: 'https://a.example/v', title: '../我的 12-34' };

  test('a video shows how far it is and lands in the album under a clean name', async () => {
    const tips: string[] = [];
    jest.mocked(fetchFile).mockImplementation(async (_, name, options) => {
      // 333 of 1000 is 33.3% and rounds to 33, 336 is 33.6% and rounds to 34. The tip is read
      // right after each report, because the next one overwrites it.
      for (const received of [333, 336]) {
        options?.onProgress?.(received, 1000);
        tips.push(notificationStore.loadingTips);
      }
      return name;
    });
    await download(video);
    expect(tips).toEqual(['已下载 33%', '已下载 34%']);
    // The name loses the dots, the slash and the space of the title but keeps the hyphen. Both
    // values are alike because the fake gives back the bare name as the file's address.
    expect(saveToAlbum).toHaveBeenCalledWith('我的12-34.mp4', '我的12-34.mp4');
    expect([told.mock.calls, notificationStore.loadingVisible]).toEqual([[['下载成功']], false]);
  });

  test('a refused answer is told and leaves no mask', async () => {
    jest.mocked(fetchFile).mockRejectedValue(new Error('status code 404'));
    await download(video);
    await expect(downloadImg(video)).rejects.toThrow('404');
    // One toast comes from each function. `download` swallows the error after telling it, while
    // `downloadImg` tells it and throws it on.
    expect(told.mock.calls).toEqual([['下载失败'], ['下载失败']]);
    expect(notificationStore.loadingVisible).toBe(false);
  });

  test('without the right to the album nothing is fetched', async () => {
    jest.mocked(mayAddToAlbum).mockResolvedValue(false);
    await download(video);
    // What is thrown is the refusal text itself and not an Error, hence `toBe` in place of
    // `toThrow`.
    await expect(downloadImg(video)).rejects.toBe(refusal);
    expect(fetchFile).not.toHaveBeenCalled();
  });
});

describe('uploads', () => {
  // 300 is still taken as good and 404 is not. An undefined message marks the row that should
  // succeed.
  test.each([
    [300, undefined],
    [404, '签名获取失败'],
  ])('a signature that comes with the status %s', async (status, message) => {
    fetcher.mockResolvedValue({ status, text: async () => 'signed' } as Response);
    const video = { video_id: 'v1', video_url: 'https://a.example/v1' };
    // The upload itself would succeed in both rows, so an empty `onCompleted` in the second shows
    // that the bad signature stopped it.
    jest.mocked(sendVideo).mockResolvedValue(video);
    const [onCompleted, onError] = [jest.fn(), jest.fn()];
    await uploadVod({ videoPath: '/v.mp4', onCompleted, onError });
    expect(onCompleted.mock.calls).toEqual(message ? [] : [[video]]);
    expect(onError.mock.calls.map(([error]) => error.message)).toEqual(message ? [message] : []);
  });

  test('two files of the same moment have names of their own, and hear of themselves alone', async () => {
    const credentials = { tmpSecretId: 'i', tmpSecretKey: 'k', sessionToken: 's' };
    // A function makes a new Response for each request, since a body can be read only once and two
    // uploads ask here.
    fetcher.mockImplementation(async () => Response.json({ credentials, expiredTime: 5, bucket: 'other' }));
    // Each upload reports to the listeners registered so far, whoever they belong to. An
    // `onProgress` called just once therefore shows that reports are sorted by `object`.
    native.upload.mockImplementation(async ({ object }) => {
      for (const [listener] of native.addListener.mock.calls.map(([, ...rest]) => rest))
        listener({ object, done: 1023, all: 1024 });
      return { object };
    });
    const onProgress = [jest.fn(), jest.fn()];
    // With the clock held at 1000 both names begin alike, and only the part after the hyphen can
    // tell them apart.
    jest.spyOn(Date, 'now').mockReturnValue(1000);
    const names = await Promise.all(
      onProgress.map((each) =>
        uploadCos({ path: 'a', mediaType: 'audio', bucket: 'mine', onProgress: each }),
      ),
    );
    // Spying again gives back the spy already in place, so this restores the real clock.
    jest.spyOn(Date, 'now').mockRestore();
    expect(names[0].object).toMatch(new RegExp(`^${tandorConfig.AppName}/audio/1000-\\w+\\.mp3$`));
    expect(names[0].object).not.toBe(names[1].object);
    // 1023 of 1024 is 99.9%, which is reported as 99: it is cut off and not rounded up to 100
    // before the end.
    expect(onProgress.map(({ mock }) => mock.calls)).toEqual([[[99]], [[99]]]);
    // The caller's bucket wins over the 'other' that the server names, and `expiredTime` moves in
    // among the credentials.
    expect(native.upload.mock.calls[0][0]).toMatchObject({
      bucket: 'mine',
      credentials: { ...credentials, expiredTime: 5 },
    });
  });
});

// Only a good answer with a plain id spares the upload and gives 'v7'. An empty body, a status of
// 500 and a page of HTML each lead to `sendVideo` and its 'new'.
test.each([
  ['a known file', new Response('v7'), 'v7'],
  ['an unknown file', new Response(''), 'new'],
  ['an error page', new Response('v7', { status: 500 }), 'new'],
  ['another page', new Response('<html>'), 'new'],
])('an imported video that is %s to the video service', async (_, lookup, id) => {
  jest.mocked(hashOf).mockResolvedValue('abc');
  // The album refuses the video here, and `onSuccess` is expected all the same.
  jest.mocked(saveToAlbum).mockResolvedValue(null);
  // The address ends with the mocked hash 'abc', which ties the lookup to the file's content.
  // Other requests get a text that serves as the signature.
  fetcher.mockImplementation(async (address) =>
    String(address).endsWith('/api/video/hash/abc') ? lookup : new Response('signed'),
  );
  jest.mocked(sendVideo).mockResolvedValue({ video_id: 'new', video_url: '' });
  const onSuccess = jest.fn();
  const shareBody = { url: 'https://a.example/v', cover: 'c', title: 't' };
  renderHook(() => useResolveContent({ shareBody, onSuccess })).result.current();
  await waitFor(() =>
    expect(onSuccess).toHaveBeenCalledWith({ id, path: shareBody.url, cover: 'c', title: 't' }),
  );
  expect(notificationStore.loadingVisible).toBe(false);
});

// The last row has the path and the id of a post but no 'http', so it isn't taken for a link.
test.each([
  [
    'https://a.example/post/?post_id=5&user_id=9',
    { type: 'post', post_id: '5', user_id: '9', fileType: 'image' },
  ],
  ['https://a.example/user/?user_id=9', { type: 'user', user_id: '9', fileType: 'image' }],
  ['/post/?post_id=5', undefined],
])('the newest photo with the code %s', async (code, found) => {
  appStore.detectedFileInfo = ['seen'];
  const { requestPhotoAccess } = jest.requireMock('#/platform/photos');
  requestPhotoAccess.mockResolvedValue('granted');
  // The first is passed over because its address is in `detectedFileInfo`, the second throws while
  // being read and is skipped. Only the third gives a result, hence the address 'new' in the
  // expectation.
  jest.mocked(newestItems).mockResolvedValue([
    { uri: 'seen', type: 'image' },
    { uri: 'broken', type: 'image' },
    { uri: 'new', type: 'image' },
  ]);
  jest.mocked(readVideoTag).mockResolvedValue('');
  jest.mocked(readQrCode).mockImplementation(async (uri) => {
    if (uri === 'broken') throw new Error(uri);
    return code;
  });
  expect(await detectPhotos()).toEqual(found && { ...found, url: 'new' });
});

test('the picker: a video can be uploaded, closing fails with false, a lasting refusal leads to the settings', async () => {
  const settings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  const files = ['video/mp4', 'image/jpeg'].map((mime) => ({ mime, path: 'file:///a', width: 1, height: 1 }));
  // 'denied' isn't final: the picker still opens. Only 'blocked' leads to the settings.
  jest.mocked(photoAccess).mockResolvedValue('denied');
  jest
    .mocked(openPicker)
    .mockResolvedValueOnce(files)
    .mockResolvedValueOnce(null)
    .mockRejectedValueOnce(new Error());
  expect(await openImagePicker()).toEqual([{ ...files[0], uploadPath: '/a' }, files[1]]);
  await expect(openImagePicker()).rejects.toBe(false);
  expect(await openImagePicker()).toBeUndefined();
  expect(settings).not.toHaveBeenCalled();
  jest.mocked(photoAccess).mockResolvedValue('blocked');
  await openImagePicker();
  // The settings opened once and the picker stayed at its three earlier calls, so 'blocked' never
  // reaches it.
  expect([settings.mock.calls.length, jest.mocked(openPicker).mock.calls.length]).toEqual([1, 3]);
});

describe('WeChat', () => {
  const outcome = () => ({ onSuccess: jest.fn(), onFailed: jest.fn() });
  // Gives back the state it was sent, as an honest answer to that very request would.
  const codeOfWechat = async (_: string, state: string) => ({ code: 'c', state });

  test.each([
    ['missing', async () => false, '请先安装微信客户端在进行登录'],
    ['silent', () => Promise.reject(new Error()), '微信授权发生错误，请更新最新版本微信'],
  ])('is %s', async (_, installed, reason) => {
    native.isWXAppInstalled.mockImplementation(installed);
    const [login, binding] = [outcome(), outcome()];
    await WeChatAuth(login);
    await bindWeChatWallet(binding);
    // Signing in and binding a wallet hand the same reason to `onFailed`. Neither shows a toast,
    // which leaves the telling to the caller.
    expect([login.onFailed.mock.calls, binding.onFailed.mock.calls]).toEqual([[[reason]], [[reason]]]);
    expect(told).not.toHaveBeenCalled();
  });

  test('is bound to whoever asked for it, and to nobody else', async () => {
    const server = heldServer();
    appStore.client = server.client;
    native.isWXAppInstalled.mockResolvedValue(true);
    native.sendAuthRequest.mockImplementation(codeOfWechat);
    const binding = outcome();
    const bound = bindWeChatWallet(binding);
    // The request is held open at this point, so the loading mask can be seen before the server
    // answers.
    await waitFor(() => expect(server.sent).toHaveLength(1));
    expect(notificationStore.loadingVisible).toBe(true);
    await server.sent[0].answer({ errors: [{ message: '已被绑定' }, { message: '再试' }] });
    await bound;
    // Of the two errors only the first message reaches the caller, and the mask is gone again.
    expect([binding.onFailed.mock.calls, notificationStore.loadingVisible]).toEqual([[['已被绑定']], false]);

    native.sendAuthRequest.mockImplementation(async (scope, state) => {
      // The account changes from 9 to 10 while WeChat is still being asked. The code then belongs
      // to somebody else's request, so binding fails and no second 'bindOAuth' is sent.
      session.setMe({ id: 10, token: 'u' });
      return codeOfWechat(scope, state);
    });
    await bindWeChatWallet(binding);
    expect(binding.onFailed).toHaveBeenLastCalledWith('登录授权发生错误');
    expect(server.sent.filter(({ name }) => name === 'bindOAuth')).toHaveLength(1);
  });
});

describe('updates', () => {
  // Nothing draws here, and so nothing takes closed layers away.
  beforeEach(() => {
    overlays.layers = [];
  });
  // `viewedVersion` is kept in storage and would otherwise silence an automatic check in a later
  // test.
  afterEach(() => Storage.clearAll());

  // The last column counts offers and toasts. An empty list is treated like 1.0.0, so a manual
  // check says that the app is up to date, while an automatic one stays silent when nothing is
  // newer.
  test.each([
    ['manual', [{ version: '1.0.0' }], [0, 1]],
    ['manual', [], [0, 1]],
    ['manual', [{ version: '1.10.0' }], [1, 0]],
    ['autoCheck', [{ version: '1.10.0' }], [1, 0]],
    ['autoCheck', [{ version: '1.0.0' }], [0, 0]],
  ])('a %s check that finds %j', async (mode, releases, [offers, toasts]) => {
    fetcher.mockImplementation(async () => Response.json(releases));
    await checkUpdate(mode);
    expect([UpdateDialog.show.mock.calls.length, told.mock.calls.length]).toEqual([offers, toasts]);
  });

  test('an automatic check offers a version once, unless it is forced; iPhones ask nothing', async () => {
    const check = async (is_force: boolean) => {
      fetcher.mockImplementation(async () => Response.json([{ version: '2.0.0', is_force }]));
      await checkUpdate('autoCheck');
      return UpdateDialog.show.mock.calls.length;
    };
    // The figures are running totals: the first check offers 2.0.0, the second adds nothing, and
    // the forced third offers it again.
    expect([await check(false), await check(false), await check(true)]).toEqual([1, 1, 2]);
    expect(await Storage.getItem(RecordKeys.viewedVersion)).toBe('2.0.0');
    beOn('ios');
    // Drops the requests of the Android checks, so that the next expectation sees the iPhone's
    // alone.
    fetcher.mockClear();
    await checkUpdate();
    expect(fetcher).not.toHaveBeenCalled();
  });

  test('the outcome of a look for newer logic is told', async () => {
    // The first look ends as 'ignored' and the second rejects, which covers both kinds of toast.
    jest.mocked(updateNow).mockResolvedValueOnce('ignored').mockRejectedValueOnce(new Error('离线'));
    await checkCodePushBuild();
    await checkCodePushBuild();
    expect(told.mock.calls).toEqual([['检查结果-更新已忽略...'], ['拒绝原因-离线']]);
  });
});
