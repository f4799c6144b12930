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

/** What the user has chosen on the wallet's page: where to, and how much. */
export class WithdrawStore {
  withdrawType: WithdrawPlatform = Config.isHuawei || Device.IOS ? 'alipay' : 'wechat';
  selectWithdraw = nothing;
  /** Whether the sibling app is on this phone. */
  installKV = false;
  private offers: WithdrawInfo[] = [];

  constructor() {
    makeAutoObservable(this, { selectWithdraw: observableRef }, { autoBind: true });
  }

  /** New offers put the choice back on the first one, but never on one that JD Finance hides. */
  setOffers(offers: WithdrawInfo[]) {
    this.offers = offers;
    if (this.withdrawType !== 'jdjr') this.selectFirst();
  }

  setSelectWithdraw(option: Choice) {
    this.selectWithdraw = option;
    if (option.platform && option.platform !== 'all') this.withdrawType = option.platform as WithdrawPlatform;
  }

  setWithdrawType(platform: WithdrawPlatform) {
    const before = this.withdrawType;
    this.withdrawType = platform;
    if (platform === 'jdjr') this.selectWithdraw = fromJd;
    else if (before === 'jdjr') this.selectFirst();
  }

  setInstallKV() {
    this.installKV = true;
  }

  private selectFirst() {
    this.setSelectWithdraw(this.offers[0] ?? nothing);
  }
}
