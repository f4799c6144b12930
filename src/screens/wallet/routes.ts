import type { RouteGroup } from '#/navigation/routeParams';
import { Placeholder } from '#/screens/Placeholder';

export const walletRoutes = {
  Withdraw: { component: Placeholder, params: { trackName: '钱包提现' } },
  withdrawLogDetails: { component: Placeholder, params: { trackName: '提现记录详情' } },
  WithdrawApply: { component: Placeholder, params: { trackName: '申请提现成功' } },
  JingdongWithdrawResult: { component: Placeholder, params: { trackName: '京东金融提现成功展示页' } },
  Bill: { component: Placeholder, params: { trackName: '我的账单' } },
  AlipayVerification: { component: Placeholder, params: { trackName: '支付宝绑定验证' } },
  BindAlipay: { component: Placeholder, params: { trackName: '绑定支付宝(old)' } },
} satisfies RouteGroup;
