import { overlays } from '#/overlay/overlays';
import { UserAgreementView } from './UserAgreementView';

let layer: number | undefined;

/** The dialog that asks for consent. Only its own buttons close it. */
export const UserAgreementOverlay = {
  show(props: { callback: () => void }): void {
    layer = overlays.show({
      kind: 'pop',
      modal: true,
      draw: (close) => (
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
      ),
    });
  },
  hide(): void {
    if (layer !== undefined) overlays.hide(layer);
  },
};
