/** National flags, in their own colours and proportions. */
import { box, disc, type Picture, path, picture } from '../kit/svg';

/**
 * scale stands after the spread so that it wins over any value picture sets itself.
 */
const flag = (w: number, h: number, ...parts: string[]): Picture => ({
  ...picture(w, h, ...parts),
  scale: 1,
});
/**
 * Size comes before position, so a cloth that starts at the upper left corner needs no x or y.
 */
const cloth = (w: number, h: number, colour: string, x = 0, y = 0): string => box(x, y, w, h, 0, colour);

/** Stripes of these colours; their shares tell how broad they are. */
const stripes = (
  w: number,
  h: number,
  upright: boolean,
  colours: string[],
  shares = colours.map(() => 1),
) => {
  // Shares are relative: Thailand's 1, 1, 2, 1, 1 add up to 6.
  const whole = shares.reduce((sum, share) => sum + share, 0);
  const length = upright ? w : h;
  // Runs along with the map below as the start of the next stripe, so the colours must be visited
  // in order.
  let from = 0;
  return colours
    .map((colour, n) => {
      // For Thailand 400 / 6 gives about 66.7, and twice that for the middle stripe. Give as many
      // shares as colours, since whole adds up only the shares given.
      const size = ((shares[n] ?? 1) * length) / whole;
      const stripe = upright ? cloth(size, h, colour, from) : cloth(w, size, colour, 0, from);
      // Moved on only after the stripe is built; earlier, every stripe would start one place too
      // far.
      from += size;
      return stripe;
    })
    .join('');
};

/** Shows where white cloth ends on a white page. */
const edge = (w: number, h: number): string =>
  box(1, 1, w - 2, h - 2, 0, { stroke: '#000000', width: 2, opacity: 0.16 });

const white = '#FFFFFF';
/**
 * The height of one Greek stripe, about 44.4. The blue corner covers five of them, and the bars of
 * its cross start at two, which centres them.
 */
const ninth = 400 / 9;

/**
 * The edge comes last, on flags whose white or near-white cloth meets the border. Jamaica's yellow
 * bands start and end outside the field so that their blunt ends are cut off.
 */
const national: Record<string, Picture> = {
  japan: flag(600, 400, cloth(600, 400, white), disc(300, 200, 120, '#BC002D'), edge(600, 400)),
  france: flag(600, 400, stripes(600, 400, true, ['#002654', white, '#ED2939']), edge(600, 400)),
  italy: flag(600, 400, stripes(600, 400, true, ['#008C45', '#F4F9FF', '#CD212A']), edge(600, 400)),
  germany: flag(600, 360, stripes(600, 360, false, ['#000000', '#DD0000', '#FFCE00'])),
  sweden: flag(
    640,
    400,
    cloth(640, 400, '#006AA7'),
    cloth(80, 400, '#FECC02', 200),
    cloth(640, 80, '#FECC02', 0, 160),
  ),
  switzerland: flag(
    400,
    400,
    cloth(400, 400, '#DA291C'),
    cloth(75, 250, white, 162.5, 75),
    cloth(250, 75, white, 75, 162.5),
  ),
  thailand: flag(
    600,
    400,
    stripes(600, 400, false, ['#A51931', '#F4F5F8', '#2D2A4A', '#F4F5F8', '#A51931'], [1, 1, 2, 1, 1]),
    edge(600, 400),
  ),
  greece: flag(
    600,
    400,
    stripes(
      600,
      400,
      false,
      Array.from({ length: 9 }, (_, n) => (n % 2 ? white : '#0D5EAF')),
    ),
    cloth(5 * ninth, 5 * ninth, '#0D5EAF'),
    cloth(ninth, 5 * ninth, white, 2 * ninth),
    cloth(5 * ninth, ninth, white, 0, 2 * ninth),
    edge(600, 400),
  ),
  jamaica: flag(
    600,
    300,
    cloth(600, 300, '#009B3A'),
    path('M0 0L300 150L0 300ZM600 0L300 150L600 300Z', '#000000'),
    path('M-60 -30L660 330M-60 330L660 -30', { stroke: '#FED100', width: 50 }),
  ),
  poland: flag(640, 400, stripes(640, 400, false, [white, '#DC143C']), edge(640, 400)),
  netherlands: flag(600, 400, stripes(600, 400, false, ['#AE1C28', white, '#21468B']), edge(600, 400)),
  czechia: flag(
    600,
    400,
    stripes(600, 400, false, [white, '#D7141A']),
    path('M0 0L300 200L0 400Z', '#11457E'),
    edge(600, 400),
  ),
};

/**
 * The key japan becomes media/questions/flag-japan.png.
 */
export const flags: Record<string, Picture> = Object.fromEntries(
  Object.entries(national).map(([country, drawn]) => [`media/questions/flag-${country}.png`, drawn]),
);
