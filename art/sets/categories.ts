/** Covers of the question banks: one subject on a coloured tile. The app rounds the corners and writes below. */
import { object } from '../kit/objects';
import { ask, glow, inkBrush, lantern, laurel, shade, snowPeak, tile, twinkle } from '../kit/parts';
import { box, disc, mirror, move, oval, type Picture, path, picture, turn, zoom } from '../kit/svg';
import { words } from '../kit/words';

/**
 * The cover function accepts only these keys, so a misspelt ground fails the type check. Every
 * pair is in use by at least one cover, and changing one recolours each cover that names it.
 */
const grounds = {
  sun: ['#FFC545', '#FF8E2B'],
  coral: ['#FF9A7A', '#EF4F45'],
  rose: ['#FFA3C0', '#EE5590'],
  violet: ['#B99EFF', '#7D5AE6'],
  indigo: ['#8795FF', '#4A55D8'],
  sky: ['#74CFFF', '#2A8DF0'],
  teal: ['#56DDCB', '#12A0A0'],
  green: ['#86E094', '#27AD64'],
  lime: ['#CDE36A', '#84B936'],
  night: ['#4857A8', '#171D52'],
  clay: ['#F0BD88', '#C07F45'],
};

/**
 * Subjects are painted in the order given, straight after the tile, so the first lies deepest and
 * each later one covers what it overlaps. Coordinates run from 0 to 100 both ways; shapes may run
 * past that range on purpose, to be cut by the picture's edge.
 */
const cover = (ground: keyof typeof grounds, ...subject: string[]): Picture =>
  picture(100, 100, tile(grounds[ground]), ...subject);

/** Leaves the lower edge free, where the app writes in white. */
const raised = (...subject: string[]): string => move(7, 2, zoom(0.86, ...subject));

const white = '#FFFFFF';
/**
 * One call can draw several separate strokes, because each M in the path lifts the pen: 'M30
 * 66H70M30 73H42M58 73H70' gives three joints of masonry in one colour and width.
 */
const line = (d: string, stroke: string, width: number, opacity = 1): string =>
  path(d, { stroke, width, opacity });

/**
 * Order gives the depth. The side walls reach inwards to x 32 and the tower, starting at 28, hides
 * their ends; the grass comes last and covers the foot of the door, which ends at y 92 where the
 * grass begins at 90.
 */
const watchtower = (): string => {
  const stone = ['#FBE6C4', '#D9AE78'];
  const dark = '#9A6C3D';
  // Each block takes 0.62 of a step and leaves the rest as the gap. Six blocks from x 25 at a step
  // of 8.9 put the last at 69.5 with a width of about 5.5, so the row ends at 75, flush with the
  // parapet below. Change count and step together to keep that.
  const merlons = (x: number, y: number, count: number, step: number) =>
    Array.from({ length: count }, (_, n) => box(x + n * step, y, step * 0.62, 7, 1, '#F3D6A8')).join('');
  // It starts at x -4, outside the field, so neither the wall nor its light coping shows an end at
  // the picture's border. Only the left wall is written out; the right one is its mirror image.
  const wall = path('M-4 72L32 60V100H-4Z', ['#EBCB9B', '#C2935C']) + line('M-4 72L32 60', '#FBE6C4', 4);
  return (
    wall +
    mirror(100, wall) +
    box(28, 36, 44, 64, 2, stone) +
    box(25, 32, 50, 7, 2, '#C2935C') +
    merlons(25, 24, 6, 8.9) +
    [36, 50, 64].map((x) => path(`M${x - 4} 60V50A4 4 0 0 1 ${x + 4} 50V60Z`, dark)).join('') +
    path('M44 92V78A6 6 0 0 1 56 78V92Z', dark) +
    line('M30 66H70M30 73H42M58 73H70', dark, 1, 0.35) +
    path('M0 88Q24 80 50 90T100 86V100H0Z', ['#8FCB6B', '#4E9A4A'])
  );
};

