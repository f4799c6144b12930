/** What stands where nothing else can: nothing here, not found, signed out, no network, broken, closed for repair. */
import { object } from '../kit/objects';
import { owl, shade, twinkle } from '../kit/parts';
import { box, disc, inside, move, type Picture, path, picture, turn, zoom } from '../kit/svg';

/** All of them stand on the same soft hill under the same small stars, in tones that suit white and near-black. */
const scene = (...things: string[]): Picture =>
  picture(
    188,
    188,
    path('M22 112C10 70 44 26 92 30C130 10 178 52 168 98C184 138 150 164 98 160C58 168 28 150 22 112Z', {
      fill: { colours: ['#FFB36B', '#FF7D35'] },
      opacity: 0.17,
    }),
    disc(24, 52, 4, { stroke: '#FFB36B', width: 2 }),
    disc(168, 40, 3, { stroke: '#7CC7F5', width: 2 }),
    twinkle(150, 24, 7, '#FFC629'),
    twinkle(34, 28, 5, '#7CC7F5'),
    twinkle(172, 132, 5, '#FFB36B'),
    shade(95, 158, 70, 9),
    ...things,
  );

/** An open cardboard box; `inside` looks out of it. */
const openBox = (x: number, y: number, w: number, content = ''): string => {
  // `x` is the middle of the box and `y` its rim, not a top left corner. With x 94, y 102 and w
  // 92, h is 51.52, so the front runs from 48 to 140 and down to 153.52. All other measures are
  // shares of `w` or `h`, so the box keeps its shape at any width.
  const h = w * 0.56;
  const [l, r, b] = [x - w / 2, x + w / 2, y + h];
  // What is joined later is painted on top, so this order is the depth: back flap, `content`,
  // front, side flaps. With `content` at the end it would stand before the box, not in it.
  return (
    path(`M${l} ${y}L${l + w * 0.12} ${y - w * 0.12}H${r - w * 0.12}L${r} ${y}Z`, ['#8A5A2E', '#A87039']) +
    content +
    box(l, y, w, h, w * 0.03, ['#E9B676', '#D0924C']) +
    box(x - w * 0.07, y, w * 0.14, h * 0.42, 0, { fill: '#F7D9A8', opacity: 0.75 }) +
    path(`M${l} ${y}L${l - w * 0.16} ${y + w * 0.17}H${l + w * 0.3}L${l + w * 0.42} ${y}Z`, [
      '#F6CB90',
      '#E3A964',
    ]) +
    path(`M${r} ${y}L${r + w * 0.16} ${y + w * 0.17}H${r - w * 0.3}L${r - w * 0.42} ${y}Z`, [
      '#F6CB90',
      '#E3A964',
    ]) +
    path(`M${x - w * 0.1} ${b - h * 0.2}H${x + w * 0.1}`, {
      stroke: '#A86A2C',
      width: w * 0.025,
      opacity: 0.6,
    })
  );
};

/** A blank sheet with a folded corner. */
const sheet = (x: number, y: number, w: number, h: number): string =>
  path(
    `M${x + 6} ${y}H${x + w - w * 0.24}L${x + w} ${y + w * 0.24}V${y + h - 6}Q${x + w} ${y + h} ${x + w - 6} ${y + h}H${x + 6}Q${x} ${y + h} ${x} ${y + h - 6}V${y + 6}Q${x} ${y} ${x + 6} ${y}Z`,
    ['#FFFFFF', '#E8EBF4'],
  ) +
  path(
    `M${x + w - w * 0.24} ${y}V${y + w * 0.18}Q${x + w - w * 0.24} ${y + w * 0.24} ${x + w - w * 0.18} ${y + w * 0.24}H${x + w}Z`,
    '#C3CADB',
  );

/**
 * The shape given to `inside` ends at y 103, one unit below the rim at 102, so the owl's cut edge
 * lies behind the front panel. Move the box and this height has to follow.
 */
const nothing = scene(openBox(94, 102, 92, inside(box(0, 0, 188, 103, 0, '#000000'), owl(94, 80, 74))));
/**
 * Sheet and lines are turned by the same angle about the same point, which keeps them parallel.
 * The face comes after the lens and so lies on it; the mouth's control point (98) is above its
 * ends (102), and as y grows downwards the mouth droops.
 */
const notFound = scene(
  turn(-5, 94, 90, sheet(50, 38, 84, 112)),
  [0, 1, 2].map((n) => turn(-5, 94, 90, box(64, 62 + n * 14, n === 2 ? 26 : 40, 5, 2.5, '#D3D9E6'))).join(''),
  object('magnifying-glass-tilted-left', 112, 106, 88),
  disc(97.5, 91, 3.6, '#2B3A55'),
  disc(112.5, 91, 3.6, '#2B3A55'),
  path('M100 102Q105 98 110 102', { stroke: '#2B3A55', width: 2.6 }),
);
const broken = scene(
  turn(-10, 94, 96, object('robot', 92, 92, 104)),
  object('adhesive-bandage', 122, 56, 34, { turn: 10 }),
  object('wrench', 148, 128, 46, { turn: 12 }),
  object('nut-and-bolt', 38, 140, 26, { turn: -20 }),
);
/**
 * The same line is stroked twice, 8 wide in dark and 3.5 wide in light, which leaves a dark edge
 * of 2.25 on both sides.
 */
