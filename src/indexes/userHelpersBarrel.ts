export { checkUserStatus } from '#/api/serverStatus';
export { autoSignIn } from '#/app/session/autoSignIn';
export { useAuthentication } from '#/app/session/useAuthentication';
export { useCanAutoLogin } from '#/app/session/useCanAutoLogin';
export { useRestoreData } from '#/app/session/useRestoreData';
export { useReport } from '#/components/operateFeedback/useReport';
export { getUserTitle } from '#/components/social/userTitle';
export {
  bindAlipay,
  bindQQ,
  bindWechat,
  getAlipayAuthCode,
  updateBindPlatformInfo,
} from '#/services/accountBinding';
export { getWechatAuthCode } from '#/services/wechatAuth';
