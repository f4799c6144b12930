/** Portraits of the sample users. The app crops them to a circle. */
import { icon, object } from '../kit/objects';
import { glow, owl, rays, shade, snowPeak, twinkle } from '../kit/parts';
import { box, disc, inside, mirror, oval, type Picture, path, picture, turn } from '../kit/svg';

/**
 * The ground fills the whole square without rounded corners, and the things are painted over it in
 * the order given. It needs at least two colours, because `paint` spaces them by dividing by their
 * number less one. The angle of 60 makes them run downwards and a little to the right.
 */
const portrait = (colours: string[], ...things: string[]): Picture =>
  picture(100, 100, box(0, 0, 100, 100, 0, { colours, angle: 60 }), ...things);

/**
 * A stroke without a fill. A bare colour handed to `path` would count as the fill instead and
 * close the curve into a patch.
 */
const line = (d: string, stroke: string, width: number): string => path(d, { stroke, width });
/**
 * Used for dark hair, eyes and mouths. In `clothes` it only completes the outline's call: a clip
 * path uses the shape and ignores its colour.
 */
const ink = '#2A2233';

/** Shoulders below a head in the middle, and what is worn on them. */
const clothes = (colours: string[], ...details: string[]): string =>
  inside(
    path('M10 104C10 80 26 73 42 71Q50 76 58 71C74 73 90 80 90 104Z', ink),
    box(0, 60, 100, 44, 0, colours),
    ...details,
  );
/**
 * Reaches from y 62 to 78, longer than what is seen. Portraits that use it draw it before the
 * clothes and the head, which cover its lower and upper ends. Drawn after them, it would lie as a
 * block over collar and chin.
 */
const neck = box(42, 62, 16, 16, 6, '#E9B79F');
/**
 * The defaults equal those of `spectacles`, so glasses fit a head in the usual place without
 * further numbers. A head that is moved or resized needs its new values handed to the glasses as
 * well.
 */
const head = (name: string, x = 50, y = 45, size = 60): string => object(name, x, y, size);

/** Spectacles on a head of this place and size. */
const spectacles = (colour: string, x = 50, y = 45, size = 60): string => {
  // All measures follow from the head's size. For the usual head at (50, 45) with size 60, the
  // lenses stand 9.3 to either side, at x 40.7 and 59.3, on the height 46.5 and with a radius of
  // 7.5.
  const [dx, eyes, r] = [size * 0.155, y + size * 0.025, size * 0.125];
  // Glass and rim are two discs because `opacity` in a look fades fill and stroke together: in a
  // single disc the rim would be as faint as the glass. `side` is -1 for the left lens and 1 for
  // the right one.
  const ring = (side: number) =>
    disc(x + side * dx, eyes, r, { fill: '#FFFFFF', opacity: 0.22 }) +
    disc(x + side * dx, eyes, r, { stroke: colour, width: size * 0.032 });
  // The bridge joins the inner edges of the lenses, from x 48.2 to 51.8 on the usual head. Its
  // control point lies 2 points higher, which lifts the curve by 1 in the middle. That lift is
  // fixed and doesn't grow with the head.
  return (
    ring(-1) +
    ring(1) +
    line(`M${x - dx + r} ${eyes}Q${x} ${eyes - 2} ${x + dx - r} ${eyes}`, colour, size * 0.03)
  );
};

/** The left side lies over the right one. */
const crossedCollar = (colour: string): string =>
  line('M36 70L50 90', colour, 5) + line('M64 70L40 104', colour, 5);

/**
 * Every feature is a fraction of the radius, so the face keeps its proportions at any size. With r
 * = 15 the eyes sit 4.5 points from the middle and have a radius of 1.35. The mouth starts at 0.16
 * r below the middle and sags to 0.25 r, halfway to its control point. The cheeks come last and
 * lie over the body.
 */
