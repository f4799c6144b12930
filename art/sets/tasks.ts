/** The tasks' icons: a thing, and beside it what one does or gets. */
import { icon, object } from '../kit/objects';
import { ask, banknote, bubble, cash, mark, packet, star } from '../kit/parts';
import { box, disc, type Picture, path, picture } from '../kit/svg';

/** The thing fills the square; what belongs to it stands at its lower right corner. */
const task = (...things: string[]): Picture => picture(40, 40, ...things);
/**
 * The sign's size is 1.35 times the radius, so it grows with its disc: r 8.8 gives 11.88.
 */
const question = (x: number, y: number, r: number): string =>
  disc(x, y, r, ['#FF8A70', '#E93C31']) + ask(x, y, r * 1.35, '#FFFFFF', 0.19);

/**
 * Painted from the rim inwards, all in shares of `r`. The white pointer's lower corners lie 0.2r
 * from the middle, so the hub of 0.24r, painted after it, hides them and leaves just the tip.
 */
const wheel = (x: number, y: number, r: number): string => {
  // One colour for each eighth of the turn. The count is tied to the π / 4 below: a ninth would be
  // painted over the first. Two colours occur twice, but not side by side, not even where the last
  // meets the first.
  const colours = ['#FF6B5E', '#FFD45C', '#5AC8FF', '#FF9F45', '#7BDC8F', '#FFD45C', '#A68BFF', '#FF9F45'];
  // Counts eighths clockwise from the top; the cosine is subtracted because y grows downwards. For
  // the wheel at (20, 21) with r 18.6 and a reach of 0.86r, n 0 gives "20.00 5.00" and n 2 gives
  // "36.00 21.00".
  const at = (n: number, reach: number) =>
    `${(x + reach * Math.sin((n * Math.PI) / 4)).toFixed(2)} ${(y - reach * Math.cos((n * Math.PI) / 4)).toFixed(2)}`;
  // A sector goes from the middle to point n, along the arc to point n + 1 and back. The lamps use
  // the same angle plus 0.39, nearly π / 8, so they sit halfway along each sector, and at 0.93r
  // they are in the middle of the rim left free between 0.86r and r.
  return (
    disc(x, y, r, '#D9461F') +
    colours
      .map((colour, n) =>
        path(`M${x} ${y}L${at(n, r * 0.86)}A${r * 0.86} ${r * 0.86} 0 0 1 ${at(n + 1, r * 0.86)}Z`, colour),
      )
      .join('') +
    colours
      .map((_, n) =>
        disc(
          x + r * 0.93 * Math.sin((n * Math.PI) / 4 + 0.39),
          y - r * 0.93 * Math.cos((n * Math.PI) / 4 + 0.39),
          r * 0.045,
          '#FFF3C4',
        ),
      )
      .join('') +
    path(`M${x - r * 0.16} ${y - r * 0.12}L${x} ${y - r * 0.5}L${x + r * 0.16} ${y - r * 0.12}Z`, '#FFFFFF') +
    disc(x, y, r * 0.24, '#FFFFFF') +
    disc(x, y, r * 0.15, '#EF514A')
  );
};

/**
 * (x, y) is the middle. The banknote comes first, so the body covers its lower part and it seems
 * to stick out.
 */
const wallet = (x: number, y: number, w: number): string => {
  // For w 34, h is 25.16. The body starts 0.14h below `top` and is 0.86h high, so it ends exactly
  // at y + h / 2. The clasp runs from 0.62w to 1.04w and so juts out a little on the right.
  const h = w * 0.74;
  const [left, top] = [x - w / 2, y - h / 2];
  return (
    banknote(x - w * 0.04, top + h * 0.06, w * 0.7, -7) +
    box(left, top + h * 0.14, w, h * 0.86, w * 0.1, ['#FF9A5C', '#E2562A']) +
    box(left, top + h * 0.14, w, h * 0.2, w * 0.08, { fill: '#FFFFFF', opacity: 0.2 }) +
    box(left + w * 0.62, top + h * 0.42, w * 0.42, h * 0.3, h * 0.15, ['#FFD98C', '#F3A93C']) +
    disc(left + w * 0.76, top + h * 0.57, w * 0.05, '#B3400E')
  );
};

/**
 * `h` alone sets the size; 39 gives a phone 21.84 wide. The screen's offsets are half its sides
 * (0.235 and 0.43 against 0.47 and 0.86), which keeps it centred; change them in pairs.
 */
