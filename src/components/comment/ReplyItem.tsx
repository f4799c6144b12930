/*
 * Draws one reply: its author, a like button, and the text with its time at the end. Pressing it
 * hands the reply to onPressItem, which decides what follows. A reply that the server hasn't
 * confirmed yet is shown without the actions that need its real id.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { inLight } from '#/base/theme';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { Like } from '#/components/social/Like';
import { UserAvatar } from '#/components/social/UserAvatar';
import { unbroken } from '#/helpers/format';
import { isProvisional, type Reply } from './sendComment';

type Props = { comment: Reply; onPressItem: (reply: Reply) => void };

export const ReplyItem = observer(function ReplyItem({ comment, onPressItem }: Props) {
  // `reply` is the reply that this one answers, and its author is named before the text. It is
  // null for a direct answer to the comment, and the prefix is then left out. Without `content`
  // the header stands alone.
  const { content, user, reply, time_ago } = comment;
  // True for ids below zero, such as -1, which sendComment hands out until the server's answer
  // replaces them. The server knows no such id, so pressing is disabled and the like button left
  // out.
  const pending = isProvisional(comment);
  return (
    <TouchFeedback
      style={styles.block}
      onPress={() => onPressItem(comment)}
      disabled={pending}
      accessibilityRole="none"
    >
      <View style={styles.header}>
        <UserAvatar user={user} size={pixel(24)} style={styles.author}>
          <MvText style={[styles.name, { color: inLight(Theme.secondaryTextColor) }]} numberOfLines={1}>
            {user?.name}
          </MvText>
        </UserAvatar>
        {!pending && (
          <Like
            media={comment}
            type="icon"
            likable_type="comments"
            iconSize={pixel(20)}
            textStyle={styles.likes}
          />
        )}
      </View>
      {!!content && (
        <MvText style={[styles.content, { color: Theme.defaultTextColor }]}>
          {!!reply && (
            <>
              回复
              <MvText style={{ color: Theme.confirmColor }}> @{reply.user?.name}</MvText>：
            </>
          )}
          {content}
          <MvText style={[styles.time, { color: Theme.grey }]}>{`   ${unbroken(time_ago)}`}</MvText>
        </MvText>
      )}
    </TouchFeedback>
  );
});

/**
 * The text's width is the screen less 106 scaled units: 42 for the block's margin, 34 for the
 * text's own margin, and 30 for the block's padding of 15 on both sides. The 34 are the avatar's
 * 24 and the name's margin of 10, which sets the text below the name. A change to one of these has
 * to be carried over to `content`.
 */
const styles = StyleSheet.create({
  block: { marginLeft: pixel(42), marginTop: pixel(5), paddingHorizontal: pixel(15) },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  author: { flexShrink: 1, height: pixel(30) },
  name: {
    flexShrink: 1,
    marginLeft: pixel(10),
    paddingRight: pixel(4),
    fontSize: pixel(14),
    fontWeight: '200',
  },
  likes: { fontSize: pixel(12), fontWeight: '200' },
  content: {
    width: Device.width - pixel(42 + 34 + 30),
    marginLeft: pixel(34),
    fontSize: pixel(14),
    lineHeight: pixel(20),
    fontWeight: '400',
  },
  time: { fontSize: pixel(12), fontWeight: '200' },
});
