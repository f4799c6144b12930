/** Draws the sets named as arguments, or all of them, and looks whether every picture of the app stands. */
import { mkdirSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { animations, gifs } from './animations';
import { check } from './check';
import { films } from './films';
import { music } from './films/music';
import { animate } from './kit/animation';
import { loop, shoot } from './kit/film';
import { render } from './kit/render';
import { record } from './kit/sound';
import { fileOf } from './places';
import { sets } from './sets';
import { drawSheet } from './sheet';
import { sounds } from './sounds';
import { videos } from './videos';

/** Where a file goes; its folder stands. */
const place = (file: string): string => {
  // With `recursive`, a folder that already exists is no error, and missing parents are made too.
  mkdirSync(dirname(fileOf(file)), { recursive: true });
  return fileOf(file);
};
const write = (file: string, data: Buffer | string): void => writeFileSync(place(file), data);

/**
 * Makers rather than finished data, so nothing is computed for a name that wasn't asked for. Their
 * keys count as set names on the command line.
 */
const moving = {
  animations: async () => {
    for (const [file, animation] of Object.entries(animations)) write(file, await animate(animation));
    for (const [file, film] of Object.entries(gifs)) write(file, await loop(film));
  },
  videos: async () => {
    for (const [file, film] of Object.entries(videos)) {
      write(`${file}.jpg`, await render(film.at(0), '.jpg'));
      await shoot(film, place(`${file}.mp4`));
    }
  },
  films: async () => {
    // One temporary file serves all films and is overwritten for each. The films must therefore be
    // shot one after another, with `shoot` awaited before the next song is recorded.
    const song = join(tmpdir(), 'film.mp3');
    // The position in the list is the seed of the tune, so reordering the films gives them other
    // music.
    for (const [n, [file, film]] of Object.entries(films).entries()) {
      write(`${file}.jpg`, await render(film.at(0), '.jpg'));
      record(music(n), song);
      await shoot(film, place(`${file}.mp4`), song);
    }
  },
  sounds: async () => {
    for (const [file, sound] of Object.entries(sounds)) record(sound, place(file));
  },
};

const names = process.argv.slice(2);
const isWanted = (name: string) => !names.length || names.includes(name);
const all = [...Object.keys(sets), ...Object.keys(moving)];
/**
 * Checked before anything is drawn, so a mistyped name leaves no half-finished run behind.
 */
const unknown = names.filter((name) => !all.includes(name));
if (unknown.length) throw new Error(`No set named ${unknown}. There are: ${all.join(', ')}`);

for (const [name, pictures] of Object.entries(sets)) {
  if (!isWanted(name)) continue;
  // Pictures of one set are rendered at the same time, the sets one after another.
  await Promise.all(
    Object.entries(pictures).map(async ([file, picture]) => write(file, await render(picture, file))),
  );
  console.log(
    `${name}: ${Object.keys(pictures).length} pictures, look at ${await drawSheet(name, pictures)}`,
  );
}
for (const [name, make] of Object.entries(moving)) if (isWanted(name)) await make();
// Only a run without names is checked, as a run for some sets doesn't redraw the others.
if (!names.length && !(await check())) process.exitCode = 1;
