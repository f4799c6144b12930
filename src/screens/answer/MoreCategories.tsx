import { FlatList, StyleSheet, View } from 'react-native';
import { ListFooter } from '#/components/layout/ListFooter';
import { PageContainer } from '#/components/layout/PageContainer';
import type { ScreenProps } from '#/navigation/routeParams';
import { CategoryListItem } from './CategoryListItem';

const Gap = () => <View style={styles.gap} />;

/** All question banks of one tag, as the opener has them. */
export function MoreCategories({ route }: ScreenProps<'MoreCategories'>) {
  const { categories, title, tag } = route.params;
  return (
    <PageContainer title={title} white>
      <FlatList
        data={categories}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <CategoryListItem category={item} tag={tag} />}
        ItemSeparatorComponent={Gap}
        contentContainerStyle={styles.list}
        ListFooterComponent={<ListFooter finished />}
      />
    </PageContainer>
  );
}

const styles = StyleSheet.create({ gap: { height: pixel(15) }, list: { paddingTop: pixel(15) } });
