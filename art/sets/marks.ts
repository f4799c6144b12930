/** Marks of other services and of sharing, and the tab icons. */
import { grey, orange } from '../kit/colours';
import { icon } from '../kit/objects';
import { mark, quizPencil, sign } from '../kit/parts';
import { disc, move, type Picture, path, picture } from '../kit/svg';
import { words } from '../kit/words';

const wechat = ['#2FDB7C', '#07B455'];
const qq = ['#4FC3FF', '#1296EB'];
const weibo = ['#FF6F5E', '#E6372E'];

/** Six blades around an opening, like a camera's shutter. */
const moments = (size: number): Picture => {
  const blades = ['#FF5F57', '#FFA51F', '#FFD83B', '#56D364', '#35B6F5', '#9A6BF2'];
  const r = size / 2;
  // Turns a radius and an angle into the "x y" text that a path expects, measured from the origin.
  // As y grows downwards, angles run clockwise: radius 25 at 60 degrees gives "12.50 21.65".
  const at = (radius: number, degrees: number) => {
    const angle = (degrees * Math.PI) / 180;
    return `${(radius * Math.cos(angle)).toFixed(2)} ${(radius * Math.sin(angle)).toFixed(2)}`;
  };
  // Each blade follows the rim for 60 degrees, then cuts in to the inner ring at 0.4 of the
  // radius, 60 degrees further on, and back one step along that ring. This skew gives the twist.
  // Six colours times 60 close the circle, so another count needs another angle.
  const blade = (colour: string, n: number) =>
    path(
      `M${at(r, n * 60)}A${r} ${r} 0 0 1 ${at(r, n * 60 + 60)}L${at(r * 0.4, n * 60 + 120)}L${at(r * 0.4, n * 60 + 60)}Z`,
      {
        fill: colour,
        stroke: '#FFFFFF',
        width: r * 0.035,
      },
    );
  // The blades are drawn around the origin, so the whole is moved by r to the middle of the
  // picture. The white disc lies beneath them and shows through the opening.
  return picture(size, size, move(r, r, disc(0, 0, r * 0.6, '#FFFFFF'), ...blades.map(blade)));
};

/**
 * Folder and name are joined as they are, so a folder must end in a slash or be empty. Two folders
 * with the six marks of the sheet give twelve entries, and both folders share the same picture
 * objects.
 */
const everywhere = (folders: string[], marks: Record<string, Picture>): Record<string, Picture> =>
  Object.fromEntries(
    folders.flatMap((folder) => Object.entries(marks).map(([name, drawn]) => [`${folder}${name}`, drawn])),
  );

const social = {
  'ic_qq.png': mark('qq-fill', qq),
  'ic_weibo.png': mark('weibo-fill', weibo, 50, '#FFF0A8'),
  'ic_wechat_moment.png': moments(50),
};
const sheet = {
  ...social,
  'ic_wechat.png': mark('wechat-fill', wechat),
  'ic_picture.png': mark('pic-2-fill', ['#8FA8FF', '#5B73F0']),
  'ic_share_link.png': mark('link-2-fill', ['#FFB257', '#FF7D35']),
};
const report = mark('alert-fill', ['#FF9189', '#EF514A']);
const write = picture(
  50,
  50,
  disc(25, 25, 25, ['#FFC24D', '#FF9A1F']),
  move(9.5, 10, quizPencil(30, '#FFFFFF')),
);

/**
 * Later keys replace equal earlier ones, so entries written out by hand belong after the spreads.
 * The empty folder receives only the three social marks; its own ic_wechat.png is a bare icon of
 * 46 by 44.4, unlike the round one in the sheets.
 */
export const marks: Record<string, Picture> = {
  ...everywhere([''], social),
  ...everywhere(['src/components/operateFeedback/ShareSheet/', 'tandor_components/share-sheet/'], sheet),
  ...everywhere(['src/components/operateFeedback/SharePosterSheet/assets/'], {
    ...social,
    'ic_wechat.png': sheet['ic_wechat.png'],
  }),
  'tandor_components/share-sheet/ic_report.png': report,
  'ic_more_report.png': report,
  'ic_video_more_link.png': sheet['ic_share_link.png'],
  'ic_video_more_dislike.png': mark('heart-crack-fill', ['#A9B4C8', '#76839C']),
  'ic_video_more_contribute.png': write,
  'ic_contribute.png': write,
  'ic_invite_share_wechat.png': mark('wechat-fill', wechat, 42),
  'ic_invite_share_moments.png': moments(42),
  'ic_invite_share_qq.png': mark('qq-fill', qq, 42),
  'ic_invite_write_code.png': mark('edit-2-fill', ['#FFC24D', '#FF9A1F'], 42),
  'ic_wechat.png': picture(46, 44.4, icon('wechat-fill', 23, 22.2, 55, '#0ABF5B')),
  'ic_alipay.png': mark('alipay-fill', ['#3D9BFF', '#1677FF'], 40),
  'ic_jd.png': picture(
    40,
    40,
    disc(20, 20, 20, ['#FF5A4E', '#E1251B']),
    words('JD', 20, 20, 20, { border: 0 }),
  ),

  'src/assets/images/ic_tab_home_active.png': sign('home-4-fill', orange, 20),
  'src/assets/images/ic_tab_home_inactive.png': sign('home-4-line', grey, 20),
  'src/assets/images/ic_tab_video_active.png': sign('video-fill', orange, 20),
  'src/assets/images/ic_tab_video_inactive.png': sign('video-line', grey, 20),
  'src/assets/images/ic_tab_task_active.png': sign('task-fill', orange, 20, 24),
  'src/assets/images/ic_tab_task_inactive.png': sign('task-line', grey, 20, 24),
  'src/assets/images/ic_tab_profile_active.png': sign('user-3-fill', orange, 20),
  'src/assets/images/ic_tab_profile_inactive.png': sign('user-3-line', grey, 20),
};
