import { device } from '#/platform/device';
import type { ModuleSwitch } from '#/stores/appStore';
import { request } from './request';

/** Asks the server which features are on for this version, phone and distribution channel. */
export function fetchModuleSwitches(
  onCompleted: (switches: ModuleSwitch[]) => void,
  onError?: () => void,
): void {
  const query = new URLSearchParams({
    version: Config.Version,
    brand: device.brand,
    referrer: Config.AppStore,
  });
  request<ModuleSwitch[]>({
    initialUrl: `${Config.QueryServer}/api/app-module-manage?${query}`,
    onCompleted: (switches) => Array.isArray(switches) && onCompleted(switches),
    onError,
  });
}
