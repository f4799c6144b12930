import { makeAutoObservable, observableRef } from 'mobx';
import type { WithdrawInfoQuery, WithdrawPlatformEnum } from '#/api/types';

export type WithdrawUser = NonNullable<WithdrawInfoQuery['me']>;
export type WithdrawInfo = WithdrawUser['withdrawInfo'][number];
export type WithdrawPlatform = WithdrawPlatformEnum;
/** What is asked for. */
export type Choice = Pick<WithdrawInfo, 'amount' | 'needContributes' | 'type' | 'platform'> & {
  rule?: string | null;
};

const nothing: Choice = { amount: 0, needContributes: 0, type: 'FIXED_AMOUNT', platform: 'all' };
/** JD Finance pays one amount, whatever else is on offer. */
const fromJd: Choice = { ...nothing, amount: 0.3 };

/** For how long an offer is still closed is no matter, but whether it is. */
const termsOf = (offer: WithdrawInfo) => ({ ...offer, leftTime: Math.sign(offer.leftTime ?? 0) });

/** What the user has chosen on the wallet's page: where to, and how much. */
export class WithdrawStore {
  withdrawType: WithdrawPlatform = Config.isHuawei || Device.IOS ? 'alipay' : 'wechat';
  selectWithdraw = nothing;
  /** Whether the sibling app is on this phone. */
  installKV = false;
  private first: Choice = nothing;
  private terms = '';

  constructor() {
    makeAutoObservable(this, { selectWithdraw: observableRef }, { autoBind: true });
  }

  /**
   * New offers put the choice back on the first one, but never on one that JD Finance hides. The same ones, read
   * again while the user was choosing, leave him his choice.
   */
  setOffers(daily: WithdrawInfo[], activities: WithdrawInfo[] = []) {
    const terms = JSON.stringify([...daily, ...activities].map(termsOf));
    if (terms === this.terms) return;
    this.terms = terms;
    this.first = daily[0] ?? nothing;
    if (this.withdrawType !== 'jdjr') this.setSelectWithdraw(this.first);
  }

  setSelectWithdraw(option: Choice) {
    this.selectWithdraw = option;
    if (option.platform && option.platform !== 'all') this.withdrawType = option.platform as WithdrawPlatform;
  }

  setWithdrawType(platform: WithdrawPlatform) {
    const before = this.withdrawType;
    this.withdrawType = platform;
    if (platform === 'jdjr') this.selectWithdraw = fromJd;
    else if (before === 'jdjr') this.setSelectWithdraw(this.first);
  }

  setInstallKV() {
    this.installKV = true;
  }
}
