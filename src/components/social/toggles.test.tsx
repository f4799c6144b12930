/*
 * Tests the like, favorite and follow controls against a server that holds its answers until the
 * test gives them, so that what shows between press and answer can be checked. The usual course is
 * to press, look at what turned at once, answer a request by its index and look again. Failures
 * come as a refusal inside an answer or as a lost connection, and either must undo the press.
 */
import '#/base/installGlobals';
import { gql } from '@apollo/client';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { observable } from 'mobx';
import { heldServer, settle } from '#/api/heldServer';
import { appStore, userStore } from '#/stores';
import { Favorite } from './Favorite';
import { FollowButton } from './FollowButton';
import { Like } from './Like';

/**
 * Holds the result field of all three mutations, so one constant can answer whichever was sent.
 */
const data = { toggleLike: null, toggleFavorite: null, followToggle: null };
const refused = { data, errors: [{ message: '请先登录' }] };
const lost = new Error('Network request failed');
const done = { data };

let server: ReturnType<typeof heldServer>;
const answer = (i: number, how: typeof refused | typeof done | Error) =>
  act(() => server.sent[i].answer(how));
/**
 * Throws unless exactly one button is on the screen, which is why the test with two hearts presses
 * by text instead.
 */
const press = () => fireEvent.press(screen.getByRole('button'));
const toasts = jest.fn();

beforeEach(() => {
  server = heldServer();
  appStore.setClient(server.client);
  appStore.setMutationClient(server.client);
  appStore.setSnsClient(server.client);
  toasts.mockClear();
  globalThis.Toast = { show: ({ content }) => toasts(content) };
});

const comment = { id: 5, liked: false, count_likes: 7 };

test.each([
  ['refused', refused, ['操作失败', '请先登录']],
  ['lost', lost, ['操作失败', '网络走丢了，请检查网络是否连接']],
])('of two presses on a heart only the %s one is taken back', async (_, failure, told) => {
  render(<Like media={comment} type="icon" likable_type="comments" />);
  press();
  screen.getByText('8');
  press();
  screen.getByText('7');
  // The two writes are alike: they name the target and not the state that is wanted.
  expect(server.sent.map(({ variables }) => variables)).toEqual(Array(2).fill({ id: 5, type: 'comments' }));

  // The presses took 7 to 8 and back to 7. The failure of the first turns the heart once more, to
  // 8 and liked, and the success of the second changes nothing.
  await answer(0, failure);
  await answer(1, done);
  screen.getByText('8');
  expect(screen.getByRole('button')).toBeSelected();
  expect(toasts.mock.calls.flat()).toEqual(told);
});

test('a heart starts afresh with another target, whatever becomes of the press before', async () => {
  const { rerender } = render(<Like media={comment} isQuestion />);
  press();
  rerender(<Like media={{ id: 6, liked: true, count_likes: 3 }} isQuestion />);
  screen.getByText('3');
  // This late refusal belongs to id 5, so the 3 of id 6 must stay.
  await answer(0, refused);
  screen.getByText('3');
});

test('a star follows its question and takes back what failed', async () => {
  const onPress = jest.fn();
  const star = (id: number, favorited: boolean) => (
    <Favorite media={{ id }} favoriteType="QUESTION" favorited={favorited} onPress={onPress} showText />
  );
  const { rerender } = render(star(1, true));
  press();
  screen.getByText('收藏');
  expect(onPress).toHaveBeenCalledTimes(1);
  await answer(0, lost);
  screen.getByText('已收藏');
  press();
  await answer(1, done);
  // The lost write put the star back on, so the second press turns it off and its toast tells of
  // the removal.
  expect(toasts.mock.calls.flat()).toEqual(['收藏失败', '取消收藏']);

  rerender(star(2, true));
  screen.getByText('已收藏');
  // The same id with another value: the changed prop alone must reset the star.
  rerender(star(2, false));
  screen.getByText('收藏');
});

test('what was turned on is on wherever it shows next, until the server refuses it', async () => {
  // Observable, so the press is written into the object itself and outlives the star.
  const question = observable({ id: 1, favorite_status: false });
  const { cache } = appStore.client;
  const fragment = gql`fragment Followed on User { id followed_user_status followers_count }`;
  const user = { __typename: 'User', id: 3 };
  const unfollowed = { ...user, followed_user_status: false, followers_count: 23 };
  cache.writeFragment({ fragment, data: unfollowed });
  const known = () => cache.readFragment({ fragment, from: user });

  const star = () => (
    <Favorite media={question} favoriteType="QUESTION" favorited={question.favorite_status} />
  );
  const { unmount } = render(star());
  press();
  unmount();
  expect(question.favorite_status).toBe(true);
  // The star is already unmounted, yet its failure must still turn the question back.
  await answer(0, lost);
  expect(question.favorite_status).toBe(false);

  act(() => userStore.setMe({ id: 9, token: 'his' }));
  render(<FollowButton id={3} />);
  press();
  // The count moves with the status: 23 becomes 24 on the press and 23 again on the refusal.
  expect(known()).toMatchObject({ followed_user_status: true, followers_count: 24 });
  await answer(1, refused);
  expect(known()).toEqual(unfollowed);
});

test('all copies of a post say the same, whichever heart is pressed', async () => {
  const post = { __typename: 'Post', id: 4, liked: false, count_likes: 3 };
  const fragment = gql`fragment Hearted on Post { id liked count_likes }`;
  appStore.client.cache.writeFragment({ fragment, data: post });
  render(
    <>
      <Like media={observable({ ...post })} />
      <Like media={post} />
    </>,
  );
  // The first round presses the first heart at 3 and both show 4; the second presses the other at
  // 4 and both return to 3.
  for (const [pressed, count] of [3, 4].entries()) {
    fireEvent.press(screen.getAllByText(String(count))[pressed]);
    await act(settle);
    expect(screen.getAllByText(String(count === 3 ? 4 : 3))).toHaveLength(2);
  }
});

test('following needs a user, and is taken back when it failed', async () => {
  act(() => userStore.signOut());
  render(<FollowButton id={3} followedStatus={1} />);
  // Signed out, the press must leave the label as it was.
  press();
  screen.getByText('已关注');
  act(() => userStore.setMe({ id: 9, token: 'his' }));
  press();
  screen.getByText('+关注');
  await answer(0, refused);
  screen.getByText('已关注');
  expect(toasts.mock.calls.flat()).toEqual(['操作失败']);
});
