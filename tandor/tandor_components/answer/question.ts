import { action, isObservableObject, observable } from 'mobx';
import type { QuestionQuery, QuestionScoreEnum } from '#/api/types';

export type AnswerResult = 'correct' | 'error';
export type Score = QuestionScoreEnum;

/** A question as the server sends it, and what the app notes on it. */
export type Question = NonNullable<QuestionQuery['question']> & {
  /** Set once it is answered. */
  answerResult?: AnswerResult;
  /** The letters that the user has chosen, in ascending order. */
  submittedAnswer?: string;
  /** The user has voted on it. */
  isAudited?: boolean;
  /** What the user was about to say with his vote. */
  auditReason?: string;
  auditScore?: number;
  /** Why the question was accepted or not, for reviewers who vote otherwise. */
  audit_tip?: { title: string | null; body: string | null } | null;
};

/** A copy that may be written on. Server answers are frozen; changes of this one redraw. */
export const ownQuestion = (question: Question): Question =>
  isObservableObject(question) ? question : observable({ ...question }, undefined, { deep: false });

/** Compares the chosen letters with the answer. */
export const judge = action((question: Question): AnswerResult => {
  question.answerResult = (question.submittedAnswer ?? '') === question.answer ? 'correct' : 'error';
  return question.answerResult;
});

export const isMultiple = ({ answer }: Pick<Question, 'answer'>): boolean => (answer ?? '').length > 1;
