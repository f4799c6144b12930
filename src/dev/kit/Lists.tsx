import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { Row } from '#/components/base/Row';
import { QueryList } from '#/components/list/QueryList';
import { ScrollTab } from '#/components/list/ScrollTab';
import { ScrollTabView, TabPage } from '#/components/list/ScrollTabView';

type Item = { id: number };

const pageSize = 20;
const picture = { uri: cdnUri(`icon-${Config.AppName}.png`) };

/** Pages from nowhere, the third of which fails once. */
function useItems(all: number) {
  const [count, setCount] = useState(0);
  const [asking, setAsking] = useState(true);
  const [failures, setFailures] = useState(0);
  useEffect(() => {
    if (!asking) return;
    const timer = setTimeout(() => {
      if (count === 2 * pageSize && failures === 0) setFailures(1);
      else setCount(Math.min(all, count + pageSize));
      setAsking(false);
    }, 600);
    return () => clearTimeout(timer);
  }, [all, asking, count, failures]);
  return {
    rows: Array.from({ length: count }, (_, id): Item => ({ id: id + 1 })),
    loading: asking && count === 0,
    refreshing: false,
    refetch: async () => {
      setCount(0);
      setAsking(true);
    },
    hasMore: count < all,
    loadMore: () => setAsking(true),
    moreFailed: failures === 1 && count === 2 * pageSize && !asking,
  };
}

const ItemRow = observer(({ item }: { item: Item }) => (
  <Row style={[styles.row, { borderColor: Theme.borderColor }]}>
    <MvImage source={picture} size={40} round />
    <Text style={{ color: Theme.defaultTextColor }}>第 {item.id} 行</Text>
  </Row>
));
const drawItem = ({ item }: { item: Item }) => <ItemRow item={item} />;

export const Lists = () => (
  <ScrollTabView
    renderTabBar={(bar) => (
      <ScrollTab {...bar} underlineWidth={30} underlineHeight={3} underLineColor={Theme.primaryColor} />
    )}
  >
    <TabPage tabLabel="分页">
      <Paged all={90} />
    </TabPage>
    <TabPage tabLabel="空">
      <Paged all={0} />
    </TabPage>
    <TabPage tabLabel="一千行">
      <Thousand />
    </TabPage>
  </ScrollTabView>
);

const Paged = ({ all }: { all: number }) => <QueryList queryResult={useItems(all)} renderItem={drawItem} />;

const thousand = Array.from({ length: 1000 }, (_, id): Item => ({ id: id + 1 }));
const Thousand = () => (
  <QueryList
    queryResult={{
      rows: thousand,
      loading: false,
      refreshing: false,
      refetch: async () => {},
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
