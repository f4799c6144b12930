/*
 * Draws the feedback that stands above its comments: author and time, the text, pictures that open
 * on a tap, and the number of published comments. It keeps no state and goes from a blank area to
 * the content once the caller passes a feedback.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { FeedbackQuery } from '#/api/types';
import { MvText } from '#/components/base/MvText';
import { FeedbackAuthor } from './FeedbackAuthor';
import { FeedbackPictures } from './FeedbackPictures';

/** What the thread is about. Its place is kept until it is there. */
export const FeedbackHeader = observer(function FeedbackHeader(props: {
  /**
   * `FeedbackDetails` passes null as long as its query has no data.
   */
  feedback: FeedbackQuery['feedback'];
}) {
  const { feedback } = props;
  // Half a screen is held free. Comments that arrive first would otherwise start at the top and be
  // pushed down.
  if (!feedback) return <View style={styles.blank} />;
  // Colours are picked while drawing, as the style sheet below is built only once, at load.
  const ink = { color: Theme.defaultTextColor };
  return (
    <View>
      <View style={styles.content}>
        <FeedbackAuthor user={feedback.user}>
          <MvText style={[styles.time, { color: Theme.grey }]}>发布于{feedback.time_ago}</MvText>
        </FeedbackAuthor>
        <MvText style={[styles.text, ink]}>{feedback.content}</MvText>
        <FeedbackPictures images={feedback.images} padding={30} enlarge />
      </View>
      <View style={[styles.band, { backgroundColor: Theme.lightBorder }]} />
      <MvText style={[styles.count, ink]}>评论 {feedback.publish_comments_count}</MvText>
    </View>
  );
});

const styles = StyleSheet.create({
  blank: { height: Device.height / 2 },
  content: { padding: pixel(15) },
  time: { fontSize: font(11) },
  text: { marginTop: pixel(12), fontSize: font(15), lineHeight: font(23) },
  band: { height: 5 },
  count: { padding: pixel(15), fontSize: font(15), fontWeight: 'bold' },
});