const cable = (d: string): string =>
  path(d, { stroke: '#4B5470', width: 8 }) + path(d, { stroke: '#6E7898', width: 3.5 });
const spark = (x: number, y: number, turned: number): string =>
  turn(turned, x, y, path(`M${x} ${y - 4}V${y + 4}`, { stroke: '#FFC629', width: 4 }));
/**
 * The cables come first, so that plug and socket cover their inner ends. The plug is drawn around
 * (50, 100) and then turned a quarter about (50, 112), which brings its middle to (62, 112), level
 * with both cables. The sparks mirror each other about x 103.
 */
const offline = scene(
  cable('M4 146C34 152 14 112 44 112'),
  cable('M184 82C160 82 172 112 146 112'),
  turn(90, 50, 112, object('electric-plug', 50, 100, 74)),
  box(122, 90, 40, 44, 12, ['#7E89A8', '#4B5470']),
  box(117, 94, 10, 36, 4, '#A9B3CC'),
  disc(122, 104, 2.6, '#2B3247'),
  disc(122, 120, 2.6, '#2B3247'),
  spark(103, 92, 0) + spark(95, 96, -35) + spark(111, 96, 35),
  spark(103, 134, 0) + spark(95, 130, 35) + spark(111, 130, -35),
  object('cloud', 94, 54, 78),
  disc(85, 56, 3, '#5B6685'),
  disc(102, 56, 3, '#5B6685'),
  path('M87.5 67Q93.5 62 99.5 67', { stroke: '#5B6685', width: 2.6 }),
);
const signedOut = scene(object('clipboard', 88, 88, 112), object('locked', 126, 122, 62));

/**
 * Here (x, y) is the top left corner. A unit is 34 high; `maintenance` stacks them 37 apart, which
 * leaves 3 between them.
 */
const rack = (x: number, y: number): string =>
  box(x, y, 96, 34, 7, ['#8FA4D8', '#6077B8']) +
  box(x + 10, y + 10, 40, 5, 2.5, '#C9D6F7') +
  box(x + 10, y + 19, 28, 5, 2.5, '#C9D6F7') +
  disc(x + 70, y + 17, 4, '#FFC629') +
  disc(x + 83, y + 17, 4, '#EF514A');

/**
 * A full screen of its own, without the hill. The group is scaled first and moved afterwards, so a
 * point lands at 1.22x − 42, 1.22y − 132: the owl's (262, 398) becomes about (278, 354). Place
 * things in the group by its inner numbers.
 */
const maintenance = picture(
  375,
  812,
  box(0, 0, 375, 812, 0, { colours: ['#FFE3C2', '#FFF2E2', '#FFFAF5', '#FFFAF5'], stops: [0, 0.4, 0.62, 1] }),
  disc(300, 120, 74, { fill: '#FFFFFF', opacity: 0.5 }),
  disc(52, 210, 40, { fill: '#FFFFFF', opacity: 0.4 }),
  object('gear', 300, 178, 84, { opacity: 0.85 }),
  object('gear', 346, 232, 52, { turn: 20, opacity: 0.85 }),
  path('M0 430Q90 384 190 406T375 396V540Q190 580 0 540Z', ['#FFD9AE', '#FFFAF500']),
  move(
    -42,
    -132,
    zoom(
      1.22,
      shade(186, 468, 140, 18),
      [0, 1, 2].map((n) => rack(92, 350 + n * 37)).join(''),
      object('zzz', 206, 322, 48),
      object('construction', 82, 436, 84),
      owl(262, 398, 124),
      object('hammer-and-wrench', 308, 428, 60, { turn: 8 }),
      object('toolbox', 192, 452, 58),
    ),
  ),
);

/**
 * Keys are file paths. Two drawings stand under two paths each, so a change to `offline` or
 * `broken` shows in both places. The one JPEG, a format without transparency, has a drawing that
 * covers its whole canvas.
 */
export const states: Record<string, Picture> = {
  'bg_default_content.png': nothing,
  'src/assets/images/bg_search_default.png': notFound,
  'bg_default_message.png': signedOut,
  'bg_default_network.png': offline,
  'tandor_components/empty-view/bg_default_network.png': offline,
  'bg_default_error.png': broken,
  'tandor_components/empty-view/bg_default_error.png': broken,
  'bg_server_maintenance.jpg': maintenance,
};
