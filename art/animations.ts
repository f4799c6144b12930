import type { Animation, Piece } from './kit/animation';
import { object } from './kit/objects';
import { banknote, cash, glow, goldPiece, hand, packet, rays, twinkle } from './kit/parts';
import { disc, type Picture, picture } from './kit/svg';

const middle = 375;

/** What flies out of the gift: [picture, where to, when it leaves]. */
const prizes: [Picture, [number, number], number][] = [
  [picture(120, 120, cash(60, 60, 58)), [120, 250], 4],
  [picture(120, 120, goldPiece(60, 60, 58)), [630, 240], 10],
  [picture(150, 170, packet(75, 85, 140)), [230, 110], 16],
  [picture(150, 170, packet(75, 85, 140)), [530, 100], 22],
  [picture(170, 100, banknote(85, 50, 160)), [640, 420], 8],
  [picture(170, 100, banknote(85, 50, 160)), [110, 430], 20],
  [picture(90, 90, cash(45, 45, 43)), [380, 60], 12],
  [picture(90, 90, goldPiece(45, 45, 43)), [60, 330], 28],
  [picture(76, 76, cash(38, 38, 36)), [690, 330], 26],
  [picture(60, 60, twinkle(30, 30, 29, '#FFF3B0')), [170, 340], 18],
  [picture(41, 43, twinkle(20.5, 21.5, 20, '#FFFFFF')), [590, 170], 30],
];

const flying = ([drawn, [x, y], leaves]: (typeof prizes)[number], n: number): Piece => ({
  picture: drawn,
  at: [
    [leaves, middle, 400],
    [leaves + 26, x, y],
    [leaves + 44, x, y + 40],
  ],
  size: [
    [leaves, 20],
    [leaves + 20, 100],
  ],
  opacity: [
    [leaves, 0],
    [leaves + 4, 100],
    [leaves + 34, 100],
    [leaves + 44, 0],
  ],
  turn: [
    [leaves, 0],
    [leaves + 44, n % 2 ? 40 : -40],
  ],
});

/** A gift bursts open, and prizes fly out of it. */
const burst: Animation = {
  frames: 75,
  side: 750,
  pieces: [
    ...prizes.map(flying),
    {
      picture: picture(330, 330, object('wrapped-gift', 165, 165, 320)),
      at: [[0, middle, 470]],
      size: [
        [0, 100],
        [5, 88],
        [12, 108],
        [20, 100],
        [75, 100],
      ],
    },
    {
      picture: picture(400, 400, glow(200, 200, 198, '#FFD84D')),
      at: [[0, middle, 420]],
      opacity: [
        [0, 60],
        [12, 100],
        [75, 60],
      ],
    },
    // A twelfth of a turn brings each ray to where the next one was.
    {
      picture: picture(551, 622, rays(275.5, 311, 275, '#FFE58A', 0.8)),
      at: [[0, middle, 420]],
      size: [[0, 130]],
      turn: [
        [0, 0],
        [75, 30],
      ],
    },
  ],
};

const taps = [15, 77];

/** A hand that taps, and the wave that spreads from where it does. */
const tapping: Animation = {
  frames: 125,
  side: 750,
  pieces: [
    {
      picture: picture(360, 360, hand(180, 180, 340, -20)),
      at: [[0, 440, 470]],
      size: [
        [0, 100],
        ...taps.flatMap((at): [number, number][] => [
          [at, 100],
          [at + 8, 82],
          [at + 18, 100],
        ]),
        [125, 100],
      ],
    },
    {
      picture: picture(
        1080,
        1152,
        disc(540, 576, 500, { stroke: '#FFD84D', width: 56 }),
        disc(540, 576, 400, { fill: '#FFF3B0', opacity: 0.35 }),
      ),
      at: [[0, 360, 320]],
      size: taps.flatMap((at): [number, number][] => [
        [at + 7, 6],
        [at + 40, 58],
      ]),
      opacity: [
        [0, 0],
        ...taps.flatMap((at): [number, number][] => [
          [at + 7, 0],
          [at + 8, 90],
          [at + 40, 0],
        ]),
        [125, 0],
      ],
    },
  ],
};

export const animations: Record<string, Animation> = {
  'src/components/guidance/luckdraw_guidance_one.json': burst,
  'src/components/guidance/luckdraw_guidance_two.json': tapping,
};
