import { layersOf } from '#/overlay/layersOf';
import { overlays } from '#/overlay/overlays';
import { UserAgreementView } from './UserAgreementView';

const dialogs = layersOf({ kind: 'pop', modal: true });

/** The dialog that asks for consent. Only its own buttons close it. */
export const UserAgreementOverlay = {
  show(props: { callback: () => void }): void {
    dialogs.show((close) => (
      <UserAgreementView
        onAgree={() => {
          close();
          props.callback();
        }}
        onRead={(document) => {
          close();
          // It asks again once the reader returns, after whatever has opened meanwhile.
          const askAgain = () => overlays.whenClear(() => UserAgreementOverlay.show(props));
          Helper.rootNavigate(document, { callback: askAgain });
        }}
      />
    ));
  },
  hide: dialogs.hide,
};
