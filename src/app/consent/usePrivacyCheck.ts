/*
 * Holds the outside services back until the stored consent is known. On mount the hook reads the
 * flag: without it the agreement dialog opens with `agree` as its callback, with it the services
 * start at once and the splash ad loads. Both ways go through `startServices`, so a first start
 * and a later one set up the same things.
 */
import { useEffect } from 'react';
import { ad } from '#/ads/ad';
import { NewUserRewardOverlay } from '#/ads/NewUserRewardOverlay';
import { loadSplashAd } from '#/ads/startUp';
import { autoSignIn } from '#/app/session/autoSignIn';
import { adStore, appStore, Keys, Storage, userStore, when } from '#/stores';
import { identifyDevice } from '#/stores/deviceId';
import { initThirdPartyTools } from './initThirdPartyTools';
import { UserAgreementOverlay } from './UserAgreementOverlay';

function startServices() {
  initThirdPartyTools();
  const { tt_appid, txAppid, codeid_feed, codeid_draw_video } = adStore;
  ad.init({ appid: tt_appid, tx_appid: txAppid });
  ad.loadFeedAd({ appid: tt_appid, codeid: codeid_feed });
  ad.loadDrawFeedAd({ appid: tt_appid, codeid: codeid_draw_video });
}

async function agree() {
  // Stored first, so that the next start finds the flag and skips the dialog.
  Storage.setItem(Keys.agreeUserAgreement, true);
  identifyDevice();
  startServices();
  // The packet promises money, and the server may have switched that off.
  await when(() => appStore.switchesKnown, { timeout: 3000 }).catch(() => null);
  NewUserRewardOverlay.show({ onClickReward: () => autoSignIn({ callback: userStore.setJustMade }) });
}

/** Asks once for the user's consent, and starts the outside services only with it. */
export function usePrivacyCheck(): void {
  useEffect(() => {
    Storage.getItem<boolean>(Keys.agreeUserAgreement).then((agreed) => {
      if (!agreed) return UserAgreementOverlay.show({ callback: agree });
      startServices();
      loadSplashAd();
    });
  }, []);
}
