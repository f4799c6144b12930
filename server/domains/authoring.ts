/*
 * Lets users write questions, attach explanations and move their own questions between draft and
 * review. Both creating mutations pass through `author`, `wording` and `addQuestion`, which stores
 * a question under review (0), or as a draft (-3) when its author has no energy. Withdrawing turns
 * 0 or 1 into -3, publishing turns -3 back into 0, and deleting works only below 0. The checks for
 * repeats look only at questions from 0 up, so a draft blocks nobody, and publishing has to check
 * again.
 */
import { type Caller, signedIn } from '../rules/caller';
import { forbidden, gone, refuse } from '../rules/errors';
import { savePicture, savePictures } from '../rules/pictures';
import { energyOf, levelOf, pay } from '../rules/points';
import { isUnlocked } from '../rules/standing';
import type { QuestionOptionInput, Resolvers } from '../schema.gen';
import { type Category, db, type Question, type User } from '../state';

/**
 * Its length is also the limit on options: filled ones after the eighth are dropped without a
 * message.
 */
const LETTERS = 'ABCDEFGH';
/**
 * Matched against the name of a category in the database. If the two differ, `CreateVideoQuestion`
 * finds no category and refuses each request.
 */
const VIDEO_CATEGORY = '视频答题';

function author(caller: Caller): User {
  const user = signedIn(caller);
  if (levelOf(user).level < 2) throw refuse('达到2级才能出题哦，快去答题升级吧~');
  return user;
}

/** The text of a question, its options in a row from A, and which of them are right. */
function wording(
  description: string | null | undefined,
  selections: readonly QuestionOptionInput[] | null | undefined,
  answers: readonly string[],
) {
  const text = description?.trim() ?? '';
  if ([...text].length < 8) throw refuse('请填写题干,不少于8个字');
  const filled = (selections ?? []).filter((option) => option.Text.trim()).slice(0, LETTERS.length);
  if (filled.length < 2) throw refuse('请填写答案选项');
  // Options are matched by the `Value` they were sent with but lettered by their place once blanks
  // are gone. With A, B, blank C and D sent and D, B as answers, `filled` holds A, B, D and the
  // result is B, C. Going through LETTERS keeps the answer ascending however the answers were
  // ordered, which `checkNew` needs for its comparison.
  const answer = [...LETTERS].filter((_, index) => filled[index] && answers.includes(filled[index].Value));
  if (!answer.length) throw refuse('请设置正确答案');
  return { description: text, options: filled.map((option) => option.Text.trim()), answer: answer.join('') };
}

function addQuestion(
  user: User,
  category: Category,
  content: Pick<Question, 'description' | 'options' | 'answer' | 'image' | 'video' | 'explanation'>,
) {
  // Lack of energy doesn't lose the text: the question is kept as a draft with a remark, and the
  // author can publish it later.
  const hasEnergy = energyOf(user) > 0;
  return db.questions.add({
    ...content,
    user,
    category,
    status: hasEnergy ? 0 : -3,
    remark: hasEnergy ? null : '精力点不足，已存为草稿',
    gold: 10,
    ticket: 1,
    correct_count: 0,
    wrong_count: 0,
    accepted_count: 0,
    declined_count: 0,
    wasAccepted: false,
    tip: null,
    createdAt: Date.now(),
  });
}

/**
 * An id that is missing, 0 or unknown gives `null` and no error, so a caller that needs the video
 * must check for itself, as `CreateVideoQuestion` does.
 */
const video = (id: number | null | undefined) => (id ? (db.videos.get(id) ?? null) : null);

/** A video of the feed has one question. */
function checkFree(film: Question['video']) {
  if (db.questions.list((one) => one.video === film && one.status >= 0).length)
    throw refuse('该视频已经有题目了');
}

/** Who sends a question again because he heard no answer has it already. */
function checkNew(
  user: User,
  { description, options, answer }: Pick<Question, 'description' | 'options' | 'answer'>,
) {
  // Compares the cleaned wording, so extra blanks around the text or blank options don't make a
  // question new. Another order of the options does.
  const text = JSON.stringify([description, options, answer]);
  const isSame = (one: Question) =>
    one.user === user &&
    one.status >= 0 &&
    JSON.stringify([one.description, one.options, one.answer]) === text;
  if (db.questions.list(isSame).length) throw refuse('您已经出过这道题了，请到“我的发布”中查看');
}

