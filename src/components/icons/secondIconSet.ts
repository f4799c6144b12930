/*
 * Builds another table of named glyphs on the same drawing helpers and shared shapes as the first
 * set, and passes on the exports of SvgIcon, so a screen can take the component and its glyphs
 * from one import. Some names, such as close and picture, occur in both sets with different
 * drawings, so switching a screen's import changes its look without a type error. Small local
 * helpers build the repeated parts, and the shared entries are the same arrays that the first set
 * holds.
 */
import { arc, around, box, disc, line, outline, ray, ring, solid, star } from './draw';
import type { Glyph } from './SvgIcon';
import { heart, heartFill, questionMark, shared, starPoints, wallet } from './shared';

export * from './SvgIcon';

/**
 * The eight teeth sit on the ring's own radius, and their length grows with it: 0.35 * 300 = 105
 * in shezhi, 0.35 * 120 = 42 in accountIssue. One r therefore scales the whole gear and keeps its
 * proportions.
 */
const gear = (x: number, y: number, r: number) =>
  ring(x, y, r) + around(x, y, r, 8, (toothX, toothY, degrees) => ray(toothX, toothY, 0.35 * r, degrees));

/**
 * Returns three separate entries instead of one joined string, so the caller must spread it. In
 * lightStar the solid star and two sparkles make 1 + 3 + 3 = 7 entries. For r = 90 the arms reach
 * 90 from the centre and the disc has radius 54.
 */
const sparkle = (x: number, y: number, r: number) => [
  line(x, y - r, x, y + r),
  line(x - r, y, x + r, y),
  disc(x, y, 0.6 * r),
];

/**
 * Matches the callback that around expects: a position and its angle. The arc sweeps 130 + 95 =
 * 225 degrees and turns with that angle, so the five petals of HongKong all lean the same way
 * round the centre.
 */
const petal = (x: number, y: number, degrees: number) => arc(x, y, 150, degrees - 130, degrees + 95);

/** The second icon set. */
export const SvgPath = {
  close: [line(90, 90, 945, 945) + line(945, 90, 90, 945)],
  ...shared,
  HongKong: [around(500, 500, 255, 5, petal) + disc(500, 500, 60)],
  rightArrow: [line(410, 300, 610, 500, 410, 700)],
  lightStar: [solid(...star(470, 610, 5, 330, 150)), ...sparkle(800, 190, 90), ...sparkle(170, 250, 60)],
  radioCheck: [ring(500, 500, 400) + disc(500, 500, 200)],
  radioUncheck: [ring(500, 500, 400)],
  back: [line(660, 130, 290, 500, 660, 870)],
  picture: [
    box(100, 100, 800, 800, 90) + disc(320, 320, 80),
    solid(170, 800, 400, 520, 580, 800) + solid(480, 800, 650, 590, 830, 800),
  ],
  sort: [
    box(110, 130, 270, 270, 50) +
      box(110, 600, 270, 270, 50) +
      line(560, 170, 890, 170) +
      line(560, 360, 770, 360) +
      line(560, 640, 890, 640) +
      line(560, 830, 770, 830),
  ],
  issue: [ring(500, 500, 400) + disc(500, 300, 52) + line(500, 460, 500, 720)],
  accountIssue: [
    line(480, 840, 100, 840, 100, 160, 900, 160, 900, 440) +
      ring(360, 400, 85) +
      arc(360, 690, 140, 180, 360) +
      gear(750, 720, 120),
  ],
  walletIssue: [wallet],
  creat: [
    outline(710, 90, 870, 250, 440, 680, 260, 700, 280, 520) +
      line(110, 780, 640, 780) +
      line(110, 920, 890, 920),
  ],
  shezhi: [ring(500, 500, 110) + gear(500, 500, 300)],
  people: [ring(500, 300, 190) + arc(500, 880, 370, 180, 360) + line(130, 880, 870, 880)],
  destroy: [arc(500, 530, 370, -50, 230) + line(500, 90, 500, 480)],
  heimingdan: [
    ring(400, 290, 180) +
      arc(400, 880, 310, 180, 285) +
      line(90, 880, 450, 880) +
      ring(730, 720, 170) +
      line(615, 720, 845, 720),
  ],
  yonghuxieyi: [
    box(170, 100, 660, 800, 80) +
      solid(600, 120, 690, 120, 690, 390, 645, 350, 600, 390) +
      line(330, 560, 670, 560) +
      line(330, 720, 540, 720),
  ],
  yinsi: [
    line(500, 920, 210, 740, 140, 560, 140, 230, 500, 90, 860, 230, 860, 560, 790, 740, 500, 920) +
      disc(500, 420, 85) +
      line(500, 440, 500, 630),
  ],
  changjian: [questionMark],
  signout: [
    line(560, 110, 130, 110, 130, 890, 560, 890) +
      line(400, 500, 890, 500) +
      line(710, 320, 890, 500, 710, 680),
  ],
  heart: [heart],
  heartFill: [heartFill],
  collection: [outline(...starPoints)],
  collectionFill: [solid(...starPoints)],
  comments: [
    box(100, 120, 800, 610, 90) +
      line(280, 730, 280, 900, 480, 730) +
      line(300, 340, 700, 340) +
      line(300, 510, 540, 510),
  ],
  editor: [solid(700, 110, 870, 280, 400, 750, 210, 770, 230, 580) + line(110, 920, 890, 920)],
  message: [
    arc(500, 470, 380, -200, 110) +
      line(143, 600, 130, 870, 370, 827) +
      disc(330, 470, 55) +
      disc(500, 470, 55) +
      disc(670, 470, 55),
  ],
} satisfies Record<string, Glyph>;
