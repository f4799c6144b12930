/*
 * Describes the app's small moving pictures in two forms. `animations` holds data: pieces whose
 * place, size, opacity and turn are given as keyframes that begin with a frame number, which
 * `animate` turns into the JSON files. `gifs` holds functions that return the whole picture for a
 * given second, which `loop` turns into GIFs. Both are keyed by the file they end up in, and the
 * draw script walks through them. Keyframes stand in rising order and stay within the animation's
 * `frames`, so shifting one start time means checking what follows it.
 */
import type { Animation, Piece } from './kit/animation';
import type { Film } from './kit/film';
import { object } from './kit/objects';
import { ask, banknote, cash, glow, goldPiece, hand, packet, rays, twinkle } from './kit/parts';
import { disc, type Picture, picture, turn } from './kit/svg';

/**
 * Half of the 750 that `burst` and `tapping` are wide. Only `burst` uses it, as the point its
 * prizes fly from.
 */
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

/**
 * Keyframes count from the frame at which the prize leaves. One that leaves at 4 reaches its place
 * at 30, then sinks by 40 while it fades, and is gone at 48. The whole flight takes 44 frames, so
 * with 75 frames a prize may leave at 31 at the latest; the last one here leaves at 30 and ends at
 * 74. Neighbours in the list turn opposite ways.
 */
