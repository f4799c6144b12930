/** Draws the sets named as arguments, or all of them, and looks whether every picture of the app stands. */
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { animations } from './animations';
import { check } from './check';
import { animate } from './kit/animation';
import { render } from './kit/render';
import { fileOf } from './places';
import { sets } from './sets';
import { drawSheet } from './sheet';

const names = process.argv.slice(2);
const unknown = names.filter((name) => !sets[name] && name !== 'animations');
if (unknown.length) throw new Error(`No set named ${unknown}. There are: ${Object.keys(sets).join(', ')}`);

for (const [name, pictures] of Object.entries(sets)) {
  if (names.length && !names.includes(name)) continue;
  await Promise.all(
    Object.entries(pictures).map(async ([file, picture]) => {
      const path = fileOf(file);
      mkdirSync(dirname(path), { recursive: true });
      writeFileSync(path, await render(picture, file));
    }),
  );
  console.log(
    `${name}: ${Object.keys(pictures).length} pictures, look at ${await drawSheet(name, pictures)}`,
  );
}
if (!names.length || names.includes('animations'))
  for (const [file, animation] of Object.entries(animations))
    writeFileSync(fileOf(file), await animate(animation, '初始化空层'));
if (!names.length && !(await check())) process.exitCode = 1;
