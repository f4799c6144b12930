import { useEffect, useLayoutEffect, useState } from 'react';
import { QuestionsStore } from 'tandor/tandor_components/answer/QuestionStore';
import type { Question } from 'tandor/tandor_components/answer/question';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import { track } from '#/services/tracking';
import type { Category } from '../category';

/** The set of a new exam, or the questions of one that was handed in. */
export function useExamQuestions({ id }: Category, judged?: Question[]) {
  const [store] = useState(() => new QuestionsStore(judged));
  const { data, ...query } = useQueryMiddleware({
    query: GQL.QuestionListQuery,
    variables: { category_id: id },
    options: { skip: Boolean(judged), fetchPolicy: 'no-cache' },
  });
  useEffect(() => {
    if (!judged) track({ category: '答题', action: '取题', name: '考试题库' });
  }, [judged]);
  // Before anybody sees the page without them.
  useLayoutEffect(() => {
    if (data?.questions && !store.questions.length) store.addQuestions(data.questions);
  }, [data, store]);
  return { store, ...query };
}
