import { AppUtil } from 'norvo-app-utils/AppUtil';
import { fetchModuleSwitches } from '#/services/moduleSwitches';
import { appStore } from '#/stores';
import { deviceIdentified } from '#/stores/deviceId';
import { whenBackOnline } from '#/stores/deviceStore';

/** Follows the server's feature switches. One has the native side judge this device; if it objects, the app rests. */
export const getAppModuleManager = (): void =>
  fetchModuleSwitches(
    async (switches) => {
      appStore.setAppModuleManage(switches);
      const checks = switches.some(({ name, enable_status }) => name === 'checkEnvironment' && enable_status);
      if (!checks) return;
      // Nothing looks at the device before its user has agreed.
      await deviceIdentified;
      if (await AppUtil.checkEnvironment().catch(() => false)) appStore.setServerStatus(true);
    },
    () => whenBackOnline(getAppModuleManager),
  );
