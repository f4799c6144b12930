/*
 * Tests the feed and the posts: which posts a user is offered and in which order, what is hidden
 * from whom, and how likes, comments and the rest show up on a post. The server runs in the same
 * process as the tests, so they can look things up and change them in its state directly. That
 * state isn't reset between the tests, so what one of them changes is still there for the next.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { db } from '../state';
import { startForTests } from '../testing';

type Post = {
  id: number;
  is_ad: boolean;
  ad_type: string | null;
  user: { id: number };
  video: { url: string };
};

let server: Awaited<ReturnType<typeof startForTests>>;
before(async () => {
  server = await startForTests();
});
after(() => server.stop());

/**
 * An empty token stands for a guest.
 */
const feed = async (token = ''): Promise<Post[]> =>
  (await server.get('{ recommendPosts { id is_ad ad_type user { id } video { url } } }', token))
    .recommendPosts;
/**
 * Reports posts as seen; without it the feed would have no visits by which to tell new from old.
 */
const see = (posts: Post[], token: string) =>
  server.get('mutation ($input: [VisisIds]!) { saveVisits(input: $input) { id } }', token, {
    input: posts.map(({ id }) => ({ type: 'posts', id })),
  });

test('the feed brings what is new, then what was seen longest ago, and one ad a batch', async () => {
  const token = await server.newDevice('feed');
  const seen: Post[] = [];
  for (let batch = 0; batch < 4; batch++) {
    const posts = await feed(token);
    assert.equal(posts.filter(({ is_ad }) => is_ad).length, 1);
    const videos = posts.filter(({ is_ad }) => !is_ad);
    // The sample has enough videos for three batches of new ones; the fourth may already repeat
    // some.
    if (batch < 3) assert.ok(videos.every(({ id }) => !seen.some((one) => one.id === id)));
    seen.push(...videos);
    await see(videos, token);
  }
  const again = (await feed(token)).filter(({ is_ad }) => !is_ad).map(({ id }) => id);
  // Orders the ids by when they were last seen, the oldest first. Reversing makes the Set keep the
  // latest sighting: 1, 2, 3, 1 becomes 1, 3, 2 and, turned back, 2, 3, 1.
  const known = [...new Set(seen.map(({ id }) => id).reverse())].reverse();
  // Nothing new is left by now, so the nine videos of the batch must be those seen longest ago.
  assert.deepEqual(again, known.slice(0, 9));
});

test('own posts and those of unwanted and blocked authors stay out of the feed', async () => {
  const token = await server.signIn('13800000001');
  const [first, other] = (await feed(token)).filter(({ is_ad }) => !is_ad);
  await server.get(`mutation { notLike(notlike_id: ${first.user.id}, notlike_type: posts) { id } }`, token);
  await server.get(`mutation { addUserBlock(id: ${other.user.id}) { id } }`, token);
  // The 2 is the signed-in user himself, whose own posts must stay out too.
  const unwanted = [2, first.user.id, other.user.id];
  for (let batch = 0; batch < 4; batch++) {
    const posts = await feed(token);
    // Ads are let through whoever their author is.
    assert.ok(posts.every(({ is_ad, user }) => is_ad || !unwanted.includes(user.id)));
    // Reporting the batch as seen moves the feed on, so that the four rounds cover more than the
    // same few posts.
    await see(posts, token);
  }
});

test('an import without its video shows to its owner alone', async () => {
  const query = '{ posts(user_id: 2, count: 100) { data { id video { id } spider { status } } } }';
  const own = (await server.get(query, await server.signIn('13800000001'))).posts.data;
  const others = (await server.get(query)).posts.data;
  const hidden = own.filter(({ video }: Post) => !video);
  assert.equal(hidden.length, 2);
  // Others get the same posts in the same order, less the two without a video.
  assert.deepEqual(
    others.map(({ id }: Post) => id),
    own.flatMap((post: Post) => (post.video ? post.id : [])),
  );
  const [{ id }] = hidden;
  // Knowing the id doesn't help a guest either: the single post is hidden as well.
  assert.equal((await server.get(`{ post(id: ${id}) { id } }`)).post, null);
});

test('a question over a video shows once it is accepted', async () => {
  // Finds a post whose video also belongs to a question, by comparing the video objects
  // themselves.
  const [post] = db.posts.list(({ video }) => db.questions.list((one) => one.video === video).length > 0);
  const [question] = db.questions.list(({ video }) => video === post.video);
  const shown = async () =>
    (await server.get(`{ post(id: ${post.id}) { video { question { id } } } }`)).post.video.question;
  assert.deepEqual(await shown(), { id: question.id });
  // Puts the question back under review directly in the state; the next query must leave it out.
  question.status = 0;
  assert.equal(await shown(), null);
});

test('posts take likes, comments, favorites and reports', async () => {
  const token = await server.signIn('13800000002');
  const [{ id }] = await feed(token);
  const read = async () =>
    (await server.get(`{ post(id: ${id}) { liked count_likes count_comments } }`, token)).post;
  // The sample post may already have likes and comments, so the check below is for one more of
  // each.
  const before = await read();
  await server.get(`mutation { toggleLike(id: ${id}, type: posts) { id } }`, token);
  await server.get(`mutation { createComment(type: posts, id: ${id}, content: "好看") { id } }`, token);
  await server.get(`mutation { toggleFavorite(type: POST, id: ${id}) { id } }`, token);
  await server.get(
    `mutation { report(reportable_type: POST, reportable_id: ${id}, reason: "广告") { id } }`,
    token,
  );
  assert.deepEqual(await read(), {
    liked: true,
    count_likes: before.count_likes + 1,
    count_comments: before.count_comments + 1,
  });
  const { likes } = await server.get(
    '{ likes(user_id: 3, liked_type: POST) { data { post { id } } } }',
    token,
  );
  // User 3 is the one signed in here, and this like must be his only one on a post.
  assert.deepEqual(likes.data, [{ post: { id } }]);
});
