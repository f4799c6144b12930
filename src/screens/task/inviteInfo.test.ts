/*
 * Gives getInviteInfo a mocked clipboard and a mocked mutation, so that each case decides who is
 * signed in and what was copied. The mutation only records its call and never answers. The last
 * test plays the server itself, by calling the handlers that were handed over.
 */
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

// 'Velqu' has 5 characters and fails the length check, which wants more than 5. The last text has
// 7 and fails because the app's name isn't in it.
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

test('any answer of the server uses the copied text up, be it a refusal', async () => {
  copied(invitation);
  await getInviteInfo();
  const [{ variables, onCompleted, onError }] = send.mock.calls[0];
  expect(variables).toEqual({ inviteCode: invitation });
  expect(writeClipboard).not.toHaveBeenCalled();
  onCompleted?.({ data: { bindInvitation: { id: 1 } } });
  expect(Toast.show).toHaveBeenCalledWith({ content: '受邀成功' });
  onError?.({ message: '不能邀请自己' });
  // One emptying for the answer and one for the refusal.
  expect(jest.mocked(writeClipboard).mock.calls).toEqual([[''], ['']]);
});
