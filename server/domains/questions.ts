/*
 * Hands out quiz questions, judges answers and serves searches, histories and lists of wrong
 * answers. The shared state is user.answers: recordAnswer appends to it, lastAnswers reduces it to
 * the latest answer per question, and nextQuestions uses that to tell new questions from known
 * ones. answerQuestion wraps recordAnswer with the checks before it and with the spending of
 * energy and payment of gold. For some categories questionsOf also mixes in a question that is
 * still open for votes.
 */
import { signedIn } from '../rules/caller';
import { commentsOn } from '../rules/comments';
import { gone, refuse } from '../rules/errors';
import { contributeToInviter } from '../rules/invitations';
import { page } from '../rules/paging';
import { energyOf, pay, spendEnergy } from '../rules/points';
import { shuffle } from '../rules/random';
import { findQuestion } from '../rules/targets';
import { isTied, tiesTo } from '../rules/ties';
import { timeText } from '../rules/time';
import type { Resolvers } from '../schema.gen';
import { type Answer, type Category, db, nextId, type Question, type User } from '../state';
import { openFor } from './reviews';

/**
 * Turns an option's index into its letter: 0 gives A, 2 gives C.
 */
const letter = (index: number) => String.fromCharCode(65 + index);

/** The user's last answer to each question. */
const lastAnswers = (user: User) => new Map(user.answers.map((answer) => [answer.question, answer]));

/** Accepted questions of others in random order: new ones first, then some of those answered longest ago. */
function nextQuestions(user: User | null, limit: number, matches: (question: Question) => boolean) {
  const questions = db.questions.list(
    (question) => question.status === 1 && question.user !== user && matches(question),
  );
  // Answers are appended as they come and a Map keeps the last value for a key, so the latest
  // answer wins. A signed-out caller gets an empty Map, which makes every question new.
  const last: Map<Question, Answer> = user ? lastAnswers(user) : new Map();
  const answeredAt = (question: Question) => last.get(question)?.at ?? 0;
  const known = questions
    .filter((question) => last.has(question))
    .sort((a, b) => answeredAt(a) - answeredAt(b));
  const fresh = shuffle(questions.filter((question) => !last.has(question)));
  // From the older half, so that each round comes in another order and nothing soon comes again.
  const again = shuffle(known.slice(0, Math.max(limit, known.length / 2)));
  // With a limit of 10, 4 new and 40 known questions, the result is the 4 new ones and 6 drawn
  // from the 20 answered longest ago. With 12 known ones the pool is 10, not 6, so that it can
  // still fill the limit.
  return [...fresh, ...again].slice(0, limit);
}

/** Judges and counts an answer. Returns whether it is right. */
export function recordAnswer(user: User, question: Question, letters: string, time: number) {
  // Has to be worked out before the push below, or the new answer would itself count as an earlier
  // one. The category's answers_count thus grows once per user, not once per answer.
  const isNewcomer = !user.answers.some((answer) => answer.question.category === question.category);
  if (isNewcomer) question.category.answers_count++;
  // Puts the letters in one form: "ba" and "ABA" both become "AB". The comparison below needs
  // question.answer to be in that form too, in capitals, sorted and without repeats.
  const chosen = [...new Set(letters.toUpperCase())].sort().join('');
  // The caller gets this same object back, not a yes or no. answerQuestion later sets its gold,
  // and the rewards for answers add that field up.
  const answer = { id: nextId(), question, right: chosen === question.answer, time, at: Date.now(), gold: 0 };
  user.answers.push(answer);
  if (answer.right) question.correct_count++;
  else question.wrong_count++;
  contributeToInviter(user);
  return answer;
}

const isExam = (category: Category) =>
  db.tags.list(({ name, categories }) => name === '考试' && categories.includes(category)).length > 0;

/** In exam categories that take part in review, one question of a full set is under review: it is voted on. */
function questionsOf(user: User | null, category: Category, limit: number) {
  const set = nextQuestions(user, limit, (question) => question.category === category);
  // A set shorter than the limit is left as it is, so an open question only ever takes the place
  // of another in a full set.
  if (!user || !category.can_audit || !isExam(category) || set.length < limit) return set;
  // If nothing is open for this user, the default is the very question that gets cut off below, so
  // the set keeps its content.
  const [open = set[set.length - 1]] = openFor(user, category);
  // The size stays the same, and the shuffle keeps the open question from always standing last.
  return shuffle([...set.slice(0, -1), open]);
}

