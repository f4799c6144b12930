/** Pictures that questions ask about: what is drawn decides the answer. */
import { object } from '../kit/objects';
import { ask, inkBrush, shade } from '../kit/parts';
import { earth, moon, night, sun } from '../kit/sky';
import { box, chance, disc, inside, move, oval, type Picture, path, picture, turn, zoom } from '../kit/svg';
import { words } from '../kit/words';

const white = '#FFFFFF';
const black = '#1E1B26';
const line = (d: string, stroke: string, width: number, dash = ''): string =>
  path(d, { stroke, width, dash });
/**
 * The scale has to follow the spread: placed before it, a scale set by picture would win.
 */
const drawing = (w: number, h: number, ...parts: string[]): Picture => ({
  ...picture(w, h, ...parts),
  scale: 1,
});
/**
 * The white sheet goes in first, beneath all the parts.
 */
const page = (w: number, h: number, ...parts: string[]): Picture =>
  drawing(w, h, box(0, 0, w, h, 0, white), ...parts);
/**
 * Plain lettering: no border, and the same colour at both ends of the gradient.
 */
const figure = (text: string, x: number, y: number, size: number, colour = black): string =>
  words(text, x, y, size, { border: 0, colours: [colour, colour] });

/** Old paper with specks. */
const paper = (w: number, h: number): string => {
  // Each speck draws four numbers in turn: x, y, radius and opacity. One more call in between
  // would shift the numbers of every speck after it. For numbers from 0 to 1 the radius runs from
  // 1 to 4 and the opacity from 0.08 to 0.22.
  const next = chance(w + h);
  const specks = Array.from({ length: 60 }, () =>
    disc(next() * w, next() * h, 1 + next() * 3, { fill: '#A9824C', opacity: 0.08 + next() * 0.14 }),
  );
  return (
    box(0, 0, w, h, 0, { colours: ['#FBF0D6', '#F0DDB4', '#D8B982'], stops: [0, 0.7, 1], radial: true }) +
    specks.join('')
  );
};
/** Strokes of a brush: a broad one, and a finer one beside it that makes its edge uneven. */
const ancient = (d: string): Picture =>
  drawing(
    600,
    400,
    paper(600, 400),
    move(100, 0, line(d, black, 20), move(3, -2, turn(0.6, 200, 200, line(d, black, 17)))),
  );

/** The seven stars where they stand in the sky: hours and degrees, and how bright they shine. */
const dipper = [
  [13.792, 49.31, 8],
  [13.399, 54.93, 7.5],
  [12.9, 55.96, 8.5],
  [12.257, 57.03, 5],
  [11.897, 53.69, 7],
  [11.031, 56.38, 7],
  [11.062, 61.75, 8.5],
].map(([hours = 0, degrees = 0, size = 0]) => {
  // Everything becomes radians, measured from the middle of the view at 12.35 hours and 56
  // degrees. A day of 24 hours is a full turn, so an hour is π / 12.
  const [east, north, middle] = [
    ((hours - 12.35) * Math.PI) / 12,
    (degrees * Math.PI) / 180,
    (56 * Math.PI) / 180,
  ];
  // The sphere seen straight on. The minus puts east on the left, as it is for someone looking up
  // at the sky; without it the figure would be mirrored. Below, y is subtracted because it grows
  // downwards on the picture. The first star is 1.442 hours east of the middle, which gives x
  // -0.240 and y -0.078, so it lands near 46, 298.
  const x = -Math.cos(north) * Math.sin(east);
  const y = Math.cos(middle) * Math.sin(north) - Math.sin(middle) * Math.cos(north) * Math.cos(east);
  return { x: 330 + x * 1180, y: 205 - y * 1180, size };
});
/**
 * Leaves the line open. The stars are therefore joined in the order of the list, from the end of
 * the handle round the bowl, and a second call with the items 6 and 3 closes the bowl.
 */
const joined = (stars: { x: number; y: number }[]): string =>
  `M${stars.map(({ x, y }) => `${x} ${y}`).join('L')}`;

/**
 * Radius, width and colour from the inside out. The const assertion keeps each row a tuple, so
 * that numbers and colour keep their own types when taken apart.
 */
const ringsOfSaturn = [
  [150, 12, '#8F7F5E'],
  [172, 26, '#E3CD9B'],
  [198, 18, '#F3E2B6'],
  [222, 16, '#CDB685'],
] as const;
/**
 * Each circle is flattened to 0.27 of its height, as a ring looks from a low angle; the outermost
 * is 222 wide and about 60 high from the centre.
 */
