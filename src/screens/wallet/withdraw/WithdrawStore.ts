import { makeAutoObservable, observableRef } from 'mobx';
import type { WithdrawInfoQuery, WithdrawPlatformEnum } from '#/api/types';

export type WithdrawUser = NonNullable<WithdrawInfoQuery['me']>;
export type WithdrawInfo = WithdrawUser['withdrawInfo'][number];
export type WithdrawPlatform = WithdrawPlatformEnum;
/** What is asked for. */
export type Choice = Pick<WithdrawInfo, 'amount' | 'needContributes' | 'type' | 'platform'> & {
  rule?: string | null;
  /** Closed by the server. */
  disable?: boolean | null;
};

export const platformNames: Record<WithdrawPlatform, string> = {
  wechat: '微信',
  alipay: '支付宝',
  jdjr: '京东金融',
  qq: 'QQ',
  kelvo: 'Kelvo',
};
const platforms = Object.keys(platformNames) as WithdrawPlatform[];

const nothing: Choice = { amount: 0, needContributes: 0, type: 'FIXED_AMOUNT', platform: 'all' };
/** JD Finance pays one amount, whatever else is on offer. */
const fromJd: Choice = { ...nothing, amount: 0.3 };

/** What the user has chosen on the wallet's page: where to, and how much. */
export class WithdrawStore {
  withdrawType: WithdrawPlatform = Config.isHuawei || Device.IOS ? 'alipay' : 'wechat';
  selectWithdraw = nothing;
  /** Whether the sibling app is on this phone. */
  installKV = false;
  /** Where the user wants his money whenever the amount leaves him the choice. */
  private preferred = this.withdrawType;
  private first: Choice = nothing;

  constructor() {
    makeAutoObservable(this, { selectWithdraw: observableRef }, { autoBind: true });
  }

  /**
   * New offers leave the user his choice as long as it is among them: another one would be withdrawn unasked. A choice
   * that has closed meanwhile stays, too, and the server says so. An amount may stand there twice, each with its rule.
   */
  setOffers(daily: WithdrawInfo[], activities: WithdrawInfo[] = []) {
    this.first = daily[0] ?? nothing;
    if (this.withdrawType === 'jdjr') return;
    const alike = [...daily, ...activities].filter(this.isChosen);
    const chosen = alike.find(({ rule }) => rule === this.selectWithdraw.rule) ?? alike[0];
    if (chosen) this.selectWithdraw = chosen;
    else this.setSelectWithdraw(this.first);
  }

  /** Where nobody pays makes way for the first platform that does. JD Finance is only ever chosen by a tap. */
  setPlatforms(offered: WithdrawPlatform[]) {
    if (offered.length === 0 || [...offered, 'jdjr'].includes(this.preferred)) return;
    if (this.withdrawType === this.preferred) this.withdrawType = offered[0];
    this.preferred = offered[0];
  }

  isChosen({ amount, type }: Pick<Choice, 'amount' | 'type'>): boolean {
    const chosen = this.selectWithdraw;
    return Number(amount) === Number(chosen.amount) && type === chosen.type;
  }

  setSelectWithdraw(option: Choice) {
    this.selectWithdraw = option;
    // A platform may be newer than this version.
    this.withdrawType = platforms.find((name) => name === option.platform) ?? this.preferred;
  }

  setWithdrawType(platform: WithdrawPlatform) {
    const before = this.withdrawType;
    this.withdrawType = platform;
    this.preferred = platform;
    if (platform === 'jdjr') this.selectWithdraw = fromJd;
    else if (before === 'jdjr') this.selectWithdraw = this.first;
  }

  setInstallKV() {
    this.installKV = true;
  }
}
