/*
 * Draws four short films, each as a function from a second to a picture. Every position is worked
 * out from that second alone and nothing is kept from one frame to the next, so frames can be
 * drawn in any order. The shared helpers give the frame its size, ease movements and paint the
 * meadow, which two of the films use.
 */
import type { Film } from './kit/film';
import { earth, moon, night, sun } from './kit/sky';
import { box, disc, inside, oval, type Picture, path, picture, turn } from './kit/svg';

const frame = (...parts: string[]): Picture => ({ ...picture(640, 360, ...parts), scale: 1 });
/**
 * Eases from 0 to 1, slow at both ends: 0.25 gives about 0.16, 0.5 gives 0.5. Shares outside 0 to
 * 1 are held at the ends, which the films use to wait before and after a movement.
 */
const soft = (share: number): number => {
  const t = Math.min(1, Math.max(0, share));
  return t * t * (3 - 2 * t);
};
const cloud = (x: number, y: number, size: number): string =>
  [
    [0, 0, 1],
    [-0.9, 0.25, 0.7],
    [0.9, 0.2, 0.75],
  ]
    .map(([dx = 0, dy = 0, r = 0]) =>
      oval(x + dx * size, y + dy * size, r * size, r * size * 0.6, { fill: '#FFFFFF', opacity: 0.75 }),
    )
    .join('');
const meadow = box(0, 0, 640, 360, 0, ['#9EDBFF', '#E8F8FF']) + cloud(130, 70, 44) + cloud(500, 110, 36);

/** How high the ball flies each time; the first is its fall. */
const flights = [228, 165, 100, 45];
/**
 * In units per second squared. With the heights it sets the timing: a fall from 228 takes √(2 ×
 * 228 / 190), about 1.55 seconds, and the ball comes to rest after about 7.6.
 */
const gravity = 190;
const ballAt = (second: number): { height: number; squash: number } => {
  let start = 0;
  for (const [n, height] of flights.entries()) {
    const half = Math.sqrt((2 * height) / gravity);
    // The first flight is a fall and lasts half an arc; the others go up and down again.
    const long = n ? 2 * half : half;
    if (second < start + long) {
      // Time from the highest point, negative on the way up. As it is squared below, rise and fall
      // mirror each other.
      const fromTop = second - start - (n ? half : 0);
      // Time to the nearest touch of the ground. The 9 keeps the start of the first flight, high
      // in the air, from counting as one. The squash begins 0.06 seconds from a touch and grows to
      // 0.14 at it; halfway it is 0.07.
      const touching = Math.min(n ? second - start : 9, start + long - second);
      return {
        height: height - (gravity * fromTop ** 2) / 2,
        squash: Math.max(0, 1 - touching / 0.06) * 0.14,
      };
    }
    start += long;
  }
  return { height: 0, squash: 0 };
};
const ball: Film = {
  seconds: 12,
  at: (second) => {
    const { height, squash } = ballAt(second);
    const [x, r] = [48 + second * 56, 24];
    // The flattened radius is taken off, so the underside stays on the ground at 306: at a touch
    // the middle is at 306 − 24 × 0.86 = 285.36.
    const y = 306 - r * (1 - squash) - height;
    // The stripe turns by the way covered divided by the radius, so the ball rolls without
    // sliding. It turns inside the squashed group, which keeps the squash upright. The shadow
    // shrinks as the ball rises.
    return frame(
      meadow,
      path('M0 306H640V360H0Z', ['#8FDB78', '#4FAE5E']),
      oval(x, 308, r * (1.1 - height / 400), 5 * (1.1 - height / 400), { fill: '#1F5A2C', opacity: 0.35 }),
      `<g transform="translate(${x} ${y}) scale(${1 + squash} ${1 - squash})">${
        disc(0, 0, r, { colours: ['#FF8A78', '#E8352B', '#B91A1A'], angle: 60 }) +
        turn(
          (second * 56 * 180) / (Math.PI * r),
          0,
          0,
          path(`M${-r} 0Q0 -9 ${r} 0`, { stroke: '#FFFFFF', width: 4, opacity: 0.85 }),
        ) +
        oval(-8, -11, 6, 4, { fill: '#FFFFFF', opacity: 0.5 })
      }</g>`,
    );
  },
};

