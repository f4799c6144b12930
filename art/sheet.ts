/*
 * Gathers the finished images of one set on a single PNG, the upper half light and the lower half
 * dark. Of each picture just the path and width are used; the image itself is read from disk, so
 * the files have to be written before `drawSheet` is called. Thumbnails are made first, then
 * placed in rows, and the same places serve for both halves, the second time shifted down by the
 * height of one.
 */
import { mkdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import type { Picture } from './kit/svg';
import { fileOf } from './places';

const sheetWidth = 1440;
const largest = 220;
const gap = 14;
const grounds = { light: '#FFFFFF', dark: '#14141D' };

const thumbnail = async (file: string, width: number) => {
  const image = sharp(readFileSync(fileOf(file)));
  // Small pictures are doubled, but to no less than 32 and no more than 220 wide: 8 becomes 32, 40
  // becomes 80, 188 becomes 220. The height limit can narrow them further, 375 × 812 to about 102
  // × 220, hence the measured size is what is returned.
  const { data, info } = await image
    .resize({ width: Math.min(largest, Math.max(width * 2, 32)), height: largest, fit: 'inside' })
    .png()
    .toBuffer({ resolveWithObject: true });
  return { file, data, width: info.width, height: info.height };
};

/** A contact sheet: the set's files as they were written, on a light and on a dark ground. */
export const drawSheet = async (name: string, pictures: Record<string, Picture>): Promise<string> => {
  const all = await Promise.all(Object.entries(pictures).map(([file, { width }]) => thumbnail(file, width)));
  let [x, y, row] = [gap, gap, 0];
  const placed = all.map((one) => {
    const width = Math.max(one.width, 84);
    // Starts a new row below the tallest image of the last one. The double gap, 28, holds the
    // label, whose baseline is 11 under its image.
    if (x + width > sheetWidth) [x, y, row] = [gap, y + row + gap * 2, 0];
    const place = { ...one, left: x, top: y };
    x += width + gap;
    row = Math.max(row, one.height);
    return place;
  });
  const height = y + row + gap * 2;
  const labels = placed.flatMap(({ file, left, top, height: own }) => {
    const label = file.replace(/^.*\//, '').replace(/\.\w+$/, '');
    return [top, top + height].map(
      (at) => `<text x="${left}" y="${at + own + 11}" fill="#888" font-size="8">${label.slice(0, 24)}</text>`,
    );
  });
  const folder = join(import.meta.dirname, 'build');
  mkdirSync(folder, { recursive: true });
  const path = join(folder, `${name}.png`);
  const dark = { create: { width: sheetWidth, height, channels: 3 as const, background: grounds.dark } };
  // Layers are laid on in order: the dark ground has to come first, or it would cover the labels
  // and images of the lower half.
  await sharp({ create: { width: sheetWidth, height: height * 2, channels: 3, background: grounds.light } })
    .composite([
      { input: dark, left: 0, top: height },
      { input: Buffer.from(`<svg width="${sheetWidth}" height="${height * 2}">${labels.join('')}</svg>`) },
      ...placed.flatMap(({ data, left, top }) =>
        [top, top + height].map((at) => ({ input: data, left, top: at })),
      ),
    ])
    .png()
    .toFile(path);
  return path;
};
