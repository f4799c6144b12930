/*
 * Draws a feedback as a card: the author with tags, the beginning of the text, a few pictures in a
 * row and a footer with time, heat and comment count. One touch area covers the card and calls the
 * `onPress` of the list. The picture boxes are worked out together before drawing and matched to
 * the pictures by index.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { FeedbacksQuery } from '#/api/types';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { avatarOf } from '#/components/social/avatar';
import { UserGenderAgeTag, UserLevelTag } from '#/components/social/UserTags';
import { postImagesLayoutAdapter } from '#/helpers/media';

type Item = NonNullable<FeedbacksQuery['feedbacks']>['data'][number];

/**
 * `||` replaces a zero as well as a missing value, so the layout never gets an empty side. A width
 * of 0 with a height of 400 becomes 100 × 400, and a picture without any size becomes a square of
 * 100.
 */
const sizeOf = ({ width, height }: { width?: number | null; height?: number | null }) => ({
  width: width || 100,
  height: height || 100,
});

/** One's own feedback in the list. */
export const FeedbackItem = observer(function FeedbackItem({
  item,
  onPress,
}: {
  item: Item;
  onPress: () => void;
}) {
  const { user } = item;
  // Null counts as no pictures, and of five only the first three are kept.
  const pictures = (item.images ?? []).slice(0, 3);
  // The layout must be computed from the shortened list, as `boxes[i]` is read for `pictures[i]`
  // below. With the full list it would make room for pictures that are not drawn.
  const boxes = postImagesLayoutAdapter(pictures.length, pictures.map(sizeOf));
  // The usual colour for name and text; the name of an admin gets the secondary colour instead.
  const ink = { color: Theme.defaultTextColor };
  const grey = { color: Theme.textColor };
  // The picture row is left out when empty, so its top margin goes too. In the footer a comment
  // count of 0 shows the word 评论 in place of the number, while 7 shows as 7.
  return (
    <TouchFeedback
      style={[styles.item, { borderColor: Theme.cardColor }]}
      onPress={onPress}
      activeOpacity={0.8}
    >
      <View style={styles.row}>
        <MvImage source={avatarOf(user)} size={pixel(34)} round />
        <View style={styles.author}>
          <MvText
            style={[styles.name, user?.is_admin ? { color: Theme.secondaryColor } : ink]}
            numberOfLines={1}
          >
            {user?.name}
          </MvText>
          <View style={[styles.row, styles.tags]}>
            <UserGenderAgeTag user={user} />
            <UserLevelTag user={user} />
          </View>
        </View>
      </View>
      <MvText style={[styles.text, ink]} numberOfLines={3}>
        {item.content}
      </MvText>
      {pictures.length > 0 && (
        <View style={styles.pictures}>
          {pictures.map(({ id, path }, i) => (
            <MvImage
              key={id}
              source={{ uri: path }}
              width={boxes[i].width}
              height={boxes[i].height}
              radius={pixel(5)}
              onPaper
            />
          ))}
        </View>
      )}
      <View style={styles.footer}>
        <MvText style={[styles.small, styles.time, grey]}>{item.time_ago}</MvText>
        <MvImage source={{ uri: cdnUri('ic_hot.png') }} size={pixel(15)} />
        <MvText style={[styles.small, grey]}>{item.hot}</MvText>
        <MvImage source={{ uri: cdnUri('ic_post_comment.png') }} size={pixel(15)} style={styles.comments} />
        <MvText style={[styles.small, grey]}>{item.publish_comments_count || '评论'}</MvText>
      </View>
    </TouchFeedback>
  );
});

/**
 * `time` takes all the free width of the footer and so pushes heat and comment count to the right
 * edge. `author` does the same beside the avatar, which gives a long name a limit to be cut at.
 * `row` serves both the head of the card and the line of tags.
 */
const styles = StyleSheet.create({
  item: { padding: pixel(15), borderBottomWidth: pixel(6) },
  row: { flexDirection: 'row', alignItems: 'center' },
  author: { flex: 1, gap: pixel(3), marginLeft: pixel(10) },
  name: { fontSize: font(14) },
  // In line with the name: each tag keeps as much room around itself.
  tags: { marginLeft: -pixel(5) },
  text: { marginTop: pixel(10), fontSize: font(15), lineHeight: font(22) },
  pictures: { flexDirection: 'row', gap: 5, marginTop: pixel(8) },
  footer: { flexDirection: 'row', alignItems: 'center', gap: pixel(4), marginTop: pixel(12) },
  time: { flex: 1 },
  small: { fontSize: font(12) },
  comments: { marginLeft: pixel(14) },
});