const phone = (x: number, y: number, h: number): string =>
  box(x - h * 0.28, y - h / 2, h * 0.56, h, h * 0.1, ['#5B6385', '#333A58']) +
  box(x - h * 0.235, y - h * 0.43, h * 0.47, h * 0.86, h * 0.05, {
    colours: ['#7FD3FF', '#5B7CF5'],
    angle: 70,
  }) +
  disc(x, y, h * 0.17, '#FFFFFF') +
  icon('play-fill', x + h * 0.01, y, h * 0.24, '#FF6A2B');

/**
 * Two tasks start from this same drawing and lay their own sign over it.
 */
const film = object('film-frames', 18, 19, 36);

/**
 * Within a task the order is the depth, so the sign at the corner has to follow the thing it lies
 * on. The five stars stand at 7.6 to 32.4, around 20, the middle of the bubble. The shared arrow
 * is drawn twice, the dark one 1.5 lower, which gives it an edge. The last four entries don't go
 * through `task` and set their own sizes.
 */
export const tasks: Record<string, Picture> = {
  'task/ic_task_app_review.png': task(
    bubble(1, 4, 38, 25, 8, [12, 37], ['#FFB257', '#FF7D35']),
    [0, 1, 2, 3, 4].map((n) => star(7.6 + n * 6.2, 16.8, 3.3, '#FFF6CF')).join(''),
  ),
  'task/ic_task_battle.png': task(object('crossed-swords', 20, 20, 43)),
  'task/ic_task_contribute.png': task(object('pencil', 17, 22, 37), question(31, 10, 8.5)),
  'task/ic_task_daily_answer.png': task(object('tear-off-calendar', 18.5, 19, 38), question(31, 30.5, 8.8)),
  'task/ic_task_daily_withdraw.png': task(object('tear-off-calendar', 18.5, 19, 38), cash(31, 30.5, 8.8)),
  'task/ic_task_daily_share.png': task(
    icon('share-forward-fill', 20, 22, 45, '#C9470F'),
    icon('share-forward-fill', 20, 20.5, 45, '#FF8A45'),
  ),
  'task/ic_task_epidemic_answer.png': task(
    object('face-with-medical-mask', 18.5, 21, 37),
    question(31, 9.5, 8.8),
  ),
  'task/ic_task_first_withdraw.png': task(
    wallet(18.5, 20, 34),
    disc(31, 31, 8.5, ['#FF8A70', '#E93C31']),
    path('M28.5 28.800L31.5 26.500V35.5', { stroke: '#FFFFFF', width: 2.4 }),
  ),
  'task/ic_task_invite.png': task(
    object('woman-light', 11.5, 15, 25),
    object('man-light', 28.5, 15, 25),
    packet(20, 29.5, 16),
  ),
  'task/ic_task_luckdraw.png': task(
    wheel(20, 21, 18.6),
    path('M16.5 0.500H23.500L20 8Z', { fill: '#FFC629', stroke: '#B3400E', width: 0.8 }),
  ),
  'task/ic_task_new_user_answer.png': task(object('clipboard', 18, 20, 39), object('seedling', 30, 28.5, 21)),
  'task/ic_task_profile.png': task(object('man-light', 17.5, 19, 37), object('pencil', 30.5, 30, 20)),
  'task/ic_task_reward_video.png': task(film, object('wrapped-gift', 29.5, 29, 21)),
  'task/ic_task_share_income.png': task(
    object('framed-picture', 18, 18, 36),
    cash(25, 31.5, 7.5),
    cash(33, 28, 7),
  ),
  'task/ic_task_spider.png': task(
    film,
    disc(31, 30, 8.8, ['#7BDC8F', '#27B264']),
    icon('arrow-down-fill', 31, 30, 13.5, '#FFFFFF'),
  ),
  'task/ic_task_watch_video.png': task(phone(20, 20, 39)),
  'ic_answer_task_guide.png': task(object('clipboard', 15.5, 18, 34), object('wrapped-gift', 28, 28, 24)),
  'ic_invite_code_title.png': picture(8, 8, path('M4 .4L7.6 4L4 7.6L.4 4Z', ['#FFB257', '#FF7D35'])),
  'audit/ic_auditer_requirement_answer_count.png': mark('chart-bar-fill', ['#6CC6FF', '#1C8CF9'], 32),
  'audit/ic_auditer_requirement_exam.png': mark('task-2-fill', ['#6CC6FF', '#1C8CF9'], 32),
  'audit/ic_auditer_requirement_user_level.png': mark('certificate-2-fill', ['#6CC6FF', '#1C8CF9'], 32),
};
