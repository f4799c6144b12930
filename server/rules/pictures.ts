/*
 * Recognises pictures and videos by their first bytes and keeps uploads in memory under random
 * names. A picture is decoded from its data URL, measured, stored as a file and then entered with
 * its path and size. What cannot be measured is refused before anything is stored.
 */
import { randomUUID } from 'node:crypto';
import { db, type Picture } from '../state';
import { refuse } from './errors';

type Measured = { type: string; extension: string; width: number; height: number };

/** Format and size of a picture, told from its content alone. */
export function measure(data: Buffer): Measured | null {
  const found = (extension: string, width: number, height: number) => ({
    type: `image/${extension === 'jpg' ? 'jpeg' : extension}`,
    extension,
    width,
    height,
  });
  // In latin1 one character is one byte, so offsets in text and data agree.
  const has = (at: number, text: string) => data.toString('latin1', at, at + text.length) === text;
  // The length checks keep the reads below within the data.
  if (has(1, 'PNG\r\n') && data.length > 24)
    return found('png', data.readUInt32BE(16), data.readUInt32BE(20));
  if (has(0, 'GIF8') && data.length > 10) return found('gif', data.readUInt16LE(6), data.readUInt16LE(8));
  if (has(0, 'RIFF') && has(8, 'WEBP') && data.length > 30) {
    // This variant stores width and height less one, in three bytes each.
    if (has(12, 'VP8X')) return found('webp', data.readUIntLE(24, 3) + 1, data.readUIntLE(27, 3) + 1);
    // The low 14 bits are the size; the two above them hold a scale.
    if (has(12, 'VP8 ')) return found('webp', data.readUInt16LE(26) & 0x3fff, data.readUInt16LE(28) & 0x3fff);
    // Lossless: two 14-bit numbers packed one after the other, each less one.
    const bits = data.readUInt32LE(21);
    return found('webp', (bits & 0x3fff) + 1, ((bits >> 14) & 0x3fff) + 1);
  }
  if (data.readUInt16BE(0) !== 0xffd8) return null;
  // Goes from segment to segment. The length at at + 2 counts its own two bytes but not the
  // marker's, hence the 2 added.
  for (let at = 2; at + 9 < data.length; at += 2 + data.readUInt16BE(at + 2)) {
    const marker = data[at + 1];
    // These three lie in the range of frame markers but don't begin a frame.
    const isFrame = marker >= 0xc0 && marker <= 0xcf && ![0xc4, 0xc8, 0xcc].includes(marker);
    // JPEG puts height before width.
    if (isFrame) return found('jpg', data.readUInt16BE(at + 7), data.readUInt16BE(at + 5));
  }
  return null;
}

/** The same of a video: phones don't say what they send. */
export function formatOfVideo(data: Buffer) {
  // In MP4 the first four bytes are a box's size, and its type follows.
  if (/^(ftyp|moov|mdat|wide|free|skip)$/.test(data.toString('latin1', 4, 8)))
    return { type: 'video/mp4', extension: 'mp4' };
  if (data.toString('hex', 0, 4) === '1a45dfa3') return { type: 'video/webm', extension: 'webm' };
  return null;
}

/** Keeps a picture that arrived as a data URL. */
export function savePicture(dataUrl: string): Picture {
  const text = /^data:[^,]*;base64,(.+)$/s.exec(dataUrl)?.[1];
  const data = Buffer.from(text ?? '', 'base64');
  // Shorter data is refused here, as measure reads two bytes without checking the length.
  const measured = data.length > 10 ? measure(data) : null;
  if (!measured) throw refuse('图片格式错误');
  const { type, extension, width, height } = measured;
  return db.pictures.add({ path: keepFile(data, type, extension), width, height });
}

/** Empty places among the pictures mean none. */
export const savePictures = (dataUrls: readonly (string | null)[] | null | undefined, most = 9) =>
  (dataUrls ?? [])
    .filter((dataUrl) => dataUrl !== null)
    .slice(0, most)
    .map(savePicture);

export function keepFile(data: Buffer, type: string, extension: string) {
  const name = `uploads/${randomUUID()}.${extension}`;
  // The key has no leading /media/, which just the returned path carries.
  db.files.set(name, { type, data });
  return `/media/${name}`;
}