/**
 * The cap is painted over both wings, because their stems run in to x 36 while the cap's side
 * stands at 32. Drawn the other way round, the stem ends would lie on top of the silk.
 */
const scholarsHat = (): string => {
  const silk = ['#5F5888', '#2A2446'];
  // Both ovals share the centre 15, 45, which is also the pivot, so the tilt of 8 degrees keeps
  // the inner outline evenly inside the wing. The stem stays outside the turn and keeps its own
  // slope.
  const wing =
    path('M36 50L24 47', { stroke: '#1C1732', width: 4 }) +
    turn(8, 15, 45, oval(15, 45, 13, 6.5, silk), oval(15, 45, 9, 3.4, { stroke: '#8A82B5', width: 1.2 }));
  return (
    wing +
    mirror(100, wing) +
    path('M32 62V32Q32 15 50 15T68 32V62Z', ['#47406B', '#1C1732']) +
    path('M26 74V56Q26 39 50 39T74 56V74Z', silk) +
    box(24, 66, 52, 10, 3, { colours: ['#FFE08A', '#E09A1A'], angle: 0 }) +
    disc(50, 56, 6, '#E8A21E') +
    disc(50, 55.5, 4.4, ['#B8F5D8', '#2FB98A'])
  );
};

/**
 * Ears and legs come before the body, so that it hides their joints: the legs start at y 62 under
 * a belly reaching 70, and the ears end at 37 behind the rim, which spans 33 to 41.
 */
const bronzeVessel = (): string => {
  const bronze = { colours: ['#A6E3C4', '#4FA588', '#2C6E5E'], angle: 70 };
  // Here x is the middle of the leg, which tapers from 10 wide at the top to 7 at the foot.
  const leg = (x: number) => path(`M${x - 5} 62H${x + 5}L${x + 3.5} 87H${x - 3.5}Z`, bronze);
  const ear = (x: number) => box(x - 6, 17, 12, 20, 4, { stroke: '#57AD90', width: 4.5 });
  // A square spiral wound from the inside out, each run as long as or longer than the one two
  // before it. It spans x - 5 to x + 9, 14 wide, and the curls stand 16 apart; with a stroke of
  // 1.8 they barely miss each other, so a thicker line or closer spacing would join them.
  const curl = (x: number) =>
    line(`M${x + 3.5} 53.5H${x - 1}V57H${x + 7}V49H${x - 5}V61H${x + 9}`, '#1F5347', 1.8);
  return (
    shade(50, 88, 36) +
    ear(32) +
    ear(68) +
    leg(28) +
    leg(72) +
    path('M20 38H80L76 66Q75 70 70 70H30Q25 70 24 66Z', bronze) +
    box(16, 33, 68, 8, 3, ['#BDF0D6', '#5DB396']) +
    [32, 48, 64].map(curl).join('')
  );
};

/**
 * T mirrors the control point of the Q before it, so the wisp bends left on the first 12 units and
 * right on the next 12. It rises 24 from y: the middle one starts at 26 and ends at 2, just inside
 * the field.
 */
const steam = (x: number, y: number): string =>
  line(`M${x} ${y}Q${x - 6} ${y - 6} ${x} ${y - 12}T${x} ${y - 24}`, white, 3.6, 0.75);

/**
 * Painted from back to front: flames, steam and handle first, then the dark opening, the food
 * lying on it, and last the outer wall with its shine. The wall's bottom, at y 82 in the middle,
 * covers whatever part of the flames rises behind it.
 */
const wok = (): string =>
  object('fire', 34, 84, 22) +
  object('fire', 50, 86, 26) +
  object('fire', 66, 84, 22) +
  steam(34, 32) +
  steam(50, 26) +
  steam(66, 32) +
  line('M84 50L96 42', '#B9773B', 6.5) +
  oval(50, 52, 38, 11, '#6B6685') +
  oval(50, 53, 34, 8.5, '#2A2540') +
  object('shrimp', 66, 46, 25, { turn: 10 }) +
  object('bell-pepper', 34, 45, 24, { turn: -16 }) +
  object('carrot', 50, 43, 26, { turn: 30 }) +
  path('M12 53C14 76 32 82 50 82S86 76 88 53Q70 66 50 66T12 53Z', ['#5C5678', '#241F39']) +
  line('M19 62Q24 72 36 76', white, 2.6, 0.3);

