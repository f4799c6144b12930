/** Headers and whole-page grounds: a scene at one end, and calm where the app writes. */
import { icon, object } from '../kit/objects';
import {
  ask,
  banknotes,
  cash,
  confetti,
  flyingMoney,
  glow,
  goldPiece,
  laurel,
  moneyBag,
  owl,
  packet,
  rays,
  twinkle,
} from '../kit/parts';
import { box, disc, fade, inside, oval, type Picture, path, picture, turn, zoom } from '../kit/svg';
import { words } from '../kit/words';

/**
 * A full-size ground with square corners, to be painted first because later pieces cover earlier
 * ones. Callers whose picture has a fractional height mostly pass the next whole number or so,
 * such as 203 for 202.8 or 511 for 510.6, so that the colour runs past the lower edge and leaves
 * no thin bare line there. The gradient turns by 90 unless a caller wants a slant, as with 20
 * behind the dice or 30 on the user cover.
 */
const sky = (w: number, h: number, colours: string[], angle = 90): string =>
  box(0, 0, w, h, 0, { colours, angle });
/**
 * A white disc that only lightens what lies under it, so it has to come after the ground. The
 * faint default suits strong colours; pale grounds need far more to show it, such as 0.5 on the
 * login page and 0.6 behind the recording page. Centres sit near an edge on purpose and the
 * picture cuts the disc off: at x 330 with radius 70 it reaches 400 in a picture 375 wide.
 */
const bubbleOf = (x: number, y: number, r: number, opacity = 0.14): string =>
  disc(x, y, r, { fill: '#FFFFFF', opacity });
/**
 * Five ovals at fixed shares of the width, so the bank stretches with the picture; for 375 the
 * centres are 30, 112.5, 210, 307.5 and 375, the last one half outside. The remainders keep the
 * row from looking regular: every second oval sits 8 lower, and the heights run 26, 21, 16, 26,
 * 21. The given y is the line of the higher centres, and callers put it close to the lower edge or
 * even past it, as with 262 in a picture 260 high.
 */
const clouds = (w: number, y: number, opacity = 0.5): string =>
  [0.08, 0.3, 0.56, 0.82, 1]
    .map((at, n) => oval(w * at, y + (n % 2) * 8, w * 0.2, 26 - (n % 3) * 5, { fill: '#FFFFFF', opacity }))
    .join('');

/** A small question on a floating tile. */
const askTile = (x: number, y: number, size: number, colours: string[], angle = 0): string =>
  turn(
    angle,
    x,
    y,
    box(x - size / 2, y - size / 2, size, size, size * 0.26, colours),
    ask(x, y, size * 0.62, '#FFFFFF', 0.18),
  );

/** Curtain folds from top to bottom. */
const folds = (w: number, h: number, count: number, light: string, dark: string): string =>
  Array.from({ length: count }, (_, n) =>
    box((n * w) / count, 0, w / count + 0.5, h, 0, {
      colours: [dark, light, dark],
      stops: [0, 0.42, 1],
      angle: 0,
    }),
  ).join('');

/**
 * Here x is the middle of the step and y the top of its front face; the pale tread rises 8 above y
 * and is 6 narrower at each side. The three steps on the rank page depend on each other: each y
 * plus h gives 324, so they share one floor, and the faces meet without a gap, the middle one
 * running from 139 to 235 where its neighbours end and begin. Move or resize one and the others
 * need new numbers too.
 */
const podiumStep = (x: number, y: number, w: number, h: number, colours: string[], n: number): string =>
  path(`M${x - w / 2 + 6} ${y - 8}H${x + w / 2 - 6}L${x + w / 2} ${y}H${x - w / 2}Z`, '#FFE9B8') +
  box(x - w / 2, y, w, h, 0, colours) +
  words(String(n), x, y + 28, 34, { border: 0, colours: ['#FFFFFF', '#FFF0C0'] });

/** The three cards that friends are sent: a scene above, a light field below for the sender and the code. */
const shareCard = (colours: string[], ...scene: string[]): Picture =>
  picture(
    270,
    480.2,
    sky(270, 480.2, colours),
    rays(135, 190, 300, '#FFFFFF', 0.28, 20),
    ...scene,
    path('M0 384Q135 362 270 384V481H0Z', ['#FFFFFF', '#FFF7EA']),
  );

