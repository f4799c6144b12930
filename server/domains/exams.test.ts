/*
 * Tests handing in an exam and claiming its reward through the API of one test server. The
 * questions come with their answers, so a test decides how many it gets right. Points last from
 * test to test, so the first one compares with what it read at its start.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { startForTests } from '../testing';

let server: Awaited<ReturnType<typeof startForTests>>;
before(async () => {
  server = await startForTests();
});
after(() => server.stop());

type Asked = { id: number; answer: string; status: number };
const claim = `mutation ($answers: [TestAnswer!]!, $isWatchedAd: Boolean) {
  testAnswerReward(answers: $answers, isWatchedAd: $isWatchedAd) { gold ticket } }`;
const handIn = 'mutation ($answers: [TestAnswer!]!) { testAnswers(answers: $answers) }';

async function exam(token: string, right: number) {
  const { questions } = await server.get('{ questions(category_id: 301) { id answer status } }', token);
  // Goes down only at questions whose status is not 0: with right = 12 the first 12 of those get
  // their answer, the others 'null'.
  let left = right;
  return (questions as Asked[]).map(({ id, answer, status }) => ({
    question_id: id,
    answer: status && left-- > 0 ? answer : 'null',
  }));
}
const standing = async (token: string) =>
  (await server.get('{ me { gold ticket profile { answers_count } } }', token)).me;

test('an exam is handed in and paid once, by what was right; answering it costs no energy', async () => {
  const token = await server.signIn('13800000003');
  const before = await standing(token);
  const answers = await exam(token, 12);
  assert.equal(answers.length, 20);
  await server.get(handIn, token, { answers });
  // Sent twice on purpose: the count below must rise by 12, not 24. It counts the right answers,
  // not all 20.
  await server.get(handIn, token, { answers });
  const { profile, ...points } = await standing(token);
  assert.deepEqual(points, { gold: before.gold, ticket: before.ticket });
  assert.equal(profile.answers_count, before.profile.answers_count + 12);

  // The hand-in paid nothing; the claim does: 12 of 20 right, with the ad watched, give 60.
  const paid = await server.get(claim, token, { answers, isWatchedAd: true });
  assert.equal(paid.testAnswerReward.gold, 60);
  assert.equal(await server.refusal(claim, token, { answers }), '奖励已经领取过了');
  assert.equal((await standing(token)).gold, before.gold + 60);
});

test('a claim stands for a hand-in that got lost', async () => {
  const token = await server.signIn('13800000003');
  const answers = await exam(token, 11);
  // Claimed before these answers are handed in; the late hand-in must not open the reward again.
  assert.equal((await server.get(claim, token, { answers })).testAnswerReward.gold, 5);
  await server.get(handIn, token, { answers });
  assert.equal(await server.refusal(claim, token, { answers }), '奖励已经领取过了');
});

test('a question under review counts in no figure', async () => {
  const token = await server.signIn('13800000001');
  const { questions } = await server.get('{ questions(category_id: 302) { id answer status } }', token);
  // Sorting by status puts the question under review, status 0, in front.
  const [open, ...others] = (questions as Asked[]).sort((a, b) => a.status - b.status);
  assert.deepEqual([open.status, others[0].status], [0, 1]);
  // Places 0 and 3 are wrong, 1 and 2 right. Without the question under review that makes 2 of 3,
  // not 2 of 4.
  const answers = [open, ...others.slice(0, 3)].map(({ id, answer }, index) => ({
    question_id: id,
    answer: index % 3 ? answer : 'null',
  }));
  const unknown = [...answers, { question_id: 999999, answer: 'A' }];
  // One unknown id refuses the whole hand-in, and the claim below still goes through.
  assert.equal(await server.refusal(handIn, token, { answers: unknown }), '题目不存在');
  // Two of three
  assert.equal((await server.get(claim, token, { answers })).testAnswerReward.gold, 30);
});
