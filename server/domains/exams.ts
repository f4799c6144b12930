import { signedIn } from '../rules/caller';
import { refuse } from '../rules/errors';
import { pay } from '../rules/points';
import type { Resolvers, TestAnswer } from '../schema.gen';
import { db, type User } from '../state';
import { recordAnswer } from './questions';

/** The share of right answers that passes. */
const PASS = 0.6;

/** Stores the answers of an exam and opens its claim. The same answers sent again are the same exam. */
function handIn(user: User, given: TestAnswer[]) {
  const key = JSON.stringify(given.map(({ question_id, answer }) => [question_id, answer]));
  if (user.exam?.key === key) return user.exam;
  const answers = given.map(({ question_id, answer }) => {
    const question = db.questions.get(question_id);
    if (!question) throw refuse('题目不存在');
    return { question, letters: answer === 'null' ? '' : answer };
  });
  // Those under review are voted on.
  const counted = answers.filter(({ question }) => question.status !== 0);
  if (!counted.length) throw refuse('题目不存在');
  const right = counted.filter(
    ({ question, letters }) => letters && recordAnswer(user, question, letters, 0).right,
  );
  user.exam = { key, passed: right.length / counted.length >= PASS, paid: false };
  return user.exam;
}

export const exams: Resolvers = {
  Mutation: {
    testAnswers: (_, { answers }, caller) => !!handIn(signedIn(caller), answers),
    testAnswerReward(_, { answers, isWatchedAd }, caller) {
      const user = signedIn(caller);
      const exam = handIn(user, answers);
      if (exam.paid) throw refuse('奖励已经领取过了');
      exam.paid = true;
      const gold = exam.passed ? 30 : 5;
      return pay(user, isWatchedAd ? { gold: 2 * gold, ticket: 5 } : { gold }, '考试奖励');
    },
  },
};
