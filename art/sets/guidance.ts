/*
 * Draws the hints that lead a user through the app: signs with arrows and rings that point at
 * something on the page, and whole cards with a button to tap. The sign and the two packet flaps
 * come back as markup to be placed inside a picture, while the packet and the invitation card
 * return finished pictures. Both cards paint their body first, then the scene they are handed,
 * then button and hand, so a scene can cover the body but not the button. A flap must be given the
 * same height as the packet around it, since both measure from it.
 */
import { icon, object } from '../kit/objects';
import {
  arrow,
  banknote,
  banknotes,
  bubble,
  cash,
  coin,
  confetti,
  glow,
  hand,
  moneyBag,
  owl,
  packet,
  pill,
  rays,
  ribbon,
  ring,
  twinkle,
} from '../kit/parts';
import { box, inside, type Picture, path, picture, turn } from '../kit/svg';
import { words } from '../kit/words';

/** The sign that speaks in all of them, with its middle at (x, y); the owl stands at its left end. */
const say = (x: number, y: number, text: string, size: number, guide = true): string => {
  const lines = text.split('\n');
  // Extra width for the owl; half of it later shifts the text to the right, so the words stay
  // centred in the space that is left.
  const room = guide ? size * 1.1 : 0;
  // Counts one full size per character, which fits Chinese signs; digits and spaces are narrower
  // and just leave some slack. The longest line decides: four characters at size 21 with the owl
  // give 84 + 35.7 + 23.1 = 142.8.
  const w = Math.max(...lines.map((line) => line.length)) * size + size * 1.7 + room;
  // Two lines at size 21 give 54.6 + 19.95 = 74.55. The factor 1.3 is the line pitch and must
  // equal the one used to place the lines below.
  const h = lines.length * size * 1.3 + size * 0.95;
  const [left, top] = [x - w / 2, y - h / 2];
  const r = Math.min(h / 2, size * 1.1);
  // Three boxes make the sign: a dark one 2.5 lower as its edge, a cream one as its rim, and the
  // orange face, inset by 2.5 with its radius cut by the same amount so that the rim stays even
  // around the corners. Lines spread evenly about y: two at size 21 sit 13.65 above and below it.
  // The owl comes last because it overlaps the sign.
  return (
    box(left, top + 2.5, w, h, r, '#8E1B12') +
    box(left, top, w, h, r, '#FFF3C4') +
    box(left + 2.5, top + 2.5, w - 5, h - 5, r - 2.5, ['#FF9C45', '#F9622A']) +
    lines
      .map((line, n) => words(line, x + room / 2, y + (n - (lines.length - 1) / 2) * size * 1.3, size))
      .join('') +
    (guide ? owl(left + size * 0.75, y - size * 0.15, size * 2.7, -6) : '')
  );
};

/** A red packet as tall as a card, with a title, what is in it, and a button to tap. */
const bigPacket = (h: number, title: string, button: string, ...content: string[]): Picture => {
  // Fixed, because the flaps are written for it: their sides at 4 and 221 and their middle at
  // 112.5 line up with the body only at this width.
  const w = 225;
  return picture(
    w,
    h,
    box(4, 8, w - 8, h - 10, 22, '#A61612'),
    box(4, 4, w - 8, h - 10, 22, { colours: ['#FF6A57', '#E8392E', '#CE2420'], angle: 78 }),
    ...content,
    words(title, w / 2, 46, 38),
    pill(w / 2, h - 42, 140, 46),
    words(button, w / 2, h - 44, 22, { colours: ['#B3261A', '#8E1B12'], border: 0 }),
    hand(w / 2 + 62, h - 20, 40, -24),
  );
};

/** The flap of a closed packet, or its open mouth with money in it. */
const closedFlap = (h: number): string =>
  path(`M4 26Q4 4 26 4H199Q221 4 221 26V${h * 0.34}Q112.5 ${h * 0.66} 4 ${h * 0.34}Z`, {
    fill: ['#FF9175', '#F2503E'],
    stroke: '#FFC2A0',
    width: 2,
  }) + cash(112.5, h * 0.5, 36);
