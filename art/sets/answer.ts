/** The result of an answer, and the answer challenge with its game-like controls. */
import { brown, gold } from '../kit/colours';
import { icon, object } from '../kit/objects';
import { confetti, glow, packet, plate, twinkle } from '../kit/parts';
import { box, chance, disc, oval, type Picture, path, picture, turn, zoom } from '../kit/svg';
import { words } from '../kit/words';

/** A round face on a field of 120 × 120 that smiles with a tick or frowns around a cross. */
const verdict = (right: boolean): string => {
  // The rim is a darker shade of the face colours. It is drawn as a disc of its own under the
  // face, so only the part that the face leaves uncovered shows as an edge.
  const [colours, rim] = right ? [['#7CF07F', '#2FC246'], '#1E9A35'] : [['#FF8A84', '#F23C3C'], '#C42424'];
  // One eye at a given x. The happy eye is an arc 16 wide. The sad one is a dot with a brow, and
  // the test against 60, the middle of the field, puts the inner end of either brow at y 25 and
  // the outer end at 29, which looks worried rather than angry.
  const eye = (x: number) =>
    right
      ? path(`M${x - 8} 42Q${x} 31 ${x + 8} 42`, { stroke: '#FFFFFF', width: 6 })
      : disc(x, 40, 5.5, '#FFFFFF') +
        path(`M${x - 8} ${x < 60 ? 29 : 25}L${x + 8} ${x < 60 ? 25 : 29}`, { stroke: '#FFFFFF', width: 4 });
  // Later strings are painted over earlier ones. The rim reaches down to y 119.5 and the face to
  // 116, so 3.5 points of edge show below and none above.
  return (
    disc(60, 61.5, 58, rim) +
    disc(60, 59, 57, { colours, angle: 70 }) +
    path('M18 44A45 45 0 0 1 50 15', { stroke: '#FFFFFF', width: 5, opacity: 0.5 }) +
    eye(41) +
    eye(79) +
    path(right ? 'M34 66L54 87L88 57' : 'M44 62L76 92M76 62L44 92', { stroke: '#FFFFFF', width: 12 })
  );
};

/**
 * The face is enlarged from 120 to 144 points, and (206 - 144) / 2 gives the shift of 31 that
 * centres it. The shift stands outside the zoom, so it isn't enlarged too. Whatever is passed as
 * `around` lies over the glow but behind the face.
 */
const overVideo = (right: boolean, ...around: string[]): Picture =>
  picture(
    206,
    206,
    glow(103, 103, 103, right ? '#B9FFC0' : '#FFC4C0', 0.7),
    ...around,
    turn(right ? -6 : 6, 103, 103, `<g transform="translate(31 31)">${zoom(1.2, verdict(right))}</g>`),
  );

/**
 * A pill with a thick lower edge: the gold covers 94% of the height, so at 38 points about 2.3 of
 * the dark base stay visible below. The violet field is set in by 3 points on each side of the
 * gold.
 */
const frame = (x: number, y: number, w: number, h: number): string =>
  box(x, y, w, h, h / 2, '#B96A00') +
  box(x, y, w, h * 0.94, h / 2, { colours: gold, angle: 80 }) +
  box(x + 3, y + 3, w - 6, h * 0.94 - 6, h / 2, ['#5A3AB8', '#7A58DC']) +
  box(x + 10, y + 5.5, w - 20, 3, 1.5, { fill: '#FFFFFF', opacity: 0.25 });

/** A square game button: its sign above, its word below. */
const gameButton = (sign: string, text: string, colours: string[], edge: string): Picture =>
  picture(
    64,
    68,
    plate(0, 0, 64, 68, colours, edge, 16),
    icon(sign, 32, 25.5, 37, edge),
    icon(sign, 32, 24, 37, '#FFFFFF'),
    words(text, 32, 50, 17, { outline: edge, border: 0.22 }),
  );

/**
 * Drawn on a field 60 wide and 51 high, then scaled to the wanted width, so the height follows as
 * w × 51 / 60. The band from y 21 to 28 must come after lid and body, because it hides their seam
 * at 24.
 */
const chest = (w: number): string =>
  zoom(
    w / 60,
    path('M4 24C4 9 10 4 19 4H41C50 4 56 9 56 24Z', ['#C9803C', '#9A5520']),
    box(4, 24, 52, 27, 5, ['#B56C2D', '#7E431A']),
    box(2, 21, 56, 7, 2.5, { colours: gold, angle: 80 }),
    box(11, 4, 6, 47, 1, { colours: gold, angle: 80 }),
    box(43, 4, 6, 47, 1, { colours: gold, angle: 80 }),
    box(23.5, 18, 13, 17, 3.5, { colours: gold, angle: 70 }),
    disc(30, 25, 2.6, brown),
    path('M30 25V30', { stroke: brown, width: 2.4 }),
  );

/**
 * Crests lie between y - 30 and y: each centre is 150 below y, and the half height is 150 to 180.
 * Neighbouring centres are at most 155 apart and each oval is at least 240 wide, so the row has no
 * gap.
 */