const rings = ringsOfSaturn
  .map(([r, width, colour]) => oval(320, 200, r, r * 0.27, { stroke: colour, width: width * 0.8 }))
  .join('');
/**
 * Eight bands at steps of 26 make 208, exactly the height of the ball from 96 to 304. Each is
 * drawn 27 high, so that the overlap hides the seams; another number of bands needs another step.
 */
const bands = ['#F7EBC4', '#EBD59F', '#F9F0D2', '#E2C88C', '#F3E3B4', '#DDC084', '#EFDCA8', '#D8BA80'];
/**
 * The rings are drawn twice. The first time the ball covers them; the second time only the part
 * below the centre line is kept, which brings their front half before the ball. The box that cuts
 * them is turned along with everything else, so the cut stays on the long axis of the rings.
 */
const saturn = turn(
  -14,
  320,
  200,
  rings,
  inside(
    disc(320, 200, 104, '#000000'),
    ...bands.map((colour, n) => box(200, 96 + n * 26, 240, 27, 0, colour)),
    disc(320, 200, 104, {
      colours: ['#FFFFFF00', '#3B2A1000', '#3B2A1088'],
      stops: [0, 0.7, 1],
      radial: true,
    }),
  ),
  inside(box(60, 200, 520, 120, 0, '#000000'), rings),
);

/**
 * From the top of the fan to its foot. There must be seven, since prism divides its edges into
 * sevenths.
 */
const colours = ['#FF3B30', '#FF8A1F', '#FFD91F', '#3FD46A', '#2FB5FF', '#4A5BFF', '#9A45F0'];
const prism = (): string => {
  // The point n sevenths of the way between two others; n runs from 0 to 7, because a beam also
  // asks for the edge after its own.
  const between = (from: number[], to: number[], n: number) =>
    from.map((v, i) => v + (((to[i] ?? 0) - v) * n) / 7);
  // Where the colours leave the glass, just within its right side. The stretch is about 35 long
  // here and grows to 142 at the border of the picture, and so the light spreads.
  const out = (n: number) => between([369, 159], [386, 190], n);
  const far = (n: number) => between([640, 196], [640, 338], n);
  // Neighbours share an edge, so no gap opens between the colours. Points are arrays and turn into
  // "x,y" in the text: the first beam is M369,159 L640,196, then on to the lower edge and back.
  const beam = (n: number, from: (n: number) => number[]) =>
    `M${from(n)}L${far(n)}L${far(n + 1)}L${from(n + 1)}Z`;
  // The white ray ends at 262, 176, where the faint fan inside the glass begins. The outline of
  // the prism is drawn again at the end to cover the places where light crosses its sides.
  return (
    line('M-10 246L262 176', white, 9) +
    path('M320 66L436 276H204Z', { fill: { colours: ['#DDF1FF66', '#8FC4F033'], angle: 60 } }) +
    colours
      .map((colour, n) => path(`M262 176L${out(n)}L${out(n + 1)}Z`, { fill: colour, opacity: 0.55 }))
      .join('') +
    colours.map((colour, n) => path(beam(n, out), colour)).join('') +
    path('M320 66L436 276H204Z', { stroke: '#E6F5FF', width: 5 })
  );
};

const thermometer = (): string => {
  // Height of a degree on the scale: zero lies at 530 and each degree is 11 higher, so 25 stands
  // at 255 and 40 at 90. Ticks, numbers and the column all use it and can't disagree.
  const at = (degrees: number) => 530 - degrees * 11;
  // Ticks from 0 to 40, both included, hence 41. The remainder is 0 at every fifth, which gets the
  // longer and thicker line.
  const ticks = Array.from({ length: 41 }, (_, n) =>
    line(`M176 ${at(n)}H${n % 5 ? 190 : 204}`, black, n % 5 ? 2 : 3),
  );
  // The column is what one reads off: it starts at 25 degrees and runs 311 down to the centre of
  // the bulb, over which it is drawn so that both flow together. A different reading needs both
  // at(25) changed alike.
  return (
    box(40, 24, 228, 592, 30, { fill: ['#FFFFFF', '#F2F5FA'], stroke: '#C8D2E0', width: 4 }) +
    box(136, 66, 28, 500, 14, { fill: '#EAF1F8', stroke: '#9FB0C6', width: 3 }) +
    disc(150, 566, 30, { fill: '#E5302A', stroke: '#9FB0C6', width: 3 }) +
    box(142, at(25), 16, 566 - at(25), 0, '#E5302A') +
    disc(141, 556, 7, { fill: white, opacity: 0.5 }) +
    ticks.join('') +
    [0, 10, 20, 30, 40].map((n) => figure(String(n), 235, at(n), 33)).join('') +
    disc(84, 58, 5, { stroke: black, width: 3 }) +
    figure('C', 102, 64, 30)
  );
};

