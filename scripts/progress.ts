import { spawn } from 'node:child_process';
import { delimiter } from 'node:path';

/** A failure that its message explains to whoever typed the command. */
export class PlainError extends Error {
  readonly plain = true;
}

const wheel = '⠋⠙⠹⠸⠼⠴⠦⠧⠇⠏';

/** Shows that something is being worked on until it ends, and how it ended. */
export async function progress<T>(name: string, work: Promise<T>): Promise<T> {
  const since = Date.now();
  const time = () => `${Math.round((Date.now() - since) / 1000)} s`;
  const live = process.stdout.isTTY;
  let turn = 0;
  const draw = () => process.stdout.write(`\r${wheel[turn++ % wheel.length]} ${name} ${time()}`);
  const timer = live ? setInterval(draw, 100) : undefined;
  if (!live) console.log(`… ${name}`);
  const end = (mark: string) => {
    clearInterval(timer);
    console.log(`${live ? '\r\x1b[K' : ''}${mark} ${name} (${time()})`);
  };
  try {
    const result = await work;
    end('✓');
    return result;
  } catch (error) {
    end('✗');
    throw error;
  }
}

/** Runs a command of this project or its packages. What it prints is kept for its failure. */
export function command(line: string, env: Record<string, string> = {}): Promise<string> {
  return new Promise((resolve, reject) => {
    const child = spawn(line, {
      shell: true,
      stdio: ['ignore', 'pipe', 'pipe'],
      env: {
        ...process.env,
        PATH: `node_modules/.bin${delimiter}${process.env.PATH}`,
        EXPO_NO_TELEMETRY: '1',
        ...env,
      },
    });
    let output = '';
    const keep = (data: Buffer) => {
      output += data;
    };
    child.stdout.on('data', keep);
    child.stderr.on('data', keep);
    child.on('error', reject);
    child.on('close', (code) =>
      code === 0 ? resolve(output) : reject(new PlainError(`${output}\n'${line}' failed.`)),
    );
  });
}
