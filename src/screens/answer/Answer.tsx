import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Question } from 'tandor/tandor_components/answer/question';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import { FocusAwareStatusBar } from '#/components/base/FocusAwareStatusBar';
import { TitleNavBar } from '#/components/layout/NavBar';
import type { ScreenProps } from '#/navigation/routeParams';
import { AnswerPages } from './AnswerPages';
import { AnswerTab } from './AnswerTab';
import { generalKnowledge } from './category';
import { QuestionShareOptions } from './QuestionShareOptions';

/** The questions of a category; where it takes part in review, beside the review of its new ones. */
export const Answer = observer(function Answer({ route }: ScreenProps<'Answer'>) {
  const { category = generalKnowledge } = route.params ?? {};
  const { data, refetch } = useQueryMiddleware({ query: GQL.CategoryQuery, variables: { id: category.id } });
  const [question, setQuestion] = useState<Question | null>(null);

  return (
    <View style={[styles.page, { backgroundColor: Theme.backgroundColor }]}>
      <FocusAwareStatusBar barStyle="dark-content" />
      {category.can_audit ? (
        <AnswerPages
          category={category}
          reviewed={data?.category ?? category}
          // The user's standing may have changed by his answers.
          onReview={refetch}
        />
      ) : (
        <>
          <TitleNavBar
            title={category.name ?? ''}
            rightComponent={<QuestionShareOptions question={question} category={category} />}
          />
          <AnswerTab category={category} getCurrentQuesiton={setQuestion} />
        </>
      )}
    </View>
  );
});

/** The same pages for any category, without asking for it. */
export const AnswerAudit = ({ route }: ScreenProps<'AnswerAudit'>) => (
  <AnswerPages category={route.params?.category ?? generalKnowledge} />
);

const styles = StyleSheet.create({ page: { flex: 1 } });
