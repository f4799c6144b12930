import type { Question } from 'tandor/tandor_components/answer/question';

/** What a reviewer says of a question. */
export type Vote = { question: Question; accepts: boolean };

/** A settled question shows whether one votes with care. */
export const agrees = ({ question, accepts }: Vote): boolean => accepts === (question.status === 1);
