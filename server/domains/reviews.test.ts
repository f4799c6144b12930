/*
 * Checks voting, settling and the admission of reviewers by sending queries to one server started
 * for all tests. The second test also reads db directly and expects to see what the server
 * changed, so both must share one process and state. That state carries over from test to test,
 * which is why the second one resets it first.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { db } from '../state';
import { startForTests } from '../testing';

let server: Awaited<ReturnType<typeof startForTests>>;
before(async () => {
  server = await startForTests();
});
after(() => server.stop());

/**
 * The reason goes into the query text as it is, so it must hold no double quotes.
 */
const vote = (id: number, status: boolean, reason = '') =>
  `mutation { audit(question_id: ${id}, status: ${status}, reason: "${reason}") { status } }`;
const batch = '{ auditQuestions(category_id: 2) { id status audit_tip { title } } }';
type Asked = { id: number; status: number; audit_tip: object | null };

test('a reviewer gets open questions with checks among them, until only checks are left', async () => {
  const token = await server.signIn('13800000001');
  const { gold } = (await server.get('{ me { gold } }', token)).me;
  let votes = 0;
  const seen = new Set<number>();
  // Ends although checks may be left, because auditQuestions adds them only while there are open
  // questions.
  for (;;) {
    const { auditQuestions } = await server.get(batch, token);
    if (!auditQuestions.length) break;
    for (const { id, status, audit_tip } of auditQuestions as Asked[]) {
      // An open question has status 0 and no tip, a check has a settled status and a tip; a mix of
      // the two fails here.
      assert.equal(status !== 0, audit_tip !== null);
      assert.ok(!seen.has(id));
      seen.add(id);
      await server.get(vote(id, true), token);
      votes++;
    }
  }
  // With 12 open questions, the first batch holds 8 of them and checks in places 5 and 10, the
  // second the other 4, which makes 14 votes.
  assert.ok(votes >= 12 + 2);
  // Holds only while the user has energy for every vote, as a vote without energy pays nothing.
  assert.equal((await server.get('{ me { gold } }', token)).me.gold, gold + 2 * votes);
  assert.equal(await server.refusal(vote([...seen][0], true), token), '您已经审核过这道题了');
});

test('the tenth vote settles a question, and pays its author and the winning side once', async () => {
  await fetch(`${server.url}/dev/reset`, { method: 'POST' });
  // Nine votes are in, so the next one reaches the ten that settle a question.
  const question = db.questions.list((one) => one.accepted_count + one.declined_count === 9)[0];
  const { user: author } = question;
  assert.ok(author);
  // The tenth vote joins the leading side, so 5 to 4 becomes 6 to 4 and 4 to 5 becomes 4 to 6. A
  // tie cannot arise.
  const [before, wins] = [author.gold, question.accepted_count >= 5];
  const token = await server.signIn('13800000003');
  await server.get(vote(question.id, wins, '答案错误'), token);
  assert.equal(question.status, wins ? 1 : -2);
  assert.equal(author.gold - before, wins ? 50 : 0);
  const { me } = await server.get('{ me { today_contributes } }', token);
  assert.equal(me.today_contributes, 1);
  // A settled question counts as gone, and this is tested before the check for an earlier vote.
  assert.equal(await server.refusal(vote(question.id, true), token), '内容不存在或已删除');
});

test('one becomes a reviewer at level 2, with enough right answers', async () => {
  const apply = 'mutation { auditTestPass(category_id: 2) }';
  assert.equal(await server.refusal(apply, await server.signIn('13800000003')), '请先升级到2级再申请哦~');
  const token = await server.signIn('13800000004');
  assert.equal(await server.refusal(batch, token), '你还不是审题官哦');
  const { auditTestQuestion: exam } = await server.get(
    '{ auditTestQuestion(category_id: 2) { officialQuestionsCount categoryQuestionsCount questions { audit_tip { title } } } }',
    token,
  );
  assert.deepEqual([exam.officialQuestionsCount, exam.categoryQuestionsCount], [10, 10]);
  // The questions to answer come first, so the checks with their tips start at index 10.
  assert.ok(exam.questions.slice(10).every(({ audit_tip }: Asked) => audit_tip));
  await server.get(apply, token);
  assert.ok((await server.get(batch, token)).auditQuestions.length);
});