const dumpling = (x: number, y: number, r: number): string =>
  disc(x, y, r, { colours: ['#FFFFFF', '#FFF6EE', '#EBD9D2'], angle: 70 }) +
  disc(x - r * 0.3, y, r * 0.09, ink) +
  disc(x + r * 0.3, y, r * 0.09, ink) +
  line(
    `M${x - r * 0.14} ${y + r * 0.16}Q${x} ${y + r * 0.34} ${x + r * 0.14} ${y + r * 0.16}`,
    ink,
    r * 0.08,
  ) +
  oval(x - r * 0.52, y + r * 0.2, r * 0.15, r * 0.1, '#FFB3B3') +
  oval(x + r * 0.52, y + r * 0.2, r * 0.15, r * 0.1, '#FFB3B3');

/**
 * Only the left bun with its yellow bead. Mirrored in a width of 100, the bun goes from x 27 to 73
 * and the bead from 32 to 68.
 */
const dollBun = disc(27, 22, 11, ['#4A3F55', ink]) + disc(32, 30, 5, '#FFC629');
/**
 * Built from back to front. Buns and body come before the face, whose disc from x 19 to 81 hides
 * their inner ends; the fringe then covers the forehead, and the necklace with its pendant lies on
 * top of the body. Of the four beads on the body, the outer two (n = 0 and 3) sit at y 94 and the
 * inner two at 90, so the row drops towards the sides.
 */
const clayDoll =
  dollBun +
  mirror(100, dollBun) +
  path('M8 104C8 76 26 68 50 68S92 76 92 104Z', ['#FF6A57', '#C81F1F']) +
  [18, 34, 66, 82].map((x, n) => disc(x, 90 + (n % 3 ? 0 : 4), 3.5, '#FFC629')).join('') +
  disc(50, 45, 31, ['#FFF4E6', '#FBD9BE']) +
  path('M20 38C22 16 40 12 50 12S78 16 80 38C70 28 58 26 50 32C42 26 30 28 20 38Z', ['#4A3F55', ink]) +
  line('M33 45Q38 40 43 45M57 45Q62 40 67 45', ink, 2.6) +
  disc(31, 54, 5.5, { fill: '#FF8A80', opacity: 0.8 }) +
  disc(69, 54, 5.5, { fill: '#FF8A80', opacity: 0.8 }) +
  path('M42 55Q50 64 58 55Z', { fill: '#E4483A', stroke: '#B3261E', width: 1.6 }) +
  disc(50, 22, 2.4, '#E3342B') +
  path('M36 74Q50 90 64 74', { stroke: '#FFC629', width: 2.4 }) +
  box(41, 80, 18, 12, 5, ['#FFE9A0', '#F2A91E']);

/**
 * The cushion comes before the body, which rests on it and hides its upper part. The dark disc at
 * (46, 56) rounds off the inner end of the slit. The stick comes last so that it lies over the
 * body: it is drawn level and then turned by -38 degrees about a point near its knob. The knob
 * therefore stays at about (25, 20), while the far end rises to about (66, -12), beyond the upper
 * edge.
 */
const woodenFish =
  shade(52, 86, 40) +
  path('M16 74Q52 64 88 74Q92 88 52 88T16 74Z', ['#E84A3E', '#A81C1C']) +
  path('M18 60C16 38 34 26 54 26C76 26 90 42 86 58C84 70 70 76 52 76S20 74 18 60Z', {
    colours: ['#E8A765', '#B86F35', '#8A4B20'],
    angle: 70,
  }) +
  line('M86 55Q66 60 48 56', '#4A230C', 5) +
  disc(46, 56, 5, '#4A230C') +
  disc(64, 43, 5.5, '#F7D3A0') +
  disc(65, 43, 2.8, '#4A230C') +
  line('M26 52Q30 40 42 35M32 60Q33 50 40 46', '#F7D3A0', 2) +
  turn(
    -38,
    30,
    20,
    box(26, 14, 52, 5, 2.5, ['#F2C58A', '#B97A36']),
    disc(26, 16.5, 8, ['#FF8A70', '#C82A20']),
  );

