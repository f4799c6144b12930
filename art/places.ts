import { readFileSync } from 'node:fs';
import { join } from 'node:path';

export const root = join(import.meta.dirname, '..');

/** Where the file of a name in `pictures.tsv` lies in the repository. */
export const fileOf = (name: string): string => {
  if (name.startsWith('/')) return join(root, 'server/assets/root', name);
  if (name.startsWith('tandor_components/')) return join(root, 'tandor', name);
  if (name.startsWith('src/')) return join(root, name);
  if (/^\w+\.mp3$/.test(name)) return join(root, 'src/assets/sounds', name);
  return join(root, 'server/assets', name);
};

export type Wanted = { name: string; ratio?: number; width?: number };

/** Every name that the app asks for, with its proportions and its largest width in points where they're known. */
export const wanted = (): Wanted[] =>
  readFileSync(join(import.meta.dirname, 'pictures.tsv'), 'utf8')
    .trim()
    .split('\n')
    .slice(1)
    .map((row) => {
      const [name = '', , , ratio = '', largest = ''] = row.split('\t');
      const [w, h] = ratio.split(':').map(Number);
      return { name, ratio: w && h ? w / h : undefined, width: Number.parseInt(largest, 10) || undefined };
    });
