/*
 * Runs the review of questions by vote and admits new reviewers. A question is open while its
 * status is 0: audit stores the vote, raises one of the question's two counters and calls settle,
 * which at ten votes fixes the status and pays those concerned. Questions with a tip serve as
 * checks, mixed into batches and exams; a vote on a settled one is stored but leaves the question
 * as it was. Both exam resolvers pass through checkApplicant first.
 */
import { signedIn } from '../rules/caller';
import { gone, refuse } from '../rules/errors';
import { tellOfReview } from '../rules/news';
import { energyOf, levelOf, pay, spendEnergy } from '../rules/points';
import { shuffle } from '../rules/random';
import { answered, isReviewer, mayApply } from '../rules/standing';
import type { Resolvers } from '../schema.gen';
import { type Category, db, type Question, type User } from '../state';

const VOTES_TO_SETTLE = 10;
const GOLD_FOR_AUTHOR = 50;
const BATCH = 10;
/** Of an exam for reviewers: so many questions to answer, and as many to vote on. */
const EXAM_PART = 10;

const votesOn = (question: Question) => db.votes.list((vote) => vote.question === question);
const hasVoted = (user: User, question: Question) => votesOn(question).some((vote) => vote.user === user);

/** Its status is settled: it shows whether one votes with care. */
const isCheck = ({ tip }: Question) => tip !== null;

/** Questions under review that this user may still vote on, in random order. */
export const openFor = (user: User, category: Category) =>
  shuffle(
    db.questions.list(
      (question) =>
        question.category === category &&
        question.status === 0 &&
        question.user !== user &&
        !hasVoted(user, question),
    ),
  );

const checksOf = (category: Category) =>
  shuffle(db.questions.list((question) => question.category === category && isCheck(question)));

function find(id: number): Category {
  const category = db.categories.get(id);
  if (!category) throw gone();
  return category;
}

function checkApplicant(user: User, category: Category) {
  // The level comes first, so a user who lacks both level and answers is told about the level.
  if (levelOf(user).level < 2) throw refuse('请先升级到2级再申请哦~');
  if (mayApply(user, category)) return;
  const needed = category.min_answer_correct;
  // With 20 needed and 15 right answers so far, the message names 5 more.
  const missing = needed - answered(user, category, true);
  throw refuse(`还没有在当前分区答对${needed}题,再答对${missing}题既可申请了哦`);
}

/** What most of those who were against it say. */
function mainReason(question: Question) {
  // Votes in favour and votes without a reason drop out here.
  const reasons = votesOn(question).flatMap(({ accepts, reason }) => (accepts || !reason ? [] : [reason]));
  const count = (reason: string) => reasons.filter((other) => other === reason).length;
  // The reasons a, b, b have the counts 1, 2, 2 and sort to b, b, a, so b is chosen. Among equal
  // counts the earlier vote's reason wins, as the sort is stable. If nobody gave a reason, the
  // standard text stands in.
  return reasons.sort((a, b) => count(b) - count(a))[0] ?? '投票未通过';
}

/** Ends a review once enough people have voted. */
function settle(question: Question) {
  const votes = votesOn(question);
  // The test of the status makes sure that a question is settled, and paid for, only once per
  // review.
  if (question.status !== 0 || votes.length < VOTES_TO_SETTLE) return;
  // A tie of 5 to 5 declines the question, since acceptance needs strictly more votes.
  const accepted = question.accepted_count > question.declined_count;
  question.status = accepted ? 1 : -2;
  question.remark = accepted ? null : mainReason(question);
  // Voters are paid for agreeing with the result, whichever way it went.
  for (const vote of votes) if (vote.accepts === accepted) pay(vote.user, { contribute: 1 }, '审题奖励');
  // A question without an author still pays its voters; there is just nobody to pay or tell beyond
  // them.
  if (!question.user) return;
  // One that was withdrawn and accepted again earns its contribution back, no more.
  const gold = question.wasAccepted ? 0 : GOLD_FOR_AUTHOR;
  if (accepted) {
    // With 50 gold the experience is 5; with 0 gold the && yields 0, so only the contribution is
    // paid.
    pay(question.user, { gold, contribute: 10, exp: gold && 5 }, '出题奖励');
    // Set only after gold has been worked out from it, or a first acceptance would pay no gold.
    question.wasAccepted = true;
  }
  tellOfReview(question, gold);
}

export const reviews: Resolvers = {
  Query: {
    auditQuestions(_, { category_id, limit }, caller) {
      const user = signedIn(caller);
      const category = find(category_id);
      if (!isReviewer(user, category)) throw refuse('你还不是审题官哦');
      const open = openFor(user, category);
      const checks = checksOf(category).filter((question) => !hasVoted(user, question));
      const batch: Question[] = [];
      // Open questions drive the loop. Once they run out the batch ends, even if it is short and
      // checks remain.
      while (open.length && batch.length < Math.min(limit ?? BATCH, 100)) {
        // Places 5, 10, 15 and so on go to checks. When none is left, an open question takes the
        // place.
        const next = (batch.length + 1) % 5 === 0 && checks.length ? checks.pop() : open.pop();
        if (next) batch.push(next);
      }
      return batch;
    },
    auditTestQuestion(_, { category_id }, caller) {
      const user = signedIn(caller);
      const category = find(category_id);
      checkApplicant(user, category);
      // Checks are kept out of this part, so that no question can appear in both halves of the
      // exam.
      const asked = shuffle(
        db.questions.list(
          (question) => question.category === category && question.status === 1 && !isCheck(question),
        ),
      ).slice(0, EXAM_PART);
      const checks = checksOf(category).slice(0, EXAM_PART);
      return {
        officialQuestionsCount: asked.length,
        categoryQuestionsCount: checks.length,
        questions: [...asked, ...checks],
      };
    },
  },
  Mutation: {
    audit(_, { question_id, status, reason }, caller) {
      const user = signedIn(caller);
      const question = db.questions.get(question_id);
      if (!question || (question.status !== 0 && !isCheck(question))) throw gone();
      if (question.user === user) throw refuse('不能审核自己的题目');
      if (hasVoted(user, question)) throw refuse('您已经审核过这道题了');
      // Only a plain true is a vote in favour; a missing status counts against.
      const accepts = status === true;
      const vote = db.votes.add({ user, question, accepts, reason: reason?.trim() || null, at: Date.now() });
      // Counted even without energy. Claims of the review rewards use this counter up, one vote
      // each.
      user.unrewardedVotes++;
      if (energyOf(user) > 0) {
        spendEnergy(user, 1);
        pay(user, { gold: 2, exp: 1 }, '审题奖励');
      }
      // For a settled check the vote is only stored; its counters and status stay untouched.
      if (question.status === 0) {
        if (accepts) question.accepted_count++;
        else question.declined_count++;
        // settle reads both the stored votes and the counters, so this vote must be in both before
        // the call.
        settle(question);
      }
      return vote;
    },
    auditTestPass(_, { category_id }, caller) {
      const user = signedIn(caller);
      checkApplicant(user, find(category_id));
      user.is_auditer = true;
      return true;
    },
  },
  QuestionRecord: {
    audits: votesOn,
    audit_tip: ({ tip }) => tip,
  },
  AuditRecord: {
    status: ({ accepts }) => accepts,
  },
};
