/*
 * Tries out QueryList on four tabs: a paged query, a query watched by the caller, a search word
 * meant to find nothing, and a thousand rows held in memory. Each tab hands QueryList a result in
 * one of two shapes, the paged one or Apollo's own, and ends in the same ItemRow. Theme, Config
 * and cdnUri are globals here and must exist before these components render.
 */
import { useQuery } from '@apollo/client/react';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { GQL } from '#/api/gql';
import { Text } from '#/base/Text';
import { MvImage } from '#/components/base/MvImage';
import { Row } from '#/components/base/Row';
import { QueryList } from '#/components/list/QueryList';
import { ScrollTab } from '#/components/list/ScrollTab';
import { ScrollTabView, TabPage } from '#/components/list/ScrollTabView';
import { usePagedQuery } from '#/components/list/usePagedQuery';

type Item = { id: number; name?: string | null; icon?: string | null };

/**
 * Both texts fall back on null or undefined only, so an empty name stays empty. An item of just {
 * id: 3 } gets the app's icon and "第 3 行".
 */
const ItemRow = observer(({ item }: { item: Item }) => (
  <Row style={[styles.row, { borderColor: Theme.borderColor }]}>
    <MvImage source={{ uri: item.icon ?? cdnUri(`icon-${Config.AppName}.png`) }} size={40} radius={6} />
    <Text style={{ color: Theme.defaultTextColor }}>{item.name ?? `第 ${item.id} 行`}</Text>
  </Row>
));
/**
 * Made once, so the lists that use it get the same function on each render.
 */
const drawItem = ({ item }: { item: Item }) => <ItemRow item={item} />;

export const Lists = () => (
  <ScrollTabView
    renderTabBar={(bar) => (
      <ScrollTab {...bar} underlineWidth={30} underlineHeight={3} underLineColor={Theme.primaryColor} />
    )}
  >
    <TabPage tabLabel="分页">
      <Categories />
    </TabPage>
    <TabPage tabLabel="直接">
      <Watched />
    </TabPage>
    <TabPage tabLabel="空">
      <Categories keyword="没有这个" />
    </TabPage>
    <TabPage tabLabel="一千行">
      <Thousand />
    </TabPage>
  </ScrollTabView>
);

/**
 * Without a keyword the variable is undefined and the query asks for categories in general; the
 * tab for the empty state passes one.
 */
const Categories = observer(({ keyword }: { keyword?: string }) => {
  const queryResult = usePagedQuery({
    query: GQL.CategoriesQuery,
    variables: { count: 8, keyword },
    // Picks the paged field out of the answer, as the watched list does by naming it in
    // optionChain.
    page: ({ categories }) => categories,
  });
  return <QueryList queryResult={queryResult} renderItem={drawItem} />;
});

/** As apps call it that watch the query themselves. */
const Watched = () => (
  <QueryList
    queryResult={useQuery(GQL.CategoriesQuery, { variables: { count: 8 }, fetchPolicy: 'network-only' })}
    optionChain="categories"
    renderItem={({ item }) => <ItemRow item={item} />}
  />
);

/**
 * Index 0 becomes id 1 and index 999 id 1000. With no name or icon, the rows show ItemRow's
 * fallbacks.
 */
const thousand = Array.from({ length: 1000 }, (_, id): Item => ({ id: id + 1 }));
/**
 * Fills in by hand the paged result that usePagedQuery otherwise gives. With hasMore false there
 * is no further page, so loadMore does nothing.
 */
const Thousand = () => (
  <QueryList
    queryResult={{
      rows: thousand,
      loading: false,
      refetch: async () => ({}),
      hasMore: false,
      loadMore() {},
      moreFailed: false,
    }}
    renderItem={drawItem}
  />
);

const styles = StyleSheet.create({
  row: { gap: 12, height: 64, paddingHorizontal: 16, borderBottomWidth: StyleSheet.hairlineWidth },
});