const searchWords =
  '长城 唐朝 诗人 月亮 恐龙 大熊猫 黄河 火锅 春节 三国 地震 西瓜 牛奶 太阳 皇帝 围棋 电影 地铁 海洋 骨头 维生素 故宫 蜜蜂 茶叶'.split(
    ' ',
  );

const find = (keyword: string) =>
  db.questions.list(({ status, description }) => status === 1 && description.includes(keyword));

export const questions: Resolvers = {
  Query: {
    question: (_, { id }, { user }) => findQuestion(id, user) ?? null,
    questions(_, { category_id, limit }, { user }) {
      const category = db.categories.get(category_id);
      // An unknown category gives an empty list, not an error. The limit is 20 unless asked
      // otherwise, and 100 at most.
      return category ? questionsOf(user, category, Math.min(limit ?? 20, 100)) : [];
    },
    randomQuestion: (_, __, { user }) => nextQuestions(user, 10, ({ category }) => !category.psychological),
    // A blank keyword has to be caught here, because every description includes the empty string.
    questionsSearch: (_, { keyword, ...paging }) => page(keyword.trim() ? find(keyword.trim()) : [], paging),
    // Words that find no accepted question are left out before eight are drawn, so each one
    // offered leads somewhere.
    hotSearch: () => shuffle(searchWords.filter((word) => find(word).length)).slice(0, 8),
    wrongAnswers(_, { limit }, caller) {
      // Only the last answer to a question counts: one first answered wrong and later right is not
      // listed.
      const last = [...lastAnswers(signedIn(caller)).values()];
      return last
        .filter(({ right, question }) => !right && findQuestion(question.id, caller.user))
        .sort((a, b) => b.at - a.at)
        .slice(0, limit ?? 20);
    },
  },
  Mutation: {
    answerQuestion(_, { id, answer, time }, caller) {
      const user = signedIn(caller);
      const question = db.questions.get(id);
      if (!question) throw gone();
      // Questions under review have status 0 and may be answered, which questionsOf relies on when
      // it hands one out.
      if (question.status < 0) throw refuse('题目已下架');
      if (!answer.trim()) throw refuse('请选择答案');
      // Read before spendEnergy, so the answer that uses up the last energy is still paid.
      const hadEnergy = energyOf(user) > 0;
      spendEnergy(user, question.ticket);
      const given = recordAnswer(user, question, answer.trim(), time ?? 0);
      // Without energy a right answer is recorded all the same, but its gold stays 0.
      if (given.right && hadEnergy) {
        given.gold = question.gold;
        pay(user, { gold: question.gold, exp: 1 }, '答题奖励');
      }
      return true;
    },
    questionScore(_, { question_id, score }, caller) {
      const user = signedIn(caller);
      if (!findQuestion(question_id, user)) throw gone();
      // Keyed by question, so a new score replaces the user's earlier one.
      user.ratings.set(question_id, score);
      return true;
    },
  },
  User: {
    questions(author, { order, filter, ...paging }, { user }) {
      // Authors see their questions in every status unless they ask for the published ones; others
      // see accepted ones only.
      const all = user === author && filter !== 'publish';
      const own = db.questions.list((question) => question.user === author && (all || question.status === 1));
      const key = ({ createdAt, correct_count, wrong_count }: Question) =>
        order === 'ANSWERS_COUNT' ? correct_count + wrong_count : createdAt;
      return page(
        own.sort((a, b) => key(b) - key(a)),
        paging,
      );
    },
    // Anyone but the user gets an empty page, not a refusal.
    answerHistories: (user, paging, caller) =>
      page(caller.user === user ? user.answers.toReversed() : [], paging),
  },
  QuestionRecord: {
    selection_array: ({ options }) => options.map((Text, index) => ({ Text, Value: letter(index) })),
    submit: ({ status }) => status,
    type: ({ answer }) => (answer.length > 1 ? 'multiple' : 'single'),
    count: ({ correct_count, wrong_count }) => correct_count + wrong_count,
    liked: ({ id }, _, { user }) => isTied('like', user, 'questions', id),
    count_likes: ({ id }) => tiesTo('like', 'questions', id).length,
    count_comments: ({ id }) => commentsOn('questions', id).length,
    favorite_status: ({ id }, _, { user }) => isTied('favorite', user, 'questions', id),
    created_at: ({ createdAt }) => timeText(createdAt),
  },
  AnswerHistory: {
    created_at: ({ at }) => timeText(at),
    correct_count: ({ right }) => (right ? 1 : 0),
  },
};
