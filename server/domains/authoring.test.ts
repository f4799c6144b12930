/*
 * Runs the authoring mutations against a started server and checks the exact refusal texts, the
 * status of a question and what its author is paid. Requests go through `server`, while `db` is
 * read and changed directly to set up cases that would take long to reach by requests. The server
 * starts once for all tests, so questions made by one test are still there in the next, and their
 * order and inputs matter.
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

const create =
  'mutation ($input: CreateQuestion!) { createQuestion(input: $input) { id status answer remark } }';
const option = (Value: string, Text: string) => ({ Value, Text });
/**
 * A valid question to vary. Option C is blank on purpose, so only three options count.
 */
const input = {
  category_id: 1,
  description: '世界上最大的哺乳动物是？',
  selections: [option('A', '大象'), option('B', '蓝鲸'), option('C', ' '), option('D', '河马')],
  answers: ['B'],
};

test('a question is written with care, by those who may', async () => {
  const token = await server.signIn('13800000001');
  // Each case spoils one field of the valid input. 'C' is refused as an answer because it names
  // the blank option, which leaves no right one.
  const cases: [object, string][] = [
    [{ description: '太短了' }, '请填写题干,不少于8个字'],
    [{ selections: [option('A', '大象'), option('B', '')] }, '请填写答案选项'],
    [{ answers: ['C'] }, '请设置正确答案'],
    [{ category_id: 999 }, '请选择题库'],
  ];
  for (const [wrong, message] of cases)
    assert.equal(await server.refusal(create, token, { input: { ...input, ...wrong } }), message);
  const newcomer = await server.signIn('13800000003');
  assert.equal(await server.refusal(create, newcomer, { input }), '达到2级才能出题哦，快去答题升级吧~');
  // An empty option in between doesn't count: what was D is C.
  const { createQuestion } = await server.get(create, token, { input: { ...input, answers: ['D', 'B'] } });
  // Status 0 means it went straight to review and was not kept as a draft. The answers were sent
  // as D, B and come back in ascending order.
  assert.deepEqual([createQuestion.status, createQuestion.answer], [0, 'BC']);

  // Sent again, as its author heard no answer.
  const twice = await server.refusal(create, token, { input: { ...input, answers: ['B', 'D'] } });
  assert.equal(twice, '您已经出过这道题了，请到“我的发布”中查看');
});

test('an author withdraws, publishes and deletes his own questions, each at its time', async () => {
  const token = await server.signIn('13800000001');
  // The first test left the same question under review with the answer 'BC'. This one has 'B', so
  // it doesn't count as a repeat.
  const { id } = (await server.get(create, token, { input })).createQuestion;
  const run = (action: string, as = token) => server.refusal(`mutation { ${action}(id: ${id}) }`, as);
  assert.equal(await run('removeQuestion', await server.signIn('13800000002')), '没有权限');
  assert.equal(await run('deleteQuestion'), '请先撤回题目再删除');
  assert.equal(await run('removeQuestion'), null);
  assert.equal(await run('removeQuestion'), '该题目不能撤回');
  assert.equal(await run('publishQuestion'), null);

  // Accepted, withdrawn and accepted again: paid once.
  const question = db.questions.get(id);
  const gold = question?.user?.gold ?? 0;
  // Ten others whose approval is enough to have the question accepted. The author and disabled
  // users are left out.
  const voters = db.users.list((user) => user !== question?.user && !user.disabled).slice(0, 10);
  for (const round of [1, 2]) {
    for (const voter of voters) {
      const key = `voter ${voter.id}`;
      // A token made up on the spot spares signing in ten users who may have no password.
      db.tokens.set(key, voter);
      await server.get(`mutation { audit(question_id: ${id}, status: true) { id } }`, key);
    }
    // Leads from accepted through withdrawn back to under review. Publishing deletes the old
    // votes, so the same ten vote again in round two.
    if (round === 1) {
      assert.equal(question?.status, 1);
      assert.equal(await run('removeQuestion'), null);
      assert.equal(await run('publishQuestion'), null);
    }
  }
  assert.equal(question?.status, 1);
  // Two acceptances, yet the gold rises by 50 in total and not by 100.
  assert.equal((question?.user?.gold ?? 0) - gold, 50);
  assert.equal(await run('removeQuestion'), null);
  assert.equal(await run('deleteQuestion'), null);
  assert.equal(await run('deleteQuestion'), '内容不存在或已删除');
});

test('an old question that is withdrawn takes nothing from what is needed today', async () => {
  const token = await server.newDevice('author');
  const [question] = db.questions.list(({ status }) => status === 1);
  // Hands an accepted question to a brand-new user, who has contributed nothing yet. The 10 taken
  // at withdrawal therefore show up alone: the total falls to -10, while today's count stays at 0.
  question.user = db.tokens.get(token) ?? null;
  assert.equal(await server.refusal(`mutation { removeQuestion(id: ${question.id}) }`, token), null);
  const { me } = await server.get('{ me { today_contributes total_contributes } }', token);
  assert.deepEqual(me, { today_contributes: 0, total_contributes: -10 });
});

test('a video keeps one question, though an older one is published again', async () => {
  const token = await server.signIn('13800000001');
  // A video that no question uses, whatever its status, so the first `ask` can't be refused.
  const film = db.videos.list((one) => !db.questions.list(({ video }) => video === one).length)[0];
  const ask = async () => {
    const mutation = 'mutation ($input: CreateVideoQuestion!) { CreateVideoQuestion(input: $input) { id } }';
    const { description, selections } = input;
    const variables = { input: { description, selections, answers: 'B', video_id: film.id } };
    return (await server.get(mutation, token, variables)).CreateVideoQuestion.id;
  };
  const first = await ask();
  await server.get(`mutation { removeQuestion(id: ${first}) }`, token);
  // Passes because the withdrawn first question no longer holds the video. From here on the second
  // one does, which is why publishing the first must fail.
  await ask();
  const refusal = await server.refusal(`mutation { publishQuestion(id: ${first}) }`, token);
  assert.equal(refusal, '该视频已经有题目了');
});
