/*
 * Taps letters on a store and checks the choice, the verdict and what a later store finds on the
 * same question.
 */
import { QuestionStore } from './QuestionStore';
import type { Question } from './question';

// As the server's answers are.
const asked = (answer: string | null) => Object.freeze({ id: 1, answer }) as Question;

test.each([
  ['A', 'C', 'C', 'error'],
  ['A', 'CA', 'A', 'correct'],
  ['A', 'AA', '', 'error'],
  ['AC', 'CA', 'AC', 'correct'],
  ['AC', 'BAB', 'A', 'error'],
  [null, 'A', 'A', 'error'],
])('answer %s, taps %s: %s is %s', (answer, taps, chosen, result) => {
  const store = new QuestionStore(asked(answer));
  // Taken from the store, since the frozen original cannot be written on.
  const { question } = store;
  for (const letter of taps) store.selectAnswer(letter);
  expect(store.selectedAnswers).toBe(chosen);
  expect(store.answerQuestion()).toBe(result);
  expect(question.answerResult).toBe(result);
  // The answer stays with the question, while `answerResult` starts afresh with each store.
  expect(new QuestionStore(question)).toMatchObject({ answered: true, answerResult: 'miss' });
});
