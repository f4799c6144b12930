import { db, type User } from '../state';
import { withdrawn } from './figures';
import { pay } from './points';

/** Invitees count from their first paid withdrawal. */
export const validInvitees = (user: User) =>
  db.users.list((invitee) => invitee.inviter === user && withdrawn(invitee) > 0);

/** Once an invitee's first withdrawal is paid. */
export function rewardInviter({ inviter }: User) {
  if (inviter && validInvitees(inviter).length === 1) pay(inviter, { gold: 600 }, '邀请奖励');
}
