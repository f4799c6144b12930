import { device } from '#/platform/device';
import { request } from '#/services/request';
import { appStore } from '#/stores';
import type { ModuleSwitch } from '#/stores/appStore';

/** Fetches the server's feature switches. */
export function getAppModuleManager(): void {
  const query = new URLSearchParams({
    version: Config.Version,
    brand: device.brand,
    referrer: Config.AppStore,
  });
  request<ModuleSwitch[]>({
    initialUrl: `${Config.QueryServer}/api/app-module-manage?${query}`,
    onCompleted: appStore.setAppModuleManage,
  });
}
