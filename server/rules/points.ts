import { nextId, type User } from '../state';
import { tellOfEnergy, tellOfLevel } from './news';
import { DAY, dayOf, startOfDay } from './time';

/** Wisdom points to one yuan. */
export const EXCHANGE_RATE = 600;

/** Title, experience from which it is held, and the most energy it gives. */
export const levels = (
  [
    ['初来乍到', 0, 180],
    ['小有所成', 50, 200],
    ['游学四方', 200, 220],
    ['有学而志', 500, 250],
    ['学长师友', 1000, 280],
    ['为师有道', 2000, 300],
    ['仁人名师', 5000, 320],
    ['国士无双', 10000, 350],
    ['登峰造极', 20000, 400],
    ['举世无双', 50000, 500],
  ] as const
).map(([name, exp, ticket_max], index) => ({ id: index + 1, level: index + 1, name, exp, ticket_max }));

export const levelOf = ({ exp }: User) => levels.findLast((level) => exp >= level.exp) ?? levels[0];

export const nextLevelExp = (user: User) => (levels[levelOf(user).level] ?? levels[levels.length - 1]).exp;

/** Energy is full again at the start of each day. */
export function energyOf(user: User) {
  if (user.energyDay !== dayOf()) {
    const { ticket_max } = levelOf(user);
    if (user.energy < ticket_max) tellOfEnergy(user, startOfDay());
    user.energyDay = dayOf();
    user.energy = ticket_max;
  }
  return user.energy;
}

export function spendEnergy(user: User, amount: number) {
  user.energy = Math.max(0, energyOf(user) - amount);
}

export type Reward = { gold?: number; ticket?: number; contribute?: number; exp?: number };

/** Changes a user's points and notes it in their histories; energy never rises above the level's cap. */
export function pay(user: User, { gold = 0, ticket = 0, contribute = 0, exp = 0 }: Reward, reason: string) {
  const at = Date.now();
  if (gold) {
    user.gold += gold;
    user.golds.push({ gold, balance: user.gold, remark: reason, at });
  }
  if (contribute) {
    const balance = contributesSince(user) + contribute;
    user.contributes.push({ id: nextId(), amount: contribute, balance, reason, at });
  }
  const { level } = levelOf(user);
  user.exp += exp;
  if (levelOf(user).level > level) tellOfLevel(user);
  user.energy = Math.max(energyOf(user), Math.min(levelOf(user).ticket_max, user.energy + ticket));
  return { gold, ticket, contribute };
}

export const contributesSince = (user: User, start = 0) =>
  user.contributes.reduce((sum, { amount, at }) => (at >= start ? sum + amount : sum), 0);

/** Never below 0: what a question takes back when it is withdrawn was earned on another day. */
export const contributesToday = (user: User) => Math.max(0, contributesSince(user, startOfDay()));

/** Weeks begin on Monday; day 0 was a Thursday. */
export const startOfWeek = () => startOfDay() - ((dayOf() + 3) % 7) * DAY;
