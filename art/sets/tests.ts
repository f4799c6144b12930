/** Psychological tests: their banners, and the posters that tell the results. */
import { psychologicalTests } from '../../server/content/psychologicalTests';
import { object } from '../kit/objects';
import { confetti, glow, rays, shade, snowPeak, twinkle } from '../kit/parts';
import { box, disc, move, oval, type Picture, path, picture, zoom } from '../kit/svg';
import { words } from '../kit/words';

/**
 * Eyes and mouth have this one colour on every blot, whatever its paint.
 */
const ink = '#2A2233';

/** A blot of paint with a face, on a field of 100 × 100 around (x, y). */
const blot = (x: number, y: number, size: number, colours: string[]): string =>
  move(
    x - size / 2,
    y - size / 2,
    zoom(
      size / 100,
      path(
        'M50 8C64 2 70 18 78 20C92 22 98 36 90 48C86 56 98 64 92 76C86 88 72 80 64 86C56 96 40 98 34 88C28 80 14 86 8 74C2 62 14 56 12 46C8 34 14 20 28 22C38 22 40 12 50 8Z',
        { colours, angle: 60 },
      ),
      disc(97, 30, 4, colours[0] as string) +
        disc(6, 90, 5, colours[1] as string) +
        disc(12, 12, 3.5, colours[0] as string),
      path('M26 34Q30 26 40 26', { stroke: '#FFFFFF', width: 5, opacity: 0.6 }),
      disc(38, 48, 4.5, ink) +
        disc(62, 48, 4.5, ink) +
        disc(39.5, 46.5, 1.5, '#FFFFFF') +
        disc(63.5, 46.5, 1.5, '#FFFFFF'),
      path('M41 60Q50 72 59 60Z', { fill: '#FFFFFF', stroke: ink, width: 2.6 }),
      oval(29, 58, 5, 3.2, { fill: '#FFFFFF', opacity: 0.4 }) +
        oval(71, 58, 5, 3.2, { fill: '#FFFFFF', opacity: 0.4 }),
    ),
  );

/**
 * `blot` reads the first two entries by index and casts them to strings, so a list with fewer
 * would still compile and then draw undefined as a colour. Banner and posters share these pairs,
 * which keeps a colour's blot the same in both.
 */
const paints = {
  red: ['#FF8A70', '#E3342B'],
  blue: ['#6CC8FF', '#2678E8'],
  green: ['#8BE59A', '#1FA35C'],
  yellow: ['#FFE680', '#FFB520'],
};

/** The app writes the test's name at the upper left; the question below it makes curious. */
const banner = (question: string, colours: string[], ...things: string[]): Picture =>
  picture(
    343.34,
    121.34,
    box(0, 0, 344, 122, 0, { colours, angle: 20 }),
    disc(262, 66, 92, { fill: '#FFFFFF', opacity: 0.14 }),
    disc(30, 128, 54, { fill: '#FFFFFF', opacity: 0.1 }),
    ...things,
    words(question, 14 + question.length * 12, 74, 23, { outline: '#00000055', border: 0.09, spacing: 1.5 }),
  );

/**
 * Each key becomes a file name: `personality` ends up as media/tests/personality.jpg. The
 * question's x grows by 12 a character, about half of its size and spacing (23 + 1.5), so a
 * centred text keeps its left edge near 14; seven characters give x 98. The things are painted in
 * the order given, under the question.
 */
