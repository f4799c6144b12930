/*
 * Holds the facts of the films and joins them to the titles that the server's content lists. Each
 * scene is built by one of the kinds (race, journey, sizes, steps, count), which turn figures and
 * things into a function from seconds to a picture. The export at the end walks through the
 * titles, looks up the scene by file name and wraps both with `film`. Two checks run while the
 * module loads: the length must agree with the content's, and every title needs a scene. The draw
 * script then makes a cover and a video of each.
 */
import { filmSize, inviteFilm, films as titles } from '../../server/content/films';
import type { Film } from '../kit/film';
import { object } from '../kit/objects';
import { earth } from '../kit/sky';
import { disc, oval, path, turn } from '../kit/svg';
import { ball, count, journey, race, show, sizes, steps, type Thing } from './kinds';
import { film, type Scene, stage } from './stage';

/**
 * Colours for `ball` run through one gradient across the disc. It takes any number of them:
 * Jupiter uses five, going lighter again halfway, for a hint of bands.
 */
const mercury = ball('#E4DCD2', '#9C8F84', '#5D544D');
const venus = ball('#FFF0C2', '#E5B35C', '#A36B22');
const jupiter = ball('#FFF0DC', '#D9A06B', '#B8703F', '#E9C59A', '#9A5A34');
const neptune = ball('#A9D6FF', '#4F86F0', '#2746A8');
const sun = ball('#FFF6C8', '#FFC629', '#FF8E2B');
/**
 * Like the other drawings here it is centred on (0, 0) and keeps within 50 each way, because
 * `show` scales by that box. This one reaches from -50, where the stalk begins, down to 46.
 * Anything larger would spill over the size that a scene asks for.
 */
const pupa: Thing = {
  drawn:
    path('M0 -50V-38', { stroke: '#7A5A2E', width: 4 }) +
    path('M0 -38C26 -30 24 14 0 46C-24 14 -26 -30 0 -38Z', ['#C9DB7A', '#7FA03C']) +
    [-18, -2, 14]
      .map((y) => path(`M-17 ${y}Q0 ${y + 8} 17 ${y}`, { stroke: '#5E7D29', width: 2.5 }))
      .join(''),
};
const seed: Thing = {
  drawn:
    path('M0 -46C30 -10 28 34 0 44C-28 34 -30 -10 0 -46Z', ['#5A5560', '#2B2830']) +
    path('M-8 -22Q-14 8 -6 32M8 -22Q14 8 6 32', { stroke: '#E9E4DA', width: 5 }),
};
/**
 * Later parts cover earlier ones: the pale top hides the upper edge of the sack, and the oval lies
 * on its front.
 */
const flour: Thing = {
  drawn:
    path('M-30 -38H30L38 40Q0 52 -38 40Z', ['#FFF8EA', '#E2CFAE']) +
    path('M-34 -38Q0 -52 34 -38Q0 -26 -34 -38Z', '#FFFFFF') +
    oval(0, 8, 17, 21, { fill: '#E8B04B', opacity: 0.8 }),
};
const dough: Thing = {
  drawn: path('M-46 30C-50 -22 -18 -34 4 -32C34 -32 50 -8 46 30Q0 44 -46 30Z', ['#FFF3D9', '#EBCB94']),
};
/**
 * The tub is drawn first, so that the oval of pulp at the same height, -12, covers its straight
 * upper edge and gives it a round opening.
 */
const pulp: Thing = {
  drawn:
    path('M-46 -12H46L34 40H-34Z', ['#8FB4D9', '#4E7CAE']) +
    oval(0, -12, 46, 14, '#FFFDF4') +
    oval(-12, -13, 14, 4, { fill: '#D9D0BA', opacity: 0.8 }),
};
/**
 * The last colour is the same yellow with an alpha of 00, so the rim fades out without changing
 * its tint. The radius is 30 instead of 50, so the light comes out smaller than the size asked
 * for: at 90 it is 54 across.
 */