const flying = ([drawn, [x, y], leaves]: (typeof prizes)[number], n: number): Piece => ({
  shows: drawn,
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
  name: '初始化空层',
  width: 750,
  pieces: [
    ...prizes.map(flying),
    {
      shows: picture(330, 330, object('wrapped-gift', 165, 165, 320)),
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
      shows: picture(400, 400, glow(200, 200, 198, '#FFD84D')),
      at: [[0, middle, 420]],
      opacity: [
        [0, 60],
        [12, 100],
        [75, 60],
      ],
    },
    // A twelfth of a turn brings each ray to where the next one was.
    {
      shows: picture(551, 622, rays(275.5, 311, 275, '#FFE58A', 0.8)),
      at: [[0, middle, 420]],
      size: [[0, 130]],
      turn: [
        [0, 0],
        [75, 30],
      ],
    },
  ],
};

/**
 * Frames at which the hand starts to press. It is down 8 frames later and up again after 18. The
 * wave starts just before the hand is fully down and is gone 40 frames after the tap, at 55 and
 * 117. Between taps it shrinks back unseen, because its opacity is 0 then. Taps closer than 33
 * frames would put the wave's keyframes out of order.
 */
const taps = [15, 77];

/** A hand that taps, and the wave that spreads from where it does. */
const tapping: Animation = {
  frames: 125,
  name: '初始化空层',
  width: 750,
  pieces: [
    {
      shows: picture(360, 360, hand(180, 180, 340, -20)),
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
      shows: picture(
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

/** Three dots that hop one after another. */
const hopping = (name: string, colour: string): Animation => ({
  name,
  frames: 30,
  width: 120,
  height: 60,
  pieces: [0, 1, 2].map((n) => {
    // Each dot starts 4 frames after the one before: 2, 6 and 10. The last lands at 22, which
    // leaves a short rest before frame 30, where every dot is back as it was at frame 0.
    const [from, top, to] = [2 + n * 4, 8 + n * 4, 14 + n * 4];
    return {
      shows: { width: 20, height: 20, colour },
      at: [
        [0, 20 + n * 40, 40],
        [from, 20 + n * 40, 40],
        [top, 20 + n * 40, 22],
        [to, 20 + n * 40, 40],
        [30, 20 + n * 40, 40],
      ],
      opacity: [
        [0, 45],
        [from, 45],
        [top, 100],
        [to, 45],
        [30, 45],
      ],
    };
  }),
});

/** How high each bar of the music stands, in per cent, every tenth frame. */
const beats = [
  [35, 80, 45, 100, 60, 35],
  [90, 40, 75, 30, 95, 90],
  [50, 100, 35, 70, 25, 50],
  [75, 30, 90, 50, 85, 75],
];
/**
 * The six heights of a bar fall on frames 0 to 50, so a seventh would lie past the end. First and
 * last height are equal in each row, which lets the animation repeat without a jump. Width stays
 * at 100 per cent; only the height changes.
 */
const music: Animation = {
  name: 'now_playing',
  frames: 50,
  width: 100,
  pieces: beats.map((heights, n) => ({
    shows: { width: 14, height: 80, colour: '#FF7D35' },
    at: [[0, 14 + n * 24, 90]],
    size: heights.map((height, beat) => [beat * 10, 100, height]),
  })),
};

/**
 * A star that grows from nothing and vanishes again within 20 frames of `from`. The latest one in
 * `reward` starts at 44 and is gone at 64, before the 75 frames are over.
 */
const sparkle = (x: number, y: number, size: number, from: number): Piece => ({
  shows: picture(size, size, twinkle(size / 2, size / 2, size / 2, '#FFC629')),
  at: [[0, x, y]],
  size: [
    [from, 0],
    [from + 9, 100],
    [from + 20, 0],
  ],
});

/** A red packet that hops, and shakes itself: there is something in it. */
const reward: Animation = {
  name: 'reward',
  frames: 75,
  width: 100,
  pieces: [
    sparkle(87, 22, 24, 16),
    sparkle(13, 36, 18, 26),
    sparkle(88, 70, 16, 44),
    {
      shows: picture(64, 76, packet(32, 38, 63)),
      at: [
        [0, 50, 55],
        [6, 50, 58],
        [15, 50, 43],
        [24, 50, 58],
        [30, 50, 55],
        [75, 50, 55],
      ],
      size: [
        [0, 100],
        [6, 106, 92],
        [15, 97, 103],
        [24, 105, 93],
        [30, 100],
        [75, 100],
      ],
      turn: [
        [0, 0],
        [34, 0],
        [38, -9],
        [44, 9],
        [50, -7],
        [56, 5],
        [60, 0],
        [75, 0],
      ],
    },
  ],
};

/**
 * The key is the path to write to, the `name` inside is part of the animation itself. Both waiting
 * animations are the same three dots in another colour.
 */
export const animations: Record<string, Animation> = {
  'src/assets/animations/loading.json': hopping('loading', '#FF7D35'),
  'src/assets/animations/player_buffering.json': hopping('player_buffering', '#FFFFFF'),
  'src/assets/animations/now_playing.json': music,
  'src/assets/animations/reward.json': reward,
  'src/components/guidance/luckdraw_guidance_one.json': burst,
  'src/components/guidance/luckdraw_guidance_two.json': tapping,
};

/** A wave that comes and goes once in `seconds`. */
const wave = (second: number, seconds: number): number => Math.sin((second / seconds) * 2 * Math.PI);

/** GIFs, for where the app shows a plain picture. */
export const gifs: Record<string, Film> = {
  'bg_get_double_signIn_reward.gif': {
    seconds: 1.6,
    // It shakes, and then rests.
    at: (second) => {
      // Swells from 0 to 1 at half a second and back to 0 at one second, then stays 0 for the
      // rest. The shake itself has three swings in that second: at 0.25 the wave is at -1 and the
      // strength about 0.71, so the packet leans by about -7 degrees.
      const strength = Math.max(0, Math.sin((second / 1) * Math.PI)) * (second < 1 ? 1 : 0);
      return picture(34, 34, turn(wave(second, 1 / 3) * 10 * strength, 17, 20, packet(17, 17.5, 25)));
    },
  },
  'ic_issue.gif': {
    seconds: 2,
    // One sway takes the 2 seconds of the film, so the end meets the beginning. It leans 14
    // degrees one way at 0.5 and the other way at 1.5. The disc stays outside the turn and stands
    // still.
    at: (second) =>
      picture(
        16,
        16,
        disc(8, 8, 7.6, '#FFB36B'),
        turn(wave(second, 2) * 14, 8, 8, ask(8, 8, 10.4, '#FFFFFF', 0.19)),
      ),
  },
};
