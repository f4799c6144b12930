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
import { placeAt } from './pages';
import { type Pages, usePages, type WatchedQuery } from './usePagedQuery';

type State<Row> = { loading: boolean; hasMore: boolean; data: Row[] };

type Own = 'data' | 'onEndReached' | 'ListFooterComponent' | 'ListEmptyComponent';
type ListProps<Row> = Omit<FlatListProps<Row>, Own> & {
  /** Draws what stands below the last row once the list has ended. A ready view is ignored. */
  ListFooterComponent?: ((state: State<Row>) => ReactElement | null) | ReactElement;
  ListEmptyComponent?: ComponentType;
  ref?: Ref<FlatList<Row>>;
};

/** Where a watched query's result has the list, by dotted paths. */
type Paths = {
  /** To the record that holds both the rows and the paging record, such as "me.questions". */
  optionChain?: string;
  /** To the rows; by default the `data` of that record. */
  dataOptionChain?: string;
  /** To the paging record; by default the `paginatorInfo` of that record. */
  paginateOptionChain?: string;
};

type Props<Row> = ListProps<Row> &
  Paths & {
    /** What `usePagedQuery` gives, or a watched query's own result. */
    // biome-ignore lint/suspicious/noExplicitAny: whatever the query answers
    queryResult: Pages<Row> | WatchedQuery<any>;
    /** Ignored. */
    options?: unknown;
  };

const keyOf = (row: unknown, index: number) => String((row as { id?: unknown }).id || index);

/** A paged list: it loads further pages at its end and refreshes by a pull. Other props go to the list view. */
// biome-ignore lint/suspicious/noExplicitAny: no path tells what its rows are
export const QueryList = <Row = any>({ queryResult, ...props }: Props<Row>) =>
  'rows' in queryResult ? (
    <List pages={queryResult} {...props} />
  ) : (
    <WatchedList query={queryResult} {...props} />
  );

function WatchedList<Row>({
  query,
  optionChain,
  dataOptionChain = `${optionChain}.data`,
  paginateOptionChain = `${optionChain}.paginatorInfo`,
  ...props
}: ListProps<Row> & Paths & { query: WatchedQuery }) {
  const pages = usePages(query, placeAt<Row>(dataOptionChain, paginateOptionChain));
  return <List pages={pages} {...props} />;
}

function List<Row>({
  pages,
  ListFooterComponent,
  ListEmptyComponent,
  onEndReachedThreshold = 0.1,
  onScroll,
  ...props
}: ListProps<Row> & { pages: Pages<Row> }) {
  const { rows, loading, error, refetch, hasMore, loadMore, moreFailed } = pages;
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
    return typeof ListFooterComponent === 'function' ? (
      ListFooterComponent({ loading, hasMore, data: rows })
    ) : (
      <TheEnd />
    );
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
  const follow = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    onScroll?.(event);
    const { contentOffset, contentSize, layoutMeasurement: shown } = event.nativeEvent;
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