/** A snake of one long stroke, with feet it never had; the brush is at the last one. */
const snake = (): string => {
  // Points along the middle of the body, from the tail at x 62 to the neck at 542. The half width
  // grows from 1 by 0.4 a step and stops at 14, from the 34th point on.
  const spine = Array.from({ length: 121 }, (_, n) => {
    const [x, broad] = [62 + n * 4, Math.min(14, 1 + n * 0.4)];
    const wave = (x - 30) / 19.1;
    // The cosine of wave plus a quarter turn is minus its sine, so y is 190 + 36 sin(wave), and
    // the slope is its derivative, 36 / 19.1 or about 1.9. A change to the height or length of the
    // wave must change the slope too, or the body gets uneven.
    const [slope, y] = [1.9 * Math.cos(wave), 190 - 36 * Math.cos(wave + Math.PI / 2)];
    const long = Math.hypot(1, slope);
    // Both edges lie at right angles to the spine, and dividing by long keeps the thickness even
    // where it is steep. On a level stretch they are straight above and below.
    return {
      x,
      y,
      left: [x + (slope * broad) / long, y - broad / long],
      right: [x - (slope * broad) / long, y + broad / long],
    };
  });
  // Out along one edge and back along the other; without the reverse the outline would jump back
  // to the tail and cross itself.
  const outline = [...spine.map(({ left }) => left), ...spine.map(({ right }) => right).reverse()];
  const feet = [150, 270, 390, 510].map((x) => ({ x, y: 234 }));
  const foot = ({ x, y }: { x: number; y: number }) =>
    line(
      `M${x} ${y}V${y + 28}L${x - 13} ${y + 38}M${x} ${y + 28}V${y + 42}M${x} ${y + 28}L${x + 13} ${y + 38}`,
      black,
      6,
    );
  // The head is placed and turned around the end of the spine, and the brush beside the last foot,
  // so both follow when those move. The fallbacks only satisfy the compiler, as neither list is
  // empty.
  const [neck, last] = [spine.at(-1) ?? { x: 0, y: 0 }, feet.at(-1) ?? { x: 0, y: 0 }];
  return (
    feet.map(foot).join('') +
    path(`M${outline.join('L')}Z`, { fill: black, stroke: black, width: 2 }) +
    spine
      .filter((_, n) => n > 16 && n % 5 === 0)
      .map(({ x, y }) => disc(x, y, 3.4, { fill: '#F0DDB4', opacity: 0.85 }))
      .join('') +
    turn(
      -50,
      neck.x,
      neck.y,
      oval(neck.x + 14, neck.y, 27, 18, black),
      disc(neck.x + 20, neck.y - 7, 4, '#F0DDB4'),
      line(`M${neck.x + 42} ${neck.y}h20l10 -7m-10 7l10 7`, '#C42A20', 4),
    ) +
    inkBrush(last.x + 14, last.y + 40, 190, 126)
  );
};

const ginkgo = (): string => {
  const leaf =
    'M240 344C206 322 110 296 44 236C34 214 52 188 58 172C84 120 140 78 222 66Q236 110 241 158Q246 110 258 66C340 78 396 120 422 172C428 188 446 214 436 236C370 296 274 322 240 344Z';
  // The veins fan out from 194 to about 346 degrees, evenly to both sides of straight up. They run
  // 330 far, past the rim of the leaf, and are cut off by its outline below.
  const veins = Array.from({ length: 27 }, (_, n) => {
    const at = ((194 + n * 5.85) * Math.PI) / 180;
    return `M240 344Q${240 + 130 * Math.cos(at)} ${330 + 130 * Math.sin(at)} ${240 + 330 * Math.cos(at)} ${344 + 330 * Math.sin(at)}`;
  });
  return (
    line('M240 340Q238 400 196 446', '#D9A01E', 10) +
    path(leaf, { fill: ['#FFD84D', '#F7B928', '#FFDF7A'], stroke: '#E5A51C', width: 4 }) +
    inside(path(leaf, black), path(veins.join(''), { stroke: '#DB9A14', width: 2.4, opacity: 0.6 }))
  );
};

