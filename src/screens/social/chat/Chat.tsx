/*
 * Builds the screen of one private conversation: a title with a menu beside it, the messages, and
 * the field to write in. The outer component keys the inner one by the other person's id, so a
 * different person gets a fresh mount and a fresh store. That single store is handed to the list,
 * the field and the menu, which read it and call its methods. Its life follows the mount: opened
 * by an effect, left by that effect's cleanup.
 */
import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { PageContainer } from '#/components/layout/PageContainer';
import { ActionSheet } from '#/components/operateFeedback/ActionSheet';
import { blacksHandler } from '#/components/social/blacksHandler';
import { useAppState } from '#/hooks/useAppState';
import { useBackOnline } from '#/hooks/useBackOnline';
import type { RouteParams, ScreenProps } from '#/navigation/routeParams';
import { userStore } from '#/stores';
import { ChatStore } from './ChatStore';
import { Composer } from './Composer';
import { Messages } from './Messages';

/** The private chat with one person; another person's is another chat. */
export const Chat = ({ route }: ScreenProps<'Chat'>) => (
  <ChatRoom key={route.params.user.id} {...route.params} />
);

const ChatRoom = observer(function ChatRoom({ user, chat }: RouteParams['Chat']) {
  // The initialiser runs once per mount, so re-renders keep the same store. Without a chat id the
  // store starts at 0 and finds or creates the chat itself.
  const [store] = useState(() => new ChatStore({ me: userStore.me, friend: user, chatId: chat?.id }));
  useEffect(() => {
    store.open();
    // Can be returned bare as the cleanup because the store binds its methods to itself.
    return store.leaveChatRoom;
  }, [store]);
  useAppState(store.catchUp);
  useBackOnline(store.catchUp);

  return (
    <KeyboardAvoidingView behavior="padding" style={styles.fill}>
      <PageContainer title={store.friend.name ?? ''} white rightView={<Options store={store} />}>
        <Messages store={store} />
        <Composer store={store} />
      </PageContainer>
    </KeyboardAvoidingView>
  );
});

const Options = observer(function Options({ store: { friend } }: { store: ChatStore }) {
  const report = () => Helper.rootNavigate('Report', { reportable_id: friend.id, reportable_type: 'USER' });
  const block = () =>
    blacksHandler({
      user: friend,
      callback() {
        runInAction(() => {
          friend.is_black_user = !friend.is_black_user;
        });
        Toast.show({ content: '操作成功' });
      },
    });
  // The list is built at each press, so the entry for blocking shows the flag as it is then,
  // including a flip made by the callback above.
  const show = () =>
    ActionSheet.show({
      data: [
        { name: '举报', act: report },
        { name: friend.is_black_user ? '移除黑名单' : '加入黑名单', act: block },
      ],
      callback: ({ act }) => act(),
    });
  return (
    <TouchFeedback style={styles.options} onPress={show} accessibilityLabel="更多">
      <SvgIcon name={SvgPath.moreVertical} size={pixel(18)} color={Theme.defaultTextColor} />
    </TouchFeedback>
  );
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  options: { width: 44, height: '100%', alignItems: 'flex-end', justifyContent: 'center' },
});
