/*
 * Draws one comment of a feedback thread, with a greyed line above its text when it answers
 * another comment. The whole row is pressable and calls `onQuote`, while the button in its head
 * calls `onMore`. Both handlers come from the caller and nothing here keeps state. The text of a
 * quote is built apart from the element that shows it, and both are exported.
 */
import { observer } from 'mobx-react-lite';
import { Pressable, StyleSheet, View } from 'react-native';
import type { FeedbackCommentsQuery } from '#/api/types';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { FeedbackAuthor } from './FeedbackAuthor';
import { FeedbackPictures } from './FeedbackPictures';

/**
 * Taken from the query's own result: `NonNullable` strips the null of the page and `[number]`
 * picks the type of one row. A field has to be selected in the query before it can be used here.
 */
export type FeedbackComment = NonNullable<FeedbackCommentsQuery['comments']>['data'][number];
type Quoted = { rank?: number | null; user?: { name?: string | null } | null };

/**
 * Rank 3 and the name "Ann" give `引用  #3  Ann的评论` and a line break; without a user the name is
 * left empty. The break lets whatever is put after the quote start on its own line.
 */
export const quoteLine = ({ rank, user }: Quoted) => `引用  #${rank}  ${user?.name ?? ''}的评论\n`;

/** A quote on one line, behind a small bar. */
export const Quote = observer(function Quote({ text }: { text: string }) {
  // The trim drops the line break that `quoteLine` ends with. A long name is cut to fit the one
  // line.
  return (
    <View style={styles.quote}>
      <View style={[styles.bar, { backgroundColor: Theme.textColor }]} />
      <MvText style={[styles.small, { color: Theme.grey }]} numberOfLines={1}>
        {text.trim()}
      </MvText>
    </View>
  );
});

type Props = { item: FeedbackComment; onQuote: () => void; onMore: () => void };

/** One comment of a thread. A tap quotes it. */
export const FeedbackCommentItem = observer(function FeedbackCommentItem({ item, onQuote, onMore }: Props) {
  const small = [styles.small, { color: Theme.grey }];
  // Quote, text and pictures can each be absent. `!!` turns an empty content into false, because
  // React Native does not accept a bare string outside a text element.
  return (
    <Pressable style={styles.item} onPress={onQuote}>
      <View style={styles.head}>
        <FeedbackAuthor user={item.user}>
          <MvText style={small}>
            # {item.rank} | {item.time_ago}
          </MvText>
        </FeedbackAuthor>
        <TouchFeedback style={styles.more} onPress={onMore} accessibilityLabel="更多">
          <SvgIcon name={SvgPath.moreVertical} size={pixel(14)} color={Theme.grey} />
        </TouchFeedback>
      </View>
      <View style={styles.body}>
        {item.parent_comment && <Quote text={quoteLine(item.parent_comment)} />}
        {!!item.content && (
          <MvText style={[styles.text, { color: Theme.defaultTextColor }]}>{item.content}</MvText>
        )}
        <FeedbackPictures images={item.images} padding={103} />
      </View>
    </Pressable>
  );
});

/**
 * Before scaling, `more` is 14 + 2 × 12 = 38 across, but its margin of -8 gives 16 back. It is
 * easy to hit and still takes only 22 of the row.
 */
const styles = StyleSheet.create({
  item: { paddingHorizontal: pixel(15), paddingVertical: pixel(10) },
  head: { flexDirection: 'row', alignItems: 'flex-start' },
  more: { margin: -pixel(8), padding: pixel(12) },
  body: { marginLeft: pixel(44) },
  small: { flexShrink: 1, fontSize: font(12) },
  quote: { flexDirection: 'row', alignItems: 'center', marginTop: pixel(6) },
  bar: { width: 2, height: pixel(12), marginRight: pixel(6) },
  text: { marginTop: pixel(6), fontSize: font(14), lineHeight: font(21) },
});
