/*
 * Ties the wallet's route names to lazily loaded screens. Each loader imports one module with a
 * named export and hands it on as default, the shape lazy is given here, so no screen module is
 * imported statically. The table pairs every screen with the trackName it carries as a route
 * parameter.
 */
import { lazy } from '#/helpers/lazy';
import type { RouteGroup } from '#/navigation/routeParams';

const Withdraw = lazy(() => import('./withdraw/Withdraw').then((m) => ({ default: m.Withdraw })));
const WithdrawApply = lazy(() =>
  import('./result/WithdrawApply').then((m) => ({ default: m.WithdrawApply })),
);
const JingdongWithdrawResult = lazy(() =>
  import('./result/JingdongWithdrawResult').then((m) => ({ default: m.JingdongWithdrawResult })),
);
const Bill = lazy(() => import('./bill/Bill').then((m) => ({ default: m.Bill })));
const WithdrawLogDetails = lazy(() =>
  import('./bill/WithdrawLogDetails').then((m) => ({ default: m.WithdrawLogDetails })),
);
const AlipayVerification = lazy(() =>
  import('./binding/AlipayVerification').then((m) => ({ default: m.AlipayVerification })),
);
const BindAlipay = lazy(() => import('./binding/BindAlipay').then((m) => ({ default: m.BindAlipay })));

/**
 * The keys are the names that navigation calls such as rootNavigate('Bill') use, so a rename must
 * reach the callers too. Using satisfies checks the shape yet keeps the exact keys in the type.
 */
export const walletRoutes = {
  Withdraw: { component: Withdraw, params: { trackName: '钱包提现' } },
  withdrawLogDetails: { component: WithdrawLogDetails, params: { trackName: '提现记录详情' } },
  WithdrawApply: { component: WithdrawApply, params: { trackName: '申请提现成功' } },
  JingdongWithdrawResult: {
    component: JingdongWithdrawResult,
    params: { trackName: '京东金融提现成功展示页' },
  },
  Bill: { component: Bill, params: { trackName: '我的账单' } },
  AlipayVerification: { component: AlipayVerification, params: { trackName: '支付宝绑定验证' } },
  BindAlipay: { component: BindAlipay, params: { trackName: '绑定支付宝(old)' } },
} satisfies RouteGroup;
