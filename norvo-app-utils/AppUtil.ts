import { requireOptionalNativeModule } from 'expo';

type AppUtils = {
  isInstalled(packageId: string, callback: (installed: boolean) => void): void;
  openApp(packageId: string): void;
  goToMarket(packageId: string, market: string): void;
  getPhoneNumber(): Promise<string>;
  checkEnvironment?(): Promise<boolean>;
};
type AlipayEntry = { addListener(event: string, listener: (payload: unknown) => void): void };

// Missing in browsers and in builds without the app's own native side: then nothing is installed.
const native = requireOptionalNativeModule<AppUtils>('AppUtils');

/** What the app asks of its native side. On iOS these do nothing and never call back. */
export const AppUtil = {
  isInstalled(packageId: string, callback: (installed: boolean) => void): void {
    if (Device.IOS) return;
    if (native) native.isInstalled(packageId, callback);
    else callback(false);
  },
  openApp(packageId: string): void {
    if (!Device.IOS) native?.openApp(packageId);
  },
  goToMarket(packageId: string, market: string): void {
    if (!Device.IOS) native?.goToMarket(packageId, market);
  },
  /** The device's own number, which may be empty. */
  getPhoneNumber(): Promise<string> | false {
    return Device.IOS ? false : (native?.getPhoneNumber() ?? Promise.resolve(''));
  },
  /** Whether the native side objects to this device, on which the app then doesn't run. */
  async checkEnvironment(): Promise<boolean> {
    return !Device.IOS && ((await native?.checkEnvironment?.()) ?? false);
  },
  lifecycleCallback(callback: (payload: unknown) => void): void {
    if (!Device.IOS)
      requireOptionalNativeModule<AlipayEntry>('AlipayEntryModule')?.addListener(
        'LifecycleCallback',
        callback,
      );
  },
};
