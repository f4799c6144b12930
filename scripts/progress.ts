import { spawn } from 'node:child_process';

/** A failure that its message explains to whoever typed the command. */
export class PlainError extends Error {
  readonly plain = true;
}

const running = new Map<string, number>();
const wheel = '⠋⠙⠹⠸⠼⠴⠦⠧⠇⠏';
const live = process.stdout.isTTY;
let turn = 0;
let timer: NodeJS.Timeout | undefined;

const seconds = (since: number) => `${Math.round((Date.now() - since) / 1000)} s`;
const clearLine = () => live && process.stdout.write('\r\x1b[K');

function draw() {
  const names = [...running].map(([name, since]) => `${name} ${seconds(since)}`).join(' · ');
  const line = `${wheel[turn++ % wheel.length]} ${names}`;
  process.stdout.write(`\r\x1b[K${line.slice(0, process.stdout.columns - 1)}`);
}

/** Shows that something is being worked on until it ends, and how it ended. */
export async function progress<T>(name: string, work: Promise<T>): Promise<T> {
  const since = Date.now();
  running.set(name, since);
  if (live) timer ??= setInterval(draw, 100);
  else console.log(`… ${name}`);
  let mark = '✗';
  try {
    const result = await work;
    mark = '✓';
    return result;
  } finally {
    running.delete(name);
    if (!running.size) timer = void clearInterval(timer);
    clearLine();
    console.log(`${mark} ${name} (${seconds(since)})`);
  }
}

/** Runs a command of this project or its packages. What it prints is kept for its failure. */
export function command(line: string, env: Record<string, string> = {}): Promise<string> {
  return new Promise((resolve, reject) => {
    const child = spawn(line, {
      shell: true,
      stdio: ['ignore', 'pipe', 'pipe'],
      env: { ...process.env, PATH: `node_modules/.bin:${process.env.PATH}`, EXPO_NO_TELEMETRY: '1', ...env },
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
