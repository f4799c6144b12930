/** Road signs as they stand in China, and marks on parcels and clothes. */
import { icon } from '../kit/objects';
import { box, disc, move, oval, type Picture, path, picture, zoom } from '../kit/svg';

const red = '#D9251C';
const blue = '#0B5CAD';
const yellow = '#FFD21F';
const white = '#FFFFFF';
const black = '#16161A';
const line = (d: string, stroke: string, width: number): string => path(d, { stroke, width });

/** On its post under a light sky. */
const roadSign = (...plate: string[]): Picture => ({
  ...picture(
    600,
    400,
    box(0, 0, 600, 400, 0, ['#CFE6FB', '#F1F8FF']),
    box(290, 200, 20, 200, 0, { colours: ['#8D97A8', '#D5DBE6', '#8D97A8'], angle: 0 }),
    move(100, 0, ...plate),
  ),
  scale: 1,
});

/**
 * The white disc is 8 wider all round and stays visible as a thin edge against the sky.
 */
const round = (colour: string): string => disc(200, 190, 164, white) + disc(200, 190, 156, colour);
/**
 * A white disc of 124 on a red one of 160 leaves a ring 36 wide. Figures are laid on top in the
 * order given and are not clipped, so they have to keep within the white themselves.
 */
const ban = (...figure: string[]): Picture =>
  roadSign(disc(200, 190, 160, red), disc(200, 190, 124, white), ...figure);
/** Black figures lie over the red bar. */
const bar = line('M112 102L288 278', red, 28);
/**
 * Figures are drawn on the 400 wide plate with its centre at 200, 190; roadSign shifts them to the
 * middle of the picture.
 */
const order = (...figure: string[]): Picture => roadSign(round(blue), ...figure);

/** Characters from strokes, on a field of 100 × 100. */
const character = (x: number, y: number, size: number, d: string, colour: string): string =>
  move(x - size / 2, y - size / 2, zoom(size / 100, line(d, colour, 8.5)));
/**
 * Each M lifts the pen, so the whole character is one path. Coordinates stay within 0 and 100, as
 * character centres that field on its point. The pen is scaled along: at size 186 the 8.5 becomes
 * about 15.8.
 */
const stop = 'M31 8L12 42M22 30V94M64 5V14M38 20H92M48 31H80V44H48ZM38 64V55H92V64M46 72H84M65 72V92H56';
/**
 * Used at size 112 and centred at y 150, above the middle of the plate, where the triangle is
 * still wide; the pen comes to about 9.5.
 */
const yieldTo = 'M14 10L24 23M7 40H23V78L36 67M62 10V86M62 42H86M40 87H94';

/**
 * The half step turns the corners by 22.5 degrees, so that flat sides lie at the top, the foot and
 * both sides. The radius goes to the corners; the sides are only 0.92 of it away, and the white
 * octagon of 172 shows about 10 around the red one of 161.
 */
const octagon = (r: number): string =>
  `M${Array.from({ length: 8 }, (_, n) => {
    const at = ((n + 0.5) * Math.PI) / 4;
    return `${200 + r * Math.cos(at)} ${190 + r * Math.sin(at)}`;
  }).join('L')}Z`;

/** One of the arrows that chase each other against the clock. */
const chasing = (from: number): string => {
  // As y grows downwards, larger angles go clockwise, and the arrows run towards smaller ones. The
  // default of 82 is the middle of the shaft.
  const at = (angle: number, r = 82) => {
    const turned = (angle * Math.PI) / 180;
    return `${200 + r * Math.cos(turned)} ${190 + r * Math.sin(turned)}`;
  };
  // The shaft covers 66 degrees and the head goes from 62 to 102, so they overlap by 4 and leave
  // no crack. With starts 120 apart, 18 degrees stay free before the next arrow. Round ends would
  // reach 14 into that gap, hence the butt ones. The replacement matches the exact text that path
  // writes; if that changes, nothing is replaced and no error tells.
  return (
    path(`M${at(from)}A82 82 0 0 0 ${at(from - 66)}`, { stroke: white, width: 28 }).replace(
      'stroke-linecap="round"',
      'stroke-linecap="butt"',
    ) + path(`M${at(from - 62, 50)}L${at(from - 62, 114)}L${at(from - 102)}Z`, white)
  );
};

