import type { ScreenProps } from '#/navigation/routeParams';
import { QuestionDetail } from './QuestionDetail';

/** Anybody's question. */
export const Question = ({ route }: ScreenProps<'Question'>) => (
  <QuestionDetail opened={route.params.question} />
);
