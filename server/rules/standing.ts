import type { Category, User } from '../state';
import { levelOf } from './points';

/** How many different questions of a category the user has answered, or answered right. */
export function answered(user: User | null, category: Category, right: boolean) {
  const answers = user?.answers.filter((one) => one.question.category === category && (one.right || !right));
  return new Set(answers?.map(({ question }) => question)).size;
}

/** He has answered enough of the category's questions right to add to it. */
export const isUnlocked = (user: User | null, category: Category) =>
  !!user && answered(user, category, true) >= category.min_answer_correct;

/** He may become a reviewer of the category. */
export const mayApply = (user: User, category: Category) =>
  levelOf(user).level >= 2 && isUnlocked(user, category);

export const isReviewer = (user: User | null, category: Category) =>
  !!user?.is_auditer && mayApply(user, category);