const lightWave: Thing = {
  drawn: disc(0, 0, 30, { colours: ['#FFFFFF', '#FFE27A', '#FFE27A00'], radial: true }),
};
/**
 * Three bows that bulge to the right and grow as they go: the first is 28 high, the last 84. They
 * point straight right, so the thunder film turns them by -38 to follow its way, which climbs 250
 * over 330 across, about 37 degrees.
 */
const soundWave: Thing = {
  drawn: [14, 28, 42]
    .map((r) =>
      path(`M${-20 + r * 0.7} ${-r}Q${-20 + r * 1.5} 0 ${-20 + r * 0.7} ${r}`, {
        stroke: '#FF7D35',
        width: 9,
      }),
    )
    .join(''),
};
const tennisBall: Thing = {
  drawn:
    disc(0, 0, 50, { colours: ['#F1FF8A', '#CFE63A', '#9DB51E'], angle: 60 }) +
    path('M-40 -30Q-2 -12 -22 45M40 30Q2 12 22 -45', { stroke: '#FFFFFF', width: 5 }),
};
/**
 * Minutes as hours and minutes: 270 gives 4小时30分, 65.9 gives 1小时05分. Rounding down keeps the
 * minutes below 60.
 */
const clock = (minutes: number): string =>
  `${Math.floor(minutes / 60)}小时${String(Math.floor(minutes % 60)).padStart(2, '0')}分`;
/**
 * Rounds to the nearest multiple of `step`, so that a running figure moves in readable jumps: 2331
 * with a step of 50 becomes 2350. A `step` of 1 just rounds to whole numbers.
 */
const tens = (value: number, step: number): string => `${Math.round(value / step) * step}`;

/**
 * Keys are the file names in the content without their folder. Within one race all speeds share
 * the unit given, and within one `sizes` film all sizes share one unit, since only their
 * proportions are drawn; the `label` is what viewers read and has to be kept in step by hand.
 * Journeys get a share from 0 to 1 and turn it into their own figure: sunlight takes 500 seconds,
 * so it ends at 8分20秒. Sizes are listed from small to large, as the camera steps back from one to
 * the next.
 */
