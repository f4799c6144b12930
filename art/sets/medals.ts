/** Medals, ranks and points: whatever people earn. */
import { bronze, gold, silver } from '../kit/colours';
import { icon, object } from '../kit/objects';
import { ask, coin, glow, laurel, rosette, star, twinkle } from '../kit/parts';
import { disc, greyed, type Picture, path, picture } from '../kit/svg';

/** A wavy golden rim around an enamel field; the emblem fills the field. */
const medal = (enamel: string[], ...emblem: string[]): Picture =>
  picture(
    83,
    83,
    rosette(41.5, 42.1, 41, '#C9780A'),
    rosette(41.5, 40.9, 40.6, { colours: ['#FFF0B0', '#FFC93A', '#F09A14'], angle: 65 }),
    disc(41.5, 41.5, 32.5, '#D9860C'),
    disc(41.5, 42, 31.6, { colours: enamel, angle: 70 }),
    path('M15.5 33A27.5 27.5 0 0 1 35 15.3', { stroke: '#FFFFFF', width: 2.6, opacity: 0.55 }),
    ...emblem,
  );

/**
 * A disc with five holes and a hub, all measured as shares of r, so one call fits any size. The
 * first hole sits straight above the centre, because x takes the sine and y loses the cosine, and
 * the rest follow clockwise. With r 20, as in scholar, the holes have radius 4.8 and stand 11.2
 * from the centre. They reach out to 16, short of the edge, and their centres lie about 13 apart,
 * so they don't touch.
 */
const reel = (x: number, y: number, r: number): string =>
  disc(x, y, r, ['#5B6380', '#2F3550']) +
  [0, 1, 2, 3, 4]
    .map((n) => (n * 2 * Math.PI) / 5)
    .map((at) => disc(x + r * 0.56 * Math.sin(at), y - r * 0.56 * Math.cos(at), r * 0.24, '#EAF0FF'))
    .join('') +
  disc(x, y, r * 0.13, '#EAF0FF');

/**
 * Each key ends up in two file names in earned, so renaming one renames the bright picture and the
 * grey one. Emblems are placed on the 83 by 83 field around 41.5 and are not clipped to the
 * enamel, whose radius is 31.6. Later parts cover earlier ones: in wealth the purse comes last and
 * hides the lower part of the coins.
 */
const medals: Record<string, Picture> = {
  answer_king: medal(
    ['#7C8CFF', '#2B35C4'],
    ask(41.5, 50, 35, ['#FFFFFF', '#FFF0C0'], 0.19),
    object('crown', 41.5, 23.5, 30),
  ),
  fame: medal(
    ['#8FE3FF', '#2A86F0'],
    laurel(41.5, 41, 25.5, ['#FFF2B8', '#FFC629']),
    object('globe-showing-asia-australia', 41.5, 40, 35),
  ),
  invincible: medal(['#FF8F6B', '#DB2F28'], object('crossed-swords', 41.5, 41.5, 49)),
  scholar: medal(['#7FE6D2', '#169C96'], reel(37, 44, 20), object('paintbrush', 51, 36, 40)),
  talent: medal(
    ['#FFC6DC', '#E8568F'],
    object('scroll', 38, 43, 43),
    object('black-nib', 53, 35, 33, { turn: -8 }),
  ),
  wealth: medal(
    ['#A5E887', '#2FA354'],
    coin(33, 28, 9),
    coin(50, 27, 9),
    coin(41.5, 23, 9.5),
    object('purse', 41.5, 46, 43),
  ),
};

/** Reviewers' ranks: one shield in four metals, with a star more for each rank. */
const rank = (metal: string[], dark: string, stars: number): Picture => {
  // Moves the outline outwards by grow, or inwards when it is negative, without scaling it. At 4.5
  // the sides stand at 14.5 and 75.5, the top at 7.5 and the tip at 84.5, still inside the 90 of
  // the picture.
  const shield = (grow: number) =>
    `M45 ${12 - grow}C53 ${17 - grow} 62 ${19 - grow} ${71 + grow} ${19 - grow}V46C${71 + grow} ${62 + grow} 58 ${73 + grow} 45 ${80 + grow}C32 ${73 + grow} ${19 - grow} ${62 + grow} ${19 - grow} 46V${19 - grow}C28 ${19 - grow} 37 ${17 - grow} 45 ${12 - grow}Z`;
  // Centres the stars on x 45, 9.6 apart: four of them stand at 30.6, 40.2, 49.8 and 59.4. From
  // three stars on, the outer two are raised from 65 to 61.5, since the shield narrows towards its
  // tip.
  const row = Array.from({ length: stars }, (_, n) =>
    star(
      45 + (n - (stars - 1) / 2) * 9.6,
      stars > 2 && (n === 0 || n === stars - 1) ? 61.5 : 65,
      4.8,
      '#FFFFFF',
    ),
  );
  // Painted from back to front: wreath, dark edge, metal rim, dark field, then the metal again at
  // 0.55, so that the dark beneath deepens it. The list is copied before it is reversed because
  // reverse works in place, and the same metal lists also colour the podiums and coins.
  return picture(
    90,
    90,
    laurel(45, 44, 39, metal, 7),
    path(shield(4.5), dark),
    path(shield(3.2), { colours: metal, angle: 60 }),
    path(shield(-2), dark),
    path(shield(-2), { fill: { colours: [...metal].reverse(), angle: 60 }, opacity: 0.55 }),
    icon('thumb-up-2-fill', 45, 39, 35, '#FFFFFF'),
    ...row,
  );
};
/**
 * The order counts: the rim runs through these colours as they stand, and the field inside runs
 * through them backwards.
 */
