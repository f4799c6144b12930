import { observer } from 'mobx-react-lite';
import { useEffect, useMemo } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import type { TagQuery } from '#/api/types';
import { EmptyView } from '#/components/layout/EmptyView';
import { ListFooter } from '#/components/layout/ListFooter';
import { CustomRefreshControl } from '#/components/list/CustomRefreshControl';
import { usePagedQuery } from '#/components/list/usePagedQuery';
import { useBackOnline } from '#/hooks/useBackOnline';
import { appStore, useStores } from '#/stores';
import type { homeTags } from '#/stores/homeTags';
import { HomeEntrances } from './HomeEntrances';
import { HomePlaceholder } from './HomePlaceholder';
import { newUserTask } from './newUserTask';
import { margin } from './sizes';
import { TagGroup, TagGroupRotating } from './TagGroup';
import { endsWithSubTags, isSubTag, type SubTag, type TagRow } from './tagRows';

const pageOf = ({ tag }: TagQuery) => tag?.categories;

/** Asks for a tab's question banks before it can be drawn. */
export const preloadTag = (id: number): void =>
  void appStore.client.query({ query: GQL.TagQuery, variables: { id } }).catch(() => null);

const none: SubTag[] = [];

const Gap = () => <View style={styles.gap} />;

/** The question banks of one tab. Those of the last time show until the server has answered. */
export const TagCategoryList = observer(function TagCategoryList({
  tag,
}: {
  tag: (typeof homeTags)[number];
}) {
  const { tagListData } = useStores().appStore;
  const query = usePagedQuery({
    query: GQL.TagQuery,
    variables: { id: tag.id },
    page: pageOf,
    // The rows say how far he has got.
    whose: useStores().userStore.me.id,
    // Empty at the start of a run, but for what `preloadTag` has asked for.
    options: { fetchPolicy: 'cache-first' },
  });
  const { data, rows: categories, error, refetch, loadMore, moreFailed } = query;
  useBackOnline(() => !data && refetch());

  const subTags = data?.tag?.subTags ?? none;
  const complete = endsWithSubTags(subTags) || !query.hasMore;
  const fresh = useMemo<TagRow[]>(
    () => (endsWithSubTags(subTags) ? subTags : [...subTags, ...categories]),
    [subTags, categories],
  );
  useEffect(() => {
    if (fresh.length) appStore.updateTagListCache(tag.id, fresh);
  }, [fresh, tag.id]);
  const rows = data ? fresh : ((tagListData[tag.id] ?? []) as TagRow[]);
  const stands = rows.length > 0 || Boolean(data || error);
  useEffect(() => {
    if (!stands) return;
    // The page is painted, and takes its first tap, before anything else loads.
    const timer = setTimeout(appStore.setHomeStands, 300);
    return () => clearTimeout(timer);
  }, [stands]);

  const isFirst = tag.id === 10;
  const Group = isFirst ? TagGroupRotating : TagGroup;
  return (
    <FlatList
      style={{ backgroundColor: Theme.cardColor }}
      contentContainerStyle={{
        paddingHorizontal: margin,
        // The last card clears the tab bar, and the new users' bar where it stands.
        paddingBottom: pixel(newUserTask() ? 140 : 56) + Device.bottomInset,
      }}
      // As many as a phone shows below the entrances.
      initialNumToRender={2}
      maxToRenderPerBatch={5}
      data={rows}
      keyExtractor={(row) => `${row.__typename}${row.id}`}
      renderItem={({ item }) =>
        isSubTag(item) ? (
          <Group tag={item} title={item.name} data={item.subTagCategories} />
        ) : (
          <Group tag={tag} title={item.name} category={item} />
        )
      }
      ItemSeparatorComponent={Gap}
      ListHeaderComponent={
        <>
          {isFirst && <HomeEntrances />}
          <Gap />
        </>
      }
      ListEmptyComponent={
        error ? (
          <EmptyView type="error" description={error.message} showReload reloadAction={refetch} />
        ) : data ? (
          <EmptyView />
        ) : (
          <HomePlaceholder isTab />
        )
      }
      ListFooterComponent={
        rows.length > 0 ? (
          <ListFooter finished={complete} onRetry={moreFailed ? loadMore : undefined} />
        ) : null
      }
      refreshControl={<CustomRefreshControl onRefresh={refetch} />}
      onEndReached={() => !complete && loadMore()}
      onEndReachedThreshold={0.2}
    />
  );
});

const styles = StyleSheet.create({ gap: { height: pixel(15) } });
