/*
 * Shows the comments on a question once it has been answered, under a heading and a box that
 * invites to write. The box and the list's reply action both call `write` from the comment input
 * hook, whose `input` element is drawn last. The list also gets `setReply` from that hook. When
 * the question changes or the section goes away, `forgetComments` is called for the question that
 * was left.
 */
import { observer } from 'mobx-react-lite';
import { useDeferredValue, useEffect } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { QuestionStore } from 'tandor/tandor_components/answer/QuestionStore';
import type { Question } from 'tandor/tandor_components/answer/question';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { CommentList } from '#/components/comment/CommentList';
import { forgetComments } from '#/components/comment/forgetComments';
import { useCommentInput } from '#/components/comment/useCommentInput';
import { Divider } from '#/components/layout/Divider';
import { avatarOf } from '#/components/social/avatar';
import { nestedScroll } from '#/platform/nestedScroll';
import { useStores } from '#/stores';

/**
 * `store` tells whether the question has been answered; `question` is what the comments belong to.
 */
type Props = { store: QuestionStore; question: Question };

/** What others say about a question. One sees it after answering. */
export const AnswerCommentSection = observer(function AnswerCommentSection({ store, question }: Props) {
  const { me } = useStores().userStore;
  const { input, write, setReply } = useCommentInput(question, 'questions');
  // The effect below depends on the id alone, so a new object for the same question does not
  // trigger the clean-up.
  const { id } = question;
  // Later, when nothing watches them any more.
  useEffect(() => () => void setTimeout(forgetComments, 0, { type: 'questions', id }), [id]);

  // They take longer to draw than the result, which has to show at once.
  const answered = useDeferredValue(store.answered);
  // This return has to stay below the hooks, which React needs in the same order on every render.
  // Right after an answer the deferred value is still false and nothing is drawn here; a second
  // render of lower priority then brings the comments.
  if (!answered) return null;
  // The box only looks like an input: it is a button with a hint in it, and the typing happens in
  // `input`. The list gets its scroll component from `nestedScroll`.
  return (
    <View testID="comments">
      <Divider />
      <View style={styles.head}>
        <View style={styles.marker} />
        <MvText style={[styles.title, { color: Theme.defaultTextColor }]}>热门评论</MvText>
      </View>
      <View style={styles.write}>
        <MvImage source={avatarOf(me)} size={pixel(34)} round />
        <TouchableOpacity
          style={[styles.box, { backgroundColor: Theme.cardColor }]}
          onPress={write}
          accessibilityRole="button"
        >
          <MvText style={[styles.hint, { color: Theme.textColor }]}>请开始你的表演...</MvText>
        </TouchableOpacity>
      </View>
      <CommentList
        media={question}
        commentType="questions"
        onReply={write}
        setReply={setReply}
        renderScrollComponent={nestedScroll}
      />
      {input}
    </View>
  );
});

/**
 * The corner radius of 18 is half the height of 36, which makes the ends of the box fully round.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', padding: pixel(15) },
  marker: { width: pixel(4), height: pixel(16), borderRadius: pixel(2), backgroundColor: '#FFBB04' },
  title: { marginLeft: pixel(8), fontSize: font(16), fontWeight: 'bold' },
  write: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: pixel(15) },
  box: {
    flex: 1,
    height: pixel(36),
    justifyContent: 'center',
    marginLeft: pixel(10),
    paddingHorizontal: pixel(15),
    borderRadius: pixel(18),
  },
  hint: { fontSize: font(13) },
});
