import { type Comment, db, type TargetType } from '../state';

/** All comments and replies under something, oldest first. */
export const commentsOn = (type: TargetType, target: number) =>
  db.comments.list((comment) => comment.target === target && comment.type === type && !comment.deleted);

export const repliesTo = (parent: Comment) =>
  db.comments.list((comment) => comment.parent === parent && !comment.deleted);
