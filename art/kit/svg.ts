/** Shapes and colours as SVG text. Lengths are design points; (0, 0) is the picture's top left corner. */

export type Paint = string | string[] | Gradient;
export type Gradient = { colours: string[]; stops?: number[]; angle?: number; radial?: boolean };
export type Look = { fill?: Paint; stroke?: Paint; width?: number; opacity?: number; dash?: string };
export type Picture = { width: number; height: number; body: string; grey?: boolean; scale?: number };

let ids = 0;
export const newId = (): string => `i${++ids}`;

/** One finished picture. Its file is three times as large, unless `scale` says otherwise. */
export const picture = (width: number, height: number, ...parts: string[]): Picture => ({
  width,
  height,
  body: parts.join(''),
});

/** The same picture with its colours washed out, for what isn't won or chosen yet. */
export const greyed = (of: Picture): Picture => ({ ...of, grey: true });

/** Splits "#rrggbbaa", which gradient stops don't take everywhere. */
const stop = (colour: string, offset: number): string => {
  const clear = colour.length === 9 ? parseInt(colour.slice(7), 16) / 255 : 1;
  return `<stop offset="${offset}" stop-color="${colour.slice(0, 7)}" stop-opacity="${clear}"/>`;
};

/** A colour, a list of colours from top to bottom, or a gradient: [definition, reference]. */
const paint = (of: Paint): [string, string] => {
  if (typeof of === 'string') return ['', of];
  const { colours, stops, angle = 90, radial } = Array.isArray(of) ? { colours: of } : of;
  const id = newId();
  const inner = colours.map((colour, n) => stop(colour, stops?.[n] ?? n / (colours.length - 1))).join('');
  const definition = radial
    ? `<radialGradient id="${id}">${inner}</radialGradient>`
    : `<linearGradient id="${id}" gradientTransform="rotate(${angle} .5 .5)">${inner}</linearGradient>`;
  return [definition, `url(#${id})`];
};

const shape = (tag: string, look: Look | Paint): string => {
  const {
    fill = 'none',
    stroke = 'none',
    width = 1,
    opacity = 1,
    dash = '',
  } = typeof look === 'string' || Array.isArray(look) || 'colours' in look ? { fill: look } : look;
  const [fillDefinition, fillReference] = paint(fill);
  const [strokeDefinition, strokeReference] = paint(stroke);
  return `${fillDefinition}${strokeDefinition}<${tag} fill="${fillReference}" stroke="${strokeReference}" stroke-width="${width}" opacity="${opacity}" stroke-dasharray="${dash}" stroke-linecap="round" stroke-linejoin="round"/>`;
};

export const path = (d: string, look: Look | Paint): string => shape(`path d="${d}"`, look);
export const disc = (x: number, y: number, r: number, look: Look | Paint): string =>
  shape(`circle cx="${x}" cy="${y}" r="${r}"`, look);
export const oval = (x: number, y: number, rx: number, ry: number, look: Look | Paint): string =>
  shape(`ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}"`, look);
export const box = (x: number, y: number, w: number, h: number, r: number, look: Look | Paint): string =>
  shape(`rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}"`, look);

export const move = (x: number, y: number, ...parts: string[]): string =>
  `<g transform="translate(${x} ${y})">${parts.join('')}</g>`;
export const turn = (angle: number, x: number, y: number, ...parts: string[]): string =>
  `<g transform="rotate(${angle} ${x} ${y})">${parts.join('')}</g>`;
export const zoom = (by: number, ...parts: string[]): string =>
  `<g transform="scale(${by})">${parts.join('')}</g>`;
/** Left becomes right within a picture of this width. */
export const mirror = (width: number, ...parts: string[]): string =>
  `<g transform="translate(${width} 0) scale(-1 1)">${parts.join('')}</g>`;
export const fade = (opacity: number, ...parts: string[]): string =>
  `<g opacity="${opacity}">${parts.join('')}</g>`;
/** Shows the parts only inside the outline, which is a shape drawn by one of the functions above. */
export const inside = (outline: string, ...parts: string[]): string => {
  const id = newId();
  return `<clipPath id="${id}">${outline}</clipPath><g clip-path="url(#${id})">${parts.join('')}</g>`;
};

/** Always the same "chance" for the same seed, so that a picture drawn again stays the same. */
export const chance = (seed: number): (() => number) => {
  let state = seed * 2654435761;
  return () => {
    state = (state * 1664525 + 1013904223) % 4294967296;
    return state / 4294967296;
  };
};
