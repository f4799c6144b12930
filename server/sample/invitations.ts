/*
 * Links sample users as inviters and invitees, gives three second-level invitees a small settled
 * withdrawal, and books the listed incomes for the second user. Users are taken by position, so
 * the order of the people map matters.
 */
import { addInviteIncome } from '../rules/invitations';
import { DAY, HOUR, SECOND } from '../rules/time';
import { db, type User } from '../state';
import type { People } from './library';

/** What 小明's friends have brought him lately. */
const incomes: [amount: number, from: 'apprentice' | 'secondary' | null, remark: string][] = [
  [1, 'apprentice', '成功邀请好友'],
  [1, 'apprentice', '成功邀请好友'],
  [0.1, 'apprentice', '徒弟答题贡献'],
  [1, 'apprentice', '成功邀请好友'],
  [0.05, 'secondary', '徒孙答题贡献'],
  [2, 'apprentice', '成功邀请好友'],
  [-1, null, '好友违规，奖励收回'],
  [1, 'apprentice', '成功邀请好友'],
  [0.7, 'apprentice', '徒弟答题贡献'],
  [1, 'apprentice', '成功邀请好友'],
  [0.1, 'apprentice', '徒弟答题贡献'],
  [0.05, 'secondary', '徒孙答题贡献'],
];

function invite(inviter: User, invitee: User, daysAgo: number) {
  // The extra hour keeps an invitation of zero days ago in the past.
  Object.assign(invitee, { inviter, invitedAt: Date.now() - daysAgo * DAY - HOUR });
}

export function addInvitations(users: People) {
  const [, xiaoming, , , , , ...others] = users.values();
  others.slice(0, 14).forEach((user, index) => {
    invite(xiaoming, user, 20 - index);
  });
  others.slice(14, 17).forEach((user, index) => {
    // The first three invitees each invite somebody, which makes a second level below xiaoming.
    invite(others[index], user, 5 - index);
    const at = Date.now() - 2 * DAY;
    const paid = { status: 1, remark: '提现已到账', kind: 'daily' } as const;
    const account = `138${String(user.id).padStart(8, '0')}`;
    db.withdrawals.add({
      user,
      amount: 0.3,
      platform: 'alipay',
      account,
      at,
      settlesAt: at + SECOND,
      ...paid,
    });
  });
  others.slice(17, 19).forEach((user, index) => {
    invite(xiaoming, user, 1 - index);
  });
  // Steps of 0.6 days: with twelve rows the first lies 9 × 0.6 = 5.4 days back and the ninth 0.6.
  incomes.forEach(([amount, from, remark], index) => {
    // The last three came today.
    const at = Date.now() - Math.max(0, incomes.length - 3 - index) * 0.6 * DAY;
    addInviteIncome(xiaoming, amount, from, remark, at);
  });
}
