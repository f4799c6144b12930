/*
 * Joins the notification categories and the chat list in one tabbed page. A single query supplies
 * the unread counts: the message count goes on the chat tab, and the whole set goes down to the
 * category list. The counters are refreshed on return to the screen.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import { refreshUnread } from '#/api/unread';
import { MvText } from '#/components/base/MvText';
import { Badge } from '#/components/layout/Badge';
import { TabPage } from '#/components/list/ScrollTabView';
import { TabbedPage } from '#/components/list/TabbedPage';
import { useOnReturn } from '#/hooks/useOnFocus';
import { useStores } from '#/stores';
import { ChatList } from './ChatList';
import { NotificationCategoryList } from './NotificationCategoryList';
import { countUnread } from './unreadCount';

/** The message centre: what happened, by kind, and the user's chats. */
export const Notification = observer(function Notification() {
  const { login } = useStores().userStore;
  // What was known stays when it can't be read.
  const { data } = useQueryMiddleware({
    query: GQL.UserUnreadQuery,
    options: { skip: !login, fetchPolicy: 'cache-and-network', errorPolicy: 'none' },
  });
  useOnReturn(refreshUnread);
  const unreadCount = countUnread(data?.me);
  // In the Huawei store build the chat tab is left out, so ChatList is never mounted there and
  // opens no channel.
  const chats = Config.AppStore !== 'huawei';

  // With a single tab there is nothing to choose, so the underline takes the background colour.
  const tabBar = {
    underlineWidth: pixel(16),
    underlineHeight: pixel(2),
    underLineColor: chats ? Theme.watermelon : Theme.backgroundColor,
    // Pages count from 0, so page 1 is the chat tab. The badge depends on that order: a tab put in
    // between would receive it.
    renderTabItem: ({ name, page, isActive }: { name: string; page: number; isActive: boolean }) => (
      <View>
        <MvText style={[styles.label, { color: isActive ? Theme.watermelon : Theme.defaultTextColor }]}>
          {name}
        </MvText>
        {page === 1 && <Badge count={unreadCount.message} style={styles.badge} />}
      </View>
    ),
  };
  const tabs = [
    <TabPage key="news" tabLabel="提醒">
      <NotificationCategoryList unreadCount={unreadCount} />
    </TabPage>,
  ];
  // Pushed after the first tab, which gives it the position that the badge expects.
  if (chats)
    tabs.push(
      <TabPage key="chats" tabLabel="私信">
        <ChatList />
      </TabPage>,
    );
  return (
    <TabbedPage tabBar={tabBar} eager>
      {tabs}
    </TabbedPage>
  );
});

const styles = StyleSheet.create({
  label: { fontSize: font(17) },
  badge: { position: 'absolute', left: '100%', top: pixel(-8) },
});
