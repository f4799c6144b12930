import { useEffect } from 'react';
import { autoSignIn } from '#/app/session/autoSignIn';
import { Keys, Storage } from '#/stores';
import { initThirdPartyTools } from './initThirdPartyTools';
import { UserAgreementOverlay } from './UserAgreementOverlay';

function agree() {
  autoSignIn();
  Storage.setItem(Keys.agreeUserAgreement, true);
  initThirdPartyTools();
}

/** Asks once for the user's consent, and starts the outside services only with it. */
export function usePrivacyCheck(): void {
  useEffect(() => {
    Storage.getItem<boolean>(Keys.agreeUserAgreement).then((agreed) => {
      if (agreed) initThirdPartyTools();
      else UserAgreementOverlay.show({ callback: agree });
    });
  }, []);
}