const lever = (): string => {
  // Zero is left out because the pivot sits there. Marks are 65 apart, and both sides count from 1
  // upwards through the absolute value.
  const marks = [-4, -3, -2, -1, 1, 2, 3, 4];
  // Hangs at x 165, three marks left of the pivot: 360 - 3 * 65. The second weight starts at 218,
  // at the foot of the first, so it hangs from it. Their number and place decide the answer.
  const weight = (y: number) =>
    line(`M165 ${y}V${y + 22}`, '#5B6685', 4) + box(141, y + 20, 48, 50, 6, ['#FFB25C', '#F07A2A']);
  return (
    path('M360 152L412 318H308Z', ['#8FA4D8', '#5D74B4']) +
    box(272, 314, 176, 14, 5, '#43568F') +
    box(66, 130, 588, 22, 6, ['#F2C58A', '#C98A48']) +
    marks
      .map(
        (n) =>
          line(`M${360 + n * 65} 132V150`, '#7A4A1C', 4) + figure(String(Math.abs(n)), 360 + n * 65, 104, 32),
      )
      .join('') +
    disc(360, 142, 9, '#43568F') +
    weight(150) +
    weight(218)
  );
};

/**
 * Shares in percent; they have to add up to 100 for the pie to close.
 */
const sports: [string, number, string][] = [
  ['篮球', 40, '#FF8A3D'],
  ['足球', 30, '#3FA0F5'],
  ['乒乓球', 20, '#34BF75'],
  ['羽毛球', 10, '#9A78F0'],
];
const pie = (): string => {
  // Turns a share into a point on a circle: 0 is at the top, 25 at the right, and it goes on
  // clockwise.
  const at = (share: number, r: number) => {
    const angle = (share / 50 - 0.5) * Math.PI;
    return [300 + r * Math.cos(angle), 240 + r * Math.sin(angle)] as const;
  };
  // The sum of the slices drawn so far. It grows only after a slice and its label are placed: the
  // second starts at 40, has its label at 55 and passes on 70.
  let from = 0;
  return sports
    .map(([name, share, colour]) => {
      // The first flag of the arc asks for the shorter way round, so a slice may not exceed 50.
      const d = `M300 240L${at(from, 205)}A205 205 0 0 1 ${at(from + share, 205)}Z`;
      // A slice of 10 or less gets smaller letters, further out where the wedge is wider.
      const [x, y] = at(from + share / 2, share > 10 ? 122 : 146);
      const size = share > 10 ? 32 : 22;
      from += share;
      return (
        path(d, { fill: colour, stroke: white, width: 5 }) +
        figure(name, x, y - size * 0.5, size, white) +
        figure(`${share}%`, x, y + size * 0.65, size, white)
      );
    })
    .join('');
};

/**
 * Angles count clockwise from straight up. The test is for null itself, because 0 is a real
 * direction, the first arrow. Tiles are 164 wide and 178 apart, so four fit into 720.
 */
const direction = (n: number, angle: number | null): string => {
  const x = 93 + n * 178;
  return (
    box(x - 82, 18, 164, 164, 18, { fill: '#FFF6EA', stroke: '#FFB36B', width: 5 }) +
    (angle === null
      ? ask(x, 100, 98, '#FF7D35')
      : turn(angle, x, 100, line(`M${x} 148V56M${x - 34} 88L${x} 54L${x + 34} 88`, '#3B3550', 17)))
  );
};

/**
 * Five lines, 44 apart, in a single path.
 */
const staff = [112, 156, 200, 244, 288].map((y) => `M60 ${y}H540`).join('');
/**
 * Has coordinates of its own and is moved 100 right and 50 up with the dot at its tail. That
 * brings the curl around y 244, the second line from below, so staff and shift belong together.
 */
const clef =
  'M210 312C186 312 176 288 186 270C198 250 232 248 248 272C264 300 246 338 206 338C158 338 132 294 148 254C162 218 214 194 230 150C242 114 232 76 212 78C188 80 182 124 190 164L226 384C232 424 192 436 178 410';

/**
 * Keys become file names. Order matters within each drawing: in the eclipse the shadows come
 * before the earth, which covers their start, and the moon of radius 20 stands at x 506, where the
 * dark cone is still about 53 high.
 */
