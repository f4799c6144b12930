/*
 * Tests how invitations are bound and rewarded, working directly on the state without a server. A
 * paid withdrawal is what makes a friend count, so the tests bring one about through a helper and
 * then compare the inviter's points, wallet balance and stage.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { db, type User } from '../state';
import { newUser } from './accounts';
import {
  bindInvitation,
  contributeToInviter,
  inviteBalance,
  inviteCodeOf,
  rewardInviter,
} from './invitations';
import { DAY } from './time';

/**
 * Stores a paid withdrawal and then reports it to the inviter; without an inviter the report does
 * nothing.
 */
function paid(user: User) {
  const record = { amount: 1, platform: 'alipay', account: 'a', kind: 'daily', remark: null } as const;
  db.withdrawals.add({ user, ...record, status: 1, at: 0, settlesAt: 0 });
  rewardInviter(user);
}

test('a code binds once, alone or in a pasted text, and only a new user', () => {
  const inviter = newUser({});
  const code = inviteCodeOf(inviter);
  const old = newUser({ createdAt: Date.now() - 2 * DAY });
  const invited = newUser({ inviter });
  // Each row meets a different refusal, in the order in which bindInvitation checks.
  for (const [user, text, refusal] of [
    [newUser({}), ' ', '请填写邀请码'],
    [newUser({}), '来Velquo答题', '邀请码不存在'],
    [inviter, code, '不能填写自己的邀请码'],
    [invited, code, '您已经被邀请过了'],
    [old, code, '只能邀请24小时内注册的新用户'],
  ] as const)
    assert.throws(() => bindInvitation(user, text), { message: refusal });
  const friend = newUser({});
  bindInvitation(friend, `来Velquo答题，邀请码${code.toLowerCase()}，快来`);
  assert.equal(friend.inviter, inviter);
});

test('a friend who was paid before he names his inviter counts at once, and once', () => {
  const inviter = newUser({});
  const friend = newUser({});
  paid(friend);
  bindInvitation(friend, inviteCodeOf(inviter));
  // The withdrawal came before the binding, so bindInvitation itself has to set off the reward.
  assert.equal(inviter.gold, 600);
  assert.throws(() => bindInvitation(friend, inviteCodeOf(inviter)));
  assert.deepEqual([inviter.gold, inviteBalance(inviter)], [600, 0]);
});

test('the first friend pays at once, the others fill the wallet, and a full stage becomes points', () => {
  const inviter = newUser({});
  const friends = Array.from({ length: 21 }, () => newUser({ inviter }));
  paid(friends[0]);
  assert.deepEqual([inviter.gold, inviteBalance(inviter)], [600, 0]);
  // Nineteen friends bring 1 yuan each, one short of the first target of 20.
  friends.slice(1, 20).forEach(paid);
  assert.deepEqual([inviteBalance(inviter), inviter.invitationStage], [19, 0]);
  // The twentieth yuan reaches the target: 20 leaves the wallet and becomes 20 * 600 points.
  paid(friends[20]);
  assert.deepEqual([inviteBalance(inviter), inviter.invitationStage], [0, 1]);
  assert.equal(inviter.gold, 600 + 20 * 600);

  // In the second stage what friends contribute counts 1.1 times; it comes with every fiftieth answer.
  friends[0].answers.length = 50;
  // Just the number of answers matters here, so an array with empty places will do; 0.1 * 1.1
  // gives 0.11.
  contributeToInviter(friends[0]);
  assert.equal(inviteBalance(inviter), 0.11);
});
