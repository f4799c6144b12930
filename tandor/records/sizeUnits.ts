import { PixelRatio } from 'react-native';
import { font, pixel } from '#/base/scale';
import { upright, windowSize } from '#/platform/window';

const { width, height } = upright(windowSize());

export { font, pixel };

/** A share of the window's width or height, on the pixel grid: 50 and "50%" are half of it. */
export const percent = (part: number | string, axis = 'width'): number =>
  PixelRatio.roundToNearestPixel(
    ((axis === 'width' ? width : height) * Number.parseFloat(String(part))) / 100,
  );

/** Fits a size into a square of the given side. */
export function response(size = { width, height: width }, side = width) {
  const ratio = size.width / size.height;
  return ratio > 1 ? { width: side, height: side / ratio } : { width: side * ratio, height: side };
}

export const FONT_20 = font(20);
export const FONT_18 = font(18);
export const FONT_16 = font(16);
export const FONT_14 = font(14);
export const FONT_12 = font(12);

export const LINE_32 = font(32);
export const LINE_28 = font(28);
export const LINE_24 = font(24);
export const LINE_20 = font(20);
export const LINE_16 = font(16);

export const SPACE_18 = pixel(18);
export const SPACE_16 = pixel(16);
export const SPACE_14 = pixel(14);
export const SPACE_12 = pixel(12);
export const SPACE_10 = pixel(10);
