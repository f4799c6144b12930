import { appConfigJson } from '#/base/config';
import { exceptionCapture } from '#/helpers/errors';
import { startCrashReports } from '#/platform/crash';
import { wechat } from '#/platform/wechat';
import { matomo } from '#/services/matomo';

const { MatomoInfo, SentryInitUrl, WechatInfo } = appConfigJson;

/** Starts analytics, crash reports and the WeChat SDK. Only once the user has agreed to them. */
export function initThirdPartyTools(): void {
  if (MatomoInfo.Url) matomo.start(MatomoInfo.Url, MatomoInfo.SiteId);
  if (SentryInitUrl) startCrashReports(SentryInitUrl);
  const appId = Device.IOS
    ? WechatInfo['IosAppId ']
    : Config.isHuawei
      ? WechatInfo.HuaweiAppId
      : WechatInfo.AppId;
  const link = Device.IOS ? WechatInfo.IosUniversaLinks : WechatInfo.UniversaLinks;
  if (appId) exceptionCapture(async () => wechat?.registerApp(appId, link));
}
