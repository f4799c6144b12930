import { hideAsync } from 'expo-splash-screen';
import { useCallback, useEffect, useRef, useState } from 'react';
import { ad } from '#/ads/ad';
import { fetchInTime } from '#/helpers/fetchInTime';
import { device } from '../records/device';
import { tandorConfig } from '../records/tandorConfig';
import { adStore, appStore } from '../stores';
import { useNetworkConnected } from './useNetworkConnected';

/** On these phones the splash screen stays until the server has said whether there are ads. */
const waitsForServer = () => device.Brand.toLocaleUpperCase() === 'HUAWEI';
/** Ms after which the app goes on without a splash ad. */
const longestWait = 4000;

const enter = () => {
  appStore.entered = true;
};
const hideSplashScreen = () => hideAsync().catch(() => {});

function showSplashAd(): void {
  const splash = ad.startSplash({ appid: adStore.tt_appid ?? '', codeid: adStore.codeid_splash ?? '' });
  for (const event of ['onAdClose', 'onAdSkip', 'onAdError']) splash.subscribe(event, enter);
  // An ad that never began sends no event.
  splash.result.catch(enter);
}

async function fetchConfig() {
  const query = new URLSearchParams({
    os: device.OS,
    store: tandorConfig.AppStore,
    version: tandorConfig.Version,
  });
  const answer = await fetchInTime(`${tandorConfig.ServerRoot}/api/app-config?${query}`);
  if (!answer.ok) throw new Error(`status code ${answer.status}`);
  return answer.json();
}

/** Starts the app: the server's switches, the splash ad, and then the way in. For a view that lives as long as the app. */
export function useFetchAppConfig(): void {
  const [waited, setWaited] = useState(false);
  const mounted = useRef(Date.now());
  /** Ms until the first answer or failure. */
  const wait = useRef<number>(undefined);

  const refetch = useCallback(async () => {
    try {
      const config = await fetchConfig();
      wait.current ??= Date.now() - mounted.current;
      adStore.setAdConfig(config);
      if (!waitsForServer()) return;
      hideSplashScreen();
      if (config.ad === 'on' && wait.current <= longestWait) showSplashAd();
      else enter();
    } catch {
      wait.current ??= Date.now() - mounted.current;
      adStore.loadedConfig = true;
      hideSplashScreen();
      if (waitsForServer()) enter();
      setWaited(true);
    }
  }, []);

  useEffect(() => {
    const hasAds = adStore.hasAdCode();
    ad.init({ appid: adStore.tt_appid ?? '', app: tandorConfig.DisplayName });
    if (hasAds) refetch();
    if (hasAds && waitsForServer()) {
      const goOn = () => {
        if (wait.current !== undefined) return;
        hideSplashScreen();
        enter();
      };
      const patience = setTimeout(goOn, longestWait + 1);
      return () => clearTimeout(patience);
    }
    hideSplashScreen();
    if (hasAds && adStore.enableAd) showSplashAd();
    else enter();
  }, [refetch]);

  useNetworkConnected({ refetch, waited });
}
