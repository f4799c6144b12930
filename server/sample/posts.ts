/*
 * Stores the sample posts with their comments and likes, then xiaoming's imports and likes, and
 * lastly the invitation guide and the ads. The order matters: his own post and the ones he likes
 * are picked from what is stored so far, so posts added later are not among them.
 */
import { filmVideo, inviteFilm } from '../content/films';
import { adPosts, imports, postComments, posts } from '../content/posts';
import { shuffle } from '../rules/random';
import { DAY, HOUR } from '../rules/time';
import { db, nextId, type Post, type User } from '../state';
import { addVideo, type People } from './library';
import { addComment } from './talk';

type Random = () => number;

/** The app asks for it by this id. */
const INVITE_GUIDE = 131403;

/**
 * Defaults for a plain post; the given fields come last, so an id, an import or the ad flags
 * override them.
 */
const addPost = (given: Pick<Post, 'description' | 'user' | 'video' | 'createdAt'> & Partial<Post>) =>
  db.posts.add({ spider: null, movie: null, is_ad: false, ad_type: null, ...given });

const importOf = (
  title: string,
  status: 'PROCESSING_STATUS' | 'SUCCESS_STATUS' | 'FAILED_STATUS',
  remark: string,
) => {
  // One id serves both the record and its made-up source address.
  const id = nextId();
  return { id, status, title, remark, reward: 10, source_url: `https://v.example.com/${id}/` };
};

function addReactions(post: Post, comments: number, writers: User[], random: Random) {
  const others = writers.filter((user) => user !== post.user);
  const texts = shuffle(postComments, random).slice(0, comments);
  texts.forEach((content, index) => {
    // Spreads the comments evenly between the post's creation and now. Three comments on a post
    // four days old come one, two and three days after it, so none is older than its post.
    const at = post.createdAt + ((Date.now() - post.createdAt) * (index + 1)) / (comments + 1);
    const user = others[Math.floor(random() * others.length)];
    addComment({ type: 'posts', target: post.id, user, content, at, rank: index + 1 });
  });
  // Between 2 and 15 people like the post, each once, because they are cut from a shuffled list.
  for (const user of shuffle(others, random).slice(0, 2 + Math.floor(random() * 14)))
    db.ties.add({ kind: 'like', user, type: 'posts', target: post.id, since: Date.now() - random() * DAY });
}

export function addPosts(users: People, random: Random) {
  const [official, xiaoming, , , , , ...writers] = users.values();
  posts.forEach(({ text, video, author }, index) => {
    const user = users.get(author) ?? official;
    // Posts lie 11 hours apart, the last in the content being the newest.
    const createdAt = Date.now() - (posts.length - index) * 11 * HOUR;
    const post = addPost({ description: text, user, video: addVideo(video), createdAt });
    // One post has all comments that there are.
    addReactions(
      post,
      index === posts.length - 1 ? postComments.length : Math.floor(random() * 5),
      writers,
      random,
    );
  });

  // Taken before the imports below are added, so this is one of his posts from the content, whose
  // video is kept.
  const [own] = db.posts.list(({ user }) => user === xiaoming);
  own.spider = importOf(own.description, 'SUCCESS_STATUS', '采集成功');
  for (const { text, status, remark } of imports)
    addPost({
      description: text,
      user: xiaoming,
      video: null,
      spider: importOf(text, status, remark),
      createdAt: Date.now() - HOUR,
    });
  // The last twelve posts with a video by others. The guide and the ads are not stored yet and so
  // stay out.
  const liked = db.posts.list(({ user, video }) => !!video && user !== xiaoming).slice(-12);
  for (const { id } of liked)
    db.ties.add({
      kind: 'like',
      user: xiaoming,
      type: 'posts',
      target: id,
      since: Date.now() - random() * DAY,
    });

  addPost({
    id: INVITE_GUIDE,
    description: inviteFilm.text,
    user: official,
    video: addVideo(filmVideo(inviteFilm.file)),
    createdAt: Date.now() - 40 * DAY,
  });
  // An ad with an id gets the type 'mvk', one without gets null.
  for (const { id, film, text } of adPosts)
    addPost({
      id,
      description: text,
      user: official,
      video: addVideo(filmVideo(film)),
      is_ad: true,
      ad_type: id ? 'mvk' : null,
      createdAt: Date.now() - 30 * DAY,
    });
}
