import { Linking, Platform } from 'react-native';

/** Opens an app's page in the system's store; false when there is no store. */
export const openStorePage = ({ appId, iosId }: { appId?: string; iosId?: string }): Promise<boolean> =>
  Linking.openURL(
    Platform.OS === 'ios' ? `https://apps.apple.com/app/id${iosId}` : `market://details?id=${appId}`,
  ).then(
    () => true,
    () => false,
  );