/**
 * (x, y) is the top of the stalk, and `lean` is in degrees, clockwise when positive. The turning
 * point lies 50 below the top, so the ear sways while the foot hardly moves: a lean of 4 shifts
 * the top by about 3.5 points. The right grains hang 2 lower than the left ones, which makes them
 * alternate. The stalk is 60 long, so y must be at least 40 for it to reach the bottom of a
 * portrait.
 */
const wheat = (x: number, y: number, lean: number): string =>
  turn(
    lean,
    x,
    y + 50,
    line(`M${x} ${y}V${y + 60}`, '#3F9A4A', 1.8),
    [0, 6, 12, 18]
      .map(
        (at) => oval(x - 2.6, y + at, 2.2, 4.2, '#C9E26A') + oval(x + 2.6, y + at + 2, 2.2, 4.2, '#A8CF4E'),
      )
      .join(''),
  );

/**
 * The order within a portrait decides what covers what. Where neck, clothes and head occur
 * together, they come in this order. Long hair, buns and tufts stand before the head so that they
 * show only around it; hats, spectacles and a moustache come after it. Details of the clothes go
 * into `clothes`, which cuts them off at the shoulders, while a scarf that should reach beyond
 * them is drawn outside. Colours with eight digits ending in 00 are fully clear, as at the rim of
 * the band of stars in `xingkong`.
 */
