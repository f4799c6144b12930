import '#/base/installGlobals';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { CommentInput } from './CommentInput';
import { noReply } from './replyTarget';
import { sendComment } from './sendComment';

jest.mock('./sendComment');

test('a comment that is refused after the session has ended comes back', () => {
  Object.assign(globalThis, { Toast: { show: jest.fn() }, TOKEN: 'his' });
  render(<CommentInput mediaId={1} commentType="questions" reply={noReply} />);
  const field = () => screen.getByPlaceholderText('写评论...');
  fireEvent.changeText(field(), '路过学习');
  fireEvent.press(screen.getByLabelText('发送'));
  expect(field().props.value).toBe('');
  globalThis.TOKEN = null;
  act(() => jest.mocked(sendComment).mock.calls[0][0].onRefused(new Error('请先登录')));
  expect(field().props.value).toBe('路过学习');
});