/**
 * The ear loops begin and end one or two units inside the cloth's sides at 31 and 69, and the
 * cloth is painted over them, so no loose ends show.
 */
const mask = (): string =>
  line('M32 46Q20 40 17 50Q16 60 33 62M68 46Q80 40 83 50Q84 60 67 62', white, 2.4, 0.9) +
  path('M31 42Q50 32 69 42V60Q68 70 50 74Q32 70 31 60Z', ['#FFFFFF', '#D9EEFF']) +
  line('M37 50Q50 46 63 50M37 57Q50 54 63 57M38 64Q50 62 62 64', '#8CC3F0', 2);

/**
 * The pivot 46, 54 is the centre of the paper, of the red frame and of the dashed guides.
 * Everything is drawn upright and turned as one, which keeps the brush strokes in place on the
 * guides.
 */
const practiceSheet = (): string =>
  turn(
    -6,
    46,
    54,
    box(16, 24, 60, 60, 4, '#FFFAEF') +
      box(21, 29, 50, 50, 1, { stroke: '#EF6A5A', width: 2.4 }) +
      path('M21 29L71 79M71 29L21 79M46 29V79M21 54H71', { stroke: '#F2988C', width: 1.2, dash: '3 3' }) +
      path('M45.500 37C48 37 49 39 48 43C45 58 38 67 26 73C37 63 42 53 43 40Z', '#1E1A26') +
      path('M45 50C50 61 58 67 68 71C64 74 61 75 57 73C50 69 46 62 44 54Z', '#1E1A26'),
  );

/**
 * Both legs start at the hinge 60, 22, and the two discs come last to cover that joint and the
 * foot of the grip. Each tip begins exactly where its leg ends, so to open the legs wider move
 * both points together.
 */
const compasses = (): string =>
  line('M60 22L44 74', '#E4E9F5', 5) +
  line('M60 22L78 74', '#C3CCE0', 5) +
  line('M44 74L42 81', '#5B6685', 2.4) +
  line('M78 74L80 81', '#FFC629', 3.4) +
  line('M60 10V20', '#FFC629', 5) +
  disc(60, 22, 7, ['#FFE08A', '#F2A91E']) +
  disc(60, 22, 2.6, '#B96A00');

/**
 * The cloth's lower edge is the upper one run backwards and set 22 lower, which keeps it equally
 * high along the wave. The pole covers the cloth's near edge. The turn is about the foot at x, 90,
 * so poles with different leans, such as -20, -3 and 14, keep their spacing at the ground.
 */
const pennant = (x: number, top: number, lean: number, colours: string[]): string =>
  turn(
    lean,
    x,
    90,
    path(
      `M${x + 1} ${top + 3}C${x + 12} ${top - 3} ${x + 18} ${top + 9} ${x + 32} ${top + 3}V${top + 25}C${x + 18} ${top + 31} ${x + 12} ${top + 19} ${x + 1} ${top + 25}Z`,
      { colours, angle: 20 },
    ),
    line(`M${x} ${top}V88`, '#FFF3DC', 3.4),
    disc(x, top - 1, 3.2, '#FFC629'),
  );

/**
 * Three sheets of 50 × 62, each shifted a little up and left of the one before, give the
 * thickness: 3 units show at the right and 4 below. The stitches run from the seam at x + 17 to x
 * + 24, the cover's right edge, so all of these offsets belong together.
 */
