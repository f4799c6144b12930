/*
 * Tests withdrawals from request to payment by sending GraphQL to one server shared by the tests.
 * somebody creates a fresh user with a token, withdrawal builds the mutation text, and at sets the
 * clock, since opening times and the daily limit depend on it. The tests then compare messages,
 * points and records. The last test calls untilOpening directly, without the server.
 */
import assert from 'node:assert/strict';
import { after, afterEach, before, mock, test } from 'node:test';
import { newUser, open } from '../rules/accounts';
import { pay } from '../rules/points';
import { HOUR, MINUTE, SECOND, startOfDay } from '../rules/time';
import { untilOpening } from '../rules/withdrawOffers';
import { db, type User } from '../state';
import { startForTests } from '../testing';

let server: Awaited<ReturnType<typeof startForTests>>;
before(async () => {
  server = await startForTests();
});
after(() => server.stop());
// enable throws while the timers are already mocked, so the clock must be reset before at is
// called again, here or within a test.
afterEach(() => mock.timers.reset());

/** Somebody with 100 yuan in points who has withdrawn before. */
function somebody(given: Partial<User> = {}) {
  // given comes last, so a case can override any of the defaults, for instance with no points or
  // no linked account.
  const user = newUser({ gold: 60_000, linked: { alipay: 'a@example.com' }, phone: '13900000000', ...given });
  const caller = { user: null, token: null, device: null, origin: '' };
  open(user, caller);
  // Paid and dated at the epoch, so it does not use up today's withdrawal, yet keeps the next one
  // from counting as the first, which would reward an inviter.
  const earlier = { kind: 'daily', status: 1, remark: null, at: 0, settlesAt: 0 } as const;
  db.withdrawals.add({ user, amount: 0.3, platform: 'alipay', account: 'a@example.com', ...earlier });
  return { user, token: caller.token ?? '' };
}
/**
 * platform and type go in without quotes because GraphQL enum values are bare names.
 */
const withdrawal = (amount: number, platform = 'alipay', type = 'FIXED_AMOUNT') =>
  `mutation { createNewWithdraw(amount: ${amount}, platform: ${platform}, type: ${type}) { id amount } }`;
/**
 * Only Date is mocked; setTimeout keeps running in real time.
 */
const at = (hour: number, minute = 0) =>
  mock.timers.enable({ apis: ['Date'], now: startOfDay() + hour * HOUR + minute * MINUTE });

const kelvoUser = { id: 1, name: 'K', account: 'k' };
/**
 * Some cases break two rules to pin the order: without Alipay and without points, the missing
 * account is reported, and a closed amount is refused before the lack of points. 179 points are
 * one short of the 180 that 0.3 yuan costs.
 */
const cases: [what: string, User | Partial<User>, Parameters<typeof withdrawal>, string, number?][] = [
  ['no such amount', {}, [7], '提现金额不正确'],
  ['another amount at JD Finance', {}, [3, 'jdjr'], '提现金额不正确'],
  ['an activity not there', {}, [0.5], '提现金额不正确'],
  ['another platform', {}, [0.8, 'wechat'], '该提现仅支持使用支付宝提现，请修改提现方式'],
  ['no Alipay', { linked: {}, gold: 0 }, [0.3], '您还没有绑定提现账号哦，快去绑定吧', 10101],
  ['no WeChat', {}, [0.3, 'wechat'], '您还没有绑定提现账号哦，快去绑定吧', 10102],
  ['no QQ', {}, [0.3, 'qq'], '您还没有绑定QQ哦，快去绑定吧'],
  ['no Kelvo', {}, [2, 'kelvo'], '请先在Kelvo内使用一键登录'],
  ['no number', { phone: null }, [0.3, 'jdjr'], '您还没有绑定手机号哦，快去绑定吧'],
  ['closed', { gold: 0 }, [3], '还没到提现时间哦'],
  ['too few points', { gold: 179 }, [0.3], '智慧点不足提现0.3元，快去赚钱智慧点吧'],
  ['no contribution', { kelvoUser }, [2, 'kelvo'], '今日贡献值不足,还差60贡献值即可提现'],
  ['no invitee', {}, [1], '成功邀请1位好友后才能提现哦'],
];
test('refusals come in their order and take nothing', async () => {
  at(9);
  for (const [what, given, request, message, code] of cases) {
    const { user, token } = somebody(given);
    const { errors } = await server.ask(withdrawal(...request), {}, token);
    // A case without a code requires that the error carries none.
    assert.deepEqual([errors?.[0].message, errors?.[0].extensions?.code], [message, code], what);
    assert.equal(user.gold, given.gold ?? 60_000, what);
  }
  const { token } = somebody();
  mock.timers.reset();
  // At 9:00 the amount of 5 would be refused as closed; at 10:05 it is open and the check of the
  // level is reached.
  at(10, 5);
  assert.equal(await server.refusal(withdrawal(5), token), '用户等级需达到5级');
  assert.equal(await server.refusal(withdrawal(0.3)), '请先登录');
});

