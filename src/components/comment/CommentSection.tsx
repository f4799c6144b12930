import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { type ComponentProps, useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { changeCached } from '#/api/cache';
import { MvText } from '#/components/base/MvText';
import { type CommentInputHandle, CommentInputModal } from './CommentInputModal';
import { CommentList } from './CommentList';
import { noReply } from './replyTarget';

type Media = { id: number; count_comments?: number | null };
type Props = Omit<ComponentProps<typeof CommentList>, 'media' | 'onReply' | 'setReply'> & {
  media: Media;
  /** Called after each comment that the server took. */
  onCommented?: () => void;
};

/** One comment more, for everybody who shows the count. */
function countComment(media: Media) {
  changeCached(media, { count_comments: (count) => count + 1 });
  if (Object.isFrozen(media)) return;
  runInAction(() => {
    media.count_comments = (media.count_comments ?? 0) + 1;
  });
}

/** The comments on an item, and below them the way to write one. Other props go to the list view. */
export const CommentSection = observer(function CommentSection({ media, onCommented, ...list }: Props) {
  const [reply, setReply] = useState(noReply);
  const input = useRef<CommentInputHandle>(null);
  const write = () => input.current?.showModal();
  return (
    <View style={styles.fill}>
      <CommentList {...list} media={media} onReply={write} setReply={setReply} />
      <TouchableOpacity
        style={[styles.bar, { backgroundColor: Theme.cardColor }]}
        onPress={write}
        accessibilityRole="button"
      >
        <MvText style={styles.hint}>写评论...</MvText>
      </TouchableOpacity>
      <CommentInputModal
        ref={input}
        mediaId={media.id}
        commentType={list.commentType}
        reply={reply}
        cleanReply={() => setReply(noReply)}
        onCommented={() => {
          countComment(media);
          onCommented?.();
        }}
      />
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
