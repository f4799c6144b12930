import { StyleSheet, View } from 'react-native';
import { CommentSection } from '#/components/comment/CommentSection';
import { EmptyView } from '#/components/layout/EmptyView';

export const MovieComments = ({ movie }: { movie: { id: number } }) => (
  <View style={styles.tab}>
    <CommentSection media={movie} commentType="movies" prompt="发表评论..." ListEmptyComponent={NoComments} />
  </View>
);

const NoComments = () => <EmptyView description="还没有人讨论哦~" />;

const styles = StyleSheet.create({ tab: { flex: 1, paddingBottom: Device.bottomInset } });