/**
 * The question for `id` if it belongs to the caller. A missing question is reported as gone before
 * ownership is looked at. Once the owner is known to be a signed-in user, `user` can't be null,
 * which is what the cast tells the compiler.
 */
function own(caller: Caller, id: number): Question & { user: User } {
  const user = signedIn(caller);
  const question = db.questions.get(id);
  if (!question) throw gone();
  if (question.user !== user) throw forbidden();
  return question as Question & { user: User };
}

/** Its next review begins from nothing. */
function forgetVotes(question: Question) {
  // The votes go together with the two counters. Resetting only the counters would leave votes
  // from the previous round on record.
  for (const vote of db.votes.list((one) => one.question === question)) db.votes.delete(vote.id);
  question.accepted_count = 0;
  question.declined_count = 0;
}

export const authoring: Resolvers = {
  Mutation: {
    createExplanation(_, { content, video_id, images }, caller) {
      signedIn(caller);
      return db.explanations.add({
        content: content?.trim() || null,
        images: savePictures(images),
        video: video(video_id),
      });
    },
    createQuestion(_, { input }, caller) {
      const user = author(caller);
      const text = wording(input.description, input.selections, input.answers ?? []);
      const category = db.categories.get(input.category_id ?? 0);
      if (!category?.takesQuestions) throw refuse('请选择题库');
      if (!isUnlocked(user, category))
        throw refuse(`答对${category.min_answer_correct}题即可解锁该题库投稿权限`);
      checkNew(user, text);
      const explanation = db.explanations.get(input.explanation_id ?? 0) ?? null;
      // An explanation is stored by `createExplanation` beforehand and may hold nothing at all.
      // Such a one is treated like an unknown id, and the question gets none.
      const isEmpty = !explanation?.content && !explanation?.images.length && !explanation?.video;
      return addQuestion(user, category, {
        ...text,
        image: input.image ? savePicture(input.image) : null,
        video: video(input.video_id),
        explanation: isEmpty ? null : explanation,
      });
    },
    CreateVideoQuestion(_, { input }, caller) {
      const user = author(caller);
      // Here the answers come as one string, not a list, and are split into letters: "AC" is
      // refused as two. A missing one becomes an empty list, which `wording` refuses.
      const answers = [...(input.answers ?? '')];
      if (answers.length > 1) throw refuse('只能选择一个答案');
      const text = wording(input.description, input.selections, answers);
      const film = video(input.video_id);
      const category = db.categories.list(({ name }) => name === VIDEO_CATEGORY)[0];
      if (!film || !category) throw gone();
      checkFree(film);
      return addQuestion(user, category, { ...text, image: null, video: film, explanation: null });
    },
    publishQuestion(_, { id }, caller) {
      const question = own(caller, id);
      if (question.status !== -3) throw refuse('该题目不能发布');
      if (energyOf(question.user) === 0) throw refuse('精力点不足，明天再来发布吧');
      // The question itself is still at -3 here, so neither check can find it as its own rival.
      // Video questions are held to one per video and not compared by text.
      if (question.category.name === VIDEO_CATEGORY) checkFree(question.video);
      else checkNew(question.user, question);
      forgetVotes(question);
      question.status = 0;
      question.remark = null;
      return true;
    },
    removeQuestion(_, { id }, caller) {
      const question = own(caller, id);
      if (question.status < 0) throw refuse('该题目不能撤回');
      // Only an accepted question costs its author 10 contribution points. This must run before
      // the status is overwritten, or the condition would never hold.
      if (question.status === 1) pay(question.user, { contribute: -10 }, '题目撤回');
      question.status = -3;
      question.remark = '作者已撤回';
      return true;
    },
    deleteQuestion(_, { id }, caller) {
      const question = own(caller, id);
      // Covers rejected and taken-down questions as well as drafts. One that is under review or
      // accepted has to go through `removeQuestion` first, so its points can't be kept by deleting
      // it directly.
      if (question.status >= 0) throw refuse('请先撤回题目再删除');
      return db.questions.delete(question.id);
    },
  },
};
