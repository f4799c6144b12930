/*
 * Draws the rows for comments and likes. Both hand their tags, a short text and their content to
 * one frame, which adds the user, the time and the way to the subject by `wayTo`. A table of texts
 * for likes also settles which likes are known, and the list of likes filters its rows by it.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { UserAvatar } from '#/components/social/UserAvatar';
import { UserGenderAgeTag, UserLevelTag } from '#/components/social/UserTags';
import { type NotificationRecord, wayTo } from './record';

type Props = { notification: NotificationRecord };

/** Who did something and when, above what it was about. */
const Frame = observer(function Frame(
  props: Props & { tags: ReactNode; deed?: string | null; children: ReactNode },
) {
  // `user` and `time_ago` may be missing: the name then stays empty, and the time falls back to an
  // empty string so that the row doesn't print "undefined". The same holds for `deed`.
  const { notification, tags, deed, children } = props;
  const { user, time_ago } = notification;
  // `wayTo` gives undefined for a subject without a page, and the row then has no press handler.
  return (
    <TouchFeedback
      style={[styles.row, { backgroundColor: Theme.backgroundColor, borderColor: Theme.borderColor }]}
      onPress={wayTo(notification)}
      testID="notification"
    >
      <UserAvatar user={user} size={pixel(34)} style={styles.head}>
        <View style={styles.texts}>
          <View style={styles.names}>
            <MvText style={[styles.name, { color: Theme.defaultTextColor }]} numberOfLines={1}>
              {user?.name}
            </MvText>
            {tags}
          </View>
          <MvText style={[styles.time, { color: Theme.grey }]}>{`${time_ago ?? ''} ${deed ?? ''}`}</MvText>
        </View>
      </UserAvatar>
      <View style={styles.content}>{children}</View>
    </TouchFeedback>
  );
});

/**
 * Null and empty text draw no box at all, rather than an empty grey one. Without `lines` the text
 * isn't cut.
 */
const Quote = observer(function Quote({ text, lines }: { text?: string | null; lines?: number }) {
  if (!text) return null;
  return (
    <View style={[styles.quote, { backgroundColor: Theme.cardColor }]}>
      <MvText style={[styles.quoted, { color: Theme.textColor }]} numberOfLines={lines}>
        {text}
      </MvText>
    </View>
  );
});

/**
 * The comment itself stands in full, and what it refers to is quoted below in at most three lines.
 * The notification's `type` is printed as it comes, next to the time.
 */
export const CommentNotificationItem = observer(function CommentNotificationItem({ notification }: Props) {
  const { user, type, data_message, data_description } = notification;
  const tags = (
    <>
      <UserGenderAgeTag user={user} />
      <UserLevelTag user={user} />
    </>
  );
  return (
    <Frame notification={notification} tags={tags} deed={type}>
      <MvText style={[styles.message, { color: Theme.defaultTextColor }]}>{data_message}</MvText>
      <Quote text={data_description} lines={3} />
    </Frame>
  );
});

/**
 * Keyed by `data_type`. A new key does two things at once: it gives the row its text, and it lets
 * such likes through `isKnownLike` into the list. Tapping is a separate matter: `wayTo` has no
 * branch for comments, so a liked comment is shown but leads nowhere.
 */
const hints: Record<string, string | undefined> = {
  comments: '赞了我的评论',
  questions: '赞了我的题目',
  posts: '赞了我的动态',
};

/** The server may know more that can be liked. */
export const isKnownLike = ({ data_type }: NotificationRecord): boolean => (data_type ?? '') in hints;

/**
 * Only a liked post is cut to three lines; a comment or a question is quoted whole.
 */
export const LikeNotificationItem = observer(function LikeNotificationItem({ notification }: Props) {
  const { user, data_type, data_description } = notification;
  const tags = (
    <>
      <UserLevelTag user={user} />
      <UserGenderAgeTag user={user} />
    </>
  );
  return (
    <Frame notification={notification} tags={tags} deed={hints[data_type ?? '']}>
      <Quote text={data_description} lines={data_type === 'posts' ? 3 : undefined} />
    </Frame>
  );
});

/**
 * The content is indented by 44, the avatar's 34 plus the 10 beside it, so that it lines up with
 * the name. The three numbers belong together.
 */
const styles = StyleSheet.create({
  row: { padding: pixel(15), borderBottomWidth: StyleSheet.hairlineWidth },
  head: { alignSelf: 'flex-start', maxWidth: '100%' },
  texts: { flexShrink: 1, gap: pixel(4), marginLeft: pixel(10) },
  names: { flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1, fontSize: font(14) },
  time: { fontSize: font(11) },
  content: { gap: pixel(8), marginTop: pixel(8), marginLeft: pixel(44) },
  message: { fontSize: font(15), lineHeight: font(21) },
  quote: { padding: pixel(10), borderRadius: pixel(5) },
  quoted: { fontSize: font(13), lineHeight: font(19) },
});