/**
 * The darker box reaches down to h while the face ends at h - 2, which leaves a thin edge showing
 * along the bottom. The first shape given to inside is the outline that holds the gradient and the
 * discs, so both may overrun the rounded corners. Two discs are placed from the right side and one
 * from the bottom, which keeps them in their corners at any size: for 345 by 214 they stand at
 * (327, 6), (279, -12) and (10, 214). Their radii stay fixed, so a much smaller card would be
 * largely covered.
 */
const calmCard = (w: number, h: number): Picture =>
  picture(
    w,
    h,
    box(0, 2, w, h - 2, 16, '#F3C89A'),
    inside(
      box(0, 0, w, h - 2, 16, '#000000'),
      box(0, 0, w, h, 0, ['#FFFDF8', '#FFF5E6']),
      disc(w - 18, 6, 58, { fill: '#FFD9A8', opacity: 0.28 }),
      disc(w - 66, -12, 34, { fill: '#FFD9A8', opacity: 0.22 }),
      disc(10, h, 40, { fill: '#FFE3C0', opacity: 0.35 }),
    ),
  );

/**
 * Drawn in a square of 100 by 100 and returned as markup, not as a finished picture, so that the
 * caller can still scale it. Head and shoulders share one ink. The head spans 22 to 58 from top to
 * bottom and the shoulders start at 64, which leaves a strip of ground as the neck. The shoulders
 * end at 104, beyond the square, so no ground shows beneath them.
 */
const person = (ground: string[], ink: string): string =>
  sky(100, 100, ground) + disc(50, 40, 18, ink) + path('M14 104C14 76 30 64 50 64S86 76 86 104Z', ink);

/**
 * The division by 100 matches the square that the figure is drawn in; if that square changes, this
 * number must change with it. A size of 68 gives a factor of 0.68, so the head of radius 18 comes
 * out at 12.24 with its middle at (34, 27.2). One size serves for both sides, so the result is
 * square, and its corners are left unrounded.
 */
const portrait = (size: number, ground: string[], ink: string): Picture =>
  picture(size, size, zoom(size / 100, person(ground, ink)));

/** The wavy bottom edge that all festive card headers share. */
const cardHeader = (colours: string[], ...things: string[]): Picture =>
  picture(
    300,
    150,
    inside(
      path('M0 16Q0 0 16 0H284Q300 0 300 16V132Q150 168 0 132Z', '#000000'),
      sky(300, 150, colours),
      rays(150, 74, 200, '#FFFFFF', 0.28, 18),
      ...things,
    ),
  );

/**
 * Each key is a path, each value a finished picture, and within a picture the later pieces lie on
 * top. That order matters on the rank page, where the floor is drawn after the podium and its box
 * fills 330 to 768, the full rest of the height. The curtain's nine scallops are 41.7 wide to
 * match nine folds across 375, so a new count of folds means a new width there. In the invite page
 * the scale of 2 stands after the spread, so it wins over a scale that the spread might bring.
 */
