/*
 * Lists the user's chats and keeps them current in two ways. Coming back to the screen rereads the
 * query, and so does a message on the user's private channel while the screen is in front. Both go
 * through the same query object as the list itself. Whenever the chat data changes, the unread
 * counters are refreshed too.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import { reread } from '#/api/reread';
import type { ChatsQuery } from '#/api/types';
import { refreshUnread } from '#/api/unread';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { Badge } from '#/components/layout/Badge';
import { QueryList } from '#/components/list/QueryList';
import { usePagedQuery } from '#/components/list/usePagedQuery';
import { UserAvatar } from '#/components/social/UserAvatar';
import { useOnReturn } from '#/hooks/useOnFocus';
import { useStores } from '#/stores';

type Chat = NonNullable<ChatsQuery['chats']>['data'][number];

/**
 * Shared by the list and by reread, so that both mean the same query with the same variables; if
 * they differed, the reread would not concern the list shown.
 */
const read = { query: GQL.ChatsQuery, variables: { count: 100 } };

/** The user's chats, the latest first. It follows what is written while it is in front. */
export const ChatList = observer(function ChatList() {
  const navigation = useNavigation();
  const { appStore, userStore } = useStores();
  const { echo } = appStore;
  const { id } = userStore.me;
  // Without a user id nothing is asked. Otherwise cached chats appear first and the server's
  // answer replaces them.
  const chats = usePagedQuery({
    ...read,
    options: { skip: !id, fetchPolicy: 'cache-and-network' },
    page: (data) => data.chats,
  });

  // Without a sign: the list stands, and its rows change.
  useOnReturn(() => void reread(read));
  // Runs again when the connection or the user changes, after the cleanup has taken the listeners
  // off the old channel.
  useEffect(() => {
    // The focus is checked when a message arrives, not when the listener is set. A message that
    // comes while another screen is in front is skipped here, and the reread on return picks it
    // up.
    const reload = () => navigation.isFocused() && void reread(read);
    // Without an id, or with an echo that has no private method, channel is undefined and the
    // optional calls below do nothing.
    const channel = id && 'private' in echo ? echo.private(`App.User.${id}`) : undefined;
    // The reread on subscription covers messages written between the first load and the moment the
    // channel began to listen.
    channel?.listen('NewMessage', reload).subscribed(reload);
    return () => void channel?.stopListening('NewMessage', reload).stopListening('subscribed', reload);
  }, [echo, id, navigation]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the counters go with the chats
  useEffect(refreshUnread, [chats.data]);

  // The footer is replaced by one that draws nothing, so no closing line follows the last chat.
  return (
    <QueryList
      queryResult={chats}
      renderItem={({ item }) => <ChatItem chat={item} />}
      ListFooterComponent={() => null}
    />
  );
});

const ChatItem = observer(function ChatItem({ chat }: { chat: Chat }) {
  const { me } = useStores().userStore;
  // The first member who is not the user stands for the chat. If there is none, the row draws
  // nothing, since name, avatar and target all depend on that person.
  const partner = chat.users.find((user) => user.id !== me.id);
  if (!partner) return null;
  const grey = { color: Theme.textColor };
  return (
    <TouchFeedback
      style={[styles.row, { borderColor: Theme.borderColor }]}
      onPress={() => Helper.rootNavigate('Chat', { chat, user: partner })}
      testID={`chat-${chat.id}`}
    >
      <UserAvatar user={partner} size={pixel(50)} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <MvText style={[styles.name, { color: Theme.defaultTextColor }]} numberOfLines={1}>
            {partner.name}
          </MvText>
          <MvText style={[styles.small, styles.time, grey]}>{chat.last_message?.created_at}</MvText>
        </View>
        <View style={styles.line}>
          <MvText style={[styles.small, styles.message, grey]} numberOfLines={1}>
            {chat.last_message?.body?.text}
          </MvText>
          <Badge count={chat.unreads_count} style={styles.badge} countStyle={styles.count} />
        </View>
      </View>
    </TouchFeedback>
  );
});

/**
 * In the top line the name may shrink and is cut to one line, while the time keeps its full width.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: pixel(80),
    paddingHorizontal: pixel(15),
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  texts: { flex: 1, gap: pixel(8), marginLeft: pixel(12) },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: pixel(10) },
  name: { flexShrink: 1, fontSize: font(15) },
  small: { fontSize: font(12) },
  time: { flexShrink: 0 },
  message: { flex: 1 },
  badge: { minWidth: 16, height: 16 },
  count: { fontSize: 10 },
});
