import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { readFile, writeFile } from 'node:fs/promises';
import { promisify } from 'node:util';
import { brotliCompress, gzip } from 'node:zlib';
import { command } from './progress';

const sources = [
  'src',
  'tandor',
  'norvo-app-utils',
  'public',
  'app.json',
  'app.config.js',
  'package-lock.json',
  'tsconfig.json',
  '.env',
  '.env.local',
];
const record = 'dist/.sources';

const filesIn = (path: string): string[] =>
  !existsSync(path)
    ? []
    : statSync(path).isFile()
      ? [path]
      : readdirSync(path, { recursive: true, withFileTypes: true })
          .filter((entry) => entry.isFile())
          .map((entry) => `${entry.parentPath}/${entry.name}`)
          .sort();

/** Changes with everything that goes into the web build. */
function fingerprint(): string {
  const hash = createHash('sha1');
  for (const file of sources.flatMap(filesIn))
    if (!/\.test\.tsx?$/.test(file)) hash.update(`${file}\n`).update(readFileSync(file));
  for (const [name, value] of Object.entries(process.env).sort())
    if (name.startsWith('EXPO_PUBLIC_')) hash.update(`${name}=${value}\n`);
  return hash.digest('hex');
}

/** Writes the compressed copies that the server sends. */
export async function compress(folder: string) {
  const texts = filesIn(folder).filter((file) => /\.(js|html|json|svg)$/.test(file));
  await Promise.all(
    texts.map(async (file) => {
      const text = await readFile(file);
      await writeFile(`${file}.gz`, await promisify(gzip)(text, { level: 9 }));
      await writeFile(`${file}.br`, await promisify(brotliCompress)(text));
    }),
  );
}

/** The first screen does without what only later ones share: `loadSharedCode` runs it. */
function postponeSharedCode(folder: string) {
  const file = `${folder}/index.html`;
  const script = /<script src="([^"]*__common[^"]*)" defer><\/script>/;
  const page = readFileSync(file, 'utf8');
  writeFileSync(file, page.replace(script, '<meta name="shared-code" content="$1" />'));
}

/** Leaves out what nothing uses. */
export const smallBuild = { EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1', EXPO_UNSTABLE_TREE_SHAKING: '1' };

/**
 * Builds the app for browsers into `dist`, if its sources have changed since the last time.
 * A small build is smaller by a quarter and takes half a minute more.
 */
export async function buildApp({ small = false } = {}): Promise<void> {
  const current = fingerprint();
  const built = existsSync(record) ? readFileSync(record, 'utf8') : '';
  if (built === `${current} small` || (built === current && !small)) return;

  const folder = 'build/web';
  rmSync(folder, { recursive: true, force: true });
  await command(`expo export -p web --output-dir ${folder}`, small ? smallBuild : {});
  postponeSharedCode(folder);
  await compress(folder);
  rmSync('dist', { recursive: true, force: true });
  renameSync(folder, 'dist');
  writeFileSync(record, small ? `${current} small` : current);
}

/** Builds the kit's page, which the app itself leaves out, into `build/kit` for the browser tests. */
export async function buildKit(): Promise<void> {
  const record = 'build/kit/.sources';
  const current = fingerprint();
  if (existsSync(record) && readFileSync(record, 'utf8') === current) return;
  await command('expo export -p web --dev --output-dir build/kit');
  writeFileSync(record, current);
}
