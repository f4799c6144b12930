/*
 * Merges the library's operation texts with some of the app's, builds documents from them and
 * joins most groups into three tables. In `task` and `withdraw` the library's text is spread last,
 * so it wins over an app operation of the same name, and the `Omit` gives the types the same
 * precedence.
 */
import { documentGroups, joinTables } from '#/api/documents';
import { type Operations as AppOperations, texts as appTexts } from '#/api/operations.gen';
import { fragments, type Operations, texts } from './operations.gen';

// Some operations are the app's own, or stand in two groups.
const groups = {
  ...texts,
  reward: { ...texts.reward, hasNewUserReward: texts.task.hasNewUserReward },
  task: { ...appTexts.task, ...texts.task },
  withdraw: { ...appTexts.withdraw, ...texts.withdraw },
};

/** The library's operations group by group. No table holds `withdraw`. */
export const {
  account,
  audible,
  audio,
  baike,
  category,
  chat,
  collection,
  comment,
  dashboard,
  favorite,
  feedback,
  follow,
  issue,
  lbs,
  like,
  meetup,
  movie,
  notification,
  post,
  report,
  reward,
  search,
  share,
  stick,
  tag,
  task,
  user,
  visit,
  wallet,
  withdraw,
} = documentGroups<Omit<AppOperations, keyof Operations> & Operations, typeof groups>(groups, fragments);

/**
 * `lbs`, `meetup`, `movie`, `task` and `wallet` are in none of these three tables.
 */
export const tandor = joinTables(account, dashboard, reward, search, share, user);
export const content = joinTables(stick, collection, post, tag, issue, baike, category, audible, audio);
export const sns = joinTables(chat, comment, favorite, feedback, follow, like, notification, report, visit);
