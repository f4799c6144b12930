import { useEffect } from 'react';
import { ad } from '#/ads/ad';
import { NewUserRewardOverlay } from '#/ads/NewUserRewardOverlay';
import { loadSplashAd } from '#/ads/startUp';
import { autoSignIn } from '#/app/session/autoSignIn';
import { beginnerGuidance } from '#/components/guidance/beginnerGuidance';
import { NewUserGuidance } from '#/components/guidance/views';
import { exceptionCapture } from '#/helpers/errors';
import { rootNavigation } from '#/navigation/rootNavigation';
import { adStore, appStore, Keys, Storage, userStore, when } from '#/stores';
import { identifyDevice } from '#/stores/deviceId';
import { initThirdPartyTools } from './initThirdPartyTools';
import { UserAgreementOverlay } from './UserAgreementOverlay';

function startServices() {
  initThirdPartyTools();
  const { tt_appid, txAppid, codeid_feed, codeid_draw_video } = adStore;
  const calls = [
    () => ad.init({ appid: tt_appid, tx_appid: txAppid }),
    () => ad.loadFeedAd({ appid: tt_appid, codeid: codeid_feed }),
    () => ad.loadDrawFeedAd({ appid: tt_appid, codeid: codeid_draw_video }),
  ];
  // Nobody reads what they answer, and none that fails keeps the start from going on.
  for (const call of calls) exceptionCapture(async () => call());
}

/** The sign-in may come late: whoever is elsewhere by then is greeted when he comes back to the first tab. */
function greetNewUser(isNew: boolean) {
  if (!isNew) return;
  const { id } = userStore.me;
  const isInFront = () =>
    userStore.me.id === id && (rootNavigation?.getCurrentRoute()?.name as string) === 'Home';
  const greet = () =>
    isInFront() && beginnerGuidance({ guidanceKey: 'NewUser', GuidanceView: NewUserGuidance, isInFront });
  greet();
  rootNavigation?.addListener('state', greet);
}

async function agree() {
  Storage.setItem(Keys.agreeUserAgreement, true);
  identifyDevice();
  startServices();
  // The packet promises money, and the server may have switched that off.
  await when(() => appStore.switchesKnown, { timeout: 3000 }).catch(() => null);
  NewUserRewardOverlay.show({ onClickReward: () => autoSignIn({ callback: greetNewUser }) });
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
