/*
 * Takes withdrawal requests, settles them later and shows users their offers and records. withdraw
 * checks the request, takes the points and stores a pending record with status 0;
 * settleWithdrawals later turns due records to status 1 and sends out the news. The points leave
 * at the request, so settling does not touch them again. The resolvers at the end limit records
 * and offers to the user they belong to.
 */
import { randomInt } from 'node:crypto';
import { type Caller, oneself, signedIn } from '../rules/caller';
import { withdrawn } from '../rules/figures';
import { rewardInviter } from '../rules/invitations';
import { tellOfWithdrawal } from '../rules/news';
import { page } from '../rules/paging';
import { EXCHANGE_RATE, levelOf, pay } from '../rules/points';
import { dateText, SECOND, timeText } from '../rules/time';
import {
  checkConditions,
  findOffer,
  type Offer,
  offersFor,
  payeeOf,
  untilOpening,
  withdrewToday,
} from '../rules/withdrawOffers';
import type { Resolvers, WithdrawPlatformEnum } from '../schema.gen';
import { db, type User, type Withdrawal } from '../state';

/** In production payment takes up to a day. */
const PAID_AFTER = 30 * SECOND;

/** At most what the points cover, in steps of a fen. */
const randomAmount = ({ gold }: User) =>
  randomInt(30, Math.min(100, Math.floor((gold * 100) / EXCHANGE_RATE)) + 1) / 100;

/**
 * The three checks throw on refusal and come before pay, so a refused request costs nothing. There
 * is no await from the checks to the stored record, so a second request cannot slip in between and
 * pass the daily limit as well.
 */
function withdraw(user: User, platform: WithdrawPlatformEnum, amount: number, type: string) {
  const offer = findOffer(user, platform, amount, type);
  const account = payeeOf(user, platform, offer);
  checkConditions(user, offer);
  const real = offer.type === 'RANDOM_AMOUNT' ? randomAmount(user) : offer.amount;
  // At 600 points to the yuan, 0.3 yuan takes 180 points. Rounding keeps fractions of
  // floating-point products out of the balance.
  pay(user, { gold: -Math.round(real * EXCHANGE_RATE) }, '提现');
  const now = Date.now();
  const { kind } = offer;
  const settlesAt = now + PAID_AFTER;
  // Fires a second after the due time, so the record is surely due when looked at. unref lets the
  // process exit while a payment is pending.
  setTimeout(settleWithdrawals, PAID_AFTER + SECOND).unref();
  return db.withdrawals.add({
    user,
    amount: real,
    platform,
    account,
    kind,
    status: 0,
    remark: null,
    at: now,
    settlesAt,
  });
}

/** Pays what is due, once. */
export function settleWithdrawals() {
  const due = db.withdrawals.list(
    ({ status, settlesAt }) => status === 0 && settlesAt !== null && settlesAt <= Date.now(),
  );
  for (const withdrawal of due) {
    const { user } = withdrawal;
    // Must be read before the status changes: withdrawn counts paid amounts, so afterwards it
    // would no longer be 0 and the inviter would get nothing.
    const isFirst = withdrawn(user) === 0;
    // Leaving status 0 takes the record out of later runs, which is what prevents a second reward
    // or message.
    Object.assign(withdrawal, { status: 1, remark: '提现已到账' });
    if (isFirst) rewardInviter(user);
    tellOfWithdrawal(withdrawal);
  }
}

/**
 * The date without dashes followed by the id in eight digits, so id 42 ends in 00000042.
 */
const number = ({ id, at }: Withdrawal) => `${dateText(at).replace(/-/g, '')}${String(id).padStart(8, '0')}`;
const masked = (account: string) => `${account.slice(0, 3)}****${account.slice(-4)}`;

/**
 * An offer without a level counts as level 0 and is open to everyone. Daily offers are also
 * disabled once the user has withdrawn today, whichever of them was used.
 */
const info = (user: User, { amount, type, platform, tips, rule, contributes, level, ...offer }: Offer) => ({
  amount,
  type,
  platform,
  tips,
  rule,
  needContributes: contributes,
  description: contributes ? `${contributes}日贡献` : null,
  fontColor: '#FFA200',
  leftTime: offer.scheduled ? untilOpening() : 0,
  disable: levelOf(user).level < (level ?? 0) || (offer.kind === 'daily' && withdrewToday(user)),
});

/** A user's own offers of one kind. */
const offers = (kind: Offer['kind']) => (user: User, _: unknown, caller: Caller) =>
  caller.user === user
    ? offersFor(user)
        .filter((offer) => offer.kind === kind)
        .map((offer) => info(user, offer))
    : [];

/**
 * Newest first; the id decides between records of the same millisecond.
 */
const ownWithdrawals = (user: User) =>
  db.withdrawals.list((one) => one.user === user).sort((a, b) => b.at - a.at || b.id - a.id);

export const withdrawals: Resolvers = {
  Query: {
    withdrawOptions: () =>
      ['wechat', 'alipay', 'qq', 'jdjr'].map((platform) => ({
        platform,
        withdrawInfo: { tips: '秒到账', amount: 0.3 },
      })),
    initModule(_, __, caller) {
      const { id, phone } = signedIn(caller);
      return { id, JDJR: phone ? 'ready' : null };
    },
    withdraws: (_, { wallet_id, ...paging }, caller) =>
      page(ownWithdrawals(oneself(caller, wallet_id)), paging),
    withdraw(_, { id }, { user }) {
      const found = db.withdrawals.get(id);
      // Somebody else's record looks the same as one that does not exist.
      return found && found.user === user ? found : null;
    },
  },
  Mutation: {
    createNewWithdraw: (_, { amount, platform, type }, caller) =>
      withdraw(signedIn(caller), platform, amount, type ?? 'FIXED_AMOUNT'),
  },
  User: { withdrawInfo: offers('daily'), inviteWithdrawInfo: offers('activity') },
  Wallet: { withdraws: (user, paging) => page(ownWithdrawals(user), paging) },
  WithdrawRecord: {
    to_platform: ({ platform }) => platform,
    to_account: ({ account }) => masked(account),
    biz_no: number,
    // A trade number appears only once the withdrawal is paid.
    trade_no: (one) => (one.status === 1 ? `2200${number(one)}` : null),
    created_at: ({ at }) => timeText(at),
    updated_at: ({ at, settlesAt }) => timeText(settlesAt ?? at),
  },
};
