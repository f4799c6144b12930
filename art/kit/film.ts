import { spawn } from 'node:child_process';
import { once } from 'node:events';
import sharp from 'sharp';
import { render, renderPixels } from './render';
import type { Picture } from './svg';

/** What the picture is after so many seconds. */
export type Film = { seconds: number; at: (second: number) => Picture };

const rate = 25;
const frames = ({ seconds, at }: Film) => Array.from({ length: seconds * rate }, (_, n) => at(n / rate));

/** Writes an MP4 file that all phones play; `sound` is the file of its music. */
export const shoot = async (film: Film, file: string, sound?: string): Promise<void> => {
  const { width, height } = film.at(0);
  const pictures = `-f rawvideo -pix_fmt rgba -s ${width}x${height} -r ${rate} -i -`.split(' ');
  const coding = '-c:v libx264 -crf 30 -preset veryslow -pix_fmt yuv420p -movflags +faststart'.split(' ');
  const music = sound ? ['-i', sound, '-c:a', 'aac', '-b:a', '48k', '-shortest'] : [];
  // The same pictures give the same file.
  const same = '-fflags +bitexact -flags +bitexact -map_metadata -1'.split(' ');
  const [before, after] = [music.slice(0, 2), music.slice(2)];
  const ffmpeg = spawn(
    'ffmpeg',
    ['-v', 'error', '-y', ...pictures, ...before, ...coding, ...after, ...same, file],
    {
      stdio: ['pipe', 'inherit', 'inherit'],
    },
  );
  const ended = once(ffmpeg, 'exit');
  // One by one, as all of them together fill the memory.
  for (const frame of frames(film))
    if (!ffmpeg.stdin.write(await renderPixels(frame))) await once(ffmpeg.stdin, 'drain');
  ffmpeg.stdin.end();
  const [code] = await ended;
  if (code !== 0) throw new Error(`ffmpeg could not write ${file}`);
};

/** The film as an endless GIF. */
export const loop = async (film: Film): Promise<Buffer> => {
  const all = await Promise.all(frames(film).map((one) => render(one, '.png')));
  return sharp(all, { join: { animated: true } })
    .gif({ loop: 0, delay: all.map(() => 1000 / rate), effort: 10, colours: 64, interFrameMaxError: 6 })
    .toBuffer();
};
