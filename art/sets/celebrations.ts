/** What rises above a white card when there is something to celebrate, and the small things to be won. */
import { cream, gold, orange } from '../kit/colours';
import { object } from '../kit/objects';
import {
  banknote,
  banknotes,
  bubble,
  confetti,
  flyingMoney,
  glow,
  goldPiece,
  laurel,
  moneyBag,
  packet,
  rays,
  ribbon,
  star,
  twinkle,
} from '../kit/parts';
import { box, disc, inside, type Picture, path, picture, turn } from '../kit/svg';
import { words } from '../kit/words';

/** Light and snips of paper around the things in the middle; the light ends before the picture does. */
const burst = (w: number, h: number, ...things: string[]): Picture =>
  picture(
    w,
    h,
    `<g transform="translate(${w / 2} ${h / 2}) scale(${w / 200} ${h / 200})">${rays(0, 0, 100, '#FFD45C', 0.85, 16)}${glow(0, 0, 88, '#FFE27A', 0.95)}</g>`,
    confetti(w * 0.04, h * 0.05, w * 0.9, h * 0.62, Math.round(w / 7), h / 17, 4),
    ...things,
  );

/** An alarm clock on a field of 116 × 105 that is glad about the hour, or isn't. */
const clock = (glad: boolean): string => {
  // Lighter tone first, as on the case; the bells share this pair, so the mood changes both at
  // once.
  const rim = glad ? ['#FFB457', '#FF7D35'] : ['#A9B4C8', '#7F8CA5'];
  // Used for the feet, the knobs and stem on top and the lower edge of the case, so they stay
  // darker than the rim in either mood.
  const dark = glad ? '#C9530F' : '#5E6A83';
  // A half circle of radius 13 standing on y 26, with its knob just above the crown. It leans
  // about its own middle at x, 22, so the two calls with x 33 and 83 and opposite leans stay
  // symmetrical around the clock's axis at 58.
  const bell = (x: number, lean: number) =>
    turn(lean, x, 22, path(`M${x - 13} 26A13 13 0 0 1 ${x + 13} 26Z`, rim), disc(x, 12, 3, dark));
  // The middles of the eyes, 11 to either side of the axis at 58; both moods build on them.
  const [l, r] = [47, 69];
  // Glad eyes are two arches in one path: the control point at y 47 pulls the line up from 54 to
  // about 50.5. Otherwise they are dots, and the third disc, below and to the right of the right
  // eye, is a tear.
  const eyes = glad
    ? path(`M${l - 5} 54Q${l} 47 ${l + 5} 54M${r - 5} 54Q${r} 47 ${r + 5} 54`, {
        stroke: '#5B3A1E',
        width: 3.4,
      })
    : disc(l, 53, 3.2, '#47526B') + disc(r, 53, 3.2, '#47526B') + disc(r + 5, 61, 3, '#6CC6FF');
  // Feet, bells and stem come first so that the case covers their inner ends. The dark disc is
  // both 1 lower and 1 larger than the rim's, so the two meet at the top, y 19, and the dark one
  // shows 2 units at the bottom, 99 against 97. The hour marks are one short stroke turned in
  // quarter steps about the face's centre. The glad mouth is a closed, filled shape; the sad one
  // is an open line bent upwards.
  return (
    path('M36 90L28 100M80 90L88 100', { stroke: dark, width: 7 }) +
    bell(33, -32) +
    bell(83, 32) +
    path('M58 22V13M52 12H64', { stroke: dark, width: 5 }) +
    disc(58, 59, 40, dark) +
    disc(58, 58, 39, rim) +
    disc(58, 58, 30, ['#FFFFFF', glad ? '#FFF4E2' : '#EDF0F6']) +
    [0, 90, 180, 270]
      .map((at) => turn(at, 58, 58, path('M58 31.500V35', { stroke: '#C2C8D4', width: 2.6 })))
      .join('') +
    eyes +
    path(
      glad ? 'M49 64Q58 76 67 64Z' : 'M51 71Q58 64 65 71',
      glad ? { fill: '#E4483A', stroke: '#5B3A1E', width: 2.6 } : { stroke: '#47526B', width: 3.2 },
    )
  );
};

