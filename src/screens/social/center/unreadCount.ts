import type { UserUnreadQuery } from '#/api/types';

export type UnreadCount = Partial<
  Record<'system' | 'comment' | 'fans' | 'like' | 'notice' | 'message', number>
>;

/** What waits unread in each list. The server counts the system's own news only within the total. */
export function countUnread(me: UserUnreadQuery['me'] | undefined): UnreadCount {
  if (!me) return {};
  const known = {
    comment: me.unread_comment_notifications_count ?? 0,
    fans: me.unread_user_follow_notifications_count ?? 0,
    like: me.unread_like_notifications_count ?? 0,
    notice: me.unread_notices_count ?? 0,
    message: me.unread_messages_count ?? 0,
  };
  const others = Object.values(known).reduce((sum, count) => sum + count, 0);
  return { ...known, system: (me.unread_notifications_count ?? 0) - others };
}
