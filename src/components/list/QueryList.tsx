import { type ComponentType, type ReactElement, type Ref, useRef } from 'react';
import {
  FlatList,
  type FlatListProps,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  View,
} from 'react-native';
import { Text } from '#/base/Text';
import { EmptyView } from '#/components/layout/EmptyView';
import { ListFooter } from '#/components/layout/ListFooter';
import { LoadingView } from '#/components/layout/LoadingView';
import { CustomRefreshControl } from './CustomRefreshControl';
import type { PagedQuery } from './usePagedQuery';

type State<Row> = { loading: boolean; hasMore: boolean; data: Row[] };

type Own = 'data' | 'onEndReached' | 'onScroll' | 'ListFooterComponent' | 'ListEmptyComponent';
type Props<Row> = Omit<FlatListProps<Row>, Own> & {
  /** What `usePagedQuery` gives. */
  queryResult: PagedQuery<Row>;
  /** Drawn once the list has ended, below its last row. */
  ListFooterComponent?: (state: State<Row>) => ReactElement | null;
  ListEmptyComponent?: ComponentType;
  ref?: Ref<FlatList<Row>>;
};

const keyOf = (row: unknown, index: number) => String((row as { id?: unknown }).id || index);

/** A paged list: it loads further pages at its end and refreshes by a pull. Other props go to the list view. */
export function QueryList<Row>({
  queryResult,
  ListFooterComponent,
  ListEmptyComponent,
  onEndReachedThreshold = 0.1,
  ...props
}: Props<Row>) {
  const { rows, loading, error, refetch, hasMore, loadMore, moreFailed } = queryResult;
  /** The rows whose end has been reached. It counts once, until one scrolls back. */
  const reached = useRef<Row[]>(undefined);
  const offset = useRef(0);
  if (loading)
    return (
      <View style={styles.loading}>
        <LoadingView />
      </View>
    );

  const footer = () => {
    if (hasMore) return <ListFooter onRetry={moreFailed ? loadMore : undefined} />;
    if (rows.length === 0) return null;
    return ListFooterComponent ? ListFooterComponent({ loading, hasMore, data: rows }) : <TheEnd />;
  };
  const empty = () => {
    if (error)
      return <EmptyView type="error" description={error.message} showReload reloadAction={refetch} />;
    if (hasMore) return null;
    return ListEmptyComponent ? <ListEmptyComponent /> : <EmptyView />;
  };

  const reachEnd = () => {
    if (!hasMore || reached.current === rows) return;
    reached.current = rows;
    loadMore();
  };
  // The list view misses an end to which one scrolls before it has taken in its new rows.
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement: shown } = nativeEvent;
    const left = contentSize.height - contentOffset.y - shown.height;
    if (left < (onEndReachedThreshold ?? 0) * shown.height) reachEnd();
    else if (contentOffset.y < offset.current) reached.current = undefined;
    offset.current = contentOffset.y;
  };

  return (
    <FlatList
      contentContainerStyle={styles.content}
      keyExtractor={keyOf}
      // Four screens ahead and behind: more rows than that cost frames.
      windowSize={9}
      onEndReachedThreshold={onEndReachedThreshold}
      onEndReached={reachEnd}
      onScroll={follow}
      refreshControl={<CustomRefreshControl onRefresh={refetch} />}
      {...props}
      data={rows}
      ListFooterComponent={footer()}
      ListEmptyComponent={empty()}
    />
  );
}

const TheEnd = () => (
  <View style={styles.end}>
    <Text style={styles.endText}>底都被你看光了</Text>
  </View>
);

const styles = StyleSheet.create({
  // What stands below the list keeps its place.
  loading: { flex: 1 },
  content: { flexGrow: 1 },
  end: { alignItems: 'center', paddingVertical: pixel(15) },
  endText: { color: '#b4b4b4', fontSize: font(13) },
});
