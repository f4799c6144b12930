/*
 * Runs the binding and payout mutations against one test server that both tests share, each with
 * users of its own. Refusals are compared by their text, and null means that the mutation went
 * through.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { startForTests } from '../testing';

let server: Awaited<ReturnType<typeof startForTests>>;
before(async () => {
  server = await startForTests();
});
after(() => server.stop());

const bindAlipay = (code: string) => `mutation { oAuthBind(code: "${code}", oauth_type: "ALIPAY") { id } }`;
const wallet = async (token: string) =>
  (
    await server.get(
      '{ me { wallet { real_name pay_info_change_count bind_platforms { alipay qq } } } }',
      token,
    )
  ).me.wallet;

test('an outside account serves one user, and Alipay changes three times', async () => {
  const first = await server.newDevice('first');
  const second = await server.newDevice('second');
  assert.equal(await server.refusal(bindAlipay('ali0'), first), null);
  assert.equal(await server.refusal(bindAlipay('ali0'), second), '该账号已绑定其他用户');
  assert.equal((await wallet(second)).bind_platforms.alipay, null);
  assert.equal(await server.refusal(bindAlipay('')), '请先登录');

  // Functions, so that nothing is sent before the loop calls them in turn. ali0 is bound already
  // and costs nothing, ali1 to ali3 use up the three changes, and ali4 is refused.
  const changes = ['ali0', 'ali1', 'ali2', 'ali3', 'ali4'].map(
    (code) => () => server.refusal(bindAlipay(code), first),
  );
  const refusals = [];
  for (const change of changes) refusals.push(await change());
  assert.deepEqual(refusals, [null, null, null, null, '支付宝信息更改次数已达上限']);
  // With no change left the wallet shows -1, not 0.
  assert.equal((await wallet(first)).pay_info_change_count, -1);
});

test('the payout account needs a code for the own number; a refusal changes nothing', async () => {
  const token = await server.signIn('13800000003');
  const save = (account: string, code: string) =>
    server.refusal(
      `mutation { setUserPaymentInfo(pay_account: "${account}", real_name: "王新", code: "${code}") { id } }`,
      token,
    );
  await server.get(
    'mutation { sendVerificationCode(account: "13800000003", action: USER_INFO_CHANGE) { id } }',
    token,
  );
  const [{ code }] = (await (await fetch(`${server.url}/dev/codes`)).json()) as { code: string }[];
  // The wrong code has to differ from the real one even if that happens to be 000000.
  assert.equal(await save('new@example.com', code === '000000' ? '000001' : '000000'), '验证码错误');
  // A bad account with the right code must not use the code up, as the save further down sends it
  // again.
  assert.equal(await save('nonsense', code), '支付宝格式错误');
  assert.deepEqual(await wallet(token), {
    real_name: null,
    pay_info_change_count: 3,
    bind_platforms: { alipay: null, qq: null },
  });
  assert.equal(await save('new@example.com', code), null);
  assert.equal((await wallet(token)).real_name, '王新');
  // The first binding cost no change, so what fails here is the code, which works once.
  assert.notEqual(await save('other@example.com', code), null);
});
