/*
 * Checks what the bindings send, what they tell the user and what they leave in the cache, with
 * native calls and Apollo requests mocked. Before each test a user is signed in and all platforms
 * are set to answer well, so a test only replaces the answer it is about. The mutations may still
 * be running when a binding function returns, hence the wait by settle before sent() is read.
 */
import '#/base/installGlobals';
import { requireOptionalNativeModule } from 'expo';
import { followUser } from '#/api/clients';
import { GQL } from '#/api/gql';
import { appStore } from '#/stores/appStore';
import { userStore } from '#/stores/userStore';
import { bindAlipay, bindQQ, bindWechat, getAlipayAuthCode } from './accountBinding';

// Whatever module name is asked for, the same object comes back, so the mocks fetched below are
// the very ones the platform code calls.
jest.mock('expo', () => {
  const names = ['isWXAppInstalled', 'sendAuthRequest', 'login', 'AlipayAuth'];
  const native = Object.fromEntries(names.map((name) => [name, jest.fn()]));
  return { ...jest.requireActual('expo'), requireOptionalNativeModule: () => native };
});
const native = requireOptionalNativeModule('any') as Record<
  'isWXAppInstalled' | 'sendAuthRequest' | 'login' | 'AlipayAuth',
  jest.Mock
>;
const toast = jest.fn();
globalThis.Toast = { show: toast };
const settle = () => new Promise((done) => setTimeout(done, 30));

let stop: () => void;
let mutate: jest.SpyInstance;
let answer: () => Promise<unknown>;
beforeEach(() => {
  jest.clearAllMocks();
  answer = async () => ({ data: {} });
  native.isWXAppInstalled.mockResolvedValue(true);
  // Echoes the state it was given, since an answer with a foreign state is refused.
  native.sendAuthRequest.mockImplementation(async (_, state) => ({ code: 'wx', state }));
  native.login.mockResolvedValue({ access_token: 'token', openid: 'open' });
  native.AlipayAuth.mockResolvedValue('ali');
  stop = followUser();
  userStore.signIn({ id: 1, token: 'a' });
  // The spy sits on the client that is current now, so it has to come after the sign-in. It looks
  // up answer at each call, which lets a test replace that later.
  mutate = jest.spyOn(appStore.mutationClient, 'mutate').mockImplementation(() => answer() as never);
  jest.spyOn(appStore.client, 'query').mockResolvedValue({ data: {} } as never);
});
afterEach(() => {
  // Config and Device are changed in place by the edition test; without this the Huawei case would
  // leak into the tests that follow.
  Object.assign(Config, { isHuawei: false });
  Object.assign(Device, { IOS: false });
  stop();
  userStore.signOut();
});
const sent = () => mutate.mock.calls.map(([{ variables }]) => variables);

// The last two columns are the platform expected for Alipay and for WeChat. The Huawei row sets
// IOS as well, to show that Huawei takes precedence.
test.each([
  ['other editions', {}, { IOS: false }, undefined, undefined],
  ['iPhones', {}, { IOS: true }, undefined, 'IOS'],
  ['Huawei', { isHuawei: true }, { IOS: true }, 'LVRN', 'LVRN'],
])('%s name the edition whose code it is', async (_, config, device, alipay, wechat) => {
  Object.assign(Config, config);
  Object.assign(Device, device);
  bindAlipay({ authCode: 'ali' });
  bindWechat();
  await settle();
  expect(sent()).toEqual([
    { code: 'ali', oauth_type: 'ALIPAY', ...(alipay && { platform: alipay }) },
    { code: 'wx', oauth_type: 'WECHAT', ...(wechat && { platform: wechat }) },
  ]);
});

// Each case breaks one step on the way to the code: the installation check says no, the check
// itself fails, or the answer belongs to another request.
test.each<[string, () => void, string]>([
  [
    'WeChat is missing',
    () => native.isWXAppInstalled.mockResolvedValue(false),
    '未安装微信或当前微信版本较低',
  ],
  [
    'WeChat says nothing',
    () => native.isWXAppInstalled.mockRejectedValue(new Error('no')),
    '获取微信安装状态失败',
  ],
  [
    'another request is answered',
    () => native.sendAuthRequest.mockResolvedValue({ code: 'wx', state: 'foreign' }),
    '微信身份信息获取失败，请检查微信是否登录',
  ],
])('nothing is bound when %s', async (_, arrange, text) => {
  arrange();
  bindWechat();
  await settle();
  expect(sent()).toEqual([]);
  expect(toast).toHaveBeenCalledWith({ content: text });
});

