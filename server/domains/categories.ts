/*
 * Serves tags and question categories, and tells for each category what the asking user has done
 * with it and may do. Lists come from db, mostly cut into pages; counts, likes and rights are
 * worked out on request and not read from the category. Psychological tests are categories too,
 * but search leaves them out and they have a list of their own.
 */
import { psychologicalTests } from '../content/psychologicalTests';
import { address, signedIn } from '../rules/caller';
import { commentsOn } from '../rules/comments';
import { onePage, page } from '../rules/paging';
import { answered, isReviewer, isUnlocked } from '../rules/standing';
import { isTied, tiesTo } from '../rules/ties';
import { timeText } from '../rules/time';
import type { Resolvers } from '../schema.gen';
import { type Category, db } from '../state';

function search(keyword: string | null | undefined, matches: (category: Category) => boolean = () => true) {
  // A keyword of blanks alone trims to nothing, which every text includes, so it filters nothing
  // out. Upper and lower case differ.
  const text = keyword?.trim() ?? '';
  return db.categories.list(
    (category) =>
      !category.psychological &&
      (category.name.includes(text) || category.description.includes(text)) &&
      matches(category),
  );
}

/**
 * Questions whose status is not 1 are left out. The count goes through the stored questions again
 * for each category asked about.
 */
const questionsCount = (category: Category) =>
  db.questions.list((question) => question.category === category && question.status === 1).length;

export const categories: Resolvers = {
  Query: {
    tags: () => onePage(db.tags.list(({ isTab }) => isTab)),
    tag: (_, { id }) => db.tags.get(id) ?? null,
    tagsCategory: (_, __) => onePage(db.tags.list(({ isTab }) => isTab)),
    category: (_, { id }) => db.categories.get(id) ?? null,
    categories: (_, { key_word, ...paging }) => page(search(key_word), paging),
    categoriesCanSubmit(_, { keyword, ...paging }, caller) {
      const user = signedIn(caller);
      const open = search(keyword, ({ takesQuestions }) => takesQuestions);
      // True counts as 1, so b minus a puts unlocked categories first; the sort is stable and
      // keeps the order within both groups.
      return page(
        open.sort((a, b) => Number(isUnlocked(user, b)) - Number(isUnlocked(user, a))),
        paging,
      );
    },
    forkQuestion(_, { id }, caller) {
      // A test and its category share one id, which is looked up in both places. An ordinary
      // category has no test and gives null.
      const test = psychologicalTests.find((one) => one.id === id);
      if (!test) return null;
      const forkExplanations = test.results.map(({ value, cover }) => ({
        answer: value,
        cover: address(`/media/${cover}`, caller),
      }));
      return { forkExplanations, category: db.categories.get(id) };
    },
    categoriesType: () => onePage(db.categories.list(({ psychological }) => psychological)),
  },
  Tag: {
    subTagCategories: ({ categories }) => categories,
    categories: ({ categories }, paging) => page(categories, paging),
  },
  Category: {
    icon: ({ icon }, _, caller) => address(icon, caller),
    logo: ({ icon }, _, caller) => address(icon, caller),
    questions_count: questionsCount,
    count: questionsCount,
    status: () => 1,
    // The link is kept on the parent's side, so the category whose children include this one is
    // searched for. A top category has none.
    parent_id: (category) => db.categories.list(({ children }) => children.includes(category))[0]?.id,
    created_at: ({ createdAt }) => timeText(createdAt),
    answer_count: (category, _, { user }) => answered(user, category, false),
    user_correct_count: (category, _, { user }) => answered(user, category, true),
    user_can_submit: (category, _, { user }) => isUnlocked(user, category),
    user_can_audit: (category, _, { user }) => isReviewer(user, category),
    is_liked: ({ id }, _, { user }) => isTied('like', user, 'categories', id),
    count_likes: ({ id }) => tiesTo('like', 'categories', id).length,
    is_notliked: ({ id }, _, { user }) => isTied('dislike', user, 'categories', id),
    count_notlikes: ({ id }) => tiesTo('dislike', 'categories', id).length,
    count_comments: ({ id }) => commentsOn('categories', id).length,
  },
};
