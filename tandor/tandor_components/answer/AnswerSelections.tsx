import { AnswerSelectionItem } from './AnswerSelectionItem';
import type { QuestionStore } from './QuestionStore';
import type { Question } from './question';
import { SlidingOptions } from './SlidingOptions';

/** The options of a question that is sent as soon as it is answered. They take taps on their way. */
export const AnswerSelections = ({ question, store }: { question: Question; store: QuestionStore }) => (
  <SlidingOptions
    question={question}
    renderOption={(option) => <AnswerSelectionItem {...option} question={question} store={store} />}
  />
);
