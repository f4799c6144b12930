export { exchangeMoney } from '#/helpers/format';
export { checkAccount } from '#/screens/wallet/withdraw/checkAccount';
export { useInitModule as initModule } from '#/screens/wallet/withdraw/useInitModule';
