import { db, type Post, type Question, type TargetType, type User } from '../state';
import { isAdmin } from './caller';
import { gone } from './errors';

/** Accepted questions are for all, those under review for users, the others for their author and admins. */
const maySee = ({ status, user: author }: Question, user: User | null) =>
  status === 1 || (!!user && (status === 0 || author === user || isAdmin(user)));

/** An import shows to others once it has its video. */
const maySeePost = ({ video, user: author }: Post, user: User | null) => !!video || author === user;

/** What a like, a comment, a report … is about, if it still exists and this user may see it. */
export function findTarget(type: TargetType, id: number, user: User | null) {
  const found = db[type].get(id);
  if (!found || ('deleted' in found && found.deleted)) return undefined;
  if ('spider' in found) return maySeePost(found, user) ? found : undefined;
  return 'options' in found && !maySee(found, user) ? undefined : found;
}

export function checkTarget(type: TargetType, id: number, user: User | null) {
  if (!findTarget(type, id, user)) throw gone();
}

export const findQuestion = (id: number, user: User | null) =>
  findTarget('questions', id, user) as Question | undefined;

export const findPost = (id: number, user: User | null) => findTarget('posts', id, user) as Post | undefined;

const nouns: { [type in TargetType]?: string } = {
  questions: '题目',
  posts: '动态',
  comments: '评论',
  feedbacks: '反馈',
  videos: '视频',
  movies: '电影',
};
/** As notices name it. */
export const nounOf = (type: TargetType) => nouns[type] ?? '内容';
