import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import { MvText } from '#/components/base/MvText';
import { EmptyView } from '#/components/layout/EmptyView';
import { QueryList } from '#/components/list/QueryList';
import { usePagedQuery } from '#/components/list/usePagedQuery';
import { CategoryListItem } from '../CategoryListItem';
import { QuestionSearchItem } from './QuestionSearchItem';

/** The question banks and the questions that a word finds. */
export const SearchResult = observer(function SearchResult({ keyword }: { keyword: string }) {
  const banks = useQueryMiddleware({
    query: GQL.CategoriesQuery,
    variables: { keyword: keyword.trim(), count: 100 },
  });
  const questions = usePagedQuery({
    query: GQL.QuestionsSearchQuery,
    variables: { keyword },
    page: ({ questionsSearch }) => questionsSearch,
  });
  const categories = banks.data?.categories?.data ?? [];
  const searchAgain = async () => {
    const [answer] = await Promise.all([questions.refetch(), banks.refetch().catch(() => null)]);
    return answer;
  };

  return (
    <QueryList
      queryResult={{ ...questions, refetch: searchAgain }}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      renderItem={({ item }) => <QuestionSearchItem question={item} />}
      ListHeaderComponent={
        categories.length ? (
          <View>
            <Heading title="题库" />
            <View style={styles.categories}>
              {categories.map((category) => (
                <CategoryListItem key={category.id} category={category} />
              ))}
            </View>
            <Heading title="题目" />
          </View>
        ) : (
          <Heading title="搜索结果" />
        )
      }
      ListEmptyComponent={Nothing}
    />
  );
});

const Heading = observer(function Heading({ title }: { title: string }) {
  return <MvText style={[styles.heading, { color: Theme.defaultTextColor }]}>{title}</MvText>;
});

const Nothing = () => (
  <EmptyView
    imageSource={require('#/assets/images/bg_search_default.png')}
    description={'没有找到您想看的内容哦\n试试提交反馈催小编更新吧~'}
  />
);

const styles = StyleSheet.create({
  heading: { padding: pixel(15), fontSize: font(16), fontWeight: 'bold' },
  categories: { gap: pixel(15) },
});