const colours = [
  ['#FF8A78', '#E3342B'],
  ['#FFE27A', '#F7A81B'],
  ['#7CC8FF', '#2678E8'],
  ['#8BE59A', '#1FA35C'],
  ['#D0A6FF', '#8447E0'],
  ['#FFB0D0', '#EE4F8F'],
  ['#FFB873', '#F26A1B'],
];
/** Seven, one after another: two meet at most, and the last one has left before the end. */
const balloons: Film = {
  seconds: 12,
  at: (second) =>
    frame(
      meadow,
      colours
        .map((fill, n) => {
          // Each balloon starts 1.58 seconds after the one before and rises 170 a second. The 0.62
          // has the first one in view at once, at about y 287, and lets the last one go by about
          // 11.9 seconds.
          const y = 392 - (second + 0.62 - n * 1.58) * 170;
          // Leaves out what can't be seen: at −120 even the string's end, 92 lower, is above the
          // frame, and at 420 the top, 44 higher, is still below it.
          if (y < -120 || y > 420) return '';
          // One place for each colour; an eighth colour would land at the left edge.
          const x = [150, 420, 250, 520, 330, 110, 460][n] ?? 0;
          const sway = Math.sin(second * 1.6 + n) * 9;
          return (
            path(`M${x + sway} ${y + 46}Q${x + sway * 1.6 - 7} ${y + 66} ${x + sway * 0.4} ${y + 92}`, {
              stroke: '#6E7898',
              width: 2,
            }) +
            path(`M${x + sway - 7} ${y + 52}H${x + sway + 7}L${x + sway} ${y + 41}Z`, fill[1] as string) +
            oval(x + sway, y, 36, 44, { colours: fill, angle: 60 }) +
            oval(x + sway - 13, y - 17, 7, 11, { fill: '#FFFFFF', opacity: 0.5 })
          );
        })
        .join(''),
    ),
};

/** From a thin crescent to the full moon, where it stays. */
const moonPhases: Film = {
  seconds: 12,
  // The lit share grows from 0.04 at 0.6 seconds to 1 at 10, then stays there for the last two.
  at: (second) =>
    frame(
      night(640, 360, 60),
      moon(320, 164, 112, 0.04 + 0.96 * soft((second - 0.6) / 9.4)),
      path('M0 330Q160 300 320 326T640 316V360H0Z', '#05071A'),
    ),
};

/** The moon passes between sun and earth; its shadow falls on the earth where the three stand in line. */
const solarEclipse: Film = {
  seconds: 12,
  at: (second) => {
    // Goes from −1 to 0 in 5.2 seconds, stands still until 6.8 and reaches 1 at the end. The pause
    // holds the eclipse for 1.6 seconds.
    const way = soft(second / 5.2) + soft((second - 6.8) / 5.2) - 1;
    // `way` is an angle in radians on a circle of 176 around the earth's middle; at 0 the moon is
    // at (334, 180), right between sun and earth.
    const [x, y] = [510 - 176 * Math.cos(way), 180 + 176 * Math.sin(way)];
    // The light is taken to come from (0, 180), the middle of the left edge.
    const [ray, r] = [Math.atan2(y - 180, x), 17];
    const [along, across] = [
      (by: number) => `${Math.cos(ray) * by} ${Math.sin(ray) * by}`,
      [-Math.sin(ray), Math.cos(ray)],
    ];
    const side = (by: number) => `${x + (across[0] ?? 0) * by} ${y + (across[1] ?? 0) * by}`;
    const [endX = 0, endY = 0] = along(124).split(' ').map(Number);
    // Where the line from the sun through the moon meets the earth, if it does.
    const off = Math.sin(ray) * 510;
    // `off` is how far the line passes from the earth's middle. Within 58, `spot` is the distance
    // to the near side of the earth: 510 − 62 = 448 when all are in line. Staying below the radius
    // of 62 keeps the root real.
    const spot = Math.abs(off) < 58 && 510 * Math.cos(ray) - Math.sqrt(62 ** 2 - off ** 2);
    // The shadow's cone starts as wide as the moon and ends 124 behind its middle, at x 458 in
    // full line, just inside the earth's edge at 448. The moon comes last and covers the cone's
    // wide end.
    return frame(
      night(640, 360, 50),
      sun(180, 116),
      path('M510 4A176 176 0 0 0 510 356', { stroke: '#9FB8FF', width: 1.5, opacity: 0.4, dash: '5 8' }),
      earth(510, 180, 62),
      spot === false
        ? ''
        : inside(
            disc(510, 180, 62, '#000000'),
            disc(Math.cos(ray) * spot, 180 + Math.sin(ray) * spot, 21, {
              colours: ['#000000', '#000000CC', '#00000000'],
              stops: [0, 0.35, 1],
              radial: true,
            }),
          ),
      path(`M${side(r)}L${x + endX} ${y + endY}L${side(-r)}Z`, { fill: '#000000', opacity: 0.55 }),
      disc(x, y, r, { colours: ['#F4EFE0', '#8F8C99', '#3A3846'], angle: 0 }),
      disc(x - 4, y - 5, 3.5, { fill: '#8F8C99', opacity: 0.6 }),
      disc(x - 5, y + 6, 2.5, { fill: '#8F8C99', opacity: 0.6 }),
    );
  },
};

export const videos: Record<string, Film> = {
  'media/videos/ball': ball,
  'media/videos/balloons': balloons,
  'media/videos/moon-phases': moonPhases,
  'media/videos/solar-eclipse': solarEclipse,
};
