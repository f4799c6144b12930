import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import { events } from '#/base/events';
import { Badge } from '#/components/layout/Badge';
import { useOnFocus } from '#/hooks/useOnFocus';
import { useStores } from '#/stores';
import { MenuArrow } from './MenuArrow';

const tell = (count: number) => events.emit('unreadNotificationCount', count);

/** How many notifications wait. The tab bar is told too. */
export const UnreadNotificationBadge = observer(function UnreadNotificationBadge() {
  const { id } = useStores().userStore.me;
  const { data, refetch } = useQueryMiddleware({
    query: GQL.UserUnreadQuery,
    // What was known stays when it can't be read.
    options: { skip: !id, errorPolicy: 'none' },
  });
  useOnFocus(() => {
    if (id) refetch().catch(() => null);
  });
  const total = data?.me?.unread_notifications_count;
  // That store's build has no chats: what waits there could never be read.
  const hidden = Config.AppStore === 'huawei' ? (data?.me?.unread_messages_count ?? 0) : 0;
  const count = id ? total && total - hidden : 0;

  // What waited for somebody else is nothing to this user.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each user
  useEffect(() => tell(0), [id]);
  useEffect(() => {
    if (typeof count === 'number' && count >= 0) tell(count);
  }, [count]);

  return count ? <Badge count={count} /> : <MenuArrow />;
});