/** A gift box; emptied, its lid leans beside it. */
const gift = (open: boolean): Picture => {
  // Both loops start and end at the knot x, y, and as one path they share fill and outline.
  const bow = (x: number, y: number) =>
    path(
      `M${x} ${y}C${x - 14} ${y - 14} ${x - 20} ${y - 2} ${x} ${y}C${x + 20} ${y - 2} ${x + 14} ${y - 14} ${x} ${y}Z`,
      { fill: '#FFD45C', stroke: '#E0901A', width: 1.5 },
    );
  // Kept as one string so that an open box can tilt lid, band and bow together. The lid overhangs
  // the box by 4 on each side, and its band starts at 23.5 like the band on the box, so the two
  // line up when closed.
  const lid =
    box(3, 17, 50, 11, 3, ['#FF8573', '#EC4B3D']) + box(23.5, 17, 9, 11, 0, '#FFD45C') + bow(28, 17);
  // Closed, the lid spans y 17 to 28 and hides the box's upper edge at 26. Open, the dark inside
  // is painted over that edge first, then the lid, turned about a point near its left end so that
  // the right end lifts.
  return picture(
    56,
    56,
    box(7, 26, 42, 28, 4, ['#F8695A', '#D93427']),
    box(23.5, 26, 9, 28, 0, '#FFC42E'),
    open ? path('M7 27H49L45 33H11Z', '#8F1E16') + turn(-24, 8, 24, lid) : lid,
    open ? twinkle(44, 12, 6, '#FFC629') : '',
  );
};

/** A small floating label with its tail below. */
const tip = (text: string, w: number): Picture =>
  picture(
    w,
    27,
    bubble(0.5, 0.5, w - 1, 20, 10, [w / 2, 26], '#EF514A'),
    words(text, w / 2, 10, 12.5, { border: 0 }),
  );

/**
 * Later arguments lie in front, which is why coins follow the gift or packet. A burst fits its
 * light to the picture: at 188 × 93.6 the rays reach 94 across and 46.8 down, exactly to the
 * edges, the glow stops at 88 percent of that, and 188 / 7 rounds to 27 snips. In the medal header
 * the bounding box is 150 high in a picture of 130, so its lower rounded corners fall outside and
 * only the upper ones show; of its three stars the middle one is larger because n is 0 there.
 */
