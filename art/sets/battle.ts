/** The battle: the own side is blue and stands left, the rival's is yellow and stands right. */
import { gold, ownBlue, rivalYellow } from '../kit/colours';
import { icon, object } from '../kit/objects';
import { confetti, glow, laurel, rays, ribbon, star, twinkle, wing } from '../kit/parts';
import { box, chance, disc, mirror, move, oval, type Picture, path, picture, turn } from '../kit/svg';
import { words } from '../kit/words';

/**
 * `colours` fills the surfaces, `dark` makes edges and seats, and `light` gives the highlights.
 * Several gradients put `light` in front of `colours`, so it becomes their first stop. `colours`
 * needs at least two entries, because `letter` reads the second one.
 */
type Side = { colours: string[]; dark: string; light: string };
const own: Side = { colours: ownBlue, dark: '#0B4FB8', light: '#C9F2FF' };
/**
 * The plates are drawn for the left side only; the rival's are mirrored in the full width of their
 * picture, 248 or 104. The avatar frames are symmetrical and need only the other colours.
 */
const rival: Side = { colours: rivalYellow, dark: '#B96A00', light: '#FFF3C4' };

/** Stars and beams so faint that texts stand on them unhurt. */
const arenaSky = (seed: number): string => {
  // The seed fixes the whole sky, so two grounds with different seeds get different stars that
  // stay put when drawn again.
  const next = chance(seed);
  // Each star takes four numbers in turn: x, y, radius and opacity. The opacity stays below 0.26,
  // which keeps the stars behind the texts.
  return Array.from({ length: 46 }, () =>
    disc(next() * 375, next() * 812, 0.5 + next() * 1.3, { fill: '#FFFFFF', opacity: 0.08 + next() * 0.18 }),
  ).join('');
};

/**
 * The two beams are one formula with the sign of `side` changed: the right one starts between x
 * 227 and 265 and widens to 397 and 517 at the bottom, and the left one is its mirror image about
 * 187. The oval has its middle at y 846, below the lower edge at 812, so only its upper part
 * shows, as a glow from the ground.
 */
const arena = picture(
  375,
  812,
  box(0, 0, 375, 812, 0, ['#1B2F86', '#16236B', '#0F1750']),
  glow(187, -40, 420, '#3F7BFF', 0.55),
  [-1, 1]
    .map((side) =>
      path(`M${187 + side * 40} 0L${187 + side * 210} 812H${187 + side * 330}L${187 + side * 78} 0Z`, {
        fill: { colours: ['#8FC2FF', '#8FC2FF00'] },
        opacity: 0.1,
      }),
    )
    .join(''),
  oval(187, 846, 330, 120, { fill: { colours: ['#4C7DFF', '#2A49C800'], radial: true }, opacity: 0.55 }),
  arenaSky(3),
);

/** The own half above, the rival's below, parted by a bright crack. */
const crack = 'L250 372L214 420L140 398L0 470';
/**
 * `crack` starts with a line command and needs the starting point (375, 330) before it. The same
 * string bounds the rival's ground, closed along the bottom edge, and draws the crack twice: wide
 * and faint, then narrow and bright. Colour border and line therefore stay together when its
 * points change. The glows come before the lines so that they don't tint them.
 */
const matching = picture(
  375,
  812,
  box(0, 0, 375, 812, 0, ['#2C7BF0', '#1E5FD8']),
  path(`M375 330${crack}V812H375Z`, ['#FFB830', '#F08A12']),
  glow(60, 120, 260, '#7FD0FF', 0.35),
  glow(330, 720, 280, '#FFE08A', 0.4),
  path(`M375 330${crack}`, { stroke: '#FFFFFF', width: 14, opacity: 0.25 }),
  path(`M375 330${crack}`, { stroke: '#FFFFFF', width: 4, opacity: 0.9 }),
  arenaSky(8),
);

