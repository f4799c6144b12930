/*
 * Shows the comments on a movie, of which it needs no more than the id, and goes back to the top
 * of the list after the viewer has commented.
 */
import { useRef } from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';
import { CommentSection } from '#/components/comment/CommentSection';
import type { Comment } from '#/components/comment/sendComment';
import { EmptyView } from '#/components/layout/EmptyView';

export function MovieComments({ movie }: { movie: { id: number } }) {
  const list = useRef<FlatList<Comment>>(null);
  return (
    <View style={styles.tab}>
      <CommentSection
        ref={list}
        media={movie}
        commentType="movies"
        prompt="发表评论..."
        ListEmptyComponent={NoComments}
        onCommented={() => list.current?.scrollToOffset({ offset: 0 })}
      />
    </View>
  );
}

/**
 * Stands outside the component so that its identity stays the same; one made during render would
 * be mounted anew each time.
 */
const NoComments = () => <EmptyView description="还没有人讨论哦~" />;

const styles = StyleSheet.create({ tab: { flex: 1, paddingBottom: Device.bottomInset } });
