/** Buttons, labels, banners, seals and ribbons; most wait for a text that the app writes on them. */
import { icon, object } from '../kit/objects';
import { cash, moneyBag, plate, rays, ribbon, rosette, twinkle } from '../kit/parts';
import { box, disc, inside, mirror, oval, type Picture, path, picture, turn } from '../kit/svg';
import { words } from '../kit/words';

/**
 * A finished picture that holds nothing but the plate, which fills it from edge to edge. Since it
 * returns a picture and not markup, nothing more can be laid on top; the contribute button needs
 * an icon and a word, so it calls plate itself with the same kind of arguments. The edge is a
 * separate, darker colour that the caller has to choose to suit the gradient.
 */
const button = (w: number, h: number, colours: string[], edge: string): Picture =>
  picture(w, h, plate(0, 0, w, h, colours, edge));
/**
 * One gradient shared by the follow, edit and contribute buttons and by the official category tag,
 * so a change here recolours all four. The matching edge, #E2571A, is written out again at each of
 * the three buttons and has to be changed along with it. The tag has no edge and runs the gradient
 * at angle 0.
 */
const warm = ['#FFA455', '#FF7331'];
/**
 * Built once while the module loads, so it has to stay below the button function: a const cannot
 * be called before its own line has run.
 */
const violetButton = button(200, 44, ['#A98FFF', '#7A58F0'], '#5A3CC8');

/** A seal pressed in one ink: a ring of dots around the sign. */
const seal = (ink: string, name: string): Picture =>
  picture(
    125,
    125,
    turn(
      -14,
      62.5,
      62.5,
      rosette(62.5, 62.5, 60, { fill: ink, opacity: 0.12 }, 24, 0.03),
      rosette(62.5, 62.5, 59, { stroke: ink, width: 3.5 }, 24, 0.03),
      disc(62.5, 62.5, 46, { stroke: ink, width: 2 }),
      Array.from({ length: 20 }, (_, n) => turn(n * 18, 62.5, 62.5, disc(62.5, 10.8, 1.7, ink))).join(''),
      icon(name, 62.5, 61, 62, ink),
    ),
  );

/** A small stamp for a row of the records. */
const stamp = (ink: string, name: string): Picture =>
  picture(
    52,
    52,
    turn(
      -14,
      26,
      26,
      disc(26, 26, 24.5, { fill: ink, opacity: 0.1 }),
      disc(26, 26, 24.5, { stroke: ink, width: 2.2 }),
      disc(26, 26, 20, { stroke: ink, width: 1, dash: '2.5 3' }),
      icon(name, 26, 26, 27, ink),
    ),
  );

/**
 * The radius of 5.55 is half the height of 11.1, which makes both ends full half circles. Change
 * the height and the radius has to follow, or the ends turn flat. The one flat colour is what
 * tells the level, boy and girl labels apart.
 */
const pillLabel = (colour: string): Picture => picture(26, 11.1, box(0, 0, 26, 11.1, 5.55, colour));

/** The title above an exam question; both phases look alike. */
const examTitle = (text: string, colours: string[], dark: string, sign: string): Picture =>
  picture(
    220,
    62,
    ribbon(110, 34, 176, 42, colours, dark),
    icon(sign, 38, 33, 26, '#FFFFFF'),
    words(text, 122, 32, 27, { outline: dark, spacing: 2 }),
    twinkle(192, 8, 6, '#FFD84D'),
    twinkle(24, 8, 5, '#FFD84D'),
  );

/** Three diamonds that shrink away from a heading at their right. */
const ornament = [26, 15, 7]
  .map((x, n) =>
    path(`M${x} ${3 + n * 1.2}L${x + 5 - n * 1.2} 8L${x} ${13 - n * 1.2}L${x - 5 + n * 1.2} 8Z`, {
      fill: '#1CACF9',
      opacity: 1 - n * 0.28,
    }),
  )
  .join('');

/**
 * Several entries rely on exact sums. The round audit buttons lay a disc of radius 35 over one of
 * 36.5; both touch the top, so the darker one shows as a crescent, 3 deep at the bottom. The error
 * header draws a box 110 high in a picture of 92, which pushes the lower rounded corners out of
 * sight and leaves a straight edge. The clips of the feed line stand at 36 and 291, equally far
 * from the two ends of 327. The left ornament is the right one mirrored across its width of 32, so
 * its largest diamond moves from 26 to 6.
 */
