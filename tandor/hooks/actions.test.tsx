/*
 * Runs the library's hooks and reward functions against a held server, which keeps operations in
 * `sent` until a test answers them by index. That lets a test look at the state before, between
 * and after the replies. The clock is faked: `pass` moves it on, while `answer` delivers a reply
 * and lets its consequences run. Each test gets a new server, given both to the provider and to
 * `appStore.client`, because some of the tested code takes its client from React and some from the
 * store.
 */
import '#/base/installGlobals';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { heldServer } from '#/api/heldServer';
import { events } from '#/base/events';
import { userStore as session } from '#/stores/userStore';
import { GQL } from '../gql';
import { appStore, notificationStore } from '../stores';
import { useReportOptions } from './report';
import { getNewUserReward, getTaskReward, getUserReward } from './rewards';
import { useFavoriteMutation } from './toggles';
import { useAuthCode } from './useAuthCode';
import { useCommentMutation } from './useCommentMutation';
import { useDebouncedMutation } from './useDebouncedMutation';
import { useOperations } from './useOperations';
import { useUnreadNotification } from './useUnreadNotification';
import { useVisitDurationMutation } from './visitDuration';

let server: ReturnType<typeof heldServer>;
/**
 * Collects the texts of the toasts. It is shared by all tests here, so it has to be cleared before
 * each.
 */
const told = jest.fn();
const wrapper = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={server.client}>{children}</ApolloProvider>
);
const names = () => server.sent.map(({ name }) => name);
/**
 * The async form lets promises settle between the timers, and `act` applies the state changes that
 * come of it.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/** Lets an operation go and everything that follows from it. */
const answer = (i: number, result: Parameters<(typeof server.sent)[0]['answer']>[0]) =>
  act(async () => {
    // The index counts everything sent so far, including queries that are read again after a
    // mutation.
    server.sent[i].answer(result);
    await jest.advanceTimersByTimeAsync(10);
  });

beforeEach(() => {
  jest.useFakeTimers();
  server = heldServer();
  appStore.client = server.client;
  // `setMe` signs the user in for this run only; `signIn` would also write him to storage.
  session.setMe({ id: 9, name: '小明', token: 't' });
  told.mockClear();
  globalThis.Toast = { show: ({ content }) => told(content) };
});
afterEach(() => jest.useRealTimers());

test('of quick calls the last goes out, and a failure tells its words', async () => {
  const failure = jest.fn();
  const { result } = renderHook(() => useDebouncedMutation(GQL.deletePostMutation, { failure }), { wrapper });
  // The calls come 40 ms apart, and each replaces the one before. At 120 ms nothing has gone out
  // yet; 60 ms later only the call with id 3 has.
  for (const id of [1, 2, 3]) {
    result.current[0]({ variables: { id } });
    await pass(40);
  }
  expect(server.sent).toEqual([]);
  await pass(60);
  expect(server.sent).toMatchObject([{ name: 'deletePostMutation', variables: { id: 3 } }]);
  await answer(0, { errors: [{ message: 'GraphQL error: 不可以' }] });
  // The callback gets the server's words without the prefix "GraphQL error: ".
  expect(failure.mock.calls).toEqual([['不可以']]);
});

test.each([
  ['movies', true, '已追剧'],
  ['movies', false, '已取消追剧'],
  ['POST', true, '已收藏'],
] as const)('a favorite of the type %s, then %s', async (type, favorited, toast) => {
  const { result } = renderHook(() => useFavoriteMutation({ variables: { type, id: 5 } }), { wrapper });
  result.current();
  await pass(150);
  // This second call comes 150 ms after the first, and still the two make a single request.
  result.current();
  await pass(200);
  expect(server.sent).toHaveLength(1);
  await answer(0, { data: { toggleFavorite: { __typename: 'FavoriteRecord', id: 1, favorited } } });
  // The words follow the type and the `favorited` of the answer: `movies` with false gives 已取消追剧,
  // whatever was shown before.
  expect(told.mock.calls).toEqual([[toast]]);
});