/**
 * Painted from back to front: the dark opening, the glow, the notes, then the front of the packet,
 * which hides the lower part of the notes so that they seem to stick out. In the middle the
 * opening starts at 0.35 of h and the front at 0.57, about 120 and 195 for a height of 342.3. The
 * front ends at h - 6, exactly where the packet's body does.
 */
const openMouth = (h: number): string =>
  path(`M4 ${h * 0.5}Q112.5 ${h * 0.2} 221 ${h * 0.5}Q112.5 ${h * 0.66} 4 ${h * 0.5}Z`, '#8F1010') +
  glow(112.5, h * 0.45, 105, '#FFE27A', 0.8) +
  banknotes(112.5, h * 0.43, 108) +
  path(
    `M4 ${h * 0.48}Q112.5 ${h * 0.66} 221 ${h * 0.48}V${h - 28}Q221 ${h - 6} 199 ${h - 6}H26Q4 ${h - 6} 4 ${h - 28}Z`,
    { fill: ['#F5503F', '#CE2420'], stroke: '#FFB19A', width: 2 },
  );

/** A card in the middle of the dimmed page: a title, a picture, a line and the button to tap. */
const invitation = (
  w: number,
  h: number,
  title: string,
  line: string,
  button: string,
  ...scene: string[]
): Picture =>
  picture(
    w,
    h,
    box(8, 34, w - 16, h - 38, 24, '#C9431C'),
    box(8, 30, w - 16, h - 38, 24, { colours: ['#FFF6DA', '#FFE3B0'], angle: 90 }),
    inside(box(8, 30, w - 16, h - 38, 24, '#000000'), rays(w / 2, h * 0.44, w * 0.62, '#FFC24D', 0.55, 18)),
    ribbon(w / 2, 32, w * 0.86, 46, ['#FF9C45', '#F9622A'], '#B33E12'),
    words(title, w / 2, 30, w * 0.095),
    ...scene,
    words(line, w / 2, h - 88, w * 0.068, { colours: ['#B3400E', '#8E2B06'], border: 0 }),
    pill(w / 2, h - 44, w * 0.62, 44),
    words(button, w / 2, h - 46, 21, { colours: ['#B3261A', '#8E1B12'], border: 0 }),
    hand(w * 0.78, h - 22, 40, -24),
  );

