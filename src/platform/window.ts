import { Dimensions, StatusBar } from 'react-native';

/** As the app stands, even if the phone lies on its side while it starts. */
export const upright = <Size extends { width: number; height: number }>(size: Size): Size => ({
  ...size,
  width: Math.min(size.width, size.height),
  height: Math.max(size.width, size.height),
});
export const windowSize = () => Dimensions.get('window');
export const screenSize = () => Dimensions.get('screen');
export const systemStatusBarHeight = () => StatusBar.currentHeight || 48;
