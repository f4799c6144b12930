import { spawn } from 'node:child_process';
import { once } from 'node:events';
import sharp from 'sharp';
import { render, renderPixels } from './render';
import type { Picture } from './svg';

/** What the picture is after so many seconds. */
export type Film = { seconds: number; at: (second: number) => Picture };

const rate = 25;

/** Writes a WebM file. */
export const shoot = async ({ seconds, at }: Film, file: string): Promise<void> => {
  const { width, height } = at(0);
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
  const same = ['-fflags', '+bitexact', '-flags', '+bitexact', '-map_metadata', '-1'];
  const coder = spawn('ffmpeg', ['-v', 'error', '-y', ...input, ...coding, ...same, file], {
    stdio: ['pipe', 'inherit', 'inherit'],
  });
  const done = once(coder, 'close');
  for (let frame = 0; frame < seconds * rate; frame++)
    if (!coder.stdin.write(await renderPixels(at(frame / rate)))) await once(coder.stdin, 'drain');
  coder.stdin.end();
  const [code] = await done;
  if (code) throw new Error(`ffmpeg failed with ${file}`);
};

/** The film as an endless GIF, with half the frames. */
export const loop = async ({ seconds, at }: Film): Promise<Buffer> => {
  const times = Array.from({ length: (seconds * rate) / 2 }, (_, n) => (2 * n) / rate);
  const frames = await Promise.all(times.map((time) => render(at(time), '.png')));
  return sharp(frames, { join: { animated: true } })
    .gif({ loop: 0, delay: times.map(() => 2000 / rate), effort: 10, colours: 64, interFrameMaxError: 6 })
    .toBuffer();
};
