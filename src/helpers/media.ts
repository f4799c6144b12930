import { windowSize } from '#/platform/window';

type Size = { width: number; height: number };

const rowWidth = windowSize().width;

/** The box for a picture or video whose largest side may be `max`. */
export function ResponseMedia(width: number, height: number, max: number): Size {
  const ratio = width / height;
  if (ratio < 1)
    return ratio < 0.75 || max / ratio > max
      ? { width: 0.75 * max, height: max }
      : { width: max, height: max };
  return ratio > 1.3 ? { width: max, height: 0.75 * max } : { width: max, height: max / ratio };
}

/** Shrinks a picture that is wider than the window; `padding` is left free beside it. */
export function imageSizeAdapter({ width, height, padding }: Size & { padding: number }): Size {
  if (width <= rowWidth) return { width, height };
  const fitted = rowWidth - padding;
  return { width: fitted, height: (height * fitted) / width };
}

/** Shrinks a picture until its longer side is at most `limit`. */
export function singleImageResponse(width: number, height: number, limit: number): Size {
  const scale = limit / Math.max(width, height);
  if (scale >= 1) return { width, height };
  return width >= height
    ? { width: limit, height: Math.round(height * scale) }
    : { width: Math.round(width * scale), height: limit };
}