const threadBoundBook = (x: number, y: number, lean: number): string =>
  turn(
    lean,
    x,
    y,
    box(x - 23, y - 28, 50, 62, 2, '#CFC4AC'),
    box(x - 24, y - 30, 50, 62, 2, '#FFF6E0'),
    box(x - 26, y - 32, 50, 62, 2, { colours: ['#4F7FD0', '#274A94'], angle: 70 }),
    box(x - 20, y - 27, 11, 36, 1, '#FFF6E0'),
    box(x - 17.5, y - 23, 6, 28, 1, { stroke: '#C9B88F', width: 1 }),
    line(`M${x + 17} ${y - 32}V${y + 30}`, white, 1.4, 0.9),
    [-22, -8, 6, 20].map((at) => line(`M${x + 17} ${y + at}H${x + 24}`, white, 1.4, 0.9)).join(''),
  );

/**
 * Drawn upright through the middle of the field, then turned by 52 degrees. The end pieces are 12
 * wide against 8 for the rod, and the pale bands at y 16 and 80 mark their inner ends: one piece
 * runs from 0 to 20, the other from 80 to 100.
 */
const cudgel = (): string =>
  turn(
    52,
    50,
    50,
    box(46, 0, 8, 100, 3, { colours: ['#FF7A5C', '#D42A24', '#9E1515'], angle: 0 }),
    [0, 80]
      .map((y) => box(44, y, 12, 20, 3, { colours: ['#FFF0B0', '#FFC629', '#D98A10'], angle: 0 }))
      .join(''),
    [16, 80].map((y) => box(43, y, 14, 4, 2, '#FFE58A')).join(''),
  );

/**
 * The white keys run from x -14 to past 115 and start above the field, so the turn bares no end of
 * the row. Black key n is centred on the gap after white key n: for n = 0 its middle is -1.25 and
 * the gap's is -1.4. Leaving out 2 and 6 makes groups of two, three and two.
 */
const pianoKeys = (): string =>
  turn(
    -8,
    50,
    20,
    Array.from({ length: 10 }, (_, n) => box(-14 + n * 13, -30, 12.2, 68, 2, ['#FFFFFF', '#E6E2F5'])).join(
      '',
    ),
    [0, 1, 3, 4, 5, 7, 8].map((n) => box(-5 + n * 13, -32, 7.5, 46, 1.5, ['#4A4363', '#1C1732'])).join(''),
  );

/**
 * The darker card lies 2 lower and shows as the thickness of the white one. The yellow badge sits
 * across the card's upper right corner and must follow it, with its question mark last.
 */
const screen = (): string =>
  shade(50, 86, 34) +
  box(13, 21, 74, 58, 12, '#C83B6B') +
  box(13, 19, 74, 58, 12, ['#FFFFFF', '#FFEAF1']) +
  path('M40 33Q40 29 44 31L66 45Q69 48 66 51L44 65Q40 67 40 63Z', {
    colours: ['#FF8A5C', '#EF4A45'],
    angle: 60,
  }) +
  disc(80, 24, 14.5, '#FFC629') +
  ask(80, 24, 19, white, 0.19);

/**
 * The spokes end between 31 and 35 units from the centre, and the ring, painted after them, covers
 * 30 to 40, so their outer ends vanish beneath it. The hub discs hide the middle in the same way.
 */
const steeringWheel = (): string =>
  disc(50, 53, 35, { stroke: '#1E2A4A', width: 11, opacity: 0.25 }) +
  path('M18 48Q50 36 82 48L80 58Q64 56 58 68L56 84H44L42 68Q36 56 20 58Z', ['#6B7492', '#3B4260']) +
  disc(50, 50, 35, { stroke: { colours: ['#5B6488', '#262C47'], angle: 70 }, width: 10 }) +
  path('M24 31A33 33 0 0 1 48 17', { stroke: white, width: 3, opacity: 0.45 }) +
  disc(50, 53, 11, ['#8C95B5', '#4A5274']) +
  disc(50, 53, 6.5, '#FFC629');

/**
 * An ellipse looks the same after half a turn, so 0, 60 and 120 degrees space three orbits evenly.
 * They lie behind the glass. The last two dots sit on the ends of orbits: 50 - 44 gives x 6 for
 * one, and 72, 14 is the same distance from the centre at 60 degrees.
 */
