/*
 * Draws a list row for a post or a question: the author, the text, its media, and a footer with
 * the date and the counts. The caller fills the places for tags, corner and text end with nodes of
 * its own. `item` feeds both the heart and the comment count, while the other parts come from
 * separate props. `CategoryLink` yields a piece of text, so it can run on inside the row's text.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { Like } from './Like';
import { MediaPreview } from './MediaPreview';
import { UserAvatar } from './UserAvatar';

type Author = { id: number; name?: string | null; avatar?: string | null };

type Props = {
  author?: Author | null;
  /**
   * Handed to the avatar as it is, without going through `pixel`.
   */
  avatarSize: number;
  /** Behind the author's name. */
  tags?: ReactNode;
  /** In the upper right corner. */
  corner?: ReactNode;
  /**
   * When it is missing, `textEnd` still shows on the line.
   */
  text?: string | null;
  /** Runs on behind the text. */
  textEnd?: ReactNode;
  /**
   * Taken from `MediaPreview` itself, so the two types cannot drift apart.
   */
  media?: ComponentProps<typeof MediaPreview>['media'];
  /**
   * Shown unchanged, so it must already read as the user should see it.
   */
  createdAt?: string | null;
  /** Whose likes and comments are counted. Without one the row is only announced. */
  item?: ComponentProps<typeof Like>['media'] & { count_comments?: number | null };
  /**
   * Makes the heart send its like as one for "questions". Left out, the same id would be sent
   * under "posts".
   */
  isQuestion?: boolean;
  /**
   * For the row as a whole. The heart and a category link take their own presses.
   */
  onPress?: () => void;
};

/** A post or a question with its author, as lists show it. */
export const AuthoredItem = observer(function AuthoredItem(props: Props) {
  const { author, avatarSize, tags, corner, text, textEnd, media, createdAt, item, isQuestion } = props;
  const ink = { color: Theme.defaultTextColor };
  const grey = { color: Theme.textColor };
  // A comment count of 0, or none, shows the word 评论 in its place; a count of 3 shows 3.
  return (
    <TouchFeedback
      style={[styles.item, { backgroundColor: Theme.backgroundColor, borderColor: Theme.cardColor }]}
      onPress={props.onPress}
      activeOpacity={0.8}
    >
      <View style={styles.line}>
        <UserAvatar user={author} size={avatarSize} style={styles.author}>
          <MvText style={[styles.name, ink]} numberOfLines={1}>
            {author?.name}
          </MvText>
          {tags}
        </UserAvatar>
        {corner}
      </View>
      <MvText style={[styles.text, ink]}>
        {text}
        {textEnd}
      </MvText>
      <MediaPreview media={media} />
      <View style={[styles.line, styles.footer]}>
        <MvText style={[styles.small, grey]}>{createdAt}</MvText>
        <View style={styles.counts}>
          <Like media={item} type="icon" iconSize={pixel(16)} isQuestion={isQuestion} />
          <View style={styles.comments}>
            <MvImage source={{ uri: cdnUri('ic_post_comment.png') }} size={pixel(17)} />
            <MvText style={[styles.small, grey]}>{item?.count_comments || '评论'}</MvText>
          </View>
        </View>
      </View>
    </TouchFeedback>
  );
});

/** How many have answered a question. */
export const AnsweredCount = observer(function AnsweredCount({ count }: { count?: number | null }) {
  return (
    <View style={[styles.answered, { backgroundColor: Theme.cardColor }]}>
      <MvText style={[styles.small, { color: Theme.textColor }]}>
        {Helper.unitTenThousand(count)}人答过
      </MvText>
    </View>
  );
});

type Category = { id: number; name?: string | null };

/** Where a question belongs, at the end of its text: the way to answer more like it. */
export function CategoryLink({ category }: { category?: Category | null }) {
  // Stands before the early return because hooks must run in the same order at each render.
  const navigation = useNavigation();
  // Without a name not even the leading space is added to the text.
  if (!category?.name) return null;
  return (
    <MvText
      style={styles.link}
      onPress={() => navigation.navigate('Answer', { category, question_id: null })}
      accessibilityRole="link"
    >
      {/* The sign stays with the name. */}
      {` #\u2060${category.name}`}
    </MvText>
  );
}

/**
 * `author` and `name` may shrink, so a long name is cut short and leaves room for the corner.
 */
const styles = StyleSheet.create({
  item: { padding: pixel(15), borderBottomWidth: pixel(6) },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: pixel(8) },
  author: { flexShrink: 1 },
  name: { flexShrink: 1, marginLeft: pixel(8), fontSize: font(15) },
  text: { marginTop: pixel(10), fontSize: font(15), lineHeight: font(22) },
  footer: { marginTop: pixel(12) },
  counts: { flexDirection: 'row', alignItems: 'center', gap: pixel(20) },
  comments: { flexDirection: 'row', alignItems: 'center', gap: pixel(4) },
  small: { fontSize: font(12) },
  link: { color: '#7094BD' },
  answered: { paddingHorizontal: pixel(10), paddingVertical: pixel(4), borderRadius: pixel(12) },
});
