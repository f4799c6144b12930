import { mkdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import type { Picture } from './kit/svg';
import { fileOf } from './places';

const cell = { width: 168, height: 190, picture: 150 };
const grounds = { light: '#FFFFFF', dark: '#14141D' };

/** A contact sheet: the set's files as they were written, on a light and on a dark ground. */
export const drawSheet = async (name: string, pictures: Record<string, Picture>): Promise<string> => {
  const files = Object.entries(pictures);
  const columns = Math.min(files.length, 8);
  const width = columns * cell.width;
  const height = Math.ceil(files.length / columns) * cell.height;
  const thumbnails = await Promise.all(
    files.map(async ([file, { width }]) => {
      const small = sharp(readFileSync(fileOf(file)));
      return small
        .resize({
          width: Math.min(cell.picture, Math.max(width * 2, 36)),
          height: cell.picture,
          fit: 'inside',
        })
        .png()
        .toBuffer({ resolveWithObject: true });
    }),
  );
  const labels = files.map(([file], n) => {
    const [x, y] = [(n % columns) * cell.width, Math.floor(n / columns) * cell.height];
    const label = file.replace(/^.*\/(?=.*\/)/, '').replace(/\.\w+$/, '');
    return [0, height].map(
      (top) =>
        `<text x="${x + 4}" y="${top + y + cell.height - 8}" fill="#888" font-size="10">${label}</text>`,
    );
  });
  const folder = join(import.meta.dirname, 'build');
  mkdirSync(folder, { recursive: true });
  const path = join(folder, `${name}.png`);
  await sharp({ create: { width, height: height * 2, channels: 3, background: grounds.light } })
    .composite([
      { input: { create: { width, height, channels: 3, background: grounds.dark } }, left: 0, top: height },
      { input: Buffer.from(`<svg width="${width}" height="${height * 2}">${labels.flat().join('')}</svg>`) },
      ...thumbnails.flatMap(({ data, info }, n) => {
        const left = (n % columns) * cell.width + Math.round((cell.width - info.width) / 2);
        const top = Math.floor(n / columns) * cell.height + Math.round((cell.picture - info.height) / 2) + 10;
        return [0, height].map((from) => ({ input: data, left, top: top + from }));
      }),
    ])
    .png()
    .toFile(path);
  return path;
};