export const grounds: Record<string, Picture> = {
  'velquo/bg_login_top.png': picture(
    375,
    202.8,
    sky(375, 203, ['#FFE9D2', '#FFF4E8', '#FFFFFF']),
    bubbleOf(330, 30, 70, 0.5),
    bubbleOf(40, 90, 44, 0.5),
    askTile(74, 140, 34, ['#7CC7FF', '#3D93F5'], -12),
    askTile(306, 118, 28, ['#FFC95C', '#FF9A2E'], 14),
    object('books', 118, 162, 62),
    owl(190, 138, 92),
    object('light-bulb', 262, 154, 50, { turn: 10 }),
    clouds(375, 200, 0.9),
  ),
  'velquo/bg_random_questions.png': picture(
    335,
    160.9,
    inside(
      box(0, 0, 335, 160.9, 14, '#000000'),
      sky(335, 161, ['#F26A22', '#FF8A3D', '#FFB05C'], 20),
      bubbleOf(292, 30, 86),
      bubbleOf(210, 160, 56, 0.1),
      ask(196, 116, 36, '#FFD9A8'),
      ask(318, 40, 30, '#FFE9C8'),
      object('game-die', 262, 92, 98, { turn: -10 }),
      object('game-die', 206, 58, 40, { turn: 18 }),
    ),
  ),
  'velquo/bg_user_cover.png': picture(
    375,
    226.6,
    sky(375, 227, ['#FFCB9A', '#FFB784', '#FFD3B0'], 30),
    bubbleOf(326, 34, 96, 0.18),
    bubbleOf(30, 190, 88, 0.16),
    bubbleOf(210, 246, 70, 0.12),
  ),
  'src/assets/images/recording/bg_recording.png': picture(
    375,
    198.2,
    sky(375, 199, ['#E4F1FF', '#F1F8FF', '#FBFDFF']),
    bubbleOf(328, 24, 84, 0.6),
    bubbleOf(28, 160, 70, 0.6),
    bubbleOf(190, 210, 50, 0.5),
  ),
  'task/bg_task_cover.png': picture(
    375,
    260,
    sky(375, 260, ['#FF6A2B', '#FF8A3D', '#FFB36B']),
    bubbleOf(338, 36, 92),
    bubbleOf(22, 150, 70, 0.1),
    fade(0.9, object('wrapped-gift', 322, 82, 62, { turn: 10 })),
    goldPiece(272, 104, 11),
    goldPiece(356, 124, 9),
    clouds(375, 262, 0.16),
  ),
  'bg_wallet.png': picture(
    375,
    238.5,
    sky(375, 239, ['#FF7D35', '#FF9A4D', '#FFC07A']),
    bubbleOf(340, 24, 92),
    bubbleOf(30, 110, 60, 0.1),
    fade(0.95, moneyBag(320, 66, 62)),
    cash(276, 84, 10),
    cash(358, 96, 9),
  ),
  'bg_medal.png': picture(
    375,
    238.5,
    sky(375, 239, ['#8E7BF7', '#7C9BFA', '#B9CBFF']),
    [40, 110, 265, 335]
      .map(
        (x) =>
          box(x - 12, 96, 24, 130, 0, { fill: ['#FFFFFF', '#E6E3FF'], opacity: 0.3 }) +
          box(x - 18, 88, 36, 9, 3, { fill: '#FFFFFF', opacity: 0.4 }),
      )
      .join(''),
    glow(187, 180, 110, '#FFE9A8', 0.6),
    object('1st-place-medal', 187, 176, 74),
    object('2nd-place-medal', 128, 190, 50),
    object('3rd-place-medal', 246, 190, 50),
    oval(187, 236, 220, 18, { fill: '#FFFFFF', opacity: 0.45 }),
  ),
  'bg_rank.jpg': picture(
    375,
    768,
    sky(375, 768, ['#FF7A3D', '#FF9A4D', '#FFC07A', '#FFE3C0']),
    rays(187, 150, 330, '#FFFFFF', 0.3, 22),
    confetti(10, 60, 355, 110, 40, 9, 14),
    object('trophy', 187, 124, 78),
    podiumStep(187, 184, 96, 140, ['#FFC629', '#F59A12'], 1),
    podiumStep(92, 214, 94, 110, ['#B9C8E0', '#8FA3C4'], 2),
    podiumStep(282, 226, 94, 98, ['#EBAA72', '#C97B45'], 3),
    oval(187, 330, 300, 34, '#FFD9A8'),
    box(0, 330, 375, 438, 0, ['#FFD9A8', '#FFEBD2']),
  ),
  'bg_curtain.png': picture(
    375,
    812,
    box(0, 0, 375, 812, 0, '#131C1C'),
    folds(375, 812, 9, '#2A3B3B', '#172222'),
    box(0, 0, 375, 812, 0, {
      colours: ['#131C1C', '#131C1C00', '#131C1C00', '#131C1C'],
      stops: [0, 0.2, 0.74, 1],
    }),
    box(186, 60, 3, 752, 1, { fill: '#0B1212', opacity: 0.8 }),
    Array.from({ length: 9 }, (_, n) =>
      path(`M${n * 41.7} 0H${(n + 1) * 41.7}V34Q${(n + 0.5) * 41.7} 74 ${n * 41.7} 34Z`, [
        '#1C2929',
        '#2C3F3F',
      ]),
    ).join(''),
  ),
  'bg_contribute_submit.png': picture(
    195,
    243.8,
    path('M20 10H132L178 56V222Q178 234 166 234H20Q8 234 8 222V22Q8 10 20 10Z', ['#FFFFFF', '#FFF6EA']),
    path('M20 10H132L178 56V222Q178 234 166 234H20Q8 234 8 222V22Q8 10 20 10Z', {
      stroke: '#FFD3A6',
      width: 2,
    }),
    path('M132 10V46Q132 56 142 56H178Z', '#FFD3A6'),
    [34, 48].map((y, n) => box(26, y, n ? 60 : 88, 6, 3, '#FFE6CC')).join(''),
    icon('send-plane-fill', 158, 206, 58, '#FF7D35'),
    path('M30 212Q70 232 118 212', { stroke: '#FFB36B', width: 3, dash: '7 7' }),
  ),
  'bg_video_explain_cover.jpg': picture(
    335,
    201,
    sky(335, 201, ['#B9783F', '#94572A']),
    box(9, 9, 317, 172, 6, ['#2E6B55', '#245546']),
    fade(
      0.5,
      ask(60, 66, 40, '#DDF3E8', 0.09),
      path('M232 44H292M232 58H276M232 72H286', { stroke: '#DDF3E8', width: 3 }),
      path('M38 148L70 118L96 140L128 108', { stroke: '#DDF3E8', width: 3 }),
    ),
    object('light-bulb', 290, 138, 44, { opacity: 0.9 }),
    box(120, 184, 34, 7, 2, '#FFFFFF'),
    box(162, 184, 20, 7, 2, '#FFD45C'),
  ),

  'bg_invite.png': {
    ...picture(
      375,
      937.5,
      sky(375, 938, ['#FF5A45', '#FF6F4A', '#FF8A55', '#FF9A5C']),
      rays(187, 96, 320, '#FFE27A', 0.4, 24),
      confetti(14, 30, 347, 130, 44, 9, 16),
      flyingMoney(70, 96, 54, -18),
      flyingMoney(306, 90, 50, 14),
      packet(187, 112, 74, banknotes(187, 72, 72)),
      bubbleOf(350, 420, 120, 0.07),
      bubbleOf(10, 640, 130, 0.07),
      bubbleOf(330, 860, 110, 0.07),
    ),
    scale: 2,
  },
  'bg_invite_header.png': calmCard(345, 214),
  'bg_invite_footer.png': calmCard(345, 140),
  'bg_invite_rule.png': calmCard(345, 186),
  'bg_share_card1.png': shareCard(
    ['#5CC4FF', '#3D8BF5'],
    askTile(52, 74, 44, ['#FFC95C', '#FF9A2E'], -12),
    askTile(216, 60, 52, ['#FF9189', '#EF514A'], 12),
    object('woman-raising-hand-light', 74, 318, 128),
    object('person-raising-hand-light', 200, 320, 124),
    owl(136, 200, 132),
    confetti(10, 20, 250, 120, 26, 8, 21),
  ),
  'bg_share_card2.png': shareCard(
    ['#FF7A5C', '#E3342B'],
    glow(135, 210, 150, '#FFD27A', 0.7),
    flyingMoney(58, 84, 62, -16),
    flyingMoney(216, 110, 56, 16),
    packet(135, 252, 128, banknotes(135, 182, 126)),
    ...[
      [40, 330, 22],
      [230, 326, 25],
      [74, 352, 15],
      [196, 354, 16],
    ].map(([x = 0, y = 0, r = 0]) => cash(x, y, r)),
    confetti(10, 20, 250, 120, 26, 8, 22),
  ),
  'bg_share_card3.png': shareCard(
    ['#FFC24D', '#FF7D35'],
    glow(135, 200, 150, '#FFF3C4', 0.8),
    laurel(135, 204, 104, ['#FFF3C4', '#FFE27A'], 9),
    object('trophy', 135, 164, 138),
    owl(135, 312, 122),
    object('party-popper', 38, 318, 66, { flip: true }),
    object('party-popper', 232, 318, 66),
    confetti(10, 20, 250, 120, 34, 8, 23),
  ),
  'bg_task_share_income.png': picture(
    270,
    480.2,
    sky(270, 480.2, ['#B5121B', '#8E0D14']),
    rays(135, 40, 330, '#FFD27A', 0.16, 20),
    path('M0 0H270V22Q135 66 0 22Z', { colours: ['#FFD98C', '#E0A040'], angle: 0 }),
    disc(30, 330, 46, { fill: '#FFFFFF', opacity: 0.04 }),
    cash(28, 344, 13),
    cash(244, 338, 15),
    path('M0 361Q135 348 270 361V481H0Z', '#FFFFFF'),
  ),
  'bg_task_luckdraw_partake.png': cardHeader(
    ['#FF8A5C', '#EF4A3A'],
    confetti(6, 4, 288, 130, 18, 7, 31),
    object('party-popper', 34, 104, 46, { flip: true }),
    object('party-popper', 266, 104, 46),
  ),
  'bg_task_luckdraw_win_prize.png': cardHeader(['#FFC24D', '#FF7D35'], confetti(6, 4, 288, 136, 46, 8, 32)),

  'audit/bg_audit_exam_guide.png': picture(
    375,
    193,
    sky(375, 193, ['#3D9BFF', '#6CC6FF', '#BFE6FF']),
    bubbleOf(330, 40, 80),
    askTile(84, 84, 36, ['#FFC95C', '#FF9A2E'], -12),
    askTile(290, 78, 40, ['#7BDC8F', '#27B264'], 12),
    object('judge-light', 187, 96, 112),
    clouds(375, 184, 0.4),
  ),
  'audit/bg_audit_exam_result.png': picture(
    375,
    200,
    sky(375, 200, ['#3D9BFF', '#6CC6FF', '#BFE6FF']),
    bubbleOf(326, 34, 80),
    bubbleOf(30, 120, 50, 0.12),
    object('clipboard', 168, 104, 96, { turn: -6 }),
    object('graduation-cap', 226, 126, 66, { turn: 8 }),
    clouds(375, 194, 0.45),
  ),
  'audit/bg_audit_title.png': picture(
    375,
    246.9,
    sky(375, 247, ['#3D9BFF', '#5CB4FF', '#9AD6FF']),
    bubbleOf(336, 26, 74),
    bubbleOf(24, 70, 44, 0.12),
    object('woman-judge-light', 312, 64, 78),
    askTile(252, 70, 26, ['#FFC95C', '#FF9A2E'], -12),
  ),

  'question/bg_test_result_share.png': picture(
    345,
    120,
    box(0, 0, 345, 120, 0, { colours: ['#FFF6EC', '#FFEAD6'], angle: 20 }),
    disc(300, 120, 70, { fill: '#FFD3A6', opacity: 0.4 }),
  ),
  'question/ic_test_result_share.png': picture(78, 84, owl(39, 45, 80), ask(68, 14, 20, '#FF7D35')),
  'ic_leave_exam.png': picture(
    125,
    133.3,
    object('door', 88, 62, 104),
    object('woman-walking-light', 50, 76, 108, { flip: true }),
    object('sweat-droplets', 30, 22, 22),
    owl(106, 108, 46),
  ),
  'ic_logout.png': picture(
    125,
    125,
    inside(
      disc(62.5, 62.5, 62.5, '#000000'),
      sky(125, 125, ['#CFE6FF', '#EFF7FF']),
      clouds(125, 112, 0.9),
      object('door', 84, 72, 78),
      owl(46, 76, 64),
      object('waving-hand', 86, 40, 30),
    ),
  ),

  'media/posters/upload.jpg': picture(
    180,
    320,
    sky(180, 320, ['#8E7BF7', '#5560D8', '#3B3F9E']),
    bubbleOf(150, 40, 70),
    bubbleOf(20, 260, 80, 0.08),
    object('clapper-board', 90, 160, 92),
    twinkle(142, 112, 8, '#FFF3B0') + twinkle(38, 206, 6, '#FFF3B0'),
  ),
  'ic_default_avatar.png': portrait(68, ['#DCE6F5', '#C3D2E8'], '#FFFFFF'),
  '/images/avatar-6.jpg': portrait(68, ['#FFE3C8', '#FFCFA3'], '#FFFFFF'),
  '/storage/app/avatars/avatar-11.jpeg': picture(
    345,
    510.6,
    sky(345, 511, ['#B79CFF', '#8E9BFA', '#7CC0F7']),
    inside(box(18, 18, 309, 474.6, 18, '#000000'), sky(345, 511, ['#FFFFFF', '#F3F0FF'])),
    glow(172, 200, 130, '#C9B6FF', 0.7),
    object('crystal-ball', 172, 196, 168),
    twinkle(70, 96, 14, '#FFC629') + twinkle(280, 130, 10, '#FF8FB8') + twinkle(262, 300, 8, '#7CC7F5'),
    [350, 376, 402]
      .map((y, n) => box(172 - (n === 2 ? 60 : 100), y, n === 2 ? 120 : 200, 10, 5, '#DED6FA'))
      .join(''),
  ),
};