export const guidance: Record<string, Picture> = {
  'bg_answer_guidance.png': picture(
    255,
    155.9,
    say(180, 114, '答对题目\n得智慧点', 21),
    // Phones draw the balance below their status bar, so beside the tip instead of above it.
    arrow([136, 84], [105, 51], -0.08),
  ),
  'bg_go_withdraw_guidance.png': picture(
    319,
    166.5,
    say(154, 36, '答满10题就能提现', 23),
    arrow([226, 62], [204, 96], -0.25),
    ring(1.5, 101, 280, 16),
  ),
  'bg_answer_withdraw_guidance.png': invitation(
    225,
    286.4,
    '赚到钱啦',
    '答题赚的钱可以提现',
    '去提现',
    moneyBag(112, 128, 106),
    cash(48, 158, 16),
    cash(178, 160, 17),
    banknote(180, 92, 44, 18),
  ),
  'bg_click_withdraw_guidance.png': picture(
    113,
    79.3,
    [-1, 0, 1]
      .map((n) => turn(n * 38, 56.5, 60, path('M56.5 77V71', { stroke: '#FFC629', width: 4 })))
      .join('') +
      twinkle(18, 24, 8, '#FFC629') +
      twinkle(97, 18, 6, '#FFC629'),
    hand(56.5, 35, 66, 180),
  ),
  'bg_invite_task_guide.png': invitation(
    300,
    372.5,
    '邀请好友 一起赚',
    '好友来答题，现金双份拿',
    '邀请好友',
    owl(92, 158, 104, -5),
    owl(208, 158, 104, 5),
    packet(150, 212, 50),
    cash(56, 226, 17),
    cash(244, 226, 17),
  ),
  'bg_new_user_answer_guidance.png': picture(
    323,
    129.5,
    say(170, 40, '答题就能提现', 28),
    arrow([118, 76], [92, 122], -0.3),
  ),
  'bg_new_user_home_guidance.png': picture(
    330,
    299.4,
    ring(16, 25, 92, 60, 14),
    hand(136, 94, 64, -55),
    say(158, 252, '选个题库开始答题', 25),
    arrow([280, 220], [256, 188], -0.2),
  ),
  'bg_task_guide.png': picture(
    356,
    344,
    say(178, 58, '做任务得贡献点', 29),
    glow(178, 196, 120, '#FFD27A', 0.55),
    object('clipboard', 78, 196, 100),
    arrow([126, 196], [154, 196], 0, 5),
    coin(200, 196, 36, ['#FFC2CF', '#FF6B88', '#EE3D63'], '#C02348') +
      icon('heart-fill', 200, 197, 38, '#FFFFFF'),
    arrow([244, 196], [270, 196], 0, 5),
    packet(312, 196, 62),
    say(178, 300, '贡献点越多 提现越多', 23, false),
  ),
  'bg_task_luckdraw_guidance_header.png': picture(
    300,
    93.2,
    confetti(6, 2, 288, 80, 34, 7, 6),
    ribbon(150, 52, 266, 54, ['#FF7A5C', '#E3342B'], '#99150F'),
    words('高额提现抽奖', 150, 49, 35, { colours: ['#FFFFFF', '#FFD84D'] }),
    twinkle(40, 18, 8, '#FFD84D') + twinkle(262, 16, 7, '#FFD84D'),
  ),
  'bg_video_guidance_two.png': picture(
    279,
    132.5,
    ring(194, 47.5, 82, 82),
    say(82, 54, '看视频\n得智慧点', 21),
    arrow([160, 48], [190, 66], -0.25),
  ),
  'bg_withdraw_guidance.png': picture(
    300,
    138.6,
    say(132, 92, '选择提现金额', 27),
    arrow([258, 76], [280, 16], 0.3),
  ),

  'bg_set_question_1_1.png': picture(
    188,
    81.2,
    say(80, 50, '选择题库', 22),
    arrow([162, 42], [176, 8], 0.25),
  ),
  'bg_set_question_1_2.png': picture(
    225,
    110.8,
    say(94, 74, '输入题干', 26),
    arrow([188, 60], [206, 12], 0.3),
  ),
  'bg_set_question_2_1.png': picture(
    169,
    180.4,
    say(84, 46, '输入选项', 23),
    arrow([98, 82], [86, 168], -0.25),
  ),
  'bg_set_question_2_2.png': picture(
    188,
    122.7,
    say(78, 72, '勾选\n正确答案', 21),
    arrow([156, 58], [180, 24], 0.3),
  ),
  'bg_set_question_3_1.png': picture(
    300,
    103.7,
    say(150, 42, '可以添加图片或视频', 23),
    arrow([92, 74], [70, 98], -0.25),
  ),
  'bg_set_question_4_1.png': picture(
    345,
    153.4,
    say(172, 56, '写上题目解析', 32),
    arrow([208, 98], [226, 146], 0.25),
  ),
  'bg_set_question_5_1.png': picture(345, 122.8, say(172, 62, '检查无误就提交', 32)),
  'bg_set_question_5_2.png': picture(106, 113.6, hand(40, 80, 62, 24), arrow([72, 62], [84, 10], 0.25)),

  'activity/bg_new_user_red_packet.png': bigPacket(
    319.3,
    '新人红包',
    '领取',
    closedFlap(319.3),
    words('开门就有礼', 112.5, 232, 17, { border: 0 }),
  ),
  'activity/bg_new_user_reward.png': bigPacket(
    342.3,
    '恭喜获得',
    '去提现',
    openMouth(342.3),
    words('现金红包', 112.5, 250, 28),
  ),
  'audit/ic_audit_skip_guide.png': picture(
    85,
    42.6,
    bubble(1, 1, 83, 31, 9, [42, 41.5], '#FF7D35'),
    words('拿不准可以跳过', 42.5, 16.5, 11, { border: 0 }),
  ),
};