/** A plate that comes in from the left edge; its avatar stands in the middle. */
const matchPlate = ({ colours, dark, light }: Side): string =>
  path('M0 7H206Q216 7 221 15L244 62Q248 70 238 70H0Z', dark) +
  path('M0 4H203Q213 4 218 12L240 57Q244 65 234 65H0Z', { colours, angle: 0 }) +
  path('M0 4H203Q213 4 218 12L221 18H0Z', { fill: '#FFFFFF', opacity: 0.22 }) +
  [0, 1, 2]
    .map((n) =>
      path(`M${14 + n * 15} 24L${24 + n * 15} 35L${14 + n * 15} 46`, {
        stroke: light,
        width: 4,
        opacity: 0.25 + n * 0.2,
      }),
    )
    .join('') +
  disc(124, 37.5, 33, { fill: '#FFFFFF', opacity: 0.3 }) +
  disc(124, 37.5, 30.5, dark);

/** The small plate of the running battle, with a round seat in its middle. */
const playPlate = ({ colours, dark, light }: Side): string =>
  path('M0 16H84Q94 16 98 24L103 34Q106 40 98 40H0Z', dark) +
  path('M0 14H82Q92 14 96 22L100 31Q103 37 95 37H0Z', { colours, angle: 0 }) +
  disc(52, 28, 27.5, dark) +
  disc(52, 27, 26.5, { colours: [light, ...colours], angle: 70 }) +
  disc(52, 27, 22.5, dark);

/** A frame whose avatar, 50 points wide, stands in the middle. */
const avatarFrame = ({ colours, dark, light }: Side, wins: boolean): string => {
  // One wing serves both sides: mirrored in the frame's width of 125, its x of 37 becomes 88,
  // equally far from the middle at 62.5.
  const wings = wing(37, 42, 31, [light, ...colours]);
  // The discs come after wings and laurel to cover their inner ends. The innermost has a radius of
  // 26, so an avatar 50 wide leaves a dark ring of 1 point. Winning only adds glow, laurel and
  // crown; the seat stays where it is, and the app can swap the two frames without moving the
  // avatar.
  return (
    (wins ? glow(62.5, 40.5, 40, '#FFE58A', 0.8) : '') +
    wings +
    mirror(125, wings) +
    (wins ? laurel(62.5, 41, 36.5, gold, 7) : '') +
    disc(62.5, 41.5, 30.5, dark) +
    disc(62.5, 40.5, 30, { colours: [light, ...colours], angle: 70 }) +
    disc(62.5, 40.5, 26, dark) +
    (wins ? object('crown', 62.5, 8.5, 24) : '')
  );
};

/** The banner under which a battle ends: the same for all three results, in other colours. */
const result = (text: string, band: string[], metal: string[], dark: string, lit: boolean): Picture =>
  picture(
    270,
    150,
    lit
      ? rays(135, 70, 135, '#FFE27A', 0.75, 16) + glow(135, 70, 95, '#FFD84D', 0.9)
      : glow(135, 72, 95, band[0], 0.45),
    laurel(135, 66, 62, metal, 9),
    ribbon(135, 88, 226, 54, band, dark),
    box(40, 65.5, 190, 2, 1, { fill: '#FFFFFF', opacity: 0.4 }),
    [-1, 0, 1]
      .map((n) =>
        star(135 + n * 34, 34 + Math.abs(n) * 9, n ? 13 : 18, { fill: metal, stroke: dark, width: 2 }),
      )
      .join(''),
    words(text, 135, 86, 46, {
      outline: dark,
      border: 0.2,
      spacing: 10,
      colours: ['#FFFFFF', lit ? '#FFF0B0' : '#E3EEFF'],
    }),
    lit ? confetti(10, 4, 250, 50, 26, 7, 5) + confetti(4, 116, 262, 30, 12, 7, 9) : '',
  );

/**
 * The face runs from white to the side's second colour. The cast only satisfies the compiler: a
 * side with a single colour would write "undefined" into the gradient.
 */
const letter = (text: string, x: number, { colours, dark }: Side): string =>
  words(text, x, 44, 72, { colours: ['#FFFFFF', colours[1] as string], outline: dark, border: 0.16 });

/**
 * In the `vs` picture the bolt comes after both letters and lies over them. The record's two
 * shines are the same wedge turned by half a circle: (38, 24) answers to (162, 176) about the
 * middle at 100. On the album, each note is placed 36 above the origin, turned about it and then
 * moved with the group to the middle, so the four stand at (50, 14), (86, 50), (50, 86) and (14,
 * 50). The orange line fades out at both ends.
 */
