/*
 * Goes through the list of wanted files and tests each for being there, for beginning like its
 * format and, where a ratio is given, for its shape. Faults are printed by name, then a count and
 * the total size. The result is true only without faults; the draw script turns false into a
 * failing exit code.
 */
import { existsSync, readFileSync, statSync } from 'node:fs';
import sharp from 'sharp';
import { fileOf, type Wanted, wanted } from './places';

/**
 * Tested against the first 8 bytes, read as latin1 so that one byte is one character. The `s` flag
 * lets the four bytes before `ftyp` be line breaks too.
 */
const beginnings: Record<string, RegExp> = {
  png: /^\x89PNG/,
  jpg: /^\xff\xd8\xff/,
  jpeg: /^\xff\xd8\xff/,
  gif: /^GIF8/,
  json: /^\s*\{/,
  mp4: /^.{4}ftyp/s,
  mp3: /^(ID3|\xff[\xe2-\xfb])/,
};

const fault = async ({ name, ratio }: Wanted): Promise<string | undefined> => {
  const file = fileOf(name);
  if (!existsSync(file)) return 'is missing';
  const format = name.slice(name.lastIndexOf('.') + 1);
  // A format without an entry in `beginnings` counts as a fault as well.
  if (!beginnings[format]?.test(readFileSync(file).toString('latin1', 0, 8))) return `is no ${format}`;
  if (!ratio || format === 'json' || format === 'mp4') return undefined;
  const { width, height } = await sharp(file).metadata();
  // How far the shape is off, as a share. For a ratio of 2, 410 × 200 is off by 0.025 and passes,
  // 420 × 200 by 0.05 and doesn't.
  const off = Math.abs(width / height / ratio - 1);
  return off > 0.03 ? `is ${width} × ${height}, which isn't ${ratio.toFixed(2)} : 1` : undefined;
};

/** Says which pictures, animations and sounds of the app are missing or of the wrong kind. */
export const check = async (): Promise<boolean> => {
  const all = wanted();
  const faults = (
    await Promise.all(all.map(async (one) => ({ name: one.name, is: await fault(one) })))
  ).filter(({ is }) => is);
  for (const { name, is } of faults) console.error(`${name} ${is}`);
  const bytes = all.reduce(
    (sum, { name }) => sum + (statSync(fileOf(name), { throwIfNoEntry: false })?.size ?? 0),
    0,
  );
  console.log(`${all.length - faults.length} of ${all.length} stand, ${(bytes / 1e6).toFixed(1)} MB`);
  return !faults.length;
};
