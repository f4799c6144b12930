import '#/base/installGlobals';
import { mutateMiddleware } from '#/api/middleware';
import { readClipboard, writeClipboard } from '#/services/clipboard';
import { getInviteInfo } from './inviteInfo';

jest.mock('#/api/middleware', () => ({ mutateMiddleware: jest.fn(), queryMiddleware: jest.fn() }));
jest.mock('#/services/clipboard', () => ({ readClipboard: jest.fn(), writeClipboard: jest.fn() }));

const send = jest.mocked(mutateMiddleware);
const copied = (text: string) => jest.mocked(readClipboard).mockResolvedValue(text);
const invitation = '来Velquo答题，邀请码AB12';

beforeEach(() => {
  jest.clearAllMocks();
  globalThis.Toast = { show: jest.fn() };
  globalThis.TOKEN = 'token';
});

test.each([
  ['nobody signed in', null, invitation],
  ['a short text', 'token', 'Velqu'],
  ['another text', 'token', '明天一起吃饭吧'],
])('%s sends nothing', async (_, token, text) => {
  globalThis.TOKEN = token;
  copied(text);
  await getInviteInfo();
  expect(send).not.toHaveBeenCalled();
});

test('the copied text goes only when it has been taken; a refused one isn’t sent again', async () => {
  copied(invitation);
  await getInviteInfo();
  expect(send.mock.calls[0][0].variables).toEqual({ inviteCode: invitation });
  send.mock.calls[0][0].onCompleted?.({ data: { bindInvitation: { id: 1 } } });
  expect(Toast.show).toHaveBeenCalledWith({ content: '受邀成功' });
  expect(writeClipboard).toHaveBeenCalledTimes(1);

  copied(`${invitation}3`);
  await getInviteInfo();
  send.mock.calls[1][0].onError?.({ message: '不能邀请自己' });
  await getInviteInfo();
  expect(send).toHaveBeenCalledTimes(2);
  expect(writeClipboard).toHaveBeenCalledTimes(1);
});
