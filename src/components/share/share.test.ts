/*
 * Checks when `share` counts as done, what the user is told and when the credit is sent. Each test
 * decides how the faked native module answers, calls `share`, then looks at `toasts` and at
 * `sent`, the mutations that reached the held server.
 */
import '#/base/installGlobals';
import { requireOptionalNativeModule } from 'expo';
import { heldServer, settle } from '#/api/heldServer';
import { appStore } from '#/stores';
import { questionLink } from './links';
import { share } from './share';

// Jest lifts this above the imports, so `native` has to be made inside the factory. It is made
// once, which gives the app's code and `otherApp` the same mocks whatever module name is asked
// for.
jest.mock('expo', () => {
  const native = { shareTextToQQ: jest.fn(), shareWebpage: jest.fn(), isWXAppInstalled: jest.fn() };
  return { ...jest.requireActual('expo'), requireOptionalNativeModule: () => native };
});
// No picture can be taken, which the last test depends on.
jest.mock('#/platform/capture', () => ({ captureView: () => Promise.reject(new Error('no view')) }));

const otherApp = requireOptionalNativeModule('any') as Record<
  'shareTextToQQ' | 'shareWebpage' | 'isWXAppInstalled',
  jest.Mock
>;
const question = { id: 5, description: '一题' };
const credit = { target: question, type: 'Question' } as const;
const toasts = jest.fn();
let sent: ReturnType<typeof heldServer>['sent'];

// Server and toasts start afresh, but the native mocks are not reset here, so a test must set the
// answers it relies on.
beforeEach(() => {
  const server = heldServer();
  sent = server.sent;
  appStore.setMutationClient(server.client);
  toasts.mockClear();
  globalThis.Toast = { show: ({ content }) => toasts(content) };
});

test.each([
  ['QQ is missing', 'qq', () => otherApp.shareTextToQQ.mockResolvedValue(0), '请先安装QQ客户端'],
  [
    'WeChat is missing',
    'wechat',
    () => {
      // Holds for one call, so that it does not carry over to later cases.
      otherApp.isWXAppInstalled.mockResolvedValueOnce(false);
      // It refuses only after a while, as everything from the phone's native side.
      otherApp.shareWebpage.mockImplementation(async () => {
        await settle();
        throw new Error('not installed');
      });
    },
    '未安装微信或当前微信版本较低',
  ],
  [
    'WeChat refuses at once',
    'wechat',
    () =>
      otherApp.shareWebpage.mockImplementation(() => {
        throw new Error('too old');
      }),
    '未安装微信或当前微信版本较低',
  ],
] as const)('nothing counts as shared when %s', async (_, channel, prepare, told) => {
  prepare();
  expect(await share(channel, questionLink(question), credit)).toBe(false);
  expect(toasts.mock.calls).toEqual([[told]]);
  expect(sent).toEqual([]);
});

test('a share to QQ earns its credit once QQ has answered, whatever it says', async () => {
  let answer = () => {};
  // The executor runs at once, so `answer` is already the real resolver when `share` is called.
  otherApp.shareTextToQQ.mockReturnValue(
    new Promise<void>((done) => {
      answer = done;
    }),
  );
  const sharing = share('qq', questionLink(question), credit);
  expect(sent).toEqual([]);
  answer();
  expect(await sharing).toBe(true);
  // Gives the mutation a turn to reach the server.
  await Promise.resolve();
  expect(sent).toMatchObject([{ variables: { shared_id: 5, shared_type: 'Question' } }]);
  // The success message waits for the server's answer, not for QQ's.
  await sent[0].answer({ data: { share: null } });
  expect(toasts.mock.calls).toEqual([['分享成功']]);
});

test('a share to WeChat earns its credit at once, and keeps it when the user changes his mind there', async () => {
  let cancel = (_: Error) => {};
  otherApp.shareWebpage.mockReturnValue(
    new Promise((_, refuse) => {
      cancel = refuse;
    }),
  );
  expect(await share('wechat', questionLink(question), credit)).toBe(true);
  // This refusal arrives after `share` has returned true, so it must neither raise a message nor
  // take back the credit.
  cancel(new Error('cancelled'));
  await settle();
  expect(sent).toHaveLength(1);
  expect(toasts).not.toHaveBeenCalled();
});

test.each(['wechat', 'weibo'] as const)('without a picture nothing goes to %s', async (channel) => {
  // An object with `view` is treated as a picture, whatever the view is.
  expect(await share(channel, { view: {} as never })).toBe(false);
  expect(toasts).toHaveBeenCalledTimes(1);
});