/**
 * Shifts by 100 just as roadSign does, so that shapes for both kinds are drawn on a field 400 wide
 * with its middle at 200.
 */
const plain = (...things: string[]): Picture => ({
  ...picture(600, 400, box(0, 0, 600, 400, 0, white), move(100, 0, ...things)),
  scale: 1,
});

/**
 * Parts lie in the order they are listed: ban adds its figures last, so the bar has to come first
 * among them to stay beneath the black ones. Where a shape has fill and stroke in the same colour,
 * the stroke widens it by half its width, which has to be counted in when something is fitted
 * inside.
 */
const signs: Record<string, Picture> = {
  'sign-stop': roadSign(
    path(octagon(172), white),
    path(octagon(161), red),
    character(200, 190, 186, stop, white),
  ),
  'sign-yield': roadSign(
    path('M40 62H360L200 334Z', { fill: red, stroke: red, width: 30 }),
    path('M92 92H308L200 276Z', { fill: white, stroke: white, width: 14 }),
    character(200, 150, 112, yieldTo, black),
  ),
  'sign-no-horn': ban(
    bar,
    path('M186 174Q256 168 290 112V268Q256 212 186 206Z', { fill: black, stroke: black, width: 8 }),
    box(146, 172, 60, 36, 4, black),
    oval(130, 190, 38, 32, black),
  ),
  'sign-limit-60': ban(
    disc(146, 222, 34, { stroke: black, width: 26 }),
    line('M170 124Q112 160 112 222', black, 26),
    oval(250, 190, 37, 66, { stroke: black, width: 26 }),
  ),
  'sign-children': roadSign(
    path('M200 44L356 316H44Z', { fill: black, stroke: black, width: 34 }),
    path('M200 66L337 304H63Z', { fill: yellow, stroke: yellow, width: 18 }),
    icon('run-fill', 160, 224, 136, black),
    icon('run-fill', 246, 242, 108, black),
  ),
  'sign-straight': order(path('M200 66L276 166H226V306H174V166H124Z', white)),
  'sign-no-uturn': ban(
    bar,
    path('M250 274V172A48 48 0 0 0 154 172V200', { stroke: black, width: 28 }).replace(
      'stroke-linecap="round"',
      'stroke-linecap="butt"',
    ),
    path('M110 196H198L154 258Z', black),
  ),
  'sign-roundabout': order(chasing(0), chasing(120), chasing(240)),
  'sign-no-entry': roadSign(round(red), box(86, 162, 228, 56, 4, white)),
  'sign-fragile': plain(
    box(38, 38, 324, 324, 10, { stroke: black, width: 16 }),
    path('M136 78H264C274 168 246 206 212 212V290H254V314H146V290H188V212C154 206 126 168 136 78Z', black),
    path('M222 78L204 108L226 126L208 152', { stroke: white, width: 8 }),
  ),
  'care-no-wash': plain(
    line('M62 128L94 300H306L338 128', black, 14),
    line('M66 150Q94 124 122 150T178 150T234 150T290 150Q312 130 334 148', black, 12),
    line('M70 70L330 340M330 70L70 340', black, 14),
  ),
  'care-iron': plain(
    line('M146 112H284Q304 112 308 134L336 296H64C74 228 122 190 184 190H318', black, 14),
    disc(180, 244, 13, black),
    disc(232, 244, 13, black),
  ),
};

/**
 * These share the folder of the question pictures, so a key must not repeat a name from that set.
 */
export const roadSigns: Record<string, Picture> = Object.fromEntries(
  Object.entries(signs).map(([name, drawn]) => [`media/questions/${name}.png`, drawn]),
);
