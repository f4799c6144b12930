import '#/base/installGlobals';
import { requireOptionalNativeModule } from 'expo';
import { heldServer } from '#/api/heldServer';
import { appStore } from '#/stores';
import { questionLink } from './links';
import { share } from './share';

jest.mock('expo', () => {
  const native = { shareTextToQQ: jest.fn(), shareWebpage: jest.fn() };
  return { ...jest.requireActual('expo'), requireOptionalNativeModule: () => native };
});
jest.mock('#/platform/capture', () => ({ captureView: () => Promise.reject(new Error('no view')) }));

const otherApp = requireOptionalNativeModule('any') as Record<'shareTextToQQ' | 'shareWebpage', jest.Mock>;
const question = { id: 5, description: '一题' };
const credit = { target: question, type: 'Question' } as const;
const toasts = jest.fn();
let sent: ReturnType<typeof heldServer>['sent'];

beforeEach(() => {
  const server = heldServer();
  sent = server.sent;
  appStore.setMutationClient(server.client);
  toasts.mockClear();
  globalThis.Toast = { show: ({ content }) => toasts(content) };
});

test.each([
  ['the app is missing', 'qq', () => otherApp.shareTextToQQ.mockResolvedValue(0), '请先安装QQ客户端'],
  [
    'the app refuses',
    'wechat',
    () => otherApp.shareWebpage.mockRejectedValue(new Error('cancelled')),
    '未安装微信或当前微信版本较低',
  ],
] as const)('nothing counts as shared when %s', async (_, channel, prepare, told) => {
  prepare();
  expect(await share(channel, questionLink(question), credit)).toBe(false);
  expect(toasts.mock.calls).toEqual([[told]]);
  expect(sent).toEqual([]);
});

test('a share earns its credit once the other app has taken it', async () => {
  let take = (_: number) => {};
  otherApp.shareTextToQQ.mockReturnValue(
    new Promise((done) => {
      take = done;
    }),
  );
  const sharing = share('qq', questionLink(question), credit);
  expect(sent).toEqual([]);
  take(1);
  expect(await sharing).toBe(true);
  await Promise.resolve();
  expect(sent).toMatchObject([{ variables: { shared_id: 5, shared_type: 'Question' } }]);
  await sent[0].answer({ data: { share: null } });
  expect(toasts.mock.calls).toEqual([['分享成功']]);
});

test.each(['wechat', 'weibo'] as const)('without a picture nothing goes to %s', async (channel) => {
  expect(await share(channel, { view: {} as never })).toBe(false);
  expect(toasts).toHaveBeenCalledTimes(1);
});
