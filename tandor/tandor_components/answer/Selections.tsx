import type { QuestionStore } from './QuestionStore';
import type { Question } from './question';
import { ReadOnlySelectionItem } from './ReadOnlySelectionItem';
import { SelectionItem } from './SelectionItem';
import { SlidingOptions } from './SlidingOptions';

export type SelectionsProps = {
  question: Question;
  /** Without one, or with `onlyRead`, the options only show which of them are right. */
  store?: QuestionStore;
  onlyRead?: boolean;
};

/** The options in exams, reviews and pages that only show a question. */
export const Selections = ({ question, store, onlyRead }: SelectionsProps) => (
  <SlidingOptions
    patient
    question={question}
    renderOption={(option) =>
      store && !onlyRead ? (
        <SelectionItem {...option} question={question} store={store} />
      ) : (
        <ReadOnlySelectionItem {...option} question={question} />
      )
    }
  />
);
