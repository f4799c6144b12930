import { getBrightnessAsync, setBrightnessAsync } from 'expo-brightness';
import { VolumeManager } from 'react-native-volume-manager';

/** Screen brightness within the app, and the volume of media: levels from 0 to 1. */
export const SystemSetting = {
  getBrightness: (): Promise<number> => getBrightnessAsync(),
  setAppBrightness: (level: number): void => void setBrightnessAsync(level).catch(() => null),
  getVolume: (): Promise<number> => VolumeManager.getVolume().then(({ volume }) => volume),
  setVolume: (level: number): void =>
    void VolumeManager.setVolume(level, { showUI: false }).catch(() => null),
};
