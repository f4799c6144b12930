import { protect } from '#/helpers/url';
import { device } from '#/platform/device';
import { localServer } from '#/platform/localServer';
import appConfigJson from './appConfig.json';

/** A development build talks to one server for everything; a store build to the addresses in its settings. */
export const root = (setting: string) => protect(localServer ?? setting);

export const Config = {
  VersionName: device.version,
  VersionCode: device.build,
  Version: device.version,
  Build: appConfigJson.Build,
  Name: appConfigJson.name,
  AppName: appConfigJson.AppName,
  PackageName: device.bundleId,
  AppStore: device.os === 'ios' ? 'ios' : device.store || 'official',
  ServerRoot: root(appConfigJson.ServerRoot),
  QueryServer: root(appConfigJson.QueryServer),
  WithdrawServer: root(appConfigJson.WithdrawServer),
  SnsServer: root(appConfigJson.SnsServer),
  MutationServer: root(appConfigJson.MutationServer),
  RewardServer: root(appConfigJson.RewardServer),
  CoverServer: root(appConfigJson.CoverServer),
  UploadServer: root(appConfigJson.UploadServer),
  SocketServer: root(appConfigJson.SocketServer),
  GameServer: root(appConfigJson.GameServer),
  AssetsRoot: localServer === undefined ? appConfigJson.AssetsRoot : `${localServer}/assets`,
  isHuawei: device.store === 'huawei',
  isOppo: device.store === 'oppo',
};

export { appConfigJson };
