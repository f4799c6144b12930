import { type Answer, db, type User } from '../state';
import { startOfDay } from './time';

/** A user's answers stand in the order of time. */
export const answersToday = ({ answers }: User) => {
  const start = startOfDay();
  return answers.slice(answers.findLastIndex(({ at }) => at < start) + 1);
};
export const rightAnswers = (answers: Answer[]) => answers.filter(({ right }) => right).length;

/** Questions that everybody sees. */
export const acceptedQuestions = (user: User) =>
  db.questions.list((question) => question.user === user && question.status === 1).length;

/** What a user shows to all, newest first. */
export const publicPosts = (user: User) =>
  db.posts.list((post) => post.user === user && !!post.video && !post.is_ad).reverse();

export const yuan = (amount: number) => Math.round(amount * 100) / 100;

/** What was paid out to a user, or other withdrawals of his. */
export const withdrawn = (
  user: User,
  counts: (status: number, at: number) => boolean = (status) => status === 1,
) =>
  yuan(
    db.withdrawals
      .list((one) => one.user === user && counts(one.status, one.at))
      .reduce((sum, { amount }) => sum + amount, 0),
  );
