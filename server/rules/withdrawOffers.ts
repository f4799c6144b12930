/*
 * Works out which amounts a user may withdraw and checks a request against them. `findOffer` turns
 * the request into an `Offer`; `payeeOf` and `checkConditions` then take that offer and throw a
 * refusal when the account or a condition doesn't fit. Nothing is written here: first withdrawals,
 * daily limits and used-up prizes are all derived from the stored withdrawals, leaving out those
 * with a negative status.
 */
import type { WithdrawPlatformEnum } from '../schema.gen';
import { db, type User } from '../state';
import { isAdmin } from './caller';
import { refuse } from './errors';
import { validInvitees } from './invitations';
import { contributesToday, EXCHANGE_RATE, levelOf } from './points';
import { DAY, HOUR, MINUTE, startOfDay } from './time';

/** An amount that a user may ask for. */
export type Offer = {
  /** Yuan */
  amount: number;
  type: 'FIXED_AMOUNT' | 'RANDOM_AMOUNT';
  platform: 'all' | 'alipay' | 'kelvo' | 'jdjr';
  /** One of the daily ones a day, each activity once. */
  kind: 'daily' | 'activity';
  tips: string;
  rule: string;
  /** Contribution points of today. */
  contributes: number;
  /**
   * Lowest level that may ask; without it any level will do.
   */
  level?: number;
  /** Only open in the first minutes of some hours. */
  scheduled?: boolean;
  /** Why this user can't have it yet. */
  missing?: string | false;
};

const FIRST_HOUR = 10;
/**
 * The last hour in which a window opens, so the final one runs from 17:00 to 17:10.
 */
const LAST_HOUR = 17;
const OPEN_FOR = 10 * MINUTE;

/** Milliseconds until the scheduled amounts open; 0 while they are. */
export function untilOpening() {
  const sinceMidnight = Date.now() - startOfDay();
  const hour = Math.floor(sinceMidnight / HOUR);
  // The window's end is exclusive: 10:09:59 is open, 10:10:00 is not.
  if (hour >= FIRST_HOUR && hour <= LAST_HOUR && sinceMidnight % HOUR < OPEN_FOR) return 0;
  // At 9:30 the next opening is 10, at 12:30 it is 13. From 17:10 on it is 10 + 24 = 34,
  // tomorrow's first: at 17:20 that leaves 16 hours 40 minutes.
  const next = hour < FIRST_HOUR ? FIRST_HOUR : hour < LAST_HOUR ? hour + 1 : FIRST_HOUR + DAY / HOUR;
  return next * HOUR - sinceMidnight;
}

const scheduledRule = (amount: number, contributes: number, level?: number) =>
  `${amount}元提现每天定时进行额度发放，先到先得；提现时间段10:00-18:00，每个整点开始后的0-10分钟内开抢；参与限量抢前需满足日贡献${contributes}${level ? `；用户等级需达到${level}级` : ''}。`;

const fixed = { type: 'FIXED_AMOUNT', platform: 'all', kind: 'daily' } as const;
const scheduled = (amount: number, contributes: number, level?: number): Offer => ({
  ...fixed,
  amount,
  contributes,
  level,
  scheduled: true,
  tips: '限量抢',
  rule: scheduledRule(amount, contributes, level),
});

/** What doesn't count as one: money that came back. */
const withdrawalsOf = (user: User) => db.withdrawals.list((one) => one.user === user && one.status >= 0);

/**
 * A withdrawal whose money came back doesn't use up the day, and neither does one of an activity.
 */
export const withdrewToday = (user: User) =>
  withdrawalsOf(user).some(({ kind, at }) => kind === 'daily' && at >= startOfDay());

function dailyOffers(user: User): Offer[] {
  // Refunded withdrawals don't count, so a user whose only one failed still gets the terms of a
  // first: no contribution points, but 10 answers.
  const isFirst = withdrawalsOf(user).length === 0;
  return [
    {
      ...fixed,
      amount: 0.3,
      tips: '秒到账',
      contributes: isFirst ? 0 : 30,
      rule: isFirst
        ? '首次提现0.3元，答满10题即可提现，无需贡献值。'
        : '0.3元提现不限量，每天仅可提现1次，需要日贡献30。',
      missing: isFirst && user.answers.length < 10 && '答满10题才能提现哦',
    },
    scheduled(3, 180),
    scheduled(5, 300, 5),
    scheduled(10, 600, 9),
    {
      ...fixed,
      amount: 0.5,
      type: 'RANDOM_AMOUNT',
      tips: '随机',
      contributes: 30,
      rule: '随机到账0.3至1元，不超过您的智慧点可兑换的金额；每天仅可提现1次，需要日贡献30。',
    },
    {
      ...fixed,
      amount: 0.8,
      platform: 'alipay',
      tips: '专享',
      contributes: 60,
      rule: '0.8元为支付宝专享提现，每天仅可提现1次，需要日贡献60。',
    },
    {
      ...fixed,
      amount: 2,
      platform: 'kelvo',
      tips: '专享',
      contributes: 60,
      rule: '2元为Kelvo专享提现，每天仅可提现1次，需要日贡献60。',
    },
  ];
}

