/*
 * Builds one instant offer and three limited ones from a common template that is open from the
 * start and fits every platform.
 */
import type { WithdrawInfo } from './WithdrawStore';

const option = (amount: number, contributes: number, tips: string, rule: string): WithdrawInfo => ({
  amount,
  tips,
  rule,
  needContributes: contributes,
  description: `${contributes}日贡献`,
  fontColor: tips === '秒到账' ? '#FFA200' : null,
  bgColor: null,
  disable: false,
  leftTime: 0,
  platform: 'all',
  type: 'FIXED_AMOUNT',
});

/**
 * The level follows the contribution figure directly, so it brings its own separator: limited(5,
 * 300, …) ends in 日贡献300；用户等级需达到5级。
 */
const limited = (amount: number, contributes: number, level = '') =>
  option(
    amount,
    contributes,
    '限量抢',
    `${amount}元提现每天定时进行额度发放，先到先得；提现时间段10:00-18:00，每个整点开始后的0-10分钟内开抢；参与限量抢前需满足日贡献${contributes}${level}。`,
  );

/** What is on offer as long as the server hasn't said. */
export const defaultWithdrawOptions: WithdrawInfo[] = [
  option(0.3, 30, '秒到账', '0.3元提现不限量，每天仅可提现1次，需要日贡献30。'),
  limited(3, 180),
  limited(5, 300, '；用户等级需达到5级'),
  limited(10, 600, '；用户等级需达到9级'),
];
