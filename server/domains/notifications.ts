/*
 * Lists what a user has been told and counts what he hasn't read yet. Personal notifications carry
 * a reading time of their own, while for the public notices the user keeps a single time of his
 * last look, and later ones count as unread. Fetching the first page of either list marks it as
 * read, so a counter falls through a query and not through a separate call. The total adds
 * notifications, notices and chat messages.
 */
import { ownerOnly, signedIn } from '../rules/caller';
import { unreadMessages } from '../rules/chats';
import { newsOf } from '../rules/news';
import { page } from '../rules/paging';
import { timeAgo, timeText } from '../rules/time';
import type { NotificationType, Resolvers } from '../schema.gen';
import { db, type Notification, type User } from '../state';
import { medalsOf } from './medals';

/**
 * Takes the condition first and the user second, so that a counter can be made once and used as a
 * resolver. Called with no condition it counts all unread ones.
 */
const unread =
  (filter: (one: Notification) => boolean = () => true) =>
  (user: User) =>
    newsOf(user).filter((one) => !one.readAt && filter(one)).length;
const unreadIn = (group: NotificationType) => unread((one) => one.group === group);

/**
 * Notices of the same time are put in order by id, the higher first, which keeps the pages stable.
 */
const noticesOf = () => db.notices.list().sort((a, b) => b.at - a.at || b.id - a.id);
const unreadNotices = (user: User) => db.notices.list(({ at }) => at > user.noticesReadAt).length;

/**
 * These counters are offered under two field names each, so they are built once and shared.
 */
const comments = ownerOnly(unreadIn('GROUP_COMMENT'));
const likes = ownerOnly(unreadIn('GROUP_LIKES'));
const follows = ownerOnly(unreadIn('USER_FOLLOWED'));
const messages = ownerOnly((user) => unreadMessages(user));

export const notifications: Resolvers = {
  Query: {
    notifications(_, { type, filter, read_filter: __, ...paging }, caller) {
      const user = signedIn(caller);
      const rows = newsOf(user).filter(
        (one) =>
          (!type || one.group === type) && (!filter?.length || filter.some((kind) => kind === one.type)),
      );
      const answer = page(rows, paging);
      // Marks everything that matches the filter, also what lies on later pages. Those already
      // read keep their first reading time, and asking for a later page marks nothing.
      if (answer.paginatorInfo.currentPage === 1) for (const one of rows) one.readAt ??= Date.now();
      return answer;
    },
    notices(_, paging, { user }) {
      const answer = page(noticesOf(), paging);
      // Guests may read the notices as well, but there is no user to remember the time for.
      if (user && answer.paginatorInfo.currentPage === 1) user.noticesReadAt = Date.now();
      return answer;
    },
    notice: (_, { id }) => db.notices.get(id),
  },
  User: {
    unread_notifications_count: ownerOnly(
      (user) => unread()(user) + unreadNotices(user) + unreadMessages(user),
    ),
    unread_comment_notifications_count: comments,
    unread_user_follow_notifications_count: follows,
    unread_like_notifications_count: likes,
    unread_notices_count: ownerOnly(unreadNotices),
    unread_messages_count: messages,
    unread_withdraw_notifications_count: ownerOnly(unread(({ withdrawal }) => !!withdrawal)),
    unread_comments: comments,
    unread_follows: follows,
    unread_likes: likes,
    unread_others: ownerOnly(unreadIn('GROUP_OTHERS')),
    unread_chat: messages,
  },
  NotificationRecord: {
    created_at: ({ at }) => timeText(at),
    time_ago: ({ at }) => timeAgo(at),
    read_at: ({ readAt }) => (readAt ? timeText(readAt) : null),
    data: ({ data }) => (data ? JSON.stringify(data) : null),
    // Likes and follows both keep their record in tie; the group decides under which of the two
    // fields it appears.
    like: ({ group, tie }) => (group === 'GROUP_LIKES' ? tie : null),
    follow: ({ group, tie }) => (group === 'USER_FOLLOWED' ? tie : null),
    withdraw: ({ withdrawal }) => withdrawal,
    // The medal is a position in the table of medals, and 0 is a valid one, so the test must be
    // for undefined and not for a falsy value.
    medal: ({ medal, receiver }, _, caller) =>
      medal === undefined ? null : medalsOf(receiver, caller)[medal],
  },
  Notice: { created_at: ({ at }) => timeText(at) },
};
