import { randomInt } from 'node:crypto';
import { db, nextId, type User } from '../state';
import { refuse } from './errors';
import { withdrawn, yuan } from './figures';
import { EXCHANGE_RATE, pay } from './points';
import { DAY } from './time';

/** Target in yuan, and by how much what friends contribute is multiplied. */
export const stages = (
  [
    ['青铜', 20, 1],
    ['白银', 50, 1.1],
    ['黄金', 100, 1.2],
    ['铂金', 200, 1.3],
    ['钻石', 500, 1.4],
    ['大师', 1000, 1.5],
    ['星耀', 2000, 1.6],
    ['荣耀', 3000, 1.7],
    ['至尊', 4000, 1.8],
    ['王者', 5000, 2],
  ] as const
).map(([name, amount, reward_rate], index) => ({ id: index + 1, name, amount, reward_rate }));

export const stageOf = ({ invitationStage }: User) => stages[Math.min(invitationStage, stages.length - 1)];
export const inviteBalance = ({ inviteIncomes }: User) => inviteIncomes.at(-1)?.balance ?? 0;

export const inviteesOf = (user: User) => db.users.list(({ inviter }) => inviter === user);
const isValid = (invitee: User) => withdrawn(invitee) > 0;
/** Invitees count from their first paid withdrawal. */
export const validInvitees = (user: User) => inviteesOf(user).filter(isValid);
export const waitingInvitees = (user: User) => inviteesOf(user).filter((invitee) => !isValid(invitee));
/** The invitees' own valid invitees. */
export const secondaryInvitees = (user: User) => inviteesOf(user).flatMap(validInvitees);

const letters = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789';

export function inviteCodeOf(user: User): string {
  while (!user.inviteCode) {
    const code = Array.from({ length: 6 }, () => letters[randomInt(letters.length)]).join('');
    if (!db.users.list(({ inviteCode }) => inviteCode === code).length) user.inviteCode = code;
  }
  return user.inviteCode;
}

type Source = User['inviteIncomes'][number]['from'];

/** Moves money in the invitation wallet. A stage's target becomes points, and the next stage begins. */
export function addInviteIncome(user: User, amount: number, from: Source, remark: string, at = Date.now()) {
  const balance = yuan(inviteBalance(user) + amount);
  user.inviteIncomes.push({ id: nextId(), amount, balance, from, remark, at });
  const { amount: target } = stageOf(user);
  if (balance < target) return;
  user.invitationStage++;
  pay(user, { gold: target * EXCHANGE_RATE }, '邀请段位奖励');
  addInviteIncome(user, -target, null, '段位达成，已转为智慧点', at);
}

/** Once an invitee has an inviter and a paid withdrawal. The inviter's own first success pays at once. */
export function rewardInviter({ inviter, name }: User) {
  if (!inviter) return;
  if (validInvitees(inviter).length === 1) pay(inviter, { gold: EXCHANGE_RATE }, '邀请奖励');
  else addInviteIncome(inviter, 1, 'apprentice', `成功邀请${name}`);
}

const ANSWERS_TO_CONTRIBUTE = 50;

/** Valid invitees go on earning for their inviter while they answer; two of theirs count as one of his. */
export function contributeToInviter(user: User) {
  const { inviter } = user;
  if (!inviter || user.answers.length % ANSWERS_TO_CONTRIBUTE || !isValid(user)) return;
  addInviteIncome(
    inviter,
    yuan(0.1 * stageOf(inviter).reward_rate),
    'apprentice',
    `徒弟${user.name}答题贡献`,
  );
  const above = inviter.inviter;
  if (above)
    addInviteIncome(above, yuan(0.05 * stageOf(above).reward_rate), 'secondary', `徒孙${user.name}答题贡献`);
}

/** Makes the owner of a code the user's inviter. The code may stand within a pasted text. */
export function bindInvitation(user: User, text: string) {
  if (!text.trim()) throw refuse('请填写邀请码');
  const words: string[] = text.toUpperCase().match(/[A-Z0-9]+/g) ?? [];
  const [inviter] = db.users.list(({ inviteCode }) => !!inviteCode && words.includes(inviteCode));
  if (!inviter) throw refuse('邀请码不存在');
  if (inviter === user) throw refuse('不能填写自己的邀请码');
  if (user.inviter) throw refuse('您已经被邀请过了');
  if (Date.now() - user.createdAt > DAY) throw refuse('只能邀请24小时内注册的新用户');
  user.inviter = inviter;
  user.invitedAt = Date.now();
  if (isValid(user)) rewardInviter(user);
  return user;
}