// The first case rejects with a bare string instead of an Error, and its text must still reach the
// toast. The second gives neither a user nor an error, which leaves the general message.
test.each([
  ['its own words', () => Promise.reject('登录已取消'), '登录已取消'],
  ['nothing', async () => undefined, 'QQ登录失败，请稍后再试'],
])('QQ binds nobody when it answers with %s', async (_, login, text) => {
  native.login.mockImplementation(login);
  await bindQQ();
  expect(sent()).toEqual([]);
  expect(toast.mock.calls).toEqual([[{ content: text }]]);
});

test('a code that comes after another user has signed in is bound to nobody', async () => {
  // The other user signs in while the QQ login is still open, after bindQQ has started and before
  // it has the tokens. The new spy makes sure that a mutation sent through the client current by
  // then would be counted too.
  native.login.mockImplementation(async () => {
    userStore.signIn({ id: 2, token: 'b' });
    mutate = jest.spyOn(appStore.mutationClient, 'mutate').mockImplementation(() => answer() as never);
    return { access_token: 'token', openid: 'open' };
  });
  await bindQQ();
  await settle();
  expect(sent()).toEqual([]);
});

test('a bound platform shows at once where the wallet was read', async () => {
  const { cache } = appStore.client;
  const bindPlatforms = () => {
    const data = cache.readQuery({ query: GQL.WithdrawInfoQuery, returnPartialData: true });
    return data?.me?.wallet?.bind_platforms;
  };
  await bindQQ();
  await settle();
  // Nothing has been read into the cache yet, and a binding must not invent a wallet there.
  expect(bindPlatforms()).toBeUndefined();

  // The cache wants every field of the query to be written, so those without a part in this test
  // are filled with null.
  const nothing = Object.fromEntries(
    'gold ticket today_contributes week_contributes today_new_questions_count today_left_questions_count exchange_rate auto_uuid_user'
      .split(' ')
      .map((field) => [field, null]),
  );
  const wallet = {
    __typename: 'Wallet',
    id: 1,
    pay_account: null,
    pay_info_change_count: 3,
    total_withdraw_amount: 0,
    bind_platforms: { __typename: 'Platforms', alipay: 'a', wechat: null, qq: null },
    platforms: { __typename: 'Platforms', alipay: 'a' },
  };
  const profile = { __typename: 'UserProfile', id: 1, total_contributes: 0, answers_count: 0 };
  const lists = { withdrawToOptions: [], withdrawInfo: [], inviteWithdrawInfo: [] };
  const me = { __typename: 'User', id: 1, ...nothing, profile, wallet, ...lists };
  cache.writeQuery({ query: GQL.WithdrawInfoQuery, data: { me } as never });
  await bindQQ();
  await settle();
  // Alipay keeps its value and WeChat stays unbound; for QQ any non-empty text will do.
  expect(bindPlatforms()).toMatchObject({ alipay: 'a', wechat: null, qq: expect.stringMatching(/./) });
});

test('Alipay without an answer gives no code; a refused binding lets ask for another', async () => {
  const callback = jest.fn();
  native.AlipayAuth.mockRejectedValue(new Error('left'));
  await getAlipayAuthCode({ callback });
  expect(callback).not.toHaveBeenCalled();
  expect(toast).toHaveBeenCalledWith({ content: '请登录或尝试更新支付宝再授权' });

  // The refusal arrives as a resolved result with an error in it, not as a rejection, and must
  // still lead to onFaild.
  answer = async () => ({ error: new Error('Network request failed') });
  const onFaild = jest.fn();
  bindAlipay({ authCode: 'ali', onFaild });
  await settle();
  expect(onFaild).toHaveBeenCalledTimes(1);
});
