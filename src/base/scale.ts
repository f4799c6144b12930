import { PixelRatio } from 'react-native';
import { upright, windowSize } from '#/platform/window';

const { width } = upright(windowSize());

/** Lengths are designed for a screen 375 points wide. */
export const pixel = (n: number): number => (width / 375) * n;
export const font = (n: number): number => pixel(n) / windowSize().fontScale;
export const Percent = (p: number): number => PixelRatio.roundToNearestPixel((width * p) / 100);
