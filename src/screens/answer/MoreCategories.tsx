/*
 * Lists the categories that arrive in the route parameters and fetches none itself, which is why
 * the footer says at once that the list is finished. Each row lays what the query cache holds for
 * its category over the object from the route.
 */
import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import { ListFooter } from '#/components/layout/ListFooter';
import { PageContainer } from '#/components/layout/PageContainer';
import type { ScreenProps } from '#/navigation/routeParams';
import { CategoryListItem } from './CategoryListItem';

const Gap = () => <View style={styles.gap} />;

/** As the opener has it, until something newer is known. */
const Row = observer(function Row({ category, ...props }: ComponentProps<typeof CategoryListItem>) {
  // With cache-only the query never goes to the network, so a long list sends no request per row.
  const { data } = useQueryMiddleware({
    query: GQL.CategoryQuery,
    variables: { id: category.id },
    options: { fetchPolicy: 'cache-only' },
  });
  // Later spreads win: an answer_count of 3 from the route gives way to a cached 4. With nothing
  // cached, spreading undefined adds nothing and the route's fields stay.
  return <CategoryListItem category={{ ...category, ...data?.category }} {...props} />;
});

/** All question banks of one tag, as the opener has them. */
export function MoreCategories({ route }: ScreenProps<'MoreCategories'>) {
  const { categories, title, tag } = route.params;
  return (
    <PageContainer title={title} white>
      <FlatList
        data={categories}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <Row category={item} tag={tag} />}
        ItemSeparatorComponent={Gap}
        contentContainerStyle={styles.list}
        ListFooterComponent={<ListFooter finished />}
      />
    </PageContainer>
  );
}

const styles = StyleSheet.create({ gap: { height: pixel(15) }, list: { paddingTop: pixel(15) } });