const platinum = ['#F1FDFF', '#9FE4F5', '#7A8CF0'];

/** Round pieces of equal size and look: what changes is the metal and the sign on it. */
const point = (metal: string[], rim: string, sign: string): Picture =>
  picture(46, 46, coin(23, 23, 23, metal, rim), sign);
/**
 * Goes through point so that a bare coin keeps the size of the reward pieces; the yellow one
 * shares metal and rim with reward/ic_gold.
 */
const blank = (metal: string[], rim: string): Picture => point(metal, rim, '');

/** A ring for an avatar of this width with a crown; the avatar is drawn into its opening. */
const podium = (size: number, opening: number, metal: string[], dark: string): Picture => {
  // Centre of the square and radius of the opening: 33 and 22 for the first place.
  const [middle, inner] = [size / 2, opening / 2];
  // Half of the room between the opening and the edge: (66 - 44) / 4 is 5.5, while 11 is free on
  // each side. The wreath gets the rest.
  const width = (size - opening) / 4;
  // A stroke lies half on each side of its radius, so the metal ring, set half a width out, runs
  // from 22 to 27.5 and just meets the opening. The dark one below it is wider and sits further
  // out, which leaves about 0.7 showing outside and only a hairline inside. The crown comes last,
  // over ring and wreath.
  return picture(
    size,
    size,
    laurel(middle, middle, middle * 0.89, metal, 7),
    disc(middle, middle, inner + width * 0.55, { stroke: dark, width: width * 1.15 }),
    disc(middle, middle, inner + width * 0.5, { stroke: { colours: metal, angle: 60 }, width }),
    crown(middle, width * 1.65, width * 4, metal, dark),
  );
};
/**
 * Stands below podium as a const, which works because podium is first called when earned is built.
 * Moving earned above this line would make loading fail.
 */
const crown = (x: number, y: number, w: number, metal: string[], dark: string): string => {
  // The crown reaches 0.34 of its width above y and 0.3 below it; every other measure is a share
  // of w too, so it grows as a whole.
  const [l, r, top, low] = [x - w / 2, x + w / 2, y - w * 0.34, y + w * 0.3];
  // The middle point rises above the outer two, and the foot is a tenth of the width narrower on
  // each side. A ball sits on each point in the first colour of the metal; the cast only quiets
  // the compiler, so the list must not be empty.
  return (
    path(
      `M${l} ${top + w * 0.12}L${x - w * 0.2} ${y + w * 0.04}L${x} ${top - w * 0.02}L${x + w * 0.2} ${y + w * 0.04}L${r} ${top + w * 0.12}L${r - w * 0.1} ${low}H${l + w * 0.1}Z`,
      {
        fill: metal,
        stroke: dark,
        width: w * 0.06,
      },
    ) +
    [l, x, r]
      .map((at, n) => disc(at, top + (n === 1 ? -w * 0.02 : w * 0.1), w * 0.07, metal[0] as string))
      .join('')
  );
};

/**
 * Keys are the paths of the finished files. Each medal yields two entries, as drawn and greyed, so
 * an undone medal can't drift from its bright twin. The medals are spread in first, so a key
 * written out below would win over the same name from them.
 */
export const earned: Record<string, Picture> = {
  ...Object.fromEntries(
    Object.entries(medals).flatMap(([name, drawn]) => [
      [`medal/ic_medal_${name}.png`, drawn],
      [`medal/ic_medal_${name}_undone.png`, greyed(drawn)],
    ]),
  ),
  'audit/ic_audit_bronze_level.png': rank(bronze, '#8A4A1E', 1),
  'audit/ic_audit_silver_level.png': rank(silver, '#66748F', 2),
  'audit/ic_audit_gold_level.png': rank(gold, '#B86E06', 3),
  'audit/ic_audit_platinum_level.png': rank(platinum, '#4A5BC0', 4),
  'bg_rank_top_first.png': podium(66, 44, gold, '#B86E06'),
  'bg_rank_top_second.png': podium(50, 30, silver, '#66748F'),
  'bg_rank_top_third.png': podium(50, 30, bronze, '#8A4A1E'),
  'reward/ic_gold.png': point(gold, '#D9820A', star(23, 23, 12, '#C9700A') + star(23, 22.2, 11.5, '#FFF6CF')),
  'reward/ic_ticket.png': point(
    ['#B9F0FF', '#45B8FF', '#1E7DF0'],
    '#1560C4',
    icon('lightning-fill', 23, 23.4, 27, '#FFFFFF'),
  ),
  'reward/ic_contribution.png': point(
    ['#FFC2CF', '#FF6B88', '#EE3D63'],
    '#C02348',
    icon('heart-fill', 23, 23.6, 24, '#FFFFFF'),
  ),
  'ic_coin_yellow.png': blank(gold, '#D9820A'),
  'ic_coin_grey.png': blank(['#F2F4F8', '#D3D8E1', '#B3BAC7'], '#9AA2B1'),
  'ic_medal.png': picture(28, 28, object('sports-medal', 14, 14, 30)),
  'bg_medal_icon.png': picture(
    150,
    130,
    glow(75, 62, 62, '#FFE58A', 0.9),
    twinkle(22, 30, 7, '#FFD84D'),
    twinkle(130, 46, 5, '#FFD84D'),
    twinkle(120, 14, 4, '#C9B6FF'),
    path('M22 108A53 15 0 0 0 128 108V114A53 15 0 0 1 22 114Z', '#6A4BD8'),
    '<ellipse cx="75" cy="108" rx="53" ry="15" fill="#A58BFF"/>',
    '<ellipse cx="75" cy="106.5" rx="42" ry="10.5" fill="#C7B5FF"/>',
  ),
};
