/*
 * Tests points, energy, sign-ins and the nightly draw through the server's own queries and
 * mutations. All tests share one server and its state, so each creates its own devices and
 * compares differences where other data could count too. Tests that depend on the time of day
 * replace the clock with a mocked one and move it forward by hand, and the clock is reset after
 * each test.
 */
import assert from 'node:assert/strict';
import { after, afterEach, before, mock, test } from 'node:test';
import { db } from '../state';
import { startForTests } from '../testing';
import { DAY, HOUR, MINUTE, startOfDay } from './time';

let server: Awaited<ReturnType<typeof startForTests>>;
before(async () => {
  server = await startForTests();
});
after(() => server.stop());
// A clock left standing would carry over into the next test.
afterEach(() => mock.timers.reset());

const pointsOf = async (token: string) =>
  (await server.get('{ me { gold ticket exp today_contributes } }', token)).me;
const answer = (id: number, letters: string) =>
  `mutation { answerQuestion(id: ${id}, answer: "${letters}", time: 3) }`;
const firstQuestion = () => db.questions.list(({ answer }) => answer === 'A')[0];

test('an answer costs energy and pays while there is some', async () => {
  const token = await server.newDevice('answers');
  const { id, gold } = firstQuestion();
  const counts = async () => (await server.get(`{ question(id: ${id}) { count correct_count } }`)).question;
  // The question may already have answers, so the counts are compared with these later.
  const before = await counts();
  await server.get(answer(id, 'A'), token);
  // A new device starts with 180 points and 180 energy. The right answer costs 1 energy and brings
  // the question's gold and 1 exp.
  assert.deepEqual(await pointsOf(token), { gold: 180 + gold, ticket: 179, exp: 1, today_contributes: 0 });
  await server.get(answer(id, 'B'), token);
  // A wrong answer costs energy as well but pays nothing.
  assert.deepEqual(await pointsOf(token), { gold: 180 + gold, ticket: 178, exp: 1, today_contributes: 0 });

  // The state is reached through the token, to empty the energy without giving 178 more answers.
  const { user } =
    [...db.tokens].map(([key, user]) => ({ key, user })).find(({ key }) => key === token) ?? {};
  assert.ok(user);
  user.energy = 0;
  await server.get(answer(id, 'A'), token);
  // Right, but without energy: neither gold nor exp changes, and energy does not fall below 0.
  assert.deepEqual(await pointsOf(token), { gold: 180 + gold, ticket: 0, exp: 1, today_contributes: 0 });
  const after = await counts();
  // The answers were A, B and A, so three count and two are right, the unpaid one included.
  assert.deepEqual([after.count - before.count, after.correct_count - before.correct_count], [3, 2]);
  assert.equal(await server.refusal(answer(id, ' '), token), '请选择答案');
});

test('each claim pays once', async () => {
  mock.timers.enable({ apis: ['Date'], now: startOfDay() + 10 * HOUR });
  const token = await server.newDevice('claims');
  const signIn = 'mutation { createSignIn { gold_reward } }';
  const double = 'mutation { reward(reason: DOUBLE_SIGNIN_REWARD) { gold } }';
  // There is nothing to double before the day's sign-in.
  assert.equal(await server.refusal(double, token), '请先签到');
  await server.get(answer(firstQuestion().id, 'B'), token);
  // Order matters: the sign-in must come before the claim that doubles it. The refusal is what the
  // second of two equal claims gets.
  const claims: [claim: string, gold: number, refusal: string][] = [
    ['mutation { timeReward(reward_type: HOUR_REWARD) { gold_reward } }', 30, '还没到整点哦'],
    [signIn, 10, '今天已经签到过了哦'],
    [double, 10, '今天的签到奖励已经翻倍了'],
    ['mutation { taskReward(id: 4) { id } }', 10, '任务还没有完成哦'],
    ['mutation { taskReward(id: 5, high: true) { id } }', 20, '还没到时间哦，请稍后再来'],
  ];
  for (const [claim, gold, refusal] of claims) {
    const { gold: before } = await pointsOf(token);
    // Sent at once, as an impatient finger would.
    const results = await Promise.all([server.refusal(claim, token), server.refusal(claim, token)]);
    // Either request may come first, so both sides are sorted; null stands for the one that
    // succeeded.
    assert.deepEqual(results.sort(), [null, refusal].sort(), claim);
    assert.equal((await pointsOf(token)).gold - before, gold, claim);
  }
  // The next full hour opens the hourly reward again.
  mock.timers.tick(HOUR);
  assert.equal(await server.refusal(claims[0][0], token), null);
});

