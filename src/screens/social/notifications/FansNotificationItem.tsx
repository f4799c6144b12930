import { UserFollowItem } from '../follows/UserFollowItem';
import type { NotificationRecord } from './record';

/** A new follower, who can be followed back. */
export const FansNotificationItem = ({ notification }: { notification: NotificationRecord }) => {
  const monthAndDay = notification.created_at?.slice(5, 10) ?? '';
  return <UserFollowItem user={notification.user} avatarSize={pixel(48)} text={`关注了你  ${monthAndDay}`} />;
};
