import type { Question } from 'tandor/tandor_components/answer/question';

/** A question under review is voted on: it is one of the set, but nobody can be right or wrong in it. */
export const isCounted = ({ status }: Question): boolean => status !== 0;

export const isDone = ({ submittedAnswer }: Question): boolean => Boolean(submittedAnswer);
export const isRight = (question: Question): boolean =>
  isDone(question) && question.submittedAnswer === question.answer;

export function figuresOf(questions: Question[]) {
  const total = questions.length;
  const done = questions.filter(isDone).length;
  const right = questions.filter(isRight).length;
  return {
    total,
    done,
    right,
    doneShare: total ? done / total : 0,
    rightShare: total ? right / total : 0,
    passed: right > 0 && right / questions.filter(isCounted).length >= 0.6,
  };
}

/** What the server gets of an exam. */
export const answersOf = (questions: Question[]) =>
  questions.map((question) => ({ question_id: question.id, answer: question.submittedAnswer || 'null' }));
