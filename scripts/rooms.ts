/** Part of `npm run check`: lower rooms never import higher ones. Types may be imported from everywhere. */
import { readdirSync, readFileSync } from 'node:fs';
import { posix } from 'node:path';

/** From the top down, as ARCHITECTURE.md tells them. */
const floors = [
  ['src/app'],
  ['src/navigation'],
  ['src/screens'],
  ['tandor'],
  ['src/ads'],
  ['src/components'],
  ['norvo-app-utils'],
  ['src/services'],
  ['src/api'],
  ['src/overlay'],
  ['src/hooks'],
  ['src/stores'],
  ['src/base', 'src/helpers'],
  ['src/platform'],
  ['server/main'],
  ['server/web'],
  ['server/domains', 'server/sample'],
  ['server/rules'],
  ['server/channels', 'server/players'],
  ['server/state', 'server/content'],
];
/** `Helper` leads to screens from wherever it is called. */
const mayNavigate = 'src/helpers/helper.ts';

const floorOf = (path: string) =>
  floors.findIndex((rooms) => rooms.some((room) => `${path.replace(/\.tsx?$/, '')}/`.startsWith(`${room}/`)));
/** The file or package that an import names, seen from the root. */
const resolve = (file: string, name: string) =>
  name.startsWith('.') ? posix.join(posix.dirname(file), name) : name.replace(/^#\//, 'src/');
const imports = /^(?:import|export)(?! type\b)[^;'"]*?from '([^']+)'|\b(?:import|require)\('([^']+)'\)/gm;

const wrong = ['src', 'tandor', 'norvo-app-utils', 'server']
  .flatMap((folder) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((name) => `${folder}/${name}`),
  )
  .filter((file) => /\.tsx?$/.test(file) && !/\.(test|gen)\./.test(file) && file !== mayNavigate)
  .flatMap((file) =>
    [...readFileSync(file, 'utf8').matchAll(imports)]
      .map(([, fixed, late]) => resolve(file, fixed ?? late ?? ''))
      .filter((target) => floorOf(target) >= 0 && floorOf(target) < floorOf(file))
      .map((target) => `${file} imports ${target}, which stands above it`),
  );
if (wrong.length) {
  console.error(wrong.join('\n'));
  process.exitCode = 1;
}
