/*
 * Renders the store's messages as an inverted list, so the newest-first array runs from the bottom
 * up. Each row gets its side and colours from whether the user wrote it, and a picture where a run
 * by one person begins. The footer, which inversion puts at the top, follows the store's status
 * and asks it for older messages. A long press on a bubble offers to copy its text.
 */
import { reaction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { ActivityIndicator, FlatList, StyleSheet, TouchableOpacity, View } from 'react-native';
import { inLight } from '#/base/theme';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { EmptyView } from '#/components/layout/EmptyView';
import { ActionSheet } from '#/components/operateFeedback/ActionSheet';
import { UserAvatar } from '#/components/social/UserAvatar';
import { writeClipboard } from '#/services/clipboard';
import type { ChatKitMessage, ChatStore } from './ChatStore';

/** What was written, the newest at the bottom. Who reads further up stays there when something new comes. */
export const Messages = observer(function Messages({ store }: { store: ChatStore }) {
  const { messagesData, me } = store;
  // Offset 0 of an inverted list is its bottom. The reaction below watches a counter that the
  // store raises on sending, not on receiving, so incoming messages don't cause this jump. It
  // doesn't run on mount, and its disposer serves as the effect's cleanup.
  const list = useRef<FlatList>(null);
  // Who writes wants to see it.
  useEffect(
    () =>
      reaction(
        () => store.messageId,
        () => list.current?.scrollToOffset({ offset: 0, animated: false }),
      ),
    [store],
  );
  // Replaces the list only while it is empty. If a later page fails, the messages stay and the
  // footer offers another try.
  if (store.status === 'error' && !messagesData.length)
    return <EmptyView type="error" showReload reloadAction={store.fetchMessages} />;
  // The row at `index + 1` is the older one, shown above. For senders B, B, A from newest to
  // oldest, the first B matches its neighbour and gets no picture, the second differs from A and
  // gets one, and A has no neighbour and gets one too.
  return (
    <FlatList
      ref={list}
      inverted
      data={messagesData}
      keyExtractor={({ _id }) => String(_id)}
      renderItem={({ item, index }) => (
        <Message
          message={item}
          isOwn={item.user._id === me.id}
          isFirst={messagesData[index + 1]?.user._id !== item.user._id}
        />
      )}
      maintainVisibleContentPosition={{ minIndexForVisible: 0, autoscrollToTopThreshold: 50 }}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.list}
      ListFooterComponent={<Beginning store={store} />}
    />
  );
});

/**
 * The sheet has a single entry, so the callback needn't look at which was chosen.
 */
const copyText = (text: string) =>
  ActionSheet.show({ data: [{ name: '复制文字' }], callback: () => void writeClipboard(text) });

type MessageProps = { message: ChatKitMessage; isOwn: boolean; isFirst: boolean };

/** `isFirst` of a run from the same person: there his picture stands. */
const Message = observer(function Message({ message: { text, user }, isOwn, isFirst }: MessageProps) {
  const look = isOwn
    ? { ground: Theme.primaryColor, ink: '#FFF' }
    : {
        ground: inLight(Theme.lightBorder, '#2A2A35'),
        ink: inLight(Theme.defaultTextColor, Theme.textColor),
      };
  // Rows without a picture hold an empty view of the same width, which keeps the bubbles of a run
  // aligned. For the user's own rows the reversed direction puts the picture on the right.
  return (
    <View style={[styles.row, isOwn && styles.own, isFirst && styles.first]}>
      {isFirst ? <UserAvatar user={{ ...user, id: user._id }} size={AVATAR} /> : <View style={styles.gap} />}
      <TouchableOpacity
        style={[styles.bubble, { backgroundColor: look.ground }]}
        activeOpacity={0.8}
        onLongPress={() => copyText(text)}
        testID="message"
      >
        <MvText style={[styles.text, { color: look.ink }]}>{text}</MvText>
      </TouchableOpacity>
    </View>
  );
});

/** Above the oldest message: the way to older ones, or when it all began. */
const Beginning = observer(function Beginning({ store }: { store: ChatStore }) {
  const { status, startTime, fetchMessages } = store;
  // `loaded` and `error` both fall through to the button, so a failed page can be asked for again
  // in the same place.
  const content = () => {
    if (status === 'loadMore') return <ActivityIndicator size="small" color={Theme.textColor} />;
    if (status === 'finished')
      return <MvText style={[styles.small, { color: Theme.textColor }]}>{startTime}</MvText>;
    if (status === 'init') return null;
    return (
      <TouchFeedback
        style={[styles.more, { backgroundColor: Theme.lightBorder }]}
        waitTime={500}
        onPress={fetchMessages}
      >
        <MvText style={[styles.small, { color: Theme.textColor }]}>点击加载更多</MvText>
      </TouchFeedback>
    );
  };
  // The fixed height keeps the messages from shifting when spinner, button and time replace one
  // another.
  return <View style={styles.beginning}>{content()}</View>;
});

/**
 * Shared by the picture, its placeholder and the bubble's minimum height, so a short bubble is as
 * tall as the picture. It must stand before the styles, which read it when the module loads.
 */
const AVATAR = pixel(36);

const styles = StyleSheet.create({
  list: { paddingVertical: pixel(10) },
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: pixel(8),
    marginTop: pixel(4),
    paddingHorizontal: pixel(12),
  },
  own: { flexDirection: 'row-reverse' },
  first: { marginTop: pixel(14) },
  gap: { width: AVATAR },
  bubble: {
    maxWidth: 0.68 * Device.width,
    justifyContent: 'center',
    minHeight: AVATAR,
    paddingHorizontal: pixel(12),
    paddingVertical: pixel(8),
    borderRadius: pixel(12),
  },
  text: { fontSize: font(15), lineHeight: font(21) },
  beginning: { height: pixel(50), alignItems: 'center', justifyContent: 'center' },
  more: { paddingHorizontal: pixel(16), paddingVertical: pixel(8), borderRadius: pixel(16) },
  small: { fontSize: font(12) },
});