const scenes: Record<string, Scene> = {
  'race-animals': race('千米/时', [
    { thing: 'leopard', name: '猎豹', speed: 110, flip: true },
    { thing: 'horse', name: '马', speed: 70, flip: true },
    { thing: 'person-running-facing-right', name: '飞人', speed: 44 },
    { thing: 'elephant', name: '大象', speed: 40, flip: true },
  ]),
  'race-sound': race('米/秒', [
    { thing: 'dashing-away', name: '空气', speed: 340, flip: true },
    { thing: 'droplet', name: '水', speed: 1500 },
    { thing: 'nut-and-bolt', name: '钢铁', speed: 5200 },
  ]),
  'race-vehicles': race('千米/时', [
    { thing: 'person-biking', name: '自行车', speed: 15, flip: true },
    { thing: 'automobile', name: '汽车', speed: 120, flip: true },
    { thing: 'high-speed-train', name: '高铁', speed: 350, flip: true },
    { thing: 'airplane', name: '客机', speed: 900 },
  ]),
  'race-flyers': race('千米/时', [
    { thing: 'mosquito', name: '蚊子', speed: 2, flip: true },
    { thing: 'honeybee', name: '蜜蜂', speed: 25, flip: true },
    { thing: 'bird', name: '雨燕', speed: 110, flip: true },
    { thing: 'eagle', name: '游隼', speed: 320, flip: true },
  ]),
  'race-planets': race(
    '千米/秒',
    [
      { thing: mercury, name: '水星', speed: 47 },
      { thing: venus, name: '金星', speed: 35 },
      { thing: 'globe-showing-asia-australia', name: '地球', speed: 30 },
      { thing: jupiter, name: '木星', speed: 13 },
    ],
    ['#141A44', '#2B2F6B'],
  ),
  'journey-sunlight': journey(
    sun,
    'globe-showing-asia-australia',
    { thing: lightWave },
    (share) =>
      `${Math.floor((share * 500) / 60)}分${String(Math.floor((share * 500) % 60)).padStart(2, '0')}秒`,
    '1亿5000万千米',
    true,
  ),
  'journey-yangtze': journey(
    'snow-capped-mountain',
    'water-wave',
    { thing: 'canoe', grounded: true, down: true },
    (share) => `${tens(share * 6300, 50)}千米`,
    '中国最长的河',
  ),
  'journey-moon': journey(
    'globe-showing-asia-australia',
    'full-moon',
    { thing: 'rocket' },
    (share) => `${tens(share * 38, 1)}万千米`,
    '中间放得下约30个地球',
    true,
  ),
  'journey-train': journey(
    'classical-building',
    'cityscape',
    { thing: 'high-speed-train', flip: true, grounded: true },
    (share) => clock(share * 270),
    '北京到上海 1318千米',
  ),
  'journey-thunder': journey(
    'cloud-with-lightning-and-rain',
    'ear',
    { thing: soundWave, turn: -38 },
    (share) => `${(share * 3).toFixed(1)}秒`,
    '3秒大约是1千米',
    true,
  ),
  'journey-station': journey(
    'globe-showing-asia-australia',
    'satellite',
    { thing: 'rocket' },
    (share) => `${tens(share * 400, 5)}千米`,
    '空间站就在这里',
    true,
  ),
  'journey-tern': journey(
    'polar-bear',
    'penguin',
    { thing: 'dove', flip: true },
    (share) => `${tens(share * 35000, 500)}千米`,
    '飞到南极，再飞回北极',
  ),
  'size-planets': sizes(
    [
      { thing: 'full-moon', name: '月球', size: 3474, label: '直径3474千米' },
      { thing: 'globe-showing-asia-australia', name: '地球', size: 12742, label: '直径约12700千米' },
      { thing: neptune, name: '海王星', size: 49244, label: '直径约5万千米' },
      { thing: jupiter, name: '木星', size: 139820, label: '直径约14万千米' },
      { thing: sun, name: '太阳', size: 1392700, label: '直径约139万千米' },
    ],
    true,
  ),
  'size-animals': sizes([
    { thing: 'rabbit', name: '兔子', size: 0.3, label: '约0.3米' },
    { thing: 'penguin', name: '帝企鹅', size: 1.1, label: '约1.1米' },
    { thing: 'elephant', name: '非洲象', size: 3.2, label: '约3.2米' },
    { thing: 'giraffe', name: '长颈鹿', size: 5.5, label: '约5.5米' },
  ]),
  'size-mountains': sizes([
    { thing: 'mountain', name: '泰山', size: 1533, label: '1533米' },
    { thing: 'mount-fuji', name: '富士山', size: 3776, label: '3776米' },
    { thing: 'snow-capped-mountain', name: '珠穆朗玛峰', size: 8849, label: '8848.86米' },
  ]),
  'size-sea': sizes([
    { thing: 'dolphin', name: '海豚', size: 2.5, label: '约2.5米' },
    { thing: 'shark', name: '大白鲨', size: 5, label: '约5米' },
    { thing: 'whale', name: '蓝鲸', size: 30, label: '约30米' },
  ]),
  'size-balls': sizes([
    { thing: tennisBall, name: '网球', size: 6.7, label: '直径约6.7厘米' },
    { thing: 'baseball', name: '棒球', size: 7.4, label: '直径约7.4厘米' },
    { thing: 'soccer-ball', name: '足球', size: 22, label: '直径约22厘米' },
    { thing: 'basketball', name: '篮球', size: 24.6, label: '直径约24.6厘米' },
  ]),
  'size-eggs': sizes([
    { thing: 'egg', name: '鹌鹑蛋', size: 3, label: '长约3厘米' },
    { thing: 'egg', name: '鸡蛋', size: 5.7, label: '长约5.7厘米' },
    { thing: 'egg', name: '鹅蛋', size: 8.5, label: '长约8.5厘米' },
    { thing: 'egg', name: '鸵鸟蛋', size: 15, label: '长约15厘米' },
  ]),
  'steps-water': steps([
    { thing: 'sun', text: '太阳晒热海水' },
    { thing: 'water-wave', text: '水变成水蒸气升空' },
    { thing: 'cloud', text: '遇冷变成云' },
    { thing: 'cloud-with-rain', text: '云里落下雨' },
    { thing: 'droplet', text: '流进河，回到海' },
  ]),
  'steps-sunflower': steps([
    { thing: seed, text: '一粒种子' },
    { thing: 'seedling', text: '大约一周后发芽' },
    { thing: 'herb', text: '长出茎和叶' },
    { thing: 'sunflower', text: '两三个月后开花' },
  ]),
  'steps-chick': steps([
    { thing: 'egg', text: '母鸡生下蛋' },
    { thing: 'nest-with-eggs', text: '在窝里孵21天' },
    { thing: 'hatching-chick', text: '小鸡啄破蛋壳' },
    { thing: 'front-facing-baby-chick', text: '绒毛干了就会走' },
    { thing: 'rooster', text: '几个月后长大' },
  ]),
  'steps-bread': steps([
    { thing: 'sheaf-of-rice', text: '收割麦子' },
    { thing: flour, text: '磨成面粉' },
    { thing: dough, text: '揉成面团，发酵' },
    { thing: 'fire', text: '放进烤箱' },
    { thing: 'bread', text: '面包出炉啦' },
  ]),
  'steps-butterfly': steps([
    { thing: { drawn: oval(0, 0, 26, 34, ['#FFFDE8', '#DDE6A4']) }, text: '叶子上的卵' },
    { thing: 'bug', text: '毛毛虫拼命吃' },
    { thing: pupa, text: '结成蛹，不吃不动' },
    { thing: 'butterfly', text: '蝴蝶飞出来' },
  ]),
  'steps-paper': steps([
    { thing: 'evergreen-tree', text: '种下的树' },
    { thing: 'wood', text: '锯成木头' },
    { thing: pulp, text: '打成纸浆' },
    { thing: 'page-facing-up', text: '压平晒干成纸' },
    { thing: 'recycling-symbol', text: '用过还能再做' },
  ]),
  'invite-guide': steps([
    { thing: 'mobile-phone-with-arrow', text: '点邀请好友，发邀请卡' },
    { thing: 'handshake', text: '好友扫码下载并登录' },
    { thing: 'memo', text: '好友填写你的邀请码' },
    { thing: 'money-bag', text: '好友第一次提现成功' },
    { thing: 'red-envelope', text: '你的奖励到账啦' },
  ]),
  'count-heart': count(
    100_800,
    (value) => `${tens(value, 100)}次`,
    '每分钟70次，一天约十万次',
    (second) =>
      show('anatomical-heart', 260, 570, 260 * (1 + 0.09 * Math.max(0, Math.sin(second * 7.3)) ** 3)),
  ),
  'count-elephants': count(
    25,
    (value) => `${Math.floor(value)}头大象`,
    '一头蓝鲸约150吨',
    (_, share) =>
      show('spouting-whale', 250, 470, 170) +
      Array.from({ length: Math.floor(25 * share) }, (_, n) =>
        show('elephant', 90 + (n % 5) * 76, 590 + Math.floor(n / 5) * 56, 60),
      ).join(''),
  ),
  'count-bones': count(
    206,
    (value) => `${Math.round(value)}块`,
    '一半以上在手和脚上',
    (second, share) =>
      Array.from({ length: 1 + Math.round(share * 17) }, (_, n) => {
        // Rows of four, 92 apart and 76 down. The number of bones grows from 1 to 18, not to 206,
        // so the fifth row at 784 is the last.
        const [x, y] = [110 + (n % 4) * 92, 480 + Math.floor(n / 4) * 76];
        // The 47 degrees from bone to bone make the heap look untidy. The sine lets each sway by 6
        // degrees, and `n` shifts its phase so they don't move together.
        return turn(n * 47 + Math.sin(second * 2 + n) * 6, x, y, show('bone', x, y, 74));
      }).join(''),
  ),
  'count-octopus': count(
    3,
    (value) => `${Math.floor(value + 0.001)}颗`,
    '两颗管鳃，一颗管全身',
    (second, share) =>
      show('octopus', 260, 620, 280) +
      [140, 260, 380]
        .filter((_, n) => share * 3 >= n + 0.999)
        .map((x) => show('red-heart', x, 440, 72 * (1 + 0.1 * Math.max(0, Math.sin(second * 6)))))
        .join(''),
  ),
  'count-light': count(
    7.5,
    (value) => `${value.toFixed(1)}圈`,
    '光每秒跑30万千米',
    (_, share) => {
      // The angle travelled so far, in radians. After 7.5 rounds the light stops half a turn from
      // where it began, on the left.
      const at = share * 7.5 * 2 * Math.PI;
      // A circle seen from the side: 165 wide but only 46 high. The oval below uses the same
      // numbers, so the light stays on its line.
      const [x, y] = [260 + Math.cos(at) * 165, 580 + Math.sin(at) * 46];
      const orbit = oval(260, 580, 165, 46, { stroke: '#FFE27A', width: 3, opacity: 0.5 });
      const light = show(lightWave, x, y, 90);
      // What is drawn later lies in front. A negative sine puts the light on the upper, far half
      // of the orbit, so it goes before the earth and can be hidden by it; otherwise it goes
      // after. The two conditions exclude each other, so it is drawn once.
      return (
        orbit + (Math.sin(at) < 0 ? light : '') + earth(260, 580, 110) + (Math.sin(at) >= 0 ? light : '')
      );
    },
    true,
  ),
  'count-equator': count(
    40_000,
    (value) => `${tens(value, 100)}千米`,
    '赤道一圈约4万千米',
    (_, share) => {
      // Subtracting a quarter turn starts the walk at the top instead of at the right. A quarter
      // of the way, at 0.25, the angle is 0 and the walker stands at the right: clockwise.
      const at = share * 2 * Math.PI - Math.PI / 2;
      // Three circles around (260, 590): the earth at 130, the line walked so far at 168 and the
      // walker at 190. The arc's first flag must change to 1 past halfway, or SVG would take the
      // short way round: at 0.75 the line has to end at the left by way of the bottom. Adding 90
      // to the angle keeps the walker's feet towards the earth, upright at the top.
      return (
        earth(260, 590, 130) +
        path(
          `M260 422A168 168 0 ${share > 0.5 ? 1 : 0} 1 ${260 + Math.cos(at) * 168} ${590 + Math.sin(at) * 168}`,
          { stroke: '#FFC629', width: 7 },
        ) +
        turn(
          (at * 180) / Math.PI + 90,
          260 + Math.cos(at) * 190,
          590 + Math.sin(at) * 190,
          object('person-walking-facing-right', 260 + Math.cos(at) * 190, 590 + Math.sin(at) * 190, 56),
        )
      );
    },
    true,
  ),
};

// The content tells the app how long a film lasts, while the stage decides how long it really is.
// Stopping here, on loading, keeps the two from drifting apart.
if (stage.seconds !== filmSize.duration) throw new Error('The films are not as long as they are told to be');

/** By the file's name, as the app's content names them. */
export const films: Record<string, Film> = Object.fromEntries(
  [...titles, inviteFilm].map(({ file, title }) => {
    // `films/race-sound` finds the scene `race-sound` and is exported as `media/films/race-sound`;
    // the draw script adds `.jpg` and `.mp4`.
    const scene = scenes[file.replace('films/', '')];
    // A title without a scene stops everything. The other way round nothing is said: a scene that
    // no title names is just not made.
    if (!scene) throw new Error(`Nothing is drawn for ${file}`);
    return [`media/${file}`, film(title, scene)];
  }),
);
