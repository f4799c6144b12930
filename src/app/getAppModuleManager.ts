import { fetchModuleSwitches } from '#/services/moduleSwitches';
import { appStore } from '#/stores';

/** Fetches the server's feature switches. */
export const getAppModuleManager = (): void => fetchModuleSwitches(appStore.setAppModuleManage);
