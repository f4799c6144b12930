import { overlays } from '#/overlay/overlays';
import { UserAgreementView } from './UserAgreementView';

export type UserAgreementProps = { callback: () => void };

let layer: number | undefined;

/** The dialog that asks for consent. Only its own buttons close it. */
export const UserAgreementOverlay = {
  show(props: UserAgreementProps): void {
    layer = overlays.show({ kind: 'pop', modal: true, draw: () => <UserAgreementView {...props} /> });
  },
  hide(): void {
    overlays.hide(layer);
  },
};