describe('comments', () => {
  // `row` and `page` use each other. That works although `page` is declared later, since neither
  // runs before both exist.
  const row = (id: number, body: string) => ({
    __typename: 'Comment',
    id,
    body,
    likes: 0,
    liked: false,
    count_replies: 0,
    time_ago: '1天前',
    commentable_id: 1,
    is_accept: false,
    user: { __typename: 'User', id: 2, name: '小红', avatar: null },
    comments: page([]),
  });
  const page = (data: unknown[]) => ({
    __typename: 'CommentPaginator',
    paginatorInfo: { __typename: 'PaginatorInfo', currentPage: 1, hasMorePages: false },
    data,
  });
  // Writing and reading share this query and these variables, so that both mean the same list in
  // the cache.
  const list = {
    query: GQL.commentsQuery,
    variables: { commentable_type: 'posts', commentable_id: 1, replyCount: 3 },
  } as const;
  // Each comment becomes its body followed by those of its replies. The `true` includes optimistic
  // results; without it, comments still waiting for an answer would be missing.
  const shown = () =>
    server.client
      .readQuery(list, true)
      ?.comments?.data.map(({ body, comments }) => [body, ...comments.data.map((reply) => reply.body)]);

  test('new ones stand first at once, and go when the server refuses them', async () => {
    server.client.writeQuery({ ...list, data: { comments: page([row(5, '甲'), row(6, '乙')]) } as never });
    const onError = jest.fn();
    const { result, rerender } = renderHook(
      (replyComment?: { id: number }) =>
        useCommentMutation({ commentAbleType: 'posts', commentAbleId: 1, replyComment, onError }),
      { wrapper, initialProps: undefined },
    );
    result.current({ body: ' 丙 ' });
    result.current({ body: '丁' });
    // From here on the hook writes a reply to comment 6 instead of a comment on the post.
    rerender({ id: 6 });
    result.current({ body: '戊' });
    await pass(0);
    // The newest comment stands first and the reply beneath its parent. 丙 is shown with the spaces
    // as typed, while the request below carries it trimmed.
    expect(shown()).toEqual([['丁'], [' 丙 '], ['甲'], ['乙', '戊']]);
    expect(server.sent.map(({ variables }) => variables)).toEqual([
      { commentable_type: 'posts', commentable_id: 1, body: '丙' },
      { commentable_type: 'posts', commentable_id: 1, body: '丁' },
      { commentable_type: 'comments', commentable_id: 6, body: '戊' },
    ]);
    await answer(0, { data: { addComment: row(21, '丙') } });
    await answer(1, { errors: [{ message: '不可以' }] });
    await answer(2, new Error('Network request failed'));
    // The server's row takes the place of the first optimistic one. The refused comment and the
    // reply lost to the network are both gone, and the older rows stay.
    expect(shown()).toEqual([['丙'], ['甲'], ['乙']]);
    expect(onError.mock.calls).toEqual([['不可以'], ['Network request failed']]);
  });
});

test.each([
  ['WATCH_REWARD_VIDEO', ['meMetaQuery', 'tasksQuery']],
  ['DOUBLE_SIGNIN_REWARD', ['meMetaQuery', 'CheckInsQuery']],
  ['NEW_YEAR_REWARD', ['meMetaQuery']],
] as const)('the reward %s is followed by what it changes', async (reason, reads) => {
  // The promise can't be awaited yet: it settles only after the held mutation has been answered.
  const claimed = getUserReward(reason);
  await pass(0);
  const reward = { __typename: 'Reward', gold: 10, ticket: 0 };
  await answer(0, { data: { reward } });
  expect(await claimed).toMatchObject({ gold: 10 });
  // The first name is the mutation itself. The claim has already resolved although these queries
  // are still unanswered, so callers don't wait for them.
  expect(names().slice(1)).toEqual(reads);
});

test('a refused reward fails with the words of the server, and nothing is read', async () => {
  // The handlers are attached at once, so that the refusal has one when it comes. Claims reject
  // with a plain string, which `catch` turns into a value to compare.
  const claims = [getTaskReward(3), getNewUserReward('VIDEO')].map((claim) => claim.catch((text) => text));
  await pass(0);
  await answer(0, { errors: [{ message: 'GraphQL error: 已经领取' }] });
  await answer(1, { data: { newUserReword: true } });
  expect(await Promise.all(claims)).toEqual(['已经领取', true]);
  // Past the two claims there is only the query of the second one. The refused first would have
  // read `meMetaQuery` as well.
  expect(names().slice(2)).toEqual(['tasksQuery']);
});