const faces: Record<string, Picture> = {
  tikujun: portrait(['#FFD08A', '#FF8A3D'], glow(50, 50, 46, '#FFF3C4'), owl(50, 54, 84)),
  xiaoming: portrait(
    ['#8AD8FF', '#3F9BF5'],
    oval(50, 72, 30, 13, '#E0930F'),
    neck,
    clothes(
      ['#FFD24A', '#F7AE1E'],
      line('M42 74V90M58 74V90', '#FFF6DC', 2.6),
      path('M36 70Q50 86 64 70', { stroke: '#E0930F', width: 4 }),
    ),
    head('man-light'),
  ),
  xiaobian: portrait(
    ['#FFC0D2', '#F27FA6'],
    neck,
    clothes(['#FFFFFF', '#E4E2F2'], path('M38 70L50 84L62 70L66 78L52 94L50 88L48 94L34 78Z', '#7C8CF0')),
    object('pencil', 78, 33, 32, { turn: -30 }),
    head('woman-light'),
    spectacles('#4A3F6B'),
  ),
  afei: portrait(
    ['#9BE8D8', '#25B3A6'],
    line('M80 26H96M84 36H102M80 46H92', '#FFFFFF', 3),
    path('M56 72Q78 60 88 70Q82 80 66 92Z', ['#FFA56B', '#E8542F']),
    neck,
    clothes(
      ['#FF8A4D', '#E8542F'],
      path('M40 68L50 104L60 68Z', '#FFFFFF'),
      line('M40 70L49 104M60 70L51 104', '#B93A1C', 2),
    ),
    head('man-curly-hair-light', 50, 47),
    path('M24 36C24 14 38 9 50 9S76 14 76 36Q50 26 24 36Z', { colours: ['#5C7BFF', '#2F45C8'], angle: 60 }),
    path('M39 31Q50 14 61 31Q50 28 39 31Z', '#2A2233'),
    path('M37 31.5Q50 26 63 31.5', { stroke: '#8FA4FF', width: 3.2 }),
  ),
  xiaohong: portrait(
    ['#D3F0B0', '#7CC653'],
    disc(28, 19, 11, ['#4A4560', ink]) + disc(72, 19, 11, ['#4A4560', ink]),
    neck,
    clothes(['#FFF3DC', '#F5D9A8']),
    path('M27 73Q50 62 73 73Q78 84 66 86Q50 90 34 86Q22 84 27 73Z', ['#FF6A57', '#D42A24']),
    path('M60 84L74 82L80 104H62Z', ['#EF4A3F', '#B91C1C']),
    head('woman-light', 50, 44),
  ),
  laozhou: portrait(
    ['#E8D5B5', '#B98F5E'],
    neck,
    clothes(
      ['#6C7A99', '#434E6B'],
      line('M50 72V104', '#2F3850', 2),
      [80, 90].map((y) => line(`M45 ${y}H55`, '#C9D2E8', 2.4)).join(''),
    ),
    head('man-white-hair-light'),
    spectacles('#8A5A2E'),
    path('M37 59Q41 52.5 50 54.5Q59 52.5 63 59Q56 60.5 50 58Q44 60.5 37 59Z', {
      fill: '#FFFFFF',
      stroke: '#DAD6E2',
      width: 0.6,
    }),
  ),
  dingding: portrait(
    ['#FFE07A', '#FFAE2E'],
    neck,
    clothes(['#6FDB8C', '#27AD64'], path('M38 70Q50 82 62 70', { stroke: '#E9FFF0', width: 4 })),
    path(
      'M26 40Q24 30 19 25Q27 23 32 25Q31 17 27 12Q37 13 43 18Q45 11 44 5Q53 9 57 17Q63 11 71 11Q68 18 69 24Q76 23 82 27Q76 32 74 40Z',
      ['#5A5470', ink],
    ),
    head('boy-light', 50, 48),
    [33, 36.5, 40, 60, 63.5, 67].map((x, n) => disc(x, 54 + (n % 2) * 2.4, 0.9, '#C77B58')).join(''),
  ),
  tangyuan: portrait(
    ['#FFB38A', '#F26D5B'],
    shade(50, 88, 36),
    oval(50, 52, 40, 15, '#F7E3C4'),
    dumpling(32, 44, 15),
    dumpling(68, 44, 15),
    dumpling(50, 51, 17),
    path('M10 52Q28 66 50 66T90 52C90 74 74 86 50 86S10 74 10 52Z', ['#7CC7F5', '#2F7FD6']),
    line('M18 66Q50 82 82 66', '#FFFFFF', 2.4),
  ),
  dashan: portrait(
    ['#FF9A5C', '#FFD98A'],
    glow(50, 44, 44, '#FFF6D0'),
    disc(50, 44, 15, '#FFF3C4'),
    snowPeak(76, 42, 92, 76, ['#7C93D8', '#5468B8']),
    snowPeak(34, 26, 96, 92, ['#5F7BD0', '#3A4C9C']),
    path('M0 86Q30 76 60 84T100 82V100H0Z', ['#4C9A6B', '#2C6E4E']),
  ),
  muyu: portrait(['#FFE6B8', '#F0B45E'], woodenFish),
  qingqing: portrait(
    ['#E6F5D8', '#9BCB8A'],
    path('M50 14C24 14 20 40 22 62C23 84 22 96 28 104H72C78 96 77 84 78 62C80 40 76 14 50 14Z', [
      '#3A3448',
      '#1C1826',
    ]),
    disc(50, 13, 11, ['#4A4560', ink]),
    neck,
    clothes(['#5FCB94', '#2A9468'], crossedCollar('#EAFBF0')),
    head('woman-light', 50, 46),
    line('M32 20L70 8', '#F2B62E', 2.6),
    object('cherry-blossom', 72, 9, 13),
  ),
  xiaoman: portrait(
    ['#A8E0FF', '#E4F7D0'],
    [-2, 10, 22, 34, 46, 58, 70, 82, 94, 104]
      .map((x, n) => wheat(x, 40 + (n % 3) * 6, (n % 2) * 8 - 4))
      .join(''),
    neck,
    clothes(['#FFFFFF', '#FFDCE4'], path('M30 74V104M70 74V104', { stroke: '#F27FA6', width: 7 })),
    head('girl-light', 50, 49),
    oval(50, 29, 43, 10, ['#F7D488', '#D9A24A']),
    path('M28 28C28 10 38 6 50 6S72 10 72 28Q50 35 28 28Z', ['#FFE6A8', '#EDBB62']),
    path('M28 22Q50 30 72 22V28Q50 36 28 28Z', '#E4574A'),
  ),
  laowang: portrait(['#FFD9A0', '#F2994A'], object('man-mechanic-light', 50, 56, 96)),
  guoguo: portrait(
    ['#FFE3C8', '#FFB08A'],
    clothes(['#B79CFF', '#8465DE']),
    path('M52 104C52 86 62 80 74 80S98 86 98 104Z', ['#FFE27A', '#F7B52E']),
    head('woman-light', 38, 44, 58),
    turn(-10, 69, 62, head('baby-light', 69, 61, 42)),
    icon('heart-fill', 80, 24, 18, '#EF514A'),
  ),
  xingkong: portrait(
    ['#3B4AA0', '#141A4A'],
    turn(
      -34,
      50,
      40,
      oval(50, 40, 80, 15, { fill: { colours: ['#B9A8FF', '#B9A8FF00'], radial: true }, opacity: 0.55 }),
    ),
    [
      [22, 24, 3],
      [74, 18, 5],
      [58, 34, 3],
      [34, 44, 4],
      [84, 44, 3],
      [46, 16, 2.5],
      [16, 58, 2.5],
    ]
      .map(([x = 0, y = 0, r = 0]) => twinkle(x, y, r, '#FFF3C4'))
      .join(''),
    path('M0 82Q50 70 100 82V100H0Z', '#0B0F2E'),
    turn(
      -32,
      50,
      56,
      box(30, 50, 42, 12, 3, '#0B0F2E'),
      box(68, 47, 10, 18, 3, '#0B0F2E'),
      box(24, 53, 8, 6, 2, '#0B0F2E'),
    ),
    line('M50 58L38 84M50 58L62 84M50 58V84', '#0B0F2E', 3.4),
  ),
  maomi: portrait(['#BFE3FF', '#6FA8F0'], object('cat-face', 50, 52, 78), spectacles('#3A3A6B', 50, 56, 74)),
  luobo: portrait(
    ['#CFF0B8', '#74C46A'],
    object('rabbit-face', 46, 46, 76),
    object('carrot', 68, 76, 44, { turn: -10 }),
  ),
  shitou: portrait(
    ['#FFE15A', '#FFB020'],
    rays(50, 52, 76, '#FFFFFF', 0.8, 14),
    object('victory-hand-light', 50, 53, 74),
  ),
  yueya: portrait(
    ['#5A63C8', '#272B74'],
    glow(48, 52, 46, '#FFE9A8', 0.6),
    object('last-quarter-moon-face', 52, 52, 72),
    object('zzz', 72, 32, 24),
    twinkle(22, 26, 4, '#FFF3C4') + twinkle(80, 70, 4, '#FFF3C4') + twinkle(26, 80, 3),
  ),
  afu: portrait(['#FFE9B0', '#FFC24D'], clayDoll),
  laoli: portrait(
    ['#B8F0E4', '#4CC0B0'],
    neck,
    clothes(
      ['#FFFFFF', '#E2EAF5'],
      path('M39 70L50 100L61 70Z', '#8CC3F0'),
      line('M38 70L49 100M62 70L51 100', '#C4D0E2', 2),
      path('M34 74V84Q34 92 28 92M66 74V86', { stroke: '#4A5274', width: 2.8 }),
      disc(66, 89, 3.6, '#8C95B5'),
    ),
    head('older-person-light'),
  ),
};

/**
 * Turns each short name into a file name, so `afu` becomes `media/avatars/afu.jpg`; renaming a key
 * above renames the file. JPEG has no transparency, which is why a portrait needs its full ground
 * right into the corners.
 */
export const avatars: Record<string, Picture> = Object.fromEntries(
  Object.entries(faces).map(([name, drawn]) => [`media/avatars/${name}.jpg`, drawn]),
);
