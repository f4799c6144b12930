import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

type IconSet = { width: number; icons: Record<string, { body: string }> };

const load = (name: string): IconSet =>
  JSON.parse(readFileSync(createRequire(import.meta.url).resolve(`${name}/icons.json`), 'utf8'));
const objects = load('@iconify-json/fluent-emoji');
const icons = load('@iconify-json/mingcute');

const body = (set: IconSet, name: string): string => {
  const found = set.icons[name];
  if (!found) throw new Error(`No drawing named "${name}"`);
  return found.body;
};

type Placing = { turn?: number; flip?: boolean; grey?: boolean; opacity?: number };

/**
 * A modelled, coloured thing (trophy, owl, red envelope …) with its middle at (x, y).
 * The renderer draws it apart, smoothly and at the size in which it appears, and puts it here.
 */
export const object = (name: string, x: number, y: number, size: number, placing: Placing = {}): string => {
  const { turn = 0, flip = false, grey = false, opacity = 1 } = placing;
  body(objects, name);
  return `<image href="object:${name}:${size}:${grey ? 'grey' : ''}" x="${-size / 2}" y="${-size / 2}" width="${size}" height="${size}" opacity="${opacity}" transform="translate(${x} ${y}) rotate(${turn}) scale(${flip ? -1 : 1} 1)"/>`;
};

export const objectSvg = (name: string, pixels: number): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${pixels}" height="${pixels}" viewBox="0 0 32 32">${body(objects, name)}</svg>`;

/** A plain sign in one colour with its middle at (x, y); names end in "-fill" or "-line". */
export const icon = (name: string, x: number, y: number, size: number, colour: string): string =>
  `<g transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / icons.width})" color="${colour}">${body(icons, name)}</g>`;
