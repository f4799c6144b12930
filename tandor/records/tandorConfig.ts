/*
 * Builds the library's settings from the app's JSON config, with fallbacks for several keys that
 * may be absent. All of it is worked out once at import, so a later change to the environment
 * doesn't show here.
 */
import { appConfigJson, Config, serverRoot } from '#/base/config';
import { device as system } from '#/platform/device';
import { device } from './device';

/** Sibling apps set more than this one does. */
type Settings = typeof appConfigJson &
  Partial<
    Record<
      | 'AppID'
      | 'DisplayName'
      | 'IOSVersion'
      | 'AppSlogan'
      | 'CloudRoot'
      | 'WechatAppId'
      | 'qqGroup'
      | 'iosAppStoreUrl'
      | 'Bucket',
      string
    >
  >;
/**
 * The wider type lets the optional keys be read even where this app's JSON lacks them.
 */
const settings: Settings = appConfigJson;

/**
 * On iOS a non-empty IOSVersion wins, otherwise Version counts. With 3.1.0 and build 7,
 * BuildVersion reads "3.1.0(build7)".
 */
const Version = (device.isIOS && settings.IOSVersion) || settings.Version;

export const tandorConfig = {
  AppID: settings.AppID,
  /** The identifier in addresses and file names; users read `DisplayName`. */
  AppName: settings.name,
  DisplayName: settings.DisplayName ?? settings.AppName,
  Version,
  Build: settings.Build,
  BuildVersion: `${Version}(build${settings.Build})`,
  AppSlogan: settings.AppSlogan,
  ServerRoot: serverRoot(process.env.EXPO_PUBLIC_SERVER_ROOT || settings.ServerRoot),
  CloudRoot: settings.CloudRoot ?? Config.ServerRoot,
  /** Where uploads to the object storage go. */
  Bucket: settings.Bucket ?? settings.name,
  AssetsRoot: Config.AssetsRoot,
  WechatAppId: settings.WechatAppId ?? settings.WechatInfo.AppId,
  AppStore: system.store || device.Brand.toLowerCase(),
  qqGroup: settings.qqGroup ?? '未设置交流QQ群',
  goldAlias: '金币',
  ticketAlias: '精力',
  iosAppStoreUrl: settings.iosAppStoreUrl,
};
