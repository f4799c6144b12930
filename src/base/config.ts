/*
 * Merges the build's JSON settings with what the device tells into one object, made once at load.
 * The server addresses all pass through `serverRoot`, so a local server replaces every one of them
 * together, and the assets then come from its `/assets` folder.
 */
import { protect } from '#/helpers/url';
import { device } from '#/platform/device';
import { localServer } from '#/platform/localServer';
import appConfigJson from './appConfig.json';

/** A development build talks to one server for everything; a store build to the addresses in its settings. */
export const serverRoot = (setting: string) => protect(localServer ?? setting);

/**
 * `VersionCode` is the build, not the version: stored sessions are compared with it. Outside iOS,
 * `AppStore` falls back to "official" when the device names no store.
 */
export const Config = {
  VersionName: device.version,
  VersionCode: device.build,
  Version: device.version,
  Build: appConfigJson.Build,
  Name: appConfigJson.name,
  AppName: appConfigJson.AppName,
  PackageName: device.bundleId,
  AppStore: device.os === 'ios' ? 'ios' : device.store || 'official',
  ServerRoot: serverRoot(appConfigJson.ServerRoot),
  QueryServer: serverRoot(appConfigJson.QueryServer),
  WithdrawServer: serverRoot(appConfigJson.WithdrawServer),
  SnsServer: serverRoot(appConfigJson.SnsServer),
  MutationServer: serverRoot(appConfigJson.MutationServer),
  RewardServer: serverRoot(appConfigJson.RewardServer),
  CoverServer: serverRoot(appConfigJson.CoverServer),
  UploadServer: serverRoot(appConfigJson.UploadServer),
  SocketServer: serverRoot(appConfigJson.SocketServer),
  GameServer: serverRoot(appConfigJson.GameServer),
  AssetsRoot: localServer === undefined ? appConfigJson.AssetsRoot : `${localServer}/assets`,
  isHuawei: device.store === 'huawei',
  isOppo: device.store === 'oppo',
};

/**
 * For settings that `Config` leaves out, such as `LogEnable`.
 */
export { appConfigJson };
