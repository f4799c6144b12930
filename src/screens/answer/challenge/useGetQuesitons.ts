/*
 * Loads the questions of one category through the query middleware into component state, and asks
 * again when the category's id changes.
 */
import { useEffect, useState } from 'react';
import { GQL } from '#/api/gql';
import { queryMiddleware } from '#/api/middleware';
import type { QuestionListQuery } from '#/api/types';

export type Question = NonNullable<QuestionListQuery['questions']>[number];

/** The questions of a category, read once; none until they come. */
export function useGetQuesitons({ category }: { category: { id: number } }): Question[] {
  const [questions, setQuestions] = useState<Question[]>([]);
  useEffect(() => {
    // An answer without data or without a list becomes an empty array, so callers can map over the
    // result unchecked.
    queryMiddleware({ query: GQL.QuestionListQuery, variables: { category_id: category.id } }).then(
      ({ data }) => setQuestions(data?.questions ?? []),
    );
  }, [category.id]);
  return questions;
}