const banners = {
  personality: banner(
    '你像哪种动物？',
    ['#FF9A4D', '#F2644D'],
    shade(262, 112, 84, 8, '#5A1A10'),
    object('dolphin', 232, 48, 56),
    object('koala', 296, 46, 52),
    object('owl', 316, 86, 54),
    object('lion', 262, 80, 66),
    twinkle(190, 36, 6, '#FFF3B0') + twinkle(334, 20, 5, '#FFF3B0'),
  ),
  travel: banner(
    '你是哪种旅人？',
    ['#3FA8F5', '#46CDB8'],
    snowPeak(296, 26, 96, 104, ['#5F8FE0', '#3D66BE']),
    snowPeak(226, 46, 96, 80, ['#7CA9EC', '#5480D2']),
    path('M130 122C190 82 270 84 344 92V122Z', ['#8FDB78', '#3F9F57']),
    path(
      'M246 90C272 92 262 96 244 102C222 108 214 114 212 122H268C266 112 284 106 288 98C290 92 276 88 246 90Z',
      ['#7A8299', '#565E78'],
    ),
    path('M264 93L258 98M248 104L242 110M238 115L237 121', { stroke: '#FFFFFF', width: 2.4 }),
    object('luggage', 304, 82, 60),
    object('airplane', 206, 34, 34, { turn: -6 }),
  ),
  colour: banner(
    '你是哪种颜色？',
    ['#8E7BF7', '#D77BE8'],
    blot(216, 48, 56, paints.yellow),
    blot(298, 40, 58, paints.green),
    blot(318, 88, 56, paints.blue),
    blot(256, 78, 72, paints.red),
  ),
};

/** Breaks a text into lines of even length; none begins with a mark. */
const linesOf = (text: string, most: number): string[] => {
  // Rounding twice evens the lines out: 32 characters at most 15 need 3 lines, so each gets 11 and
  // the split is 11, 11, 10 instead of 15, 15, 2. An empty text gives NaN here, but the loop then
  // doesn't run and the result is an empty list.
  const length = Math.ceil(text.length / Math.ceil(text.length / most));
  const lines: string[] = [];
  for (let rest = text; rest; ) {
    // Looks at the character that would open the next line and takes it along if it is one of
    // these marks. A line can thus be one longer than `length`; the next one starts after the
    // mark.
    const end = /[，。、！？]/.test(rest[length] ?? '') ? length + 1 : length;
    lines.push(rest.slice(0, end));
    rest = rest.slice(end);
  }
  return lines;
};

/** A poster tells its result in the words of the test itself. */
const poster = (file: string, colours: string[], dark: string, ...things: string[]): [string, Picture] => {
  // The results of all the tests are searched together, so a cover has to be unique among them:
  // the first match wins. The comparison is with the path before `media/` is put in front.
  const result = psychologicalTests.flatMap(({ results }) => results).find(({ cover }) => cover === file);
  // The posters are built while this module loads, so a cover renamed in the content stops the
  // import here, before a poster without words can come about.
  if (!result) throw new Error(`No result shows ${file}`);
  // Fifteen characters of size 20 take about 300 of the panel's 331. Even a line with one mark
  // more, 320, still fits.
  const lines = linesOf(result.text, 15);
  // Lines are 30 apart, so half of that per line keeps the block in place: three stand at 384, 414
  // and 444, and the average is 414 for any count. Six reach from 339 to 489 in a panel that runs
  // from 322 to 492; a seventh would fall out of it.
  const top = 415 - lines.length * 15;
  // A pair of path and picture, ready for `Object.fromEntries`. `scale` follows the spread so that
  // it wins over one from `picture`. The things come after the glow and the shadow but before the
  // panel, which covers whatever reaches below y 322. Titles of more than four characters get
  // smaller letters to fit the width.
  return [
    file,
    {
      ...picture(
        375,
        555,
        box(0, 0, 375, 555, 0, colours),
        rays(187, 160, 330, '#FFFFFF', 0.26, 20),
        confetti(16, 14, 343, 130, 26, 9, 41),
        glow(187, 164, 140, '#FFFFFF', 0.75),
        shade(187, 270, 96, 12, dark),
        ...things,
        box(22, 322, 331, 170, 22, { fill: '#FFFFFF', opacity: 0.94 }),
        words(result.title, 187, 314, result.title.length > 4 ? 34 : 46, { outline: dark }),
        ...lines.map((line, n) =>
          words(line, 187, top + 14 + n * 30, 20, { border: 0, colours: [dark, dark] }),
        ),
      ),
      scale: 2,
    },
  ];
};