export const labels: Record<string, Picture> = {
  'bg_follow_user.png': button(105, 35, warm, '#E2571A'),
  'bg_user_message.png': button(105, 35, ['#63C6FF', '#2A93F5'], '#1670CC'),
  'bt_user_edit.png': button(105, 35, warm, '#E2571A'),
  'bt_medal_intro.png': violetButton,
  'bt_invite.png': button(300, 56, ['#FFEB94', '#FFC02E'], '#E08A12'),
  'audit/bt_audit_guide.png': button(84, 28, ['#5FC8FF', '#1C9BF9'], '#0E74CC'),
  'audit/bg_audit_resolve.png': picture(
    73,
    73,
    disc(36.5, 36.5, 36.5, '#0E74CC'),
    disc(36.5, 35, 35, ['#63CBFF', '#1C9BF9']),
    oval(36.5, 14, 20, 8, { fill: '#FFFFFF', opacity: 0.25 }),
  ),
  'audit/bg_audit_reject.png': picture(
    73,
    73,
    disc(36.5, 36.5, 36.5, '#C22B24'),
    disc(36.5, 35, 35, ['#FF8D84', '#EF4A42']),
    oval(36.5, 14, 20, 8, { fill: '#FFFFFF', opacity: 0.25 }),
  ),
  'bt_contribute.png': picture(
    68,
    28,
    plate(0, 0, 68, 28, warm, '#E2571A'),
    icon('edit-2-fill', 18, 13, 19, '#FFFFFF'),
    words('出题', 43, 13, 16.5, { border: 0, colours: ['#FFFFFF', '#FFFFFF'] }),
  ),

  'bg_user_level.png': pillLabel('#FF9F2E'),
  'bg_gender_label_boy.png': pillLabel('#0588FF'),
  'bg_gender_label_girl.png': pillLabel('#FF5C9D'),
  'ic_official_category.png': picture(
    41,
    22.4,
    path('M0 6Q0 0 6 0H41V12.400Q41 22.4 31 22.400H0Z', { colours: warm, angle: 0 }),
    words('官方', 20, 11, 14, { border: 0, colours: ['#FFFFFF', '#FFFFFF'] }),
  ),
  'ic_invite_skill.png': picture(
    92,
    32,
    path('M16 0H92V32H16A16 16 0 0 1 16 0Z', '#B93A12'),
    path('M16 0H92V30H16A15 15 0 0 1 16 0Z', ['#FFC24D', '#FF8F2B']),
    icon('play-circle-fill', 16, 15, 23, '#FFFFFF'),
    words('邀请技巧', 59, 15, 15, { outline: '#B93A12', border: 0.18 }),
  ),
  'ic_withdraw_selected.png': picture(
    24,
    24,
    path('M24 0V18Q24 24 18 24H0Z', '#FF7D35'),
    path('M12.5 17L15.5 20L20.5 13.5', { stroke: '#FFFFFF', width: 2.2 }),
  ),
  'bg_feed_overlay_line.png': picture(
    327,
    15.3,
    [36, 291]
      .map(
        (x) =>
          box(x - 5, 0, 10, 15.3, 5, ['#C9D0DC', '#F4F6FA', '#C9D0DC']) +
          disc(x, 3, 2, '#9AA3B5') +
          disc(x, 12.3, 2, '#9AA3B5'),
      )
      .join(''),
  ),

  'bg_auditing.png': seal('#8C9DBD', 'question-2-line'),
  'bg_audited.png': seal('#1CACF9', 'thumb-up-2-fill'),
  'bg_audit_reject.png': seal('#FF4C4C', 'thumb-down-2-fill'),
  'src/assets/images/recording/correct.png': stamp('#24C374', 'check-fill'),
  'src/assets/images/recording/error.png': stamp('#F2564F', 'close-fill'),

  'audit/ic_audit_exam_title.png': examTitle('答题考核', ['#5CC4FF', '#2477EA'], '#0F469C', 'task-fill'),
  'audit/ic_audit_exam_quesiton_title.png': examTitle(
    '审题考核',
    ['#5CC4FF', '#2477EA'],
    '#0F469C',
    'thumb-up-2-fill',
  ),
  'audit/ic_audit_exam_result_title_right.png': picture(32, 16, ornament),
  'audit/ic_audit_exam_result_title_left.png': picture(32, 16, mirror(32, ornament)),
  'audit/bg_audit_exam_result_title.png': picture(
    270,
    50,
    ribbon(135, 23, 236, 40, ['#5CC4FF', '#2A86F0'], '#0F57B4'),
  ),
  'audit/bg_audit_exam_error_modal.png': picture(
    300,
    92,
    box(0, 0, 300, 110, 16, { colours: ['#2F97F7', '#5CC4FF'], angle: 20 }),
    disc(262, 8, 54, { fill: '#FFFFFF', opacity: 0.12 }),
    disc(32, 92, 40, { fill: '#FFFFFF', opacity: 0.1 }),
  ),
  'audit/bg_audit_exam_error_modal_line.png': picture(
    260,
    8,
    box(0, 3.5, 260, 1, 0.5, { colours: ['#1CACF900', '#1CACF9', '#1CACF900'], angle: 0 }),
    path('M130 0L134 4L130 8L126 4Z', '#1CACF9'),
  ),
  'audit/ic_audit_recommend.png': picture(64, 64, object('woman-judge-light', 32, 32, 69)),

  'bg_jd_withdraw.png': picture(
    345,
    170.5,
    inside(
      box(0, 0, 345, 170.5, 14, '#000000'),
      box(0, 0, 345, 170.5, 0, { colours: ['#FF6A57', '#D91F22'], angle: 25 }),
      rays(262, 92, 190, '#FFD27A', 0.4, 16),
      moneyBag(270, 92, 112),
      cash(206, 134, 16),
      cash(322, 140, 15),
      words('京东金融', 106, 54, 37),
      words('新人专享提现', 106, 98, 25),
      box(36, 124, 140, 7, 3.5, { fill: '#FFE27A', opacity: 0.85 }),
    ),
  ),
  'bg_task_medrin.png': picture(
    325,
    72.8,
    inside(
      box(0, 0, 325, 72.8, 12, '#000000'),
      box(0, 0, 325, 72.8, 0, { colours: ['#3DDCC9', '#0B9AA6'], angle: 15 }),
      disc(292, 10, 60, { fill: '#FFFFFF', opacity: 0.14 }),
      object('health-worker-light', 42, 40, 66),
      words('健康知识天天答', 168, 35, 24, { outline: '#066B74' }),
      object('stethoscope', 290, 38, 52),
    ),
  ),
};
