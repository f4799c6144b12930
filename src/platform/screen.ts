import { NavigationBar, setVisibilityAsync } from 'expo-navigation-bar';
import { lockAsync, OrientationLock } from 'expo-screen-orientation';
import { Platform, StatusBar } from 'react-native';

export const lockPortrait = (): Promise<void> => lockAsync(OrientationLock.PORTRAIT_UP);
/** Turns the screen on its side, to whichever the phone is held. */
export const lockLandscape = (): Promise<void> => lockAsync(OrientationLock.LANDSCAPE);

/** Leaves the whole screen to the app: Android's buttons go until one swipes for them. */
export function toggleFullscreen(full: boolean): void {
  if (Platform.OS === 'android') setVisibilityAsync(full ? 'hidden' : 'visible').catch(() => null);
}

/** Android's buttons stand on a band in our look, not in the system's. */
export function styleSystemButtons(dark: boolean): void {
  // The library means the buttons themselves.
  if (Platform.OS === 'android') NavigationBar.setStyle(dark ? 'light' : 'dark');
}

/** Shows the status bar and lets the app draw beneath it. */
export function toggleImmerseStatusBar(): void {
  StatusBar.setHidden(false);
  if (Platform.OS !== 'android') return;
  StatusBar.setTranslucent(true);
  StatusBar.setBackgroundColor('transparent');
}