const flask = (): string =>
  [0, 60, 120]
    .map((at) => turn(at, 50, 52, oval(50, 52, 44, 15, { stroke: white, width: 2.2, opacity: 0.65 })))
    .join('') +
  path('M42 22V42L25 76Q22 84 31 84H69Q78 84 75 76L58 42V22Z', { fill: ['#F4FCFF', '#CBEBFA'] }) +
  path('M34 59H66L73 76Q75 82 68 82H32Q25 82 27 76Z', ['#7FF0B0', '#1FB877']) +
  box(38, 16, 24, 8, 4, '#FFFFFF') +
  disc(44, 70, 4, { fill: white, opacity: 0.7 }) +
  disc(56, 74, 2.8, { fill: white, opacity: 0.7 }) +
  disc(55, 64, 2.2, { fill: white, opacity: 0.7 }) +
  disc(6, 52, 4, '#FFC629') +
  disc(72, 14, 4, '#FF8FB8');

/**
 * The order is from top to bottom, since the index of a colour sets the height of its band in the
 * prism.
 */
const rainbow = ['#FF5A4E', '#FF9A2E', '#FFDC4A', '#5FD97A', '#46B5FF', '#9A6BFF'];
/**
 * Bands touch inside the glass, each 1.5 high at a step of 1.5, and fan out to 7.5 at a step of 7,
 * where the overlap of 0.5 closes the seams. At x 104 the first spans y 44 to 51.5 and the sixth
 * 79 to 86.5. The glass is painted last and is slightly see-through, so it veils the point where
 * the white ray ends and the bands begin.
 */
const prism = (): string =>
  line('M-4 66L40 56', white, 4) +
  rainbow
    .map((colour, n) =>
      path(`M58 ${51 + n * 1.5}L104 ${44 + n * 7}V${51.5 + n * 7}L58 ${52.5 + n * 1.5}Z`, colour),
    )
    .join('') +
  path('M50 26L76 76H24Z', {
    fill: { colours: ['#FFFFFFEE', '#BFE6FFBB'], angle: 70 },
    stroke: white,
    width: 3,
  });

/**
 * x and y are the middle of the paper and the pivot too. Give the sign in upright coordinates
 * around that same middle, as the riddles cover does with 71, 62 for both; it then leans with the
 * paper.
 */
const slip = (x: number, y: number, w: number, h: number, lean: number, ...sign: string[]): string =>
  turn(
    lean,
    x,
    y,
    box(x - w / 2, y - h / 2 + 1.5, w, h, 3, { fill: '#5A1A10', opacity: 0.25 }),
    box(x - w / 2, y - h / 2, w, h, 3, ['#FFFDF5', '#FFE9BD']),
    ...sign,
  );

/**
 * The shaft starts at y 46, over the foot of the flame, and the collar from 43 to 50 then hides
 * where the two meet. The laurel comes first and stays behind.
 */
const torch = (): string =>
  laurel(50, 52, 36, ['#FFF3C4', '#FFD45C'], 8) +
  object('fire', 50, 29, 42) +
  path('M38 46H62L54 88Q50 92 46 88Z', { colours: ['#FFF6D8', '#FFC629', '#D98A10'], angle: 0 }) +
  box(35, 43, 30, 7, 3.5, ['#FFFFFF', '#FFD45C']) +
  line('M42.500 60H57.500M44 68H56', '#B96A00', 2, 0.6);