/**
 * The first path has to match a result's cover exactly. The dark tone serves three times: for the
 * shadow on the ground, the title's outline and the text on the white panel, so it has to be
 * readable there. The blots, 190 high around y 172, end at 267, just above the shadow's middle at
 * 270.
 */
const posters = Object.fromEntries([
  poster('tests/personality-lion.jpg', ['#FFC24D', '#FF8A3D'], '#8A3A08', object('lion', 187, 160, 216)),
  poster(
    'tests/personality-dolphin.jpg',
    ['#7BD8FF', '#2F8DF0'],
    '#0F3F86',
    object('dolphin', 187, 160, 210),
    object('tropical-fish', 78, 216, 58),
    object('sparkles', 310, 96, 48),
  ),
  poster(
    'tests/personality-owl.jpg',
    ['#B99EFF', '#7D5AE6'],
    '#3C2288',
    object('owl', 187, 162, 214),
    object('open-book', 300, 236, 76),
  ),
  poster(
    'tests/personality-koala.jpg',
    ['#9BE5A8', '#35B57A'],
    '#0F5A3A',
    object('herb', 304, 190, 100),
    object('koala', 180, 162, 206),
  ),
  poster(
    'tests/travel-adventure.jpg',
    ['#FFB36B', '#F2644D'],
    '#86260F',
    snowPeak(260, 96, 268, 190, ['#7C93D8', '#5468B8']),
    object('backpack', 166, 176, 178),
    object('compass', 284, 224, 92),
  ),
  poster(
    'tests/travel-planner.jpg',
    ['#7BD0FF', '#3D8BF5'],
    '#123F8A',
    object('spiral-calendar', 240, 126, 138, { turn: 8 }),
    object('luggage', 142, 176, 186),
    object('ticket', 272, 232, 88, { turn: -10 }),
  ),
  poster(
    'tests/travel-stroller.jpg',
    ['#B8E58A', '#48B483'],
    '#175A3C',
    object('deciduous-tree', 96, 138, 176),
    object('bicycle', 214, 190, 178),
    object('hot-beverage', 306, 96, 72),
  ),
  poster(
    'tests/colour-red.jpg',
    ['#FFB09A', '#F2604D'],
    '#86180F',
    object('fire', 82, 116, 86),
    object('red-heart', 300, 120, 66, { turn: 12 }),
    blot(187, 172, 190, paints.red),
  ),
  poster(
    'tests/colour-blue.jpg',
    ['#A8DDFF', '#4A94F0'],
    '#123F8A',
    object('full-moon', 298, 92, 66),
    object('spouting-whale', 78, 128, 88),
    blot(187, 172, 190, paints.blue),
  ),
  poster(
    'tests/colour-green.jpg',
    ['#CBF0B0', '#4DBB78'],
    '#125A34',
    object('leaf-fluttering-in-wind', 80, 110, 84),
    object('four-leaf-clover', 300, 108, 74),
    blot(187, 172, 190, paints.green),
  ),
  poster(
    'tests/colour-yellow.jpg',
    ['#FFE9A0', '#FFB03A'],
    '#8A4A08',
    object('light-bulb', 82, 110, 84, { turn: -12 }),
    object('sunflower', 302, 116, 88),
    blot(187, 172, 190, paints.yellow),
  ),
]);

/**
 * Banner names get folder and ending first, so that both kinds have the form `tests/….jpg`; then
 * all get `media/` in front. Should a banner and a poster ever share a path, the poster would
 * replace it.
 */
export const tests: Record<string, Picture> = Object.fromEntries(
  Object.entries({
    ...Object.fromEntries(Object.entries(banners).map(([name, drawn]) => [`tests/${name}.jpg`, drawn])),
    ...posters,
  }).map(([file, drawn]) => [`media/${file}`, drawn]),
);