export const battle: Record<string, Picture> = {
  'bg_compete.png': arena,
  'bg_matching.png': matching,
  'bg_blue_matching.png': picture(248, 75.6, matchPlate(own)),
  'bg_yellow_matching.png': picture(248, 75.6, mirror(248, matchPlate(rival))),
  'bg_compete_blue.png': picture(104, 56, playPlate(own)),
  'bg_compete_yellow.png': picture(104, 56, mirror(104, playPlate(rival))),
  'bg_avatar_frame_blue.png': picture(125, 81.3, avatarFrame(own, false)),
  'bg_avatar_frame_blue_win.png': picture(125, 81.3, avatarFrame(own, true)),
  'bg_avatar_frame_yellow.png': picture(125, 81.3, avatarFrame(rival, false)),
  'bg_avatar_frame_yellow_win.png': picture(125, 81.3, avatarFrame(rival, true)),
  'bg_compete_vs.png': picture(
    120,
    90,
    glow(60, 45, 45, '#9FD8FF', 0.5),
    letter('V', 32, own),
    letter('S', 88, rival),
    path('M68 2L46 47H59L50 88L76 38H62L74 2Z', {
      fill: ['#FFFFFF', '#FFE45C'],
      stroke: '#5A2E00',
      width: 2.5,
    }),
  ),
  'bg_competition_victory.png': result('胜利', ['#FFB52E', '#F0661F'], gold, '#8E3B06', true),
  'bg_competition_draw.png': result(
    '平局',
    ['#5CC4FF', '#2477EA'],
    ['#E8F7FF', '#9FD6FF', '#4FA3F0'],
    '#0F469C',
    false,
  ),
  'bg_competition_defeat.png': result(
    '失败',
    ['#93A3C0', '#61718F'],
    ['#E4EAF3', '#B4C0D3', '#8390A8'],
    '#38455E',
    false,
  ),
  'bg_orange_line.png': picture(
    160,
    2,
    box(0, 0, 160, 2, 1, { colours: ['#FF9A3D00', '#FF9A3D', '#FF9A3D00'], angle: 0 }),
  ),
  'ic_battle.png': picture(56, 56, object('crossed-swords', 28, 28, 62)),
  'ic_challeng_count_down.png': picture(64, 64, object('hourglass-not-done', 32, 32, 70)),
  'ic_competition_log.png': picture(24, 24, icon('task-fill', 12, 12, 28, '#8FE6FF')),
  'ic_competition_reward.png': picture(24, 24, object('wrapped-gift', 12, 12, 27)),
  'bg_guess_song_name.png': picture(
    260,
    84,
    ribbon(130, 46, 196, 50, ['#8FA8FF', '#5872EC'], '#3347A8'),
    words('猜歌名', 130, 44, 36, { outline: '#2A3A94', spacing: 4 }),
    icon('music-2-fill', 24, 20, 34, '#FFC629'),
    icon('music-fill', 238, 20, 30, '#FF8FB8'),
    twinkle(52, 12, 6, '#FFD84D'),
  ),
  'bg_record.png': picture(
    200,
    200,
    disc(100, 100, 100, { colours: ['#3A3F4E', '#14161D'], angle: 60 }),
    [92, 84, 76, 68, 60]
      .map((r) => disc(100, 100, r, { stroke: '#FFFFFF', width: 0.8, opacity: 0.13 }))
      .join(''),
    path('M100 100L38 24A98 98 0 0 1 74 6Z', { fill: '#FFFFFF', opacity: 0.14 }),
    path('M100 100L162 176A98 98 0 0 1 126 194Z', { fill: '#FFFFFF', opacity: 0.1 }),
    disc(100, 100, 50, '#0D0F14'),
    disc(100, 100, 5, '#E8ECF5'),
  ),
  'ic_record_album01.png': picture(
    100,
    100,
    disc(50, 50, 50, '#81A1F4'),
    disc(50, 50, 46, ['#DDE6FF', '#AFC3FA']),
    move(
      50,
      50,
      ...[0, 90, 180, 270].map((at) => turn(at, 0, 0, icon('music-2-fill', 0, -36, 15, '#6F8FE8'))),
    ),
    disc(50, 50, 27, '#F6F8FF'),
  ),
};
