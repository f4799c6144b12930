import { createContext, type ReactNode } from 'react';
import type { QuestionSite } from '#/components/share/links';
import type { QuestionStore } from './QuestionStore';
import type { Question } from './question';

/** What the screen around the questions gives to everything that belongs to one. */
export type AnswerContextValue = {
  /** Shown for a right answer in the place of its points. */
  rewardName?: string;
  /** Whether an answered question can be sent to friends. */
  showShare?: boolean;
  /** What its shares lead to; by default this app's own pages. */
  shareWecahtMetaData?: QuestionSite;
  /** Drawn under the question. */
  renderBottonCustomView?: (store: QuestionStore, question: Question) => ReactNode;
  /** Called when an answer's request has ended, whichever way. */
  answerResultCallback?: () => void;
};

export const AnswerContext = createContext<AnswerContextValue>({});