const goBoard = (): string => {
  // Turns a line number from 0 to 4 into a coordinate from 20 to 80; columns and rows share it.
  const at = (n: number) => 20 + n * 15;
  // Each n adds one upright and one level line to a single path: n = 1 gives M35 20V80M20 35H80.
  const grid = [0, 1, 2, 3, 4].map((n) => `M${at(n)} 20V80M20 ${at(n)}H80`).join('');
  // Stones sit on crossings, not in squares. A radius of 7 at a spacing of 15 leaves 1 unit
  // between neighbours, and the shadow lies 1.5 lower, under its own stone.
  const stone = (column: number, row: number, black: boolean) =>
    disc(at(column), at(row) + 1.5, 7, { fill: '#6B3D10', opacity: 0.35 }) +
    disc(at(column), at(row), 7, {
      colours: black ? ['#77708F', '#1A1626'] : ['#FFFFFF', '#D8D4E6'],
      angle: 60,
    });
  // Column, row, then true for black, all counted from 0. The last one, 4, 3, lies on the right
  // border line at 80, 65.
  const stones: [number, number, boolean][] = [
    [1, 1, true],
    [2, 1, false],
    [3, 1, true],
    [1, 2, false],
    [2, 2, true],
    [3, 2, false],
    [2, 3, false],
    [3, 3, true],
    [4, 3, true],
  ];
  // The darker slab 3 units lower shows as the board's thickness; the grid must come before the
  // stones.
  return (
    box(10, 13, 80, 80, 7, '#9A5F22') +
    box(10, 10, 80, 80, 7, ['#FFDDA0', '#EDB566']) +
    line(grid, '#8A5A22', 1.4) +
    stones.map((one) => stone(...one)).join('')
  );
};

/**
 * One hole, 14 above the hub, is turned five times by 72 degrees to close the circle. It reaches
 * 20.5 from the hub, inside the dark disc of 25.
 */
const filmReel = (): string =>
  disc(40, 40, 29, ['#F3F0FF', '#A9A3C8']) +
  disc(40, 40, 25, ['#8C85B0', '#565078']) +
  [0, 72, 144, 216, 288].map((at) => turn(at, 40, 40, disc(40, 26, 6.5, '#F3F0FF'))).join('') +
  disc(40, 40, 4.5, '#F3F0FF');

/**
 * The blossoms are painted over the wood and placed by hand on its bends and twig ends, for
 * instance at 33, 45 for the twig ending at 34, 44. If the branch moves, they have to move too.
 */
const plumBranch = (): string =>
  line('M-4 92C22 88 30 70 52 64C68 60 78 54 92 40', '#5A3A3A', 5) +
  line('M34 76C36 62 30 54 34 44M64 61C74 66 82 66 90 72', '#5A3A3A', 3.4) +
  object('cherry-blossom', 52, 63, 27) +
  object('cherry-blossom', 33, 45, 23, { turn: 20 }) +
  object('cherry-blossom', 76, 50, 21, { turn: -20 }) +
  object('cherry-blossom', 24, 80, 22, { turn: 40 }) +
  object('cherry-blossom', 86, 72, 17, { turn: 10 }) +
  disc(93, 38, 4, '#FF8FB8');

/** Small things that together make a question mark. */
const askOfThings = (): string => {
  // The order runs along the bow from its left end over the top to the lower right. Six names fill
  // it; a seventh would need a smaller step between them.
  const arc = ['leaf-fluttering-in-wind', 'ringed-planet', 'butterfly', 'gear', 'spiral-shell', 'mushroom'];
  // The wide white strokes come first as a backing, 21 broad against things of size 16, so the
  // mark still reads as one shape.
  return (
    path('M30 36A20 20 0 1 1 58 54Q50 58 50 67', { stroke: white, width: 21, opacity: 0.9 }) +
    disc(50, 87, 10, { fill: white, opacity: 0.9 }) +
    arc
      .map((name, n) => {
        // Since y grows downwards, larger angles go clockwise. The first, 185 degrees, lies at the
        // left near 30, 33; the sixth, 415 degrees, lies near 61, 51, where the stem takes over.
        const angle = ((185 + n * 46) * Math.PI) / 180;
        return object(name, 50 + 20 * Math.cos(angle), 35 + 20 * Math.sin(angle), 16);
      })
      .join('') +
    object('snowflake', 50, 65, 15) +
    object('globe-showing-asia-australia', 50, 87, 15)
  );
};

/**
 * Each key becomes a file name, so renaming one changes the path of its picture. Within a cover
 * the shade or glow goes first and small accents last. Some positions depend on others: in trivia
 * the three discs form an eye in front of the magnifying glass, and among the flags the middle
 * pennant is last because it stands before the other two.
 */
