import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { CommentList } from './CommentList';
import { type Commented, useCommentInput } from './useCommentInput';

type Props = Omit<ComponentProps<typeof CommentList>, 'media' | 'onReply' | 'setReply'> & {
  media: Commented;
  /** The server took a new comment, which now heads the list. */
  onCommented?: () => void;
  prompt?: string;
};

/** The comments on an item, and below them the way to write one. Other props go to the list view. */
export const CommentSection = observer(function CommentSection({
  media,
  onCommented,
  prompt = '写评论...',
  ...list
}: Props) {
  const { input, write, setReply } = useCommentInput(media, list.commentType, onCommented);
  return (
    <View style={styles.fill}>
      <CommentList {...list} media={media} onReply={write} setReply={setReply} />
      <TouchableOpacity
        style={[styles.bar, { backgroundColor: Theme.cardColor }]}
        onPress={write}
        accessibilityRole="button"
      >
        <MvText style={styles.hint}>{prompt}</MvText>
      </TouchableOpacity>
      {input}
    </View>
  );
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  bar: {
    height: pixel(40),
    justifyContent: 'center',
    marginHorizontal: pixel(10),
    marginBottom: pixel(10),
    paddingHorizontal: pixel(14),
    paddingVertical: pixel(5),
    borderRadius: pixel(20),
  },
  hint: { color: '#C0CBD4', fontSize: pixel(14) },
});