test('a sign-in week runs to its seventh day and ends with a missed one', async () => {
  mock.timers.enable({ apis: ['Date'], now: startOfDay() + 10 * HOUR });
  const token = await server.newDevice('week');
  const signIn = async () =>
    (await server.get('mutation { createSignIn { gold_reward } }', token)).createSignIn;
  const days = async () =>
    (await server.get('{ signIns { keep_signin_days today_signed signs { signed } } }', token)).signIns;
  const paid: number[] = [];
  // Eight days show the week starting over: day 7 gives (6 % 7) + 1 = 7, day 8 gives (7 % 7) + 1 =
  // 1.
  for (let day = 1; day <= 8; day++) {
    paid.push((await signIn()).gold_reward);
    const { keep_signin_days, signs } = await days();
    assert.equal(keep_signin_days, ((day - 1) % 7) + 1);
    assert.equal(signs.length, 7);
    mock.timers.tick(DAY);
  }
  assert.deepEqual(paid, [10, 20, 30, 40, 50, 60, 100, 10]);
  // The clock now stands on the ninth day, not yet signed. The eighth day's sign-in still counts,
  // as the ninth can be signed until it ends.
  assert.equal((await days()).keep_signin_days, 1);
  mock.timers.tick(DAY);
  // The ninth day has passed without a sign-in, so the row is broken.
  assert.equal((await days()).keep_signin_days, 0);
});

test('energy is full again at midnight, and no reward lifts it above the cap', async () => {
  // Ten minutes before midnight, so that a short tick crosses into the next day.
  mock.timers.enable({ apis: ['Date'], now: startOfDay() + 23 * HOUR + 50 * MINUTE });
  const token = await server.newDevice('energy');
  for (let times = 0; times < 3; times++) await server.get(answer(firstQuestion().id, 'B'), token);
  assert.equal((await pointsOf(token)).ticket, 177);
  await server.get('mutation { reward(reason: WATCH_REWARD_VIDEO) { ticket } }', token);
  // The reward fills up the three missing points and stops at 180.
  assert.equal((await pointsOf(token)).ticket, 180);
  // Brings energy below the cap again; otherwise the check after midnight would prove nothing.
  await server.get(answer(firstQuestion().id, 'B'), token);
  mock.timers.tick(10 * MINUTE);
  assert.equal((await pointsOf(token)).ticket, 180);
});

test('the nightly draw pays half of its entrants', async () => {
  mock.timers.enable({ apis: ['Date'], now: startOfDay() + 20 * HOUR });
  const tokens = await Promise.all(['a', 'b', 'c'].map(server.newDevice));
  for (const token of tokens) await server.get('mutation { joinLuckyDraw { id } }', token);
  // Taken before the draw, while the amounts are still null. The draw fills in these same objects,
  // which the last check reads.
  const entries = db.drawEntries.list(({ amount }) => amount === null);
  // From 20:00 to midnight, when the draw takes place.
  mock.timers.tick(4 * HOUR);
  const [token] = tokens;
  const { me } = await server.get('{ me { id gold } }', token);
  const { luckyUser } = await server.get(`{ luckyUser(user_id: ${me.id}) { status amount } }`, token);
  // Holds for a winner and a loser alike: without a prize the amount adds nothing to the 180.
  assert.equal(me.gold, 180 + luckyUser.amount * 600);
  // Half is rounded up, so three entries would have two winners.
  assert.equal(entries.filter(({ amount }) => amount).length, Math.ceil(entries.length / 2));
});
