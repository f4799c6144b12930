import { requireOptionalNativeModule } from 'expo';
import { device } from '../records/device';

const native = requireOptionalNativeModule<{ setAutoHidden?(hidden: boolean): void }>('RNHomeIndicator');

/** The bar at the foot of iPhones without a home button. */
export const HomeIndicator = {
  setAutoHidden(hidden: boolean): void {
    if (device.isIOS) native?.setAutoHidden?.(hidden);
  },
};
