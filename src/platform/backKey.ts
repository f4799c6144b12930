import { BackHandler } from 'react-native';

/** Asks `handler`, the newest first, when back is pressed; true takes the press. Returns what ends it. */
export function onBackKey(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}
export const exitApp = (): void => BackHandler.exitApp();
