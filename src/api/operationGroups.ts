/*
 * Splits the generated operation texts into groups and joins some of those into two wider tables,
 * `question` and `gqls`.
 */
import { documentGroups, joinTables } from './documents';
import { type Operations, texts } from './operations.gen';

/** The operations group by group. */
export const {
  account,
  answer,
  audit,
  category,
  chat,
  comment,
  contribute,
  favorites,
  feedback,
  game,
  invite,
  like,
  movie,
  notification,
  post,
  rank,
  report,
  reward,
  social,
  task,
  user,
  withdraw,
} = documentGroups<Operations, typeof texts>(texts);

export const question = joinTables(answer, contribute, audit);
/**
 * Leaves out `game`, `invite` and the three groups in `question`, which are reached by their own
 * names.
 */
export const gqls = joinTables(
  account,
  category,
  chat,
  comment,
  favorites,
  feedback,
  like,
  notification,
  post,
  rank,
  report,
  reward,
  social,
  withdraw,
  user,
  task,
  movie,
);
