import { object } from './objects';
import { glow } from './parts';
import { box, chance, disc, inside, path } from './svg';

/** A night with small stars, always the same ones. */
export const night = (w: number, h: number, stars: number, colours = ['#141A44', '#070A20']): string => {
  const next = chance(stars);
  return (
    box(0, 0, w, h, 0, colours) +
    Array.from({ length: stars }, () =>
      disc(next() * w, next() * h, 0.7 + next() * 1.4, { fill: '#FFFFFF', opacity: 0.25 + next() * 0.5 }),
    ).join('')
  );
};

const craters = [
  [-0.45, -0.5, 0.17],
  [0.4, -0.42, 0.15],
  [0.62, 0.08, 0.1],
  [0.28, 0.3, 0.21],
  [-0.3, 0.1, 0.24],
  [0.1, -0.12, 0.08],
  [-0.12, 0.66, 0.13],
  [0.5, 0.62, 0.09],
  [0.12, -0.72, 0.1],
  [-0.7, 0.35, 0.09],
  [0.82, -0.25, 0.07],
];

/** The moon as the north sees it wax: lit from the right, from 0 (new) over 0.5 (half) to 1 (full). */
export const moon = (x: number, y: number, r: number, lit: number): string => {
  const edge = Math.abs(1 - 2 * lit) * r;
  const outline = `M${x} ${y - r}A${r} ${r} 0 0 1 ${x} ${y + r}A${edge} ${r} 0 0 ${lit > 0.5 ? 1 : 0} ${x} ${y - r}Z`;
  return (
    glow(x + r * (0.5 - lit / 2), y, r * 1.7, '#FFF3C4', 0.22 * lit) +
    disc(x, y, r, '#1C2349') +
    path(outline, ['#FFFDF0', '#EFE4C0']) +
    inside(
      path(outline, '#000000'),
      ...craters.map(([cx = 0, cy = 0, size = 0]) =>
        disc(x + cx * r, y + cy * r, size * r, { fill: '#C9BC94', opacity: 0.5 }),
      ),
    )
  );
};

/** The sun beyond the left edge, and its light that fills the picture. */
export const sun = (y: number, r: number): string =>
  glow(0, y, r * 3.4, '#FFC23D', 0.5) +
  disc(0, y, r, { colours: ['#FFF6C8', '#FFC629', '#FF8E2B'], radial: true });

export const earth = (x: number, y: number, r: number): string =>
  glow(x, y, r * 1.3, '#6CC8FF', 0.35) + object('globe-showing-asia-australia', x, y, r * 2.14);
