import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { checkUpdate } from 'tandor/tandor_components/app-update';
import { getAdConfig, loadQnbDrawFeedAd } from '#/ads/startUp';
import { checkUserStatus } from '#/api/serverStatus';
import { preloadFailures } from '#/components/layout/EmptyView';
import { setCrashUser } from '#/platform/crash';
import { device } from '#/platform/device';
import { fillListsPromptly } from '#/platform/promptLists';
import { lockPortrait, styleSystemButtons, toggleImmerseStatusBar } from '#/platform/screen';
import { matomo } from '#/services/matomo';
import { useStores } from '#/stores';
import { usePrivacyCheck } from './consent/usePrivacyCheck';
import { getAppModuleManager } from './getAppModuleManager';
import { MaintenanceView } from './MaintenanceView';
import { useAuthentication } from './session/useAuthentication';
import { useRestoreData } from './session/useRestoreData';
import { useReportActiveDuration } from './useReportActiveDuration';

function useStartUp() {
  const { appStore, deviceStore } = useStores();
  const { homeStands } = appStore;
  const { isDark } = deviceStore;
  useEffect(() => {
    toggleImmerseStatusBar();
    lockPortrait();
    // What may change or end the start itself waits for no other answer.
    checkUserStatus();
    getAppModuleManager();
    checkUpdate({ serverRoot: `${Config.ServerRoot}/api/app-version`, name: Config.Name });
  }, []);
  useEffect(() => styleSystemButtons(isDark), [isDark]);
  // Their requests would hold up those of the first screen.
  useEffect(() => {
    if (!homeStands) return;
    fillListsPromptly();
    getAdConfig();
    loadQnbDrawFeedAd();
    preloadFailures();
  }, [homeStands]);
}

/** Tells analytics and crash reports who uses the app; nobody, after a sign-out. */
function useNamedUser() {
  const { id, name } = useStores().userStore.me;
  useEffect(() => {
    setCrashUser(id === undefined ? null : { id: String(id), username: name ?? undefined });
    matomo.setUser(id === undefined ? '' : String(id));
    matomo.setDimension(1, Device.OS);
    matomo.setDimension(2, Config.AppStore);
    matomo.setDimension(3, Config.Version);
    matomo.setDimension(4, device.brand);
  }, [id, name]);
}

/** Starts the app, and covers it while the server is in maintenance. */
export const AppLauncher = observer(function AppLauncher() {
  const { serverDisabled } = useStores().appStore;
  usePrivacyCheck();
  useStartUp();
  useRestoreData();
  useAuthentication();
  useReportActiveDuration();
  useNamedUser();
  return serverDisabled ? <MaintenanceView /> : null;
});