test('a post is deleted, and the lists hear of it only when it is', async () => {
  const deleted = jest.fn();
  const stop = events.listen('DeletePost', deleted);
  const { result } = renderHook(() => useOperations({ id: 12 }), { wrapper });
  result.current.deleteIssue({ id: 12 });
  result.current.deletePost({ id: 13 });
  await pass(0);
  // Another operation has gone out before the deletions, so these are numbers 1 and 2. The hook
  // takes `id` but sends it as `issue_id`.
  expect(server.sent[1].variables).toEqual({ issue_id: 12 });
  await answer(1, { data: { deleteIssue: { __typename: 'Issue', id: 12 } } });
  await answer(2, new Error('Network request failed'));
  // Only 12 is heard of, because the deletion of 13 failed.
  expect(deleted.mock.calls).toEqual([[12]]);
  expect(told.mock.calls).toEqual([['删除提问成功'], ['网络走丢了，请检查网络是否连接']]);
  stop();
});

test('a report carries the reason that was chosen', async () => {
  const { result } = renderHook(() => useReportOptions({ target: { id: 4 } }), { wrapper });
  result.current.find(({ title }) => title === '垃圾广告')?.onPress();
  await pass(0);
  // No type was given, so the default `posts` is sent.
  expect(server.sent[0].variables).toEqual({ type: 'posts', id: 4, reason: '垃圾广告' });
  // An error without words makes the hook fall back on its own text.
  await answer(0, { errors: [{ message: '' }] });
  expect(told.mock.calls).toEqual([['举报失败']]);
});

test('one can ask for another code when the last has gone out and its time is over', async () => {
  const { result } = renderHook(useAuthCode);
  // `void` drops the hook's promise; otherwise `act` could wait for an answer that the test has
  // yet to give.
  const ask = () => act(async () => void result.current.fetchAuthCode('13800000001'));
  await ask();
  expect(result.current).toMatchObject({ loading: true, countDown: '' });
  await answer(0, { errors: [{ message: '太快了' }] });
  // A refusal starts no countdown, so the user can ask again at once.
  expect(result.current).toMatchObject({ loading: false, countDown: '' });
  expect(told.mock.calls).toEqual([['获取验证码失败']]);

  const sent = {
    data: { sendVerifyCode: { __typename: 'VerificationCode', id: 1, code: '4321', channel: null } },
  };
  // Operation 0 was the refused one, so the successful requests are 1 and 2. The second round
  // shows that the countdown can start afresh after running out.
  for (const i of [1, 2]) {
    await ask();
    await answer(i, sent);
    expect(result.current.countDown).toBe('59');
    await pass(59_000);
    expect(result.current.countDown).toBe('');
  }
  // The server's answer contains the code itself, which must end up neither in what the hook
  // returns nor in the cache.
  expect(JSON.stringify([result.current, server.client.extract()])).not.toContain('4321');
});

test('a visit is reported once, with its whole seconds, and by whoever made it', async () => {
  const { rerender, unmount } = renderHook((visited_id: number) => useVisitDurationMutation({ visited_id }), {
    initialProps: 1,
  });
  await pass(7500);
  const next = heldServer();
  // The client changes before the first visit ends, yet its report must go through the client it
  // began with. 7500 ms count as 7 seconds.
  appStore.client = next.client;
  rerender(2);
  await pass(900);
  unmount();
  await pass(0);
  expect(server.sent).toMatchObject([{ variables: { visited_id: 1, duration: 7 } }]);
  // The second visit lasted 900 ms, less than a whole second, and isn't reported.
  expect(next.sent).toEqual([]);
});

test('unread counts are added up, read again and again, and forgotten after signing out', async () => {
  const { rerender } = renderHook(useUnreadNotification, { wrapper, initialProps: true });
  await pass(0);
  const me = { __typename: 'User', id: 9, unread_comments: 2, unread_likes: 3, unread_chat: null };
  const rest = { unread_follows: 0, unread_others: 0, unread_tips: 0 };
  await answer(0, { data: { me: { ...me, ...rest } } });
  // 2 comments and 3 likes make 5; the null of `unread_chat` adds nothing.
  expect(notificationStore.unreadMessages).toBe(5);
  expect(notificationStore.unreadNotify).toMatchObject({ unread_comments: 2, unread_likes: 3 });
  // Counted here because only the growth matters: 10 seconds bring exactly one more request.
  const before = server.sent.length;
  await pass(10_000);
  expect(server.sent).toHaveLength(before + 1);

  rerender(false);
  // Passing false empties the store at once, and the 30 seconds that follow bring no request.
  expect([notificationStore.unreadMessages, notificationStore.unreadNotify]).toEqual([0, {}]);
  await pass(30_000);
  expect(server.sent).toHaveLength(before + 1);
});