function activityOffers(user: User): Offer[] {
  if (isAdmin(user)) return [];
  const activity = { ...fixed, kind: 'activity', contributes: 0 } as const;
  // Entries with no amount yet, or with 0, are no prizes.
  const prizes = db.drawEntries.list((entry) => entry.user === user && !!entry.amount);
  const offers: Offer[] = [
    {
      ...activity,
      amount: 1,
      tips: '邀请专享',
      rule: '成功邀请1位好友并且好友完成首次提现后，即可提现1元，仅限1次。',
      missing: validInvitees(user).length === 0 && '成功邀请1位好友后才能提现哦',
    },
    {
      ...activity,
      amount: 20,
      tips: '邀请专享',
      rule: '邀请收益累计达到20元后，即可提现20元，仅限1次。',
      missing: user.invitationStage === 0 && '解锁20元后才能提现哦',
    },
    ...prizes.map(({ amount }) => ({
      ...activity,
      amount: amount ?? 0,
      tips: '中奖红包',
      rule: `恭喜您在幸运抽奖中获得${amount}元，中奖红包可直接提现，仅限1次。`,
    })),
  ];
  // Activities are told apart by amount alone. With two prizes of 0.5 and one taken, 1 < 2 still
  // offers 0.5, and `findIndex` lets only the first of the pair through; after the second
  // withdrawal 2 < 2 hides it.
  const taken = withdrawalsOf(user).filter(({ kind }) => kind === 'activity');
  const count = (list: { amount: number }[], amount: number) =>
    list.filter((one) => one.amount === amount).length;
  // A prize that was won twice is there twice, one after the other.
  return offers.filter(
    ({ amount }, index) =>
      offers.findIndex((one) => one.amount === amount) === index &&
      count(taken, amount) < count(offers, amount),
  );
}

/** All that is on offer. A daily amount makes way for a prize of the same amount. */
export function offersFor(user: User): Offer[] {
  // `findOffer` looks up by type and amount, so a fixed daily 0.3 beside a prize of 0.3 would be
  // ambiguous.
  const activities = activityOffers(user);
  const free = dailyOffers(user).filter(({ amount }) => !activities.some((one) => one.amount === amount));
  return [...free, ...activities];
}

/** JD Finance has one amount of its own. */
const jdOffer: Offer = { ...fixed, amount: 0.3, platform: 'jdjr', contributes: 0, tips: '秒到账', rule: '' };

/** A random amount is asked for as 0.3. */
export function findOffer(user: User, platform: string, amount: number, type: string): Offer {
  const offers = platform === 'jdjr' ? [jdOffer] : offersFor(user);
  // The type has to match first, since a fixed and a random offer can both be asked for as 0.3.
  // The 0.5 stored in the random offer is not compared.
  const offer = offers.find(
    (one) => one.type === type && (type === 'RANDOM_AMOUNT' ? amount === 0.3 : one.amount === amount),
  );
  if (!offer) throw refuse('提现金额不正确');
  return offer;
}

const platformNames = { alipay: '支付宝', kelvo: 'Kelvo' };

/** The outside account that the money goes to. */
export function payeeOf(user: User, platform: WithdrawPlatformEnum, offer: Offer): string {
  // Comes before the account checks, so a user with the wrong platform isn't sent to link an
  // account that this offer can't use.
  if (offer.platform !== 'all' && offer.platform !== platform)
    throw refuse(
      `该提现仅支持使用${platformNames[offer.platform as 'alipay' | 'kelvo']}提现，请修改提现方式`,
    );
  const unbound = '您还没有绑定提现账号哦，快去绑定吧';
  const { linked, kelvoUser, phone } = user;
  switch (platform) {
    case 'alipay':
      if (!linked.alipay) throw refuse(unbound, 10101);
      return linked.alipay;
    case 'wechat':
      if (!linked.wechat) throw refuse(unbound, 10102);
      return linked.wechat;
    case 'qq':
      if (!linked.qq) throw refuse('您还没有绑定QQ哦，快去绑定吧');
      return linked.qq;
    case 'kelvo':
      if (!kelvoUser) throw refuse('请先在Kelvo内使用一键登录');
      return kelvoUser.account;
    case 'jdjr': {
      if (!phone) throw refuse('您还没有绑定手机号哦，快去绑定吧');
      // Status 0 is a withdrawal still in progress; one at a time is allowed on this platform.
      const isPending = withdrawalsOf(user).some((one) => one.platform === 'jdjr' && one.status === 0);
      if (isPending) throw refuse('京东金融提现处理中，请耐心等候', 10700);
      return phone;
    }
  }
}

/**
 * Returns nothing when all is met. The first condition that fails decides the message, so the
 * order of the checks is what the user sees.
 */
export function checkConditions(user: User, offer: Offer) {
  const { amount, kind, level = 0, missing, contributes } = offer;
  if (offer.scheduled && untilOpening()) throw refuse('还没到提现时间哦');
  if (levelOf(user).level < level) throw refuse(`用户等级需达到${level}级`);
  if (kind === 'daily' && withdrewToday(user)) throw refuse('每天只能进行一次提现，明天再来吧');
  // A random amount needs only its lower bound: 0.3 × 600 = 180 points, not the 300 that its
  // listed 0.5 would need.
  const least = offer.type === 'RANDOM_AMOUNT' ? 0.3 : amount;
  if (user.gold < Math.round(least * EXCHANGE_RATE))
    throw refuse(`智慧点不足提现${least}元，快去赚钱智慧点吧`);
  if (missing) throw refuse(missing);
  // An offer of 30 with 22 earned today lacks 8. Offers that ask for 0 skip the check.
  const lacking = contributes - contributesToday(user);
  if (contributes && lacking > 0) throw refuse(`今日贡献值不足,还差${lacking}贡献值即可提现`);
}
