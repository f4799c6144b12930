/*
 * Checks sign-in, codes, passwords and disabled accounts by sending GraphQL calls to a server that
 * runs in this same process. That is why a test can stop the server's clock or change a user in db
 * directly. The server and its state last for the whole file, so the tests use different numbers
 * and devices to keep out of each other's way.
 */
import assert from 'node:assert/strict';
import { after, afterEach, before, mock, test } from 'node:test';
import { db } from '../state';
import { startForTests } from '../testing';
import { MINUTE } from './time';

let server: Awaited<ReturnType<typeof startForTests>>;
before(async () => {
  server = await startForTests();
});
after(() => server.stop());
// A clock left standing by one test would otherwise reach the next.
afterEach(() => mock.timers.reset());

/**
 * Reads the code back from the development list, counting on the newest one being first.
 */
async function sendCode(account: string, action = 'USER_LOGIN', token = '') {
  await server.get(
    `mutation { sendVerificationCode(account: "${account}", action: ${action}) { id } }`,
    token,
  );
  const [{ code }] = (await (await fetch(`${server.url}/dev/codes`)).json()) as { code: string }[];
  return code;
}
const signIn = (account: string, code: string, password = 'secret1') =>
  `mutation { signIn(account: "${account}", password: "${password}", code: "${code}") { id token verified_at } }`;
const isSignedIn = async (token: string) => (await server.refusal('{ me { id } }', token)) === null;

test('a code serves its number and purpose once, for ten minutes and five tries', async () => {
  // Only Date is replaced: it stands still until tick, while real timers go on working for the
  // network.
  mock.timers.enable({ apis: ['Date'], now: Date.now() });
  const code = await sendCode('13900000001');
  // Differs from the real code whatever that is.
  const wrong = code === '000000' ? '000001' : '000000';
  const resend = 'mutation { sendVerificationCode(account: "13900000001", action: USER_LOGIN) { id } }';
  assert.equal(await server.refusal(resend), '验证码发送太频繁，请稍后再试');
  // Another number has no code at all, and below, the same number has none for resetting a
  // password; both are told that the code is wrong.
  assert.equal(await server.refusal(signIn('13900000002', code)), '验证码错误');
  const reset = `mutation { resetPassword(account: "13900000001", password: "secret1", code: "${code}") { id } }`;
  assert.equal(await server.refusal(reset), '验证码错误');
  // Costs one of five tries, so the right code still works on the next line.
  assert.equal(await server.refusal(signIn('13900000001', wrong)), '验证码错误');
  assert.equal(await server.refusal(signIn('13900000001', code)), null);
  assert.notEqual(await server.refusal(signIn('13900000001', code)), null);

  // Exactly one minute is enough, since only less than a minute counts as too frequent.
  mock.timers.tick(MINUTE);
  const guessed = await sendCode('13900000001');
  // Five wrong tries use the code up, so even the right one is then refused as expired.
  for (let tries = 0; tries < 5; tries++)
    await server.refusal(signIn('13900000001', guessed === '000000' ? '000001' : '000000'));
  assert.equal(await server.refusal(signIn('13900000001', guessed)), '验证码已过期，请重新获取');

  mock.timers.tick(MINUTE);
  const late = await sendCode('13900000001');
  // One minute past the limit of ten.
  mock.timers.tick(11 * MINUTE);
  assert.equal(await server.refusal(signIn('13900000001', late)), '验证码已过期，请重新获取');
});

test('whoever proves a number ends the ways in of the one who opened its account', async () => {
  // Opens an account for the number without any code, as somebody who doesn't hold it could.
  const squatter = (
    await server.get('mutation { autoSignIn(uuid: "old", account: "13900000003") { id token } }')
  ).autoSignIn;
  const owner = (await server.get(signIn('13900000003', await sendCode('13900000003')))).signIn;
  assert.equal(owner.id, squatter.id);
  assert.ok(owner.verified_at);
  assert.equal(await isSignedIn(squatter.token), false);
  // The account no longer belongs to device "old", so signing in with that device opens a new one.
  const again = (await server.get('mutation { autoSignIn(uuid: "old") { id } }')).autoSignIn;
  assert.notEqual(again.id, owner.id);
});

test('the new-user reward is paid once per device', async () => {
  const first = await server.newDevice('phone-1');
  assert.equal((await server.get('{ me { gold ticket } }', first)).me.gold, 180);
  // Giving up the account doesn't make the device new: its next account starts with 0 gold instead
  // of 180, and asking for the reward outright is refused.
  await server.get('mutation { deRegistserUser { id } }', first);
  assert.equal(await isSignedIn(first), false);
  const second = await server.newDevice('phone-1');
  assert.equal((await server.get('{ me { gold } }', second)).me.gold, 0);
  assert.equal(
    await server.refusal('mutation { reward(reason: NEW_USER_REWARD) { gold } }', second),
    '奖励已经领取过了',
  );
});

test('a new password ends the other tokens, a wrong old one changes nothing', async () => {
  // Two sign-ins to one account: the first token makes the change and must outlive it, the second
  // must not.
  const [token, other] = [await server.signIn('13800000004'), await server.signIn('13800000004')];
  const change = (old: string, next: string) =>
    `mutation { updateUserPassword(old_password: "${old}", new_password: "${next}") { id } }`;
  assert.equal(await server.refusal(change('wrong12', 'secret1'), token), '原始密码错误');
  assert.equal(await server.refusal(change('123456', 'with blank'), token), '密码需为6到48位，不能有空格');
  // Both refused changes have left the other token alone.
  assert.ok(await isSignedIn(other));
  assert.equal(await server.refusal(change('123456', 'secret1'), token), null);
  assert.deepEqual([await isSignedIn(token), await isSignedIn(other)], [true, false]);
});

test('a disabled account is told so, with its code, at sign-in and at every call', async () => {
  const token = await server.newDevice('soon disabled');
  const user = db.tokens.get(token);
  assert.ok(user);
  user.disabled = true;
  // Three ways in: by password, by device, and with a token issued before the account was
  // disabled. The first account isn't disabled here, so it must be so from the start.
  const calls = [
    server.ask('mutation { signIn(account: "13800000005", password: "123456") { id } }'),
    server.ask('mutation { autoSignIn(uuid: "soon disabled") { id } }'),
    server.ask('{ tags(filter: HOT) { data { id } } }', {}, token),
  ];
  for (const { errors } of await Promise.all(calls)) assert.equal(errors?.[0].extensions?.code, 10110);
});
