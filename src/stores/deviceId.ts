import { uniqueId } from '#/platform/device';
import { Keys } from './keys';
import { Storage } from './storage';

let tell = () => {};

/** Comes with the user's consent, however late: for what signs in by the device's id. */
export const deviceIdentified = new Promise<void>((done) => {
  tell = done;
});

/** Reads the device's id, once the user has agreed to that. */
export async function identifyDevice(): Promise<void> {
  Device.UUID = await uniqueId().catch(() => '');
  tell();
}

/** The id is known, if the user agreed in an earlier run. Requests wait for this, never for a new consent. */
export const deviceReady: Promise<void> = Storage.getItem<boolean>(Keys.agreeUserAgreement).then((agreed) =>
  agreed ? identifyDevice() : undefined,
);
