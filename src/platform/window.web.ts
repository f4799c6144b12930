import { Dimensions } from 'react-native';

/** On a wide window the app stands in a frame of a phone's shape and measures that. */
const widest = 430;
const tallest = 932;

export function windowSize() {
  const { width, height, scale, fontScale } = Dimensions.get('window');
  return width <= widest
    ? { width, height, scale, fontScale }
    : { width: widest, height: Math.min(height, tallest), scale, fontScale };
}
export const upright = <Size>(size: Size): Size => size;
export const screenSize = windowSize;
export const systemStatusBarHeight = () => 0;
