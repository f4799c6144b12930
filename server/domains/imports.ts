/*
 * Turns a shared text with a link into a post whose video arrives later. The post is stored at
 * once without a video, and a timer then either attaches one of the built-in films, pays the
 * reward and spreads the news, or marks the import as failed. The state lives in the spider object
 * of the post, which the timer changes in place, so post and spider must stay the same objects
 * until then.
 */
import { films, filmVideo } from '../content/films';
import { type Caller, signedIn } from '../rules/caller';
import { refuse } from '../rules/errors';
import { tellOfPublication } from '../rules/news';
import { pay } from '../rules/points';
import { countDoing } from '../rules/tasks';
import { SECOND, startOfDay } from '../rules/time';
import { addVideo } from '../sample/library';
import type { Resolvers } from '../schema.gen';
import { db, type Import, nextId, type Post, type User } from '../state';

const REWARD = 10;
const FREE_A_DAY = 10;
const MOST_A_DAY = 15;

/**
 * Failed and running imports count too, as the post exists from the start. Trying a failed one
 * again adds no post and so uses up nothing.
 */
const importsToday = (user: User) =>
  db.posts.list((post) => post.user === user && !!post.spider && post.createdAt >= startOfDay()).length;

/** 0: may import; 1: after an ad; -1: no more today. */
function importStatus(user: User) {
  const count = importsToday(user);
  if (count < FREE_A_DAY) return 0;
  return count < MOST_A_DAY ? 1 : -1;
}

const running = { status: 'PROCESSING_STATUS', remark: '正在采集，请稍候' } as const;

/** Nothing is fetched from outside: each address brings one of the films, and none if it says "gone". */
function finish(post: Post, spider: Import) {
  // The post may have been removed during the five seconds. Comparing the object itself also rules
  // out another post that now has the same id.
  if (db.posts.get(post.id) !== post) return;
  if (spider.source_url.includes('gone')) {
    Object.assign(spider, { status: 'FAILED_STATUS', remark: '采集失败，原视频可能已删除' });
    return;
  }
  post.video = addVideo(filmVideo(films[post.id % films.length].file));
  Object.assign(spider, { status: 'SUCCESS_STATUS', remark: '采集成功' });
  pay(post.user, { gold: spider.reward }, '视频采集奖励');
  tellOfPublication(post.user, spider.reward);
  countDoing(post.user, 'import');
}

function run(post: Post, spider: Import) {
  Object.assign(spider, running);
  // Without unref the pending timer would keep the process from ending.
  setTimeout(finish, 5 * SECOND, post, spider).unref();
  return post;
}

function importVideo(text: string, content: string | null | undefined, caller: Caller) {
  const user = signedIn(caller);
  const address = /https?:\/\/[^\s\u4e00-\u9fff，。]+/.exec(text)?.[0];
  if (!address) throw refuse('分享链接无效');
  // Looks through the posts of all users: an address that is running or done for anybody is
  // refused, while another user's failed try doesn't stand in the way.
  const known = db.posts.list(({ spider }) => spider?.source_url === address);
  const failed = known.find((post) => post.user === user && post.spider?.status === 'FAILED_STATUS');
  // Comes before the check of the daily limit, so a retry works on a used-up day as well.
  if (failed?.spider) return run(failed, failed.spider);
  if (known.some(({ spider }) => spider?.status !== 'FAILED_STATUS')) throw refuse('该视频已经采集过了');
  if (importStatus(user) < 0) throw refuse('今日视频采集数量已达上限');
  const title = text.replace(address, '').trim() || '分享的视频';
  const spider = { id: nextId(), source_url: address, title, reward: REWARD, ...running };
  const post = db.posts.add({
    movie: null,
    description: content || title,
    user,
    video: null,
    spider,
    is_ad: false,
    ad_type: null,
    createdAt: Date.now(),
  });
  return run(post, spider);
}

export const imports: Resolvers = {
  Mutation: {
    resolveDouyinVideo: (_, { share_link, content }, caller) => importVideo(share_link, content, caller),
    fastResolverDouyinVideo: (_, { share_link, content }, caller) => importVideo(share_link, content, caller),
  },
  User: { share_spider_status: importStatus },
};
