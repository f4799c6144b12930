/*
 * Draws a comment with its author, text and time, and below it the replies. Taps are handed up
 * through `onPressItem`, with the comment from its own row and through `Replies` for what is
 * below. While `isProvisional` holds for the comment, it is shown without like button and replies,
 * and takes no taps.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { Like } from '#/components/social/Like';
import { UserAvatar } from '#/components/social/UserAvatar';
import { Replies } from './Replies';
import { type Comment, isProvisional, type Reply } from './sendComment';

export type CommentItemProps = {
  comment: Comment;
  /** Gets the comment whose text is tapped, or the reply below it. */
  onPressItem: (comment: Comment | Reply) => void;
};

/** A comment with its replies. */
export const CommentItem = observer(function CommentItem({ comment, onPressItem }: CommentItemProps) {
  // Without a comment or its user nothing is drawn, replies included. This must stay ahead of the
  // destructuring, which would throw on a missing comment.
  if (!comment?.user) return null;
  const { user, content, time_ago } = comment;
  // Also dims the row, as `TouchFeedback` lowers the opacity of whatever is disabled.
  const pending = isProvisional(comment);
  // `Replies` stands outside the touchable, so a tap there isn't a tap on the comment's row. The
  // role 'none' overrides the 'button' that `TouchFeedback` gives to anything with an `onPress`.
  return (
    <View>
      <TouchFeedback
        style={styles.row}
        onPress={() => onPressItem(comment)}
        disabled={pending}
        accessibilityRole="none"
      >
        <UserAvatar user={user} size={pixel(34)} />
        <View style={styles.column}>
          <View style={styles.header}>
            <MvText style={[styles.name, { color: Theme.textColor }]} numberOfLines={1}>
              {user.name}
            </MvText>
            {!pending && <Like media={comment} type="icon" likable_type="comments" iconSize={pixel(20)} />}
          </View>
          {!!content && (
            <MvText style={[styles.content, { color: Theme.defaultTextColor }]}>{content}</MvText>
          )}
          <MvText style={[styles.time, { color: Theme.textColor }]}>{time_ago}</MvText>
        </View>
      </TouchFeedback>
      {!pending && <Replies of={comment} onPressItem={onPressItem} />}
    </View>
  );
});

/**
 * The header's fixed height keeps the text below in place when the like button appears on a
 * comment that is no longer pending. `flexShrink` on the name lets a long one be cut to its single
 * line instead of pushing that button out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', padding: pixel(15) },
  column: { flex: 1, marginLeft: pixel(10) },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: pixel(30),
  },
  name: { flexShrink: 1, paddingRight: pixel(4), fontSize: pixel(14), fontWeight: '200' },
  content: { marginTop: pixel(2), fontSize: pixel(14), lineHeight: pixel(20), fontWeight: '400' },
  time: { marginTop: pixel(8), fontSize: pixel(12), fontWeight: '200' },
});