export const celebrations: Record<string, Picture> = {
  'bg_answer_achievement_top.png': burst(
    188,
    93.6,
    laurel(94, 50, 39, gold, 8),
    object('trophy', 94, 48, 74),
  ),
  'bg_overlay_top.png': burst(
    210,
    120,
    object('wrapped-gift', 105, 70, 92),
    goldPiece(54, 98, 17),
    goldPiece(158, 96, 19),
    goldPiece(138, 107, 12),
    goldPiece(76, 108, 11),
  ),
  'reward/bg_reward_modal_top.png': burst(
    98,
    71.3,
    object('wrapped-gift', 49, 42, 53),
    goldPiece(20, 58, 10),
    goldPiece(78, 58, 11),
  ),
  'bg_reward_overlay_top.png': burst(
    155,
    105.3,
    packet(78, 76, 56, banknotes(78, 44, 56)),
    goldPiece(32, 84, 14),
    goldPiece(124, 82, 15),
    goldPiece(44, 50, 8),
    goldPiece(116, 46, 8),
  ),
  'bg_time_reward_sucess.png': picture(
    116,
    104.8,
    glow(58, 56, 57, '#FFE27A', 0.9),
    clock(true),
    goldPiece(17, 84, 14),
    goldPiece(100, 86, 15),
    goldPiece(84, 95, 9),
  ),
  'bg_time_reward_fail.png': picture(116, 104.8, clock(false)),
  'bg_withdraw_guide.png': burst(
    307,
    136,
    moneyBag(153, 74, 104),
    banknote(78, 110, 66, -12),
    banknote(229, 110, 66, 12),
    goldPiece(108, 116, 15),
    goldPiece(198, 118, 16),
  ),
  'question/ic_test_unlock_result.png': burst(
    150,
    110,
    object('envelope', 75, 74, 92),
    object('unlocked', 75, 62, 62),
    twinkle(120, 30, 8, '#FFC629'),
  ),
  'bg_medal_intro_header.png': picture(
    315,
    130,
    inside(
      box(0, 0, 315, 150, 16, '#000000'),
      box(0, 0, 315, 130, 0, ['#8F76F5', '#B7A2FF']),
      rays(157, 128, 230, '#FFFFFF', 0.45, 20),
      confetti(6, 4, 303, 92, 34, 8, 12),
    ),
    ribbon(157.5, 104, 236, 32, ['#FFD45C', '#FFAA22'], '#C77708'),
    [-1, 0, 1].map((n) => star(157.5 + n * 34, 103, n ? 8 : 11, '#FFF6CF')).join(''),
  ),

  'ic_red_package.png': picture(26, 30.1, packet(13, 15.05, 25.5)),
  'ic_task_red_package.png': picture(22, 26, packet(11, 13, 22)),
  'ic_task_luckdraw_win_prize.png': picture(
    125,
    125,
    glow(62.5, 62.5, 62.5, '#FFE27A', 1),
    packet(62.5, 80, 66, banknotes(62.5, 44, 66)),
    twinkle(14, 36, 8, '#FFC629'),
    twinkle(112, 28, 7, '#FFC629'),
    twinkle(108, 92, 5, '#FFC629'),
  ),
  'ic_task_lackdraw_no_prize.png': picture(
    125,
    125,
    packet(
      62.5,
      76,
      68,
      path('M50 42Q62 26 75 42', { stroke: '#E9A9A0', width: 3, dash: '5 6' }),
      disc(50, 78, 3.8, '#FFE3C0') +
        disc(75, 78, 3.8, '#FFE3C0') +
        path('M55 95Q62.5 87 70 95', { stroke: '#FFE3C0', width: 3.8 }),
    ),
  ),
  'ic_video_reward_progress.png': picture(
    54,
    54,
    disc(27, 27, 27, { fill: '#000000', opacity: 0.38 }),
    packet(27, 27, 26),
  ),
  'ic_task_attendance_reward.png': gift(false),
  'ic_task_attendance_open_reward.png': gift(true),
  'ic_double_signIn_reward.png': tip('双倍奖励', 60),
  'ic_mystic_gift.png': tip('神秘礼物', 60),
  'ic_withdraw_badge.png': picture(
    44,
    44,
    disc(22, 22, 22, { colours: ['#FF8A70', '#E3342B'], angle: 60 }),
    disc(22, 22, 18.5, { stroke: cream, width: 1, opacity: 0.6, dash: '3 3' }),
    flyingMoney(22, 22, 19),
  ),
  'ic_invite_tips.png': picture(88, 24, bubble(0, 0, 88, 19, 9.5, [24, 24], orange)),
  'ic_withdraw_pop.png': picture(63, 22, bubble(5, 0, 58, 22, 6, [0, 11], '#FFE9DC')),
  'bg_withdraw_succeed_header.png': picture(
    375,
    214.2,
    box(0, 0, 375, 214.2, 0, { colours: ['#EF514A', '#EF514A', '#FF7A5C'], stops: [0, 0.2, 1] }),
    glow(188, 118, 120, '#FFC48A', 0.55),
    path('M0 186Q188 232 375 186V215H0Z', { fill: '#FFFFFF', opacity: 0.14 }),
    confetti(20, 34, 335, 110, 30, 8, 7),
    flyingMoney(188, 112, 92),
    path('M34 142Q78 158 108 128', { stroke: '#FFFFFF', width: 3, dash: '8 8', opacity: 0.8 }),
    object('cloud', 66, 150, 66),
    object('cloud', 318, 152, 82),
    goldPiece(120, 74, 11),
    goldPiece(270, 82, 13),
  ),
};
