import { getBrightnessAsync, restoreSystemBrightnessAsync, setBrightnessAsync } from 'expo-brightness';
import { NativeModules, Platform } from 'react-native';

type Volume = typeof import('react-native-volume-manager').VolumeManager;
/** Without its native half, as in Expo Go, the library can't even be loaded. */
const volume = (): Volume | null =>
  NativeModules.VolumeManager ? require('react-native-volume-manager').VolumeManager : null;

/** Screen brightness within the app, and the volume of media: levels from 0 to 1. */
export const SystemSetting = {
  /** Android may not know what its automatic brightness has chosen. */
  getBrightness: (): Promise<number> => getBrightnessAsync().catch(() => 0.5),
  setAppBrightness: (level: number): void => void setBrightnessAsync(level).catch(() => null),
  /** Ends what the app has set: Android follows the system again, iPhones get back what they had. */
  restoreBrightness: (before: number): void =>
    void (Platform.OS === 'android' ? restoreSystemBrightnessAsync() : setBrightnessAsync(before)).catch(
      () => null,
    ),
  async getVolume(): Promise<number> {
    const known = await volume()?.getVolume();
    if (!known) throw new Error('No volume');
    return known.volume;
  },
  setVolume: (level: number): void =>
    void volume()
      ?.setVolume(level, { showUI: false })
      .catch(() => null),
};
