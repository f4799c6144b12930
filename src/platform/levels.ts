import { getBrightnessAsync, setBrightnessAsync } from 'expo-brightness';
import { NativeModules } from 'react-native';

// Without its native half, as in Expo Go, the library can't even be loaded.
const volume = NativeModules.VolumeManager
  ? (require('react-native-volume-manager') as typeof import('react-native-volume-manager')).VolumeManager
  : null;

/** Screen brightness within the app, and the volume of media: levels from 0 to 1. */
export const SystemSetting = {
  getBrightness: (): Promise<number> => getBrightnessAsync(),
  setAppBrightness: (level: number): void => void setBrightnessAsync(level).catch(() => null),
  async getVolume(): Promise<number> {
    if (!volume) throw new Error('No volume');
    return (await volume.getVolume()).volume;
  },
  setVolume: (level: number): void => void volume?.setVolume(level, { showUI: false }).catch(() => null),
};
