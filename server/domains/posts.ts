/*
 * Serves the post feed, listings, single posts and ads, and remembers which posts each user has
 * seen. That memory is user.visits, a Map whose insertion order runs from the post seen longest
 * ago to the latest. saveVisits and reportUserPostData both write to it through visit(), which
 * keeps the order, and nextPosts reads it back to place seen posts after new ones.
 */
import { oneself, signedIn } from '../rules/caller';
import { commentsOn } from '../rules/comments';
import { page } from '../rules/paging';
import { shuffle } from '../rules/random';
import { findPost } from '../rules/targets';
import { countDoing } from '../rules/tasks';
import { isTied, tiesOf, tiesTo } from '../rules/ties';
import { timeText } from '../rules/time';
import type { Resolvers } from '../schema.gen';
import { db, nextId, type Post, type User } from '../state';

const BATCH = 10;
const AD_PLACE = 5;

const text = ({ description }: Post) => description;
const shown = () => db.posts.list((post) => !!post.video && !post.is_ad);

/** Posts in random order: new ones first, then those seen longest ago. */
function nextPosts(user: User | null, count: number) {
  // Without a user there are no visits, dislikes or blocks to go by, so chance alone decides.
  if (!user) return shuffle(shown()).slice(0, count);
  const unwanted = new Set(
    [...tiesOf('dislike', user, ['users']), ...tiesOf('block', user, ['users'])].map(({ target }) => target),
  );
  const posts = shown().filter((post) => post.user !== user && !unwanted.has(post.user.id));
  // The keys come out in insertion order, so the post seen longest ago stands first without a
  // sort. The filter drops visited posts that are no longer on offer, such as those of an author
  // blocked since.
  const known = [...user.visits.keys()].filter((post) => posts.includes(post));
  const fresh = shuffle(posts.filter((post) => !user.visits.has(post)));
  return [...fresh, ...known].slice(0, count);
}

/** The ads take turns, whoever asks. */
function nextAd() {
  const ads = db.posts.list((post) => post.is_ad);
  // The counter is shared by all callers: with 3 ads, calls get the ads 0, 1, 2 and then 0 again.
  return ads[db.adSlots++ % ads.length];
}

function visit(user: User, post: Post) {
  const known = user.visits.get(post);
  // Setting a key that a Map already holds leaves it in its old place, so it is deleted first to
  // move the post to the latest end.
  user.visits.delete(post);
  // A known record is used again, which keeps its id and the duration gathered so far.
  const record = known ?? { id: nextId(), post, duration: 0 };
  user.visits.set(post, record);
  return record;
}

export const posts: Resolvers = {
  Query: {
    // Nine posts and one ad make a batch of ten. The ad goes in at index 5 as the sixth item, or
    // at the end if there are fewer than five posts.
    recommendPosts: (_, __, { user }) => nextPosts(user, BATCH - 1).toSpliced(AD_PLACE, 0, nextAd()),
    post: (_, { id }, { user }) => findPost(id, user) ?? null,
    posts(_, { user_id, filter, ...paging }, { user }) {
      const all = db.posts.list(
        (post) => post.user.id === user_id && !post.is_ad && !!findPost(post.id, user),
      );
      return page(all.filter(({ spider }) => filter !== 'spider' || spider).reverse(), paging);
    },
    publicPosts: (_, paging) => page(shown().reverse(), paging),
    searchPosts: (_, { query, user_id, page: number }) =>
      page(
        shown()
          .filter((post) => post.description.includes(query) && (user_id == null || post.user.id === user_id))
          .reverse(),
        { page: number },
      ),
    visits(_, { user_id, page: number }, caller) {
      const user = oneself(caller, user_id);
      return page([...user.visits.values()].reverse(), { page: number });
    },
  },
  Mutation: {
    saveVisits(_, { input }, { user }) {
      if (!user) return [];
      // Empty entries, other types and posts that findPost does not yield become an empty array,
      // which flatMap drops.
      const seen = input.flatMap((one) => (one?.type === 'posts' && findPost(one.id, user)) || []);
      if (seen.length) countDoing(user, 'watchPost', seen.length);
      return seen.map((post) => visit(user, post));
    },
    reportUserPostData(_, { input }, caller) {
      const user = signedIn(caller);
      for (const one of input ?? []) {
        const post = one && findPost(one.post_id, user);
        // Negative or absent durations add 0, so the total never shrinks. The call to visit() also
        // makes this the post seen last.
        if (post) visit(user, post).duration += Math.max(0, one.watch_duration ?? 0);
      }
      return true;
    },
    cleanMyVisits(_, __, caller) {
      signedIn(caller).visits.clear();
      return true;
    },
  },
  Post: {
    content: text,
    liked: ({ id }, _, { user }) => isTied('like', user, 'posts', id),
    count_likes: ({ id }) => tiesTo('like', 'posts', id).length,
    count_comments: ({ id }) => commentsOn('posts', id).length,
    // Counts users, not views: a second visit by the same user replaces the entry in the Map.
    count_visits: (post) => db.users.list(({ visits }) => visits.has(post)).length,
    created_at: ({ createdAt }) => timeText(createdAt),
  },
  VideoFile: {
    question: (video) =>
      db.questions.list((one) => one.video === video && one.status === 1 && one.answer.length === 1)[0],
  },
  LikeRecord: { post: ({ type, target }, _, { user }) => (type === 'posts' ? findPost(target, user) : null) },
};
