import {
  applicationId,
  getAndroidId,
  getIosIdForVendorAsync,
  nativeApplicationVersion,
  nativeBuildVersion,
} from 'expo-application';
import { channel, isEnabled } from 'expo-updates';
import { Platform } from 'react-native';

const constants = Platform.constants as { Brand?: string; Release?: string };

/** New logic over the air serves the builds of every store: there the native side tells which one this is. */
const store = isEnabled && !__DEV__ ? channel : process.env.EXPO_PUBLIC_APP_STORE;

export const device = {
  os: (Platform.OS === 'ios' ? 'ios' : 'android') as 'ios' | 'android',
  version: nativeApplicationVersion ?? '0',
  build: nativeBuildVersion ?? '0',
  /** The store that this build is for; some have rules of their own. Empty if it is for none. */
  store: store ?? '',
  bundleId: applicationId ?? '',
  brand: constants.Brand ?? 'Apple',
  // On Android the version of the platform is a bare API level.
  system: constants.Release ?? String(Platform.Version),
  /** Of Android; 0 elsewhere. */
  apiLevel: Platform.OS === 'android' ? Platform.Version : 0,
};

export const uniqueId = async (): Promise<string> =>
  Platform.OS === 'android' ? getAndroidId() : ((await getIosIdForVendorAsync()) ?? '');
