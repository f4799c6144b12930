import { spawnSync } from 'node:child_process';

/** Runs a program of the system on the input, and answers what it writes. */
export const run = (program: 'ffmpeg' | 'sox', args: string[], input: Uint8Array): Buffer => {
  const { error, status, stdout, stderr } = spawnSync(program, args, { input, maxBuffer: 2 ** 30 });
  if (error && 'code' in error && error.code === 'ENOENT')
    throw new Error(`Videos and sounds need ${program}, which isn't installed: apt-get install ffmpeg sox`);
  if (error || status) throw error ?? new Error(`${program} failed: ${stderr}`);
  return stdout;
};
