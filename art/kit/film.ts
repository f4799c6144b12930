import sharp from 'sharp';
import { render, renderPixels } from './render';
import type { Picture } from './svg';
import { run } from './tools';

/** What the picture is after so many seconds. */
export type Film = { seconds: number; at: (second: number) => Picture };

const rate = 25;

const frames = <T>({ seconds, at }: Film, make: (of: Picture) => Promise<T>): Promise<T[]> =>
  Promise.all(Array.from({ length: seconds * rate }, (_, n) => make(at(n / rate))));

/** Writes a WebM file. */
export const shoot = async (film: Film, file: string): Promise<void> => {
  const { width, height } = film.at(0);
  const input = [
    '-f',
    'rawvideo',
    '-pix_fmt',
    'rgba',
    '-s',
    `${width}x${height}`,
    '-r',
    `${rate}`,
    '-i',
    '-',
  ];
  const coding = ['-c:v', 'libvpx-vp9', '-pix_fmt', 'yuv420p', '-b:v', '0', '-crf', '36', '-g', '100'];
  // The same pictures give the same file.
  const same = ['-fflags', '+bitexact', '-flags', '+bitexact', '-map_metadata', '-1'];
  run(
    'ffmpeg',
    ['-v', 'error', '-y', ...input, ...coding, ...same, file],
    Buffer.concat(await frames(film, renderPixels)),
  );
};

/** The film as an endless GIF. */
export const loop = async (film: Film): Promise<Buffer> => {
  const all = await frames(film, (one) => render(one, '.png'));
  return sharp(all, { join: { animated: true } })
    .gif({ loop: 0, delay: all.map(() => 1000 / rate), effort: 10, colours: 64, interFrameMaxError: 6 })
    .toBuffer();
};