const covers: Record<string, Picture> = {
  knowledge: cover(
    'sky',
    glow(50, 36, 40, '#FFF3B0'),
    raised(object('open-book', 50, 67, 66), object('light-bulb', 50, 37, 52)),
  ),
  encyclopedia: cover('rose', raised(askOfThings())),
  'china-geography': cover(
    'teal',
    disc(76, 24, 9, '#FFF3C4'),
    snowPeak(74, 34, 80, 68, ['#5C9BD8', '#3C78BE']),
    snowPeak(30, 22, 80, 80, ['#4C86CC', '#2F62A8']),
    path('M0 76Q26 66 52 74T100 70V100H0Z', ['#8FDB78', '#3F9F57']),
    path('M49 71C70 76 66 80 44 82C20 85 22 92 40 102H86C58 96 50 92 68 87C88 81 74 73 53 70Z', [
      '#FFE27A',
      '#F5A623',
    ]),
    line('M54 77Q61 79 50 83M38 87Q33 92 44 96M64 91Q58 95 66 98', white, 1.6, 0.75),
  ),
  'world-geography': cover(
    'sun',
    shade(50, 90, 30),
    path('M50 78V87M32 89Q50 82 68 89Z', { fill: '#8A4B1A', stroke: '#8A4B1A', width: 5 }),
    turn(
      -22,
      50,
      45,
      path('M50 8A37 37 0 0 1 50 82', { stroke: '#A35E22', width: 5 }),
      disc(50, 8, 4, '#8A4B1A'),
      disc(50, 82, 4, '#8A4B1A'),
    ),
    object('globe-showing-asia-australia', 50, 45, 66),
  ),
  animals: cover('green', shade(50, 86, 34), object('panda', 50, 51, 78)),
  plants: cover('lime', object('sunflower', 50, 50, 84)),
  astronomy: cover(
    'night',
    glow(50, 50, 46, '#8EA0FF', 0.5),
    object('ringed-planet', 50, 51, 74),
    twinkle(18, 22, 7, '#FFF3B0') + twinkle(84, 18, 5) + twinkle(80, 84, 6, '#FFF3B0') + twinkle(16, 78, 4),
  ),
  'china-history': cover('coral', disc(78, 22, 10, '#FFE8A8'), watchtower()),
  'world-history': cover('indigo', shade(50, 84, 38), object('classical-building', 50, 50, 76)),
  figures: cover('clay', scholarsHat(), inkBrush(34, 93, 62, 62)),
  relics: cover('sun', bronzeVessel()),
  cooking: cover('coral', wok()),
  household: cover(
    'sky',
    shade(50, 87, 36),
    object('broom', 66, 46, 74),
    object('bucket', 38, 62, 50),
    object('bubbles', 34, 26, 30),
  ),
  epidemic: cover(
    'teal',
    object('shield', 50, 50, 84),
    mask(),
    object('microbe', 14, 22, 20) + object('microbe', 88, 62, 18, { turn: 40 }),
  ),
  idioms: cover('green', shade(52, 88, 40), object('tiger-face', 60, 41, 66), object('fox', 36, 65, 48)),
  poetry: cover('night', glow(66, 30, 36, '#FFF3C4', 0.6), object('full-moon', 66, 30, 42), plumBranch()),
  characters: cover('coral', practiceSheet(), inkBrush(64, 74, 66, 28)),
  english: cover(
    'indigo',
    path('M24 16H78Q90 16 90 28V58Q90 70 78 70H48L30 86Q28 87 28 84V70H24Q12 70 12 58V28Q12 16 24 16Z', [
      '#FFFFFF',
      '#E6E9FF',
    ]),
    words('Abc', 51, 43, 34, { colours: ['#FF8A4D', '#EF514A'], border: 0 }),
  ),
  maths: cover(
    'violet',
    object('triangular-ruler', 36, 60, 56),
    compasses(),
    line('M16 24H32M24 16V32', white, 5) + line('M80 30H92', white, 5),
  ),
  festivals: cover('sun', glow(50, 46, 48, '#FFF3B0'), lantern(50, 50, 88)),
  flags: cover(
    'violet',
    shade(50, 90, 32),
    pennant(36, 24, -20, ['#FF8A70', '#E3342B']),
    pennant(60, 24, 14, ['#7BDC8F', '#1FA35C']),
    pennant(47, 12, -3, ['#FFE27A', '#FFB020']),
  ),
  body: cover(
    'sky',
    object('red-heart', 50, 51, 82),
    line('M6 52H28L36 38L46 68L55 30L63 58L68 52H94', white, 4.5),
  ),
  classics: cover(
    'clay',
    shade(50, 88, 36),
    threadBoundBook(56, 52, 8),
    threadBoundBook(46, 50, -6),
    cudgel(),
  ),
  music: cover('rose', pianoKeys(), object('musical-notes', 44, 62, 58)),
  logic: cover('violet', object('puzzle-piece', 50, 50, 80)),
  video: cover('rose', screen()),
  'driving-exam': cover('teal', steeringWheel()),
  'chinese-exam': cover('sky', shade(50, 88, 34), object('memo', 50, 50, 78)),
  'science-exam': cover('violet', flask()),
  'everyday-science': cover('indigo', prism(), object('magnet', 24, 25, 34, { turn: -24 })),
  riddles: cover(
    'indigo',
    glow(38, 40, 40, '#FFC48A', 0.6),
    lantern(38, 46, 78),
    slip(71, 62, 27, 42, 8, ask(71, 62, 27, '#E3342B')),
  ),
  'character-riddles': cover(
    'teal',
    slip(42, 50, 46, 72, -6, box(28, 36, 28, 27, 1, { stroke: '#2B2530', width: 5 })),
    inkBrush(58, 80, 70, 30),
  ),
  'object-riddles': cover(
    'sky',
    raised(
      shade(50, 90, 34),
      object('wrapped-gift', 50, 62, 62),
      ask(50, 18, 26, white, 0.2),
      turn(-18, 22, 28, ask(22, 28, 19, '#FFF3B0', 0.2)),
      turn(18, 78, 28, ask(78, 28, 19, '#FFF3B0', 0.2)),
    ),
  ),
  sports: cover(
    'lime',
    shade(54, 82, 36),
    line('M4 46H20M2 58H16M6 70H22', white, 4, 0.85),
    object('running-shoe', 55, 50, 78),
  ),
  'ball-games': cover(
    'green',
    shade(50, 88, 40),
    object('basketball', 64, 37, 52),
    object('soccer-ball', 36, 62, 50),
    disc(80, 72, 9, ['#FFFFFF', '#FFE0B8']),
  ),
  olympics: cover('coral', torch()),
  chess: cover('clay', raised(goBoard())),
  trivia: cover(
    'sun',
    shade(46, 88, 32),
    object('penguin', 46, 50, 78),
    object('magnifying-glass-tilted-left', 66, 50, 50),
    disc(60.5, 44, 10, white),
    disc(60.5, 45, 5.5, '#2B2530'),
    disc(62.5, 42.5, 2, white),
  ),
  myths: cover(
    'violet',
    object('cloud', 76, 30, 40),
    object('dragon', 50, 50, 78),
    object('cloud', 26, 82, 50),
    object('cloud', 74, 76, 40),
  ),
  'fairy-tales': cover(
    'rose',
    object('castle', 58, 44, 72),
    path('M0 80Q14 72 28 80T56 80T84 80T112 80V100H0Z', ['#7CD3FF', '#2A8DF0']),
    object('woman-merpeople-light', 26, 68, 46, { flip: true }),
  ),
  films: cover('indigo', filmReel(), object('clapper-board', 61, 64, 56)),
};

/**
 * Adds folder and ending to the key and passes the drawing on unchanged: maths becomes
 * media/categories/maths.png.
 */
export const categories: Record<string, Picture> = Object.fromEntries(
  Object.entries(covers).map(([name, drawn]) => [`media/categories/${name}.png`, drawn]),
);
