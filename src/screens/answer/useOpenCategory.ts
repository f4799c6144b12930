import { useNavigation } from '@react-navigation/native';
import { GQL } from '#/api/gql';
import { queryMiddleware } from '#/api/middleware';
import { requireSignIn } from '#/helpers/requireSignIn';
import type { Category } from './category';

/** The tag or sub-tag under which a question bank stands. */
export type Heading = { name?: string | null };

export const isOfficial = ({ is_official }: Category): boolean => (is_official ?? 0) > 0;

/** What a tap on a question bank does: official ones under 考试 open as an exam. */
export function useOpenCategory(category: Category, tag?: Heading): () => void {
  const navigation = useNavigation();
  return () => {
    if (!requireSignIn()) return;
    const screen = tag?.name === '考试' && isOfficial(category) ? 'Exam' : 'Answer';
    // Whoever comes back sees how much of it he has answered.
    const end = navigation.addListener('focus', () => {
      end();
      queryMiddleware({ query: GQL.CategoryQuery, variables: { id: category.id } });
    });
    navigation.navigate(screen, { category, question_id: null });
  };
}
