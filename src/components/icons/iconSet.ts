/*
 * Builds a table of named glyphs, each an array of path strings made by the drawing helpers.
 * Strings joined with + form one entry of a glyph, while a comma starts another, as in audit,
 * which has two. The shapes common to both sets are spread in from shared, so changing one there
 * changes both tables. A later key would replace an earlier one of the same name, so a new entry
 * must not reuse a shared name by accident. The satisfies check tests each value as a Glyph yet
 * keeps the exact keys, so a mistyped name fails to compile.
 */
import { arc, box, disc, line, outline, ring, slab } from './draw';
import type { Glyph } from './SvgIcon';
import { heartFill, questionMark, shared, wallet } from './shared';

export { type Glyph, SvgIcon } from './SvgIcon';

/**
 * The shift dy is added to each y and to no x, so the pencil moves up or down without changing
 * shape. The brush glyph uses 0, which puts its lowest corner at 870. The feeback glyph uses -40,
 * which lifts that corner to 830 and leaves 100 units above the line it draws at 930.
 */
const pencil = (dy: number) =>
  outline(690, 110 + dy, 890, 310 + dy, 350, 850 + dy, 130, 870 + dy, 150, 650 + dy) +
  line(570, 230 + dy, 770, 430 + dy);

/** The first icon set, from which nearly every screen draws. */
export const SvgPath = {
  right: [line(350, 160, 690, 500, 350, 840)],
  left: [line(690, 60, 250, 500, 690, 940)],
  close: [line(230, 230, 795, 795) + line(795, 230, 230, 795)],
  down: [line(160, 340, 500, 680, 840, 340)],
  up: [line(160, 670, 500, 330, 840, 670)],
  like: [heartFill],
  moreHorizontal: [disc(170, 500, 80), disc(500, 500, 80), disc(830, 500, 80)],
  man: [ring(390, 610, 280) + line(590, 410, 880, 120) + line(640, 120, 880, 120, 880, 360)],
  woman: [ring(500, 360, 260) + line(500, 620, 500, 920) + line(340, 780, 660, 780)],
  picture: [box(100, 160, 800, 680, 100) + line(150, 740, 370, 470, 540, 650, 660, 520, 860, 740)],
  publish: [outline(100, 450, 900, 110, 660, 890, 450, 600) + line(450, 600, 900, 110)],
  add: [line(500, 110, 500, 890) + line(110, 500, 890, 500)],
  correct: [line(60, 520, 370, 820, 940, 210)],
  moreVertical: [disc(500, 170, 80) + disc(500, 500, 80) + disc(500, 830, 80)],
  order: [
    box(170, 180, 660, 720, 80) +
      slab(340, 90, 320, 180, 50) +
      line(340, 430, 660, 430) +
      line(340, 580, 660, 580) +
      line(340, 730, 540, 730),
  ],
  brush: [pencil(0)],
  defullScreen: [
    line(110, 370, 110, 110, 370, 110) +
      line(890, 630, 890, 890, 630, 890) +
      line(890, 110, 600, 400) +
      line(600, 190, 600, 400, 810, 400) +
      line(110, 890, 400, 600) +
      line(190, 600, 400, 600, 400, 810),
  ],
  audit: [
    line(450, 890, 150, 890, 150, 110, 790, 110, 790, 410) +
      line(310, 300, 630, 300) +
      line(310, 480, 500, 480) +
      line(310, 660, 420, 660),
    disc(730, 590, 85) + line(730, 620, 730, 750) + line(580, 760, 880, 760) + line(580, 890, 880, 890),
  ],
  question: [questionMark],
  ...shared,
  wallet: [wallet],
  feeback: [pencil(-40) + line(110, 930, 890, 930)],
  eliminate: [
    line(110, 250, 890, 250) +
      line(350, 250, 350, 110, 650, 110, 650, 250) +
      line(200, 250, 250, 890, 750, 890, 800, 250) +
      line(410, 440, 410, 700) +
      line(590, 440, 590, 700),
  ],
  change: [
    arc(500, 500, 360, 185, 325) +
      line(880, 120, 880, 360, 640, 360) +
      arc(500, 500, 360, 5, 145) +
      line(120, 880, 120, 640, 360, 640),
  ],
  report: [line(500, 120, 500, 640) + disc(500, 850, 60)],
} satisfies Record<string, Glyph>;
