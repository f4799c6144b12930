import { upright, windowSize } from '#/platform/window';

type Size = { width: number; height: number };

const rowWidth = upright(windowSize()).width;

/** The box for a picture or video whose largest side may be `max`. */
export function ResponseMedia(width: number, height: number, max: number): Size {
  const ratio = width / height;
  if (ratio < 1) return { width: 0.75 * max, height: max };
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

type Box = Size & { marginTop: number; marginLeft?: number; marginRight?: number };

/** The grid in which a post shows up to nine pictures. Their sizes count only for a single one. */
export function postImagesLayoutAdapter(
  count: number,
  sizes: readonly Size[],
  gap = 5,
  row = rowWidth - 30,
): Box[] {
  const squares = (n: number, perRow: number, side: 'marginLeft' | 'marginRight'): Box[] => {
    const size = (row - (perRow - 1) * gap) / perRow;
    return Array.from({ length: n }, () => ({ width: size, height: size, marginTop: gap, [side]: gap }));
  };
  switch (count) {
    case 1: {
      const { width, height } = sizes[0];
      const fitted = height > width ? (2 * row) / 3 : (Math.min(width, row) * height) / width;
      return [{ width: (fitted * width) / height, height: fitted, marginTop: gap }];
    }
    case 2:
    case 4:
      return squares(count, 2, 'marginRight');
    case 3:
    case 6:
    case 9:
      return squares(count, 3, 'marginRight');
    case 5:
    case 8:
      return [...squares(2, 2, 'marginLeft'), ...squares(count - 2, 3, 'marginLeft')];
    case 7:
      return [
        { width: row, height: row / 2, marginTop: gap, marginLeft: gap },
        ...squares(6, 3, 'marginLeft'),
      ];
    default:
      return [];
  }
}