const hills = (y: number, colours: string[], seed: number): string => {
  // One generator serves the whole row, so the seed alone fixes its outline.
  const next = chance(seed);
  // Each hill takes three numbers in turn, for place, half width and half height; another draw in
  // between would reshape all that follow.
  return Array.from({ length: 4 }, (_, n) =>
    oval(20 + n * 115 + next() * 40, y + 150, 120 + next() * 50, 150 + next() * 30, colours),
  ).join('');
};

/**
 * Painted from far to near, with darker hills in front. The stars end at y 560, above the highest
 * possible crest at 610. Their generator is made once, outside the callback; made inside, it would
 * start anew each time and put all 40 stars on one spot.
 */
const challengeGround = picture(
  375,
  812,
  box(0, 0, 375, 812, 0, ['#4B35B0', '#5B48CC', '#7B62E0']),
  glow(300, 90, 150, '#9F8BFF', 0.6),
  disc(300, 90, 34, { fill: '#FFF3C4', opacity: 0.5 }),
  Array.from(
    { length: 40 },
    (
      (next) => () =>
        disc(next() * 375, next() * 560, 0.6 + next() * 1.2, {
          fill: '#FFFFFF',
          opacity: 0.25 + next() * 0.3,
        })
    )(chance(4)),
  ).join(''),
  hills(640, ['#5A46C4', '#4936A8'], 2),
  hills(706, ['#4A389F', '#3C2C8C'], 6),
  hills(768, ['#3D2E8A', '#2F2374'], 11),
);

const right = picture(120, 120, verdict(true));
const wrong = picture(120, 120, verdict(false));
/**
 * Both stars share size and place, so one can replace the other without a jump.
 */
const gameStar = (grey: boolean): Picture => picture(40, 40, object('star', 20, 20, 43, { grey }));

/**
 * The two frames, gold and star, are the same drawing under two names. In the result's background,
 * the offset of 14 changes sign for the second twinkle, so they stand at x 40 and 200, equally far
 * from the middle at 120.
 */
export const answer: Record<string, Picture> = {
  'ic_answered_right.png': right,
  'ic_answered_error.png': wrong,
  'tandor_components/answer/bg_answered_result.png': picture(
    240,
    150,
    glow(120, 75, 75, '#FFD79A', 0.75),
    [26, 214]
      .map(
        (x, n) =>
          twinkle(x + (n ? -14 : 14), 40, 7, '#FFC629') + disc(x, 96, 4, { stroke: '#7CC7F5', width: 2.4 }),
      )
      .join(''),
    twinkle(196, 122, 5, '#FFB36B'),
    disc(54, 128, 3, { stroke: '#FFB36B', width: 2.2 }),
  ),
  'ic_video_question_overlay_correct.png': overVideo(
    true,
    confetti(6, 6, 194, 60, 22, 9, 3),
    confetti(2, 60, 200, 130, 20, 8, 8),
  ),
  'ic_video_question_overlay_error.png': overVideo(false, object('droplet', 178, 58, 30, { turn: 14 })),
  'bt_answer_next.png': picture(210, 42, plate(0, 0, 210, 42, ['#FFE27A', '#FFC42E'], '#E8A113')),

  'bg_answer_challenge.png': challengeGround,
  'bg_answer_challenge_gold.png': picture(120, 38, frame(0, 0, 120, 38)),
  'bg_answer_challenge_star.png': picture(120, 38, frame(0, 0, 120, 38)),
  'ic_answer_challenge_yellow_star.png': gameStar(false),
  'ic_answer_challenge_gray_star.png': gameStar(true),
  'ic_answer_challenge_back.png': picture(
    40,
    42,
    plate(0, 0, 40, 42, ['#FFD45C', '#FFA41C'], '#B96A00', 14),
    icon('arrow-left-fill', 19.5, 19.5, 29, '#FFFFFF'),
  ),
  'ic_answer_challenge_box.png': picture(60, 51, chest(60)),
  'ic_answer_challenge_red_package.png': picture(42, 50, packet(21, 25, 41.5)),
  'ic_answer_challenge_progress_bg.png': picture(
    260,
    22,
    box(0, 0, 260, 22, 11, '#2F2374'),
    box(1.5, 1.5, 257, 19, 9.5, ['#3A2C88', '#5744B4']),
  ),
  'ic_answer_challenge_progress.png': picture(
    150,
    16,
    box(0, 0, 150, 16, 8, ['#FFE27A', '#FF9F1F']),
    box(7, 2.6, 136, 4, 2, { fill: '#FFFFFF', opacity: 0.5 }),
  ),
  'ic_answer_challenge_replace.png': gameButton('refresh-2-fill', '换题', ['#5AD1FF', '#1C8CF9'], '#0B4FB8'),
  'ic_answer_challenge_tips.png': gameButton('bulb-fill', '提示', ['#FFC95C', '#FF8F1F'], '#A85208'),
};
