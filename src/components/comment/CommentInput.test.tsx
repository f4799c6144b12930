/*
 * Tests what becomes of a comment after it is sent. `sendComment` is mocked, so nothing leaves the
 * device, and each test takes `onSent` or `onRefused` from the recorded call and fires it when it
 * likes. That makes it possible to change the session or the reply target while a comment is on
 * its way.
 */
import '#/base/installGlobals';
import { ApolloProvider } from '@apollo/client/react';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { heldServer } from '#/api/heldServer';
import { OverlayHost } from '#/overlay/OverlayHost';
import { appStore, userStore } from '#/stores';
import { CommentInput } from './CommentInput';
import { CommentOverlay, type CommentOverlayHandle } from './CommentOverlay';
import { noReply } from './replyTarget';
import { sendComment } from './sendComment';

jest.mock('./sendComment');

// The field empties on sending, then refills on refusal although the token is gone by then: the
// draft's key holds the author as he was at mounting.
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

// Uses another `mediaId` than the test above, because drafts live in the module and outlast each
// rendered input.
test('a refused comment and what its author has begun since both stand in the field of their place', () => {
  globalThis.TOKEN = 'his';
  // A null id writes to the medium itself, 5 answers a comment; the two have separate drafts.
  const input = (id: number | null) => (
    <CommentInput mediaId={2} commentType="questions" reply={{ id, content: '' }} />
  );
  const field = () => screen.getByPlaceholderText('写评论...');
  render(input(null));
  fireEvent.changeText(field(), '第一条');
  fireEvent.press(screen.getByLabelText('发送'));
  fireEvent.changeText(field(), '第二');
  screen.rerender(input(5));
  fireEvent.changeText(field(), '回复');
  // The refusal arrives while the field shows reply 5. It must leave '回复' alone and put '第一条'
  // before '第二' in the place it was sent from.
  act(() => jest.mocked(sendComment).mock.lastCall?.[0].onRefused(new Error('评论失败')));
  expect(field().props.value).toBe('回复');
  screen.rerender(input(null));
  expect(field().props.value).toBe('第一条 第二');
});

// The record comes with and without `__typename`; in both cases the count must rise from 3 to 4 in
// the panel's title and on the very object passed in.
test.each([
  { id: 2, count_comments: 3 },
  { __typename: 'Post', id: 2, count_comments: 3 },
])("the panel counts a comment on the holder's own record: %j", (media) => {
  // With fake timers the overlay's arrival is stepped by hand instead of waited for.
  jest.useFakeTimers();
  const { client } = heldServer();
  appStore.setClient(client);
  userStore.setMe({ id: 9, name: '小明', token: 'his' });
  const panel = createRef<CommentOverlayHandle>();
  render(
    <ApolloProvider client={client}>
      <CommentOverlay ref={panel} media={media} commentType="posts" />
      <OverlayHost />
    </ApolloProvider>,
  );
  act(() => panel.current?.showComment());
  fireEvent.press(screen.getByText('写评论...'));
  // A layer takes no taps before it has come.
  act(() => jest.advanceTimersByTime(1000));
  fireEvent.changeText(screen.getByPlaceholderText('写评论...'), '路过学习');
  fireEvent.press(screen.getByLabelText('发送'));
  act(() => jest.mocked(sendComment).mock.lastCall?.[0].onSent());
  screen.getByText('4 条评论');
  expect(media.count_comments).toBe(4);
});
