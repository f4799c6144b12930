/**
 * Maps the name of a payout platform to its icon, icon size, label and optional hint, for the
 * withdrawal list and the details page. A missing or unlisted name gets the shared default icon,
 * labelled 支付宝.
 */
type Platform = { icon: string; size: number; label: string /** Behind the status. */; hint?: string };

const own = { icon: 'icon.png', size: 46 };
const platforms: Record<string, Platform> = {
  alipay: { icon: 'ic_alipay.png', size: 40, label: '支付宝' },
  wechat: { icon: 'ic_wechat.png', size: 40, label: '微信' },
  kelvo: { icon: 'ic_kelvo.png', size: 40, label: 'Kelvo', hint: '(提现到Kelvo)' },
  qq: { icon: 'ic_qq.png', size: 40, label: 'QQ' },
  jdjr: { icon: 'ic_jd.png', size: 40, label: '京东金融' },
  prosk: { ...own, label: 'Prosk' },
};

/** How a platform looks to which money was withdrawn. */
export const platformOf = (name?: string | null): Platform =>
  platforms[name ?? ''] ?? { ...own, label: '支付宝' };
