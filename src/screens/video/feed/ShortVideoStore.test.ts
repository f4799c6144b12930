/*
 * Runs the real store against a server that holds each request until the test answers it, which
 * fixes the order of events. Requests are read from server.sent by position: the first load is 0,
 * and what the store sends by itself follows. The store is a single shared object, so it is reset
 * before each test.
 */
import '#/base/installGlobals';
import { heldServer, settle } from '#/api/heldServer';
import { appStore, userStore } from '#/stores';
import { shortVideoStore as store } from './ShortVideoStore';

const blank = {
  __typename: 'Post',
  description: null,
  content: null,
  count_likes: 0,
  count_comments: 0,
  liked: false,
  ad_type: null,
  created_at: null,
  user: null,
  video: null,
  movie: null,
};
/**
 * Id 9 stands for an advertisement.
 */
const posts = (...ids: number[]) => ({
  data: { recommendPosts: ids.map((id) => ({ ...blank, id, is_ad: id === 9 })) },
});
const shown = () => store.pages.dataSource.map(({ id }) => id);

let server: ReturnType<typeof heldServer>;
beforeEach(() => {
  server = heldServer();
  appStore.setClient(server.client);
  appStore.setMutationClient(server.client);
  store.reset();
});

/**
 * The request must have gone out before it can be answered, hence settle between the two. The
 * answer goes to the newest request.
 */
async function load(...ids: number[]) {
  const loading = store.load();
  await settle();
  await server.sent[server.sent.length - 1].answer(posts(...ids));
  await loading;
}

test('near its end the feed tells what was seen, and asks for more', async () => {
  await load(1, 9, 2, 3, 4);
  // Index 2 of five leaves two posts ahead, and nothing is sent yet. Index 3 leaves one, and the
  // report goes out.
  store.pages.show(2);
  store.rest();
  expect(server.sent).toHaveLength(1);
  store.pages.show(3);
  store.rest();
  store.rest();
  expect(server.sent).toHaveLength(2);
  // Number 9 is missing because advertisements aren't reported. The second rest sent nothing, as
  // the first was still under way.
  expect(server.sent[1].variables).toEqual({ input: [1, 2, 3].map((id) => ({ type: 'posts', id })) });

  // What is seen meanwhile waits for the next report.
  store.pages.show(4);
  store.rest();
  await server.sent[1].answer({ data: { saveVisits: [] } });
  await settle();
  // The three reported posts are gone, the one seen meanwhile is kept.
  expect(store.visits).toEqual([{ type: 'posts', id: 4 }]);
  // One that is in view or still ahead doesn't come again.
  await server.sent[2].answer(posts(4, 1, 5));
  await settle();
  expect(shown()).toEqual([1, 9, 2, 3, 4, 1, 5]);
  // Post 1 was passed long ago and may return, so it is now in the list twice. Keys made from the
  // ids alone would give 6 here.
  expect(new Set(store.pages.dataSource.map(({ key }) => key)).size).toBe(7);
});

test('a failed report keeps what was seen, and the feed goes on', async () => {
  await load(1, 2);
  store.rest();
  await server.sent[1].answer(new Error('Network request failed'));
  await settle();
  // Post 1 still waits for a later report.
  expect(store.visits).toHaveLength(1);
  await server.sent[2].answer(posts(3));
  await settle();
  expect(shown()).toEqual([1, 2, 3]);
});

test('another user begins anew, and gets nothing that was meant for the one before', async () => {
  userStore.setMe({ id: 76 });
  await load(1, 2);
  store.watchDuration = 5;
  // This request is still open when the user changes; its answer below must not reach the next
  // one.
  const late = store.load();
  await settle();
  userStore.setMe({ id: 77 });
  expect([shown(), store.visits, store.watchDuration]).toEqual([[], [], 0]);
  await server.sent[1].answer(posts(3));
  await late;
  expect(shown()).toEqual([]);
  userStore.signOut();
});

test('a visitor who signs in stays with his video, as the server tells it to him', async () => {
  await load(1, 2, 3);
  store.pages.show(1);
  userStore.setMe({ id: 77 });
  // Only the video in view is kept, and it moves from index 1 to 0.
  expect([shown(), store.pages.index]).toEqual([[2], 0]);
  await settle();
  // The kept post is asked for anew, since what the server says of it can differ by user, and the
  // feed is requested as well.
  const [, post, feed] = server.sent;
  expect([post.name, post.variables]).toEqual(['PostQuery', { id: 2 }]);
  await feed.answer(posts(2, 4));
  await settle();
  // The feed brought 2 once more, but it is in view and isn't added again.
  expect(shown()).toEqual([2, 4]);
  userStore.signOut();
  expect(shown()).toEqual([]);
});