const drawings: Record<string, Picture> = {
  crescent: drawing(600, 400, night(600, 400, 46), moon(300, 200, 150, 0.13)),
  'half-moon': drawing(600, 400, night(600, 400, 40), moon(300, 200, 150, 0.5)),
  saturn: drawing(640, 400, night(640, 400, 30, ['#05060F', '#000000']), saturn),
  'big-dipper': drawing(
    640,
    400,
    night(640, 400, 70, ['#0F1A4A', '#1D2F70']),
    path(joined(dipper) + joined([dipper[6], dipper[3]].flatMap((one) => one ?? [])), {
      stroke: '#9FB8FF',
      width: 2,
      opacity: 0.7,
    }),
    ...dipper.map(
      ({ x, y, size }) =>
        disc(x, y, size * 2.2, { fill: { colours: ['#BFD2FF', '#BFD2FF00'], radial: true }, opacity: 0.7 }) +
        disc(x, y, size * 0.8, white),
    ),
  ),
  'lunar-eclipse': drawing(
    640,
    360,
    night(640, 360, 50),
    sun(180, 120),
    path('M330 124L640 40V320L330 236Z', {
      fill: { colours: ['#00000099', '#00000000'], angle: 0 },
      opacity: 0.6,
    }),
    path('M330 124L628 174V186L330 236Z', { colours: ['#000000EE', '#000000CC'], angle: 0 }),
    earth(330, 180, 57),
    disc(506, 180, 20, { colours: ['#D98A66', '#8A4030'], angle: 0 }),
    disc(500, 174, 4, { fill: '#6B2E22', opacity: 0.5 }),
    disc(512, 186, 5, { fill: '#6B2E22', opacity: 0.5 }),
  ),
  'ancient-shan': ancient('M48 306L112 176L152 246L200 92L248 246L288 176L352 306Z'),
  'ancient-mu': ancient(
    'M200 62V344M92 92Q112 176 200 188Q288 176 308 92M86 330Q116 238 200 218Q284 238 314 330',
  ),
  'ancient-mu-eye': ancient(
    'M46 206Q116 104 204 104T354 206Q288 296 204 296T46 206ZM200 142A58 58 0 1 0 201 142Z',
  ),
  cube: page(
    600,
    400,
    move(
      84,
      -16,
      zoom(
        0.9,
        line('M178 88V302H392M178 302L88 392', '#7A86A8', 6, '14 14'),
        line('M88 178H302V392H88ZM88 178L178 88H392V302L302 392M302 178L392 88', '#2B3A66', 8),
      ),
    ),
  ),
  television: drawing(
    600,
    400,
    box(0, 0, 600, 400, 0, { colours: ['#FFD9A8', '#FFB98A'], angle: 60 }),
    disc(120, 40, 170, { fill: white, opacity: 0.16 }),
    shade(300, 366, 180, 18),
    object('television', 300, 206, 340),
  ),
  prism: drawing(640, 360, box(0, 0, 640, 360, 0, ['#171B33', '#0A0C1A']), prism()),
  thermometer: drawing(
    600,
    400,
    box(0, 0, 600, 400, 0, ['#D6ECFF', '#F3FAFF']),
    move(201, -11, zoom(0.66, thermometer())),
  ),
  'snake-with-feet': drawing(640, 400, paper(640, 400), snake()),
  arrows: page(720, 200, direction(0, 0), direction(1, 90), direction(2, 180), direction(3, null)),
  triangles: page(600, 420, line('M300 36L552 380H48ZM300 36L218 380M300 36L382 380', black, 6)),
  'treble-clef': page(
    600,
    400,
    line(staff, black, 4),
    move(100, -50, line(clef, black, 14), disc(186, 402, 15, black)),
  ),
  'ginkgo-leaf': drawing(
    600,
    400,
    box(0, 0, 600, 400, 0, { colours: ['#E4F3FF', '#FFF8E4'], angle: 70 }),
    move(84, -28, zoom(0.9, ginkgo())),
  ),
  lever: drawing(720, 360, box(0, 0, 720, 360, 0, ['#F3F8FF', '#FFFFFF']), lever()),
  'pie-sports': page(600, 480, pie()),
};

/**
 * Puts each drawing under the folder and ending of its file. The road signs go into the same
 * folder, so a name may be used in only one of the two sets.
 */
export const questions: Record<string, Picture> = Object.fromEntries(
  Object.entries(drawings).map(([name, drawn]) => [`media/questions/${name}.png`, drawn]),
);
