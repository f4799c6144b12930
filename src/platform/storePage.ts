import { Linking, Platform } from 'react-native';

/** Opens what an address of another app leads to; false when that app is missing. */
export const openApp = (address: string): Promise<boolean> =>
  Linking.openURL(address).then(
    () => true,
    () => false,
  );

/** Opens an app's page in the system's store; false when there is no store. */
export const openStorePage = ({ appId, iosId }: { appId?: string; iosId?: string }): Promise<boolean> =>
  openApp(
    Platform.OS === 'ios' ? `itms-apps://apps.apple.com/app/id${iosId}` : `market://details?id=${appId}`,
  );
