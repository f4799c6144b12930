/** The app's icon, its start picture and the icons of its sibling apps: a white sign on a warm or cool square. */
import { icon } from '../kit/objects';
import { glow, tile } from '../kit/parts';
import { box, move, type Picture, path, picture, zoom } from '../kit/svg';

const velquo = ['#FFAE4A', '#FF6A2B'];
const dormeq = ['#8C7BFF', '#4B4FE0'];

/** Q as a speech bubble, V as the tick for a right answer; on a field of 100 × 100. */
const bubble = (tick: string): string =>
  path(
    'M50 20a29.5 29.5 0 1 0 14.5 55.200l14.8 4.300a1.8 1.8 0 0 0 2.2-2.300l-4.7-13.400A29.5 29.5 0 0 0 50 20Z',
    {
      fill: '#7A2600',
      opacity: 0.16,
    },
  ).replace('<path', '<path transform="translate(0 2.5)"') +
  path(
    'M50 20a29.5 29.5 0 1 0 14.5 55.200l14.8 4.300a1.8 1.8 0 0 0 2.2-2.300l-4.7-13.400A29.5 29.5 0 0 0 50 20Z',
    ['#FFFFFF', '#FFF6E6'],
  ) +
  path('M37 46.500L48.2 62.500L64 37', { stroke: tick, width: 9.5 });

/** Square to its corners: the phone's system and the app crop it themselves. */
const appIcon = (size: number, colours = velquo): Picture =>
  picture(size, size, zoom(size / 100, tile(colours, 0), bubble(colours[1] as string)));

const sibling = (name: string, colours: string[]): Picture =>
  picture(40, 40, zoom(0.4, tile(colours, 23), icon(name, 50, 50, 66, '#FFFFFF')));

const foreground = (size: number): Picture =>
  picture(size, size, move(size / 6, size / 6, zoom(size / 150, bubble('#FF6A2B'))));

export const brand: Record<string, Picture> = {
  'src/assets/images/icon.png': { ...appIcon(1024), scale: 1 },
  'src/assets/images/icon_foreground.png': { ...foreground(1024), scale: 1 },
  'src/assets/images/favicon.png': {
    ...picture(64, 64, zoom(0.64, tile(velquo, 24), bubble('#FF6A2B'))),
    scale: 1,
  },
  'src/assets/images/ic_dormeq.png': appIcon(94, dormeq),
  'src/assets/images/splash.png': picture(
    375,
    812,
    box(0, 0, 375, 812, 0, ['#FF9A45', '#FF7D35', '#FF6A2B']),
    glow(187.5, 390, 230, '#FFD27A', 0.55),
    move(107.5, 310, zoom(1.6, bubble('#FF6A2B'))),
  ),
  'icon-Velquo.png': appIcon(50),
  'icon.png': appIcon(50),
  'velquo/icon.png': appIcon(94),
  '/logo/velquo.com.png': appIcon(100),
  'ic_kelvo.png': sibling('bulb-fill', ['#4FC6FF', '#1877F2']),
  'task/ic_task_levrun.png': sibling('run-fill', ['#5BE08A', '#12A05C']),
  'task/ic_task_medrin.png': sibling('heartbeat-fill', ['#3DDCC9', '#0B9AA6']),
  'task/ic_task_tessaly.png': sibling('classify-2-fill', ['#B78BFF', '#7442E8']),
  'task/ic_task_vistrel.png': sibling('play-fill', ['#FF7FA3', '#F0346B']),
};
