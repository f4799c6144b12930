/*
 * Works out the shapes that both icon sets use, once, when the module loads. Coordinates lie on a
 * field about 1000 units wide with y growing downwards, so angles grow clockwise and 270 degrees
 * points up. The constants depend on each other from top to bottom, the heart above all, so their
 * order matters. Outline and filled forms are derived from the same numbers, and a change to those
 * reaches both.
 */
import { arc, around, box, disc, line, ray, ring, slab, solid, star, tip } from './draw';

/**
 * Each corner has two arms of the given length, and what is left of the side stays open. For (120,
 * 880, 230) the arms end at 350 and 650, a gap of 300; length must stay below half the side or the
 * arms meet.
 */
const corners = (from: number, to: number, length: number) =>
  [
    line(from, from + length, from, from, from + length, from),
    line(to - length, from, to, from, to, from + length),
    line(to, to - length, to, to, to - length, to),
    line(from + length, to, from, to, from, to - length),
  ].join(' ');

/**
 * Body, keyhole and the left leg of the shackle. lock adds the half circle and the right leg at x
 * = 690; unlock stops its arc at 340 degrees and has no right leg, so it looks open.
 */
const padlock = box(190, 440, 620, 460, 90) + line(500, 620, 500, 720) + line(310, 440, 310, 300);

/** Heart: two lobes and the tangents from them down to the tip. */
const lobe = { x: 295, y: 365, r: 225 };
/**
 * Must stay at x = 500, the axis on which the right half is mirrored as 1000 - x.
 */
const heartTip = { x: 500, y: 865 };
/**
 * Angle, seen from the left lobe's centre, at which a line from the tip just touches the circle.
 * The direction to the tip is about 67.7 degrees, and the acos adds 65.4, giving about 133.1.
 * Adding picks the outer side; subtracting would give the tangent on the inner side. The tip must
 * lie outside the lobe, or acos returns NaN.
 */
const touch = (() => {
  const [dx, dy] = [heartTip.x - lobe.x, heartTip.y - lobe.y];
  return Math.atan2(dy, dx) + Math.acos(lobe.r / Math.hypot(dx, dy));
})();
/**
 * With the present numbers the point of touch is about (141, 529).
 */
const touchX = lobe.x + lobe.r * Math.cos(touch);
const touchY = lobe.y + lobe.r * Math.sin(touch);
const touchDegrees = (touch * 180) / Math.PI;
/**
 * Angle above the horizontal, in degrees, where the lobe crosses x = 500: acos(205 / 225) is about
 * 24.3, so both lobes meet near (500, 272).
 */
const dip = (Math.acos((500 - lobe.x) / lobe.r) * 180) / Math.PI;

/**
 * The left arc runs from about 133 to 336 degrees. Its mirror image turns an angle a into 180 - a;
 * the extra 360 in 540 - touchDegrees keeps the end above the start, about 204 to 407.
 */
export const heart =
  arc(lobe.x, lobe.y, lobe.r, touchDegrees, 360 - dip) +
  arc(1000 - lobe.x, lobe.y, lobe.r, 180 + dip, 540 - touchDegrees) +
  line(touchX, touchY, heartTip.x, heartTip.y, 1000 - touchX, touchY);

/** As large as the outline, so that nothing moves when one takes the other's place. */
export const heartFill =
  disc(lobe.x, lobe.y, lobe.r + 40) +
  disc(1000 - lobe.x, lobe.y, lobe.r + 40) +
  solid(touchX, touchY, 500, lobe.y - 60, 1000 - touchX, touchY, heartTip.x, heartTip.y);

/**
 * Kept as a list of coordinates so that outline and solid can both spread it, which gives the
 * empty and the filled star the same corners.
 */
export const starPoints = star(500, 530, 5, 430, 195);

/**
 * The clasp's half circle runs from (720, 660) through (615, 555) to (720, 450), where the two
 * lines take over to the right edge at 900.
 */
export const wallet =
  box(100, 250, 800, 610, 90) +
  line(190, 250, 710, 120, 710, 250) +
  line(900, 450, 720, 450) +
  arc(720, 555, 105, 90, 270) +
  line(720, 660, 900, 660);

/**
 * The hook's arc ends at 405 degrees, which is 45 after a full turn: 500 + 125 * cos 45 is about
 * 588 and 405 + 125 * sin 45 about 493, just where the stem starts. Moving the arc means moving
 * that point too.
 */
export const questionMark =
  ring(500, 500, 400) + arc(500, 405, 125, 180, 405) + line(588, 493, 500, 580) + disc(500, 725, 50);

/** The glyphs that both icon sets hold. */
export const shared = {
  search: [ring(440, 440, 330) + line(680, 680, 890, 890)],
  play: [solid(300, 170, 820, 500, 300, 830)],
  paused: [slab(250, 140, 160, 720, 60) + slab(590, 140, 160, 720, 60)],
  nextEpisode: [solid(190, 200, 640, 500, 190, 800) + line(830, 160, 830, 840)],
  refresh: [
    arc(500, 500, 370, 195, 335) +
      tip(835, 345, 210, 75) +
      arc(500, 500, 370, 15, 155) +
      tip(165, 655, 210, 255),
  ],
  fullscreen: [line(120, 560, 120, 880, 440, 880) + line(560, 120, 880, 120, 880, 440)],
  zoomIn: [corners(120, 880, 230)],
  zoomOut: [box(100, 100, 800, 800, 90) + corners(300, 700, 110)],
  volume: [
    line(100, 370, 280, 370, 500, 170, 500, 830, 280, 630, 100, 630, 100, 370) +
      arc(540, 500, 160, -50, 50) +
      arc(540, 500, 340, -50, 50),
  ],
  brightness: [disc(500, 500, 210) + around(500, 500, 340, 8, (x, y, degrees) => ray(x, y, 80, degrees))],
  lock: [padlock + arc(500, 300, 190, 180, 360) + line(690, 300, 690, 440)],
  unlock: [padlock + arc(500, 300, 190, 180, 340)],
  star: [solid(...starPoints)],
  flower: [around(500, 500, 300, 6, (x, y) => disc(x, y, 150)) + ring(500, 500, 195)],
  category: [around(500, 500, 205, 4, (x, y, degrees) => arc(x, y, 205, degrees - 90, degrees + 90))],
  movie: [
    ring(470, 500, 370) + around(470, 500, 185, 4, (x, y) => disc(x, y, 75)) + line(470, 870, 900, 870),
  ],
  tv: [box(100, 310, 800, 560, 90) + line(330, 110, 500, 300, 670, 110)],
  history: [ring(500, 500, 400) + line(500, 260, 500, 520, 670, 620)],
};
