import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import { FocusAwareStatusBar } from '#/components/base/FocusAwareStatusBar';
import type { ScreenProps } from '#/navigation/routeParams';
import { AnswerPage } from './AnswerPage';
import { AnswerPages } from './AnswerPages';
import { generalKnowledge } from './category';

/** The questions of a category; where it takes part in review, beside the review of its new ones. */
export const Answer = observer(function Answer({ route }: ScreenProps<'Answer'>) {
  const { category = generalKnowledge } = route.params ?? {};
  const { data, refetch } = useQueryMiddleware({ query: GQL.CategoryQuery, variables: { id: category.id } });

  if (!category.can_audit)
    return <AnswerPage key={category.id} title={category.name ?? ''} category={category} />;
  return (
    <View style={[styles.page, { backgroundColor: Theme.backgroundColor }]}>
      <FocusAwareStatusBar barStyle="dark-content" />
      <AnswerPages
        key={category.id}
        category={category}
        reviewed={data?.category ?? category}
        // The user's standing may have changed by his answers.
        onReview={refetch}
      />
    </View>
  );
});

/** The same pages for any category, without asking for it. */
export function AnswerAudit({ route }: ScreenProps<'AnswerAudit'>) {
  const { category = generalKnowledge } = route.params ?? {};
  return <AnswerPages key={category.id} category={category} />;
}

const styles = StyleSheet.create({ page: { flex: 1 } });