test('one daily withdrawal a day is taken from the points at once, and paid once', async () => {
  at(12, 20);
  const { user, token } = somebody();
  const { user: other, token: otherToken } = somebody();
  pay(user, { contribute: 30 }, 'test');
  // Both requests are sent before either is answered, so a gap between checking and taking points
  // would let both through.
  const answers = await Promise.all([1, 2].map(() => server.ask(withdrawal(0.3), {}, token)));
  // Either request may win, so the messages are sorted; sort puts undefined, the success, last.
  assert.deepEqual(answers.map(({ errors }) => errors?.[0].message).sort(), [
    '每天只能进行一次提现，明天再来吧',
    undefined,
  ]);
  assert.equal(user.gold, 60_000 - 180);
  const id = answers.find(({ errors }) => !errors)?.data.createNewWithdraw.id;
  const read = async (reader: string) =>
    (await server.get(
      `{ withdraw(id: ${id}) { status to_account } me { wallet { total_withdraw_amount } } }`,
      reader,
    )) as {
      withdraw: { status: number } | null;
    };
  // The total of 0.3 is the earlier withdrawal alone, as the new one is still pending.
  assert.deepEqual(await read(token), {
    withdraw: { status: 0, to_account: 'a@e****.com' },
    me: { wallet: { total_withdraw_amount: 0.3 } },
  });
  // The real settlement timer has not fired by now, so the withdrawal has to be settled by the
  // time the read is answered.
  mock.timers.tick(31 * SECOND);
  assert.equal((await read(token)).withdraw?.status, 1);
  assert.equal((await read(otherToken)).withdraw, null);
  assert.equal(user.gold, 60_000 - 180);
  assert.equal(other.gold, 60_000);
});

test('a random amount never costs more points than there are', async () => {
  const { user, token } = somebody({ gold: 200 });
  pay(user, { contribute: 30 }, 'test');
  const { createNewWithdraw } = await server.get(withdrawal(0.3, 'alipay', 'RANDOM_AMOUNT'), token);
  // 200 points cover 33.3 fen, rounded down to 33, and 0.33 yuan costs 198 points.
  assert.ok(createNewWithdraw.amount >= 0.3 && createNewWithdraw.amount <= 0.33);
  assert.equal(user.gold, 200 - Math.round(createNewWithdraw.amount * 600));
});

test('a prize is withdrawn once, on any day', async () => {
  const { user, token } = somebody();
  // The entry is from a day long past and no clock is set, so neither its age nor the hour may
  // block the prize.
  db.drawEntries.add({ user, day: 1, amount: 10 });
  const offered = async () =>
    (await server.get('{ me { inviteWithdrawInfo { amount } } }', token)).me.inviteWithdrawInfo.map(
      ({ amount }: { amount: number }) => amount,
    );
  assert.deepEqual(await offered(), [1, 20, 10]);
  assert.equal(await server.refusal(withdrawal(10), token), null);
  assert.deepEqual(await offered(), [1, 20]);
});

test('the great amounts open in the first ten minutes of the hours from 10 to 17', () => {
  // Hour, minute and the minutes left to wait. 10:09 is still open, 10:10 waits 50 minutes for
  // 11:00, and 17:10 waits until 10:00 the next day.
  const opening = [
    [9, 59, 1],
    [10, 0, 0],
    [10, 9, 0],
    [10, 10, 50],
    [17, 5, 0],
    [17, 10, 16 * 60 + 50],
    [23, 0, 11 * 60],
  ];
  for (const [hour, minute, minutes] of opening) {
    at(hour, minute);
    assert.equal(untilOpening(), minutes * MINUTE, `${hour}:${minute}`);
    mock.timers.reset();
  }
});
