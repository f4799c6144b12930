import { createContext, type ReactNode } from 'react';
import type { QuestionStore } from './QuestionStore';
import type { Question } from './question';

/** What the screen around the questions gives to everything that belongs to one. */
export type AnswerContextValue = {
  /** Shown for a right answer in the place of its points. */
  rewardName?: string;
  /** Drawn under the question. */
  renderBottonCustomView?: (store: QuestionStore, question: Question) => ReactNode;
  /** Called when an answer's request has ended, whichever way. */
  answerResultCallback?: () => void;
};

export const AnswerContext = createContext<AnswerContextValue>({});
