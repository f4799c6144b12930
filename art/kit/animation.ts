import { render } from './render';
import type { Picture } from './svg';

type Key = [frame: number, ...value: number[]];

/** A plain rounded bar; round when all three are alike, halved. */
type Bar = { width: number; height: number; colour: string };

/** Something that moves. Each track lists its values by frame; one value alone stays. */
export type Piece = {
  /** Bars stay sharp in any size, and stand on their foot. */
  shows: Picture | Bar;
  at: Key[];
  /** In per cent: both ways alike, or across and up. */
  size?: Key[];
  opacity?: Key[];
  /** In degrees, at an even speed. */
  turn?: Key[];
};

/** A loop of 25 frames a second. The first piece lies on top. */
export type Animation = { name: string; frames: number; width: number; height?: number; pieces: Piece[] };

const soft = { i: { x: 0.5, y: 1 }, o: { x: 0.5, y: 0 } };
const even = { i: { x: 1, y: 1 }, o: { x: 0, y: 0 } };
const full: Key[] = [[0, 100]];
const upright: Key[] = [[0, 0]];
const still = (k: number | number[]) => ({ a: 0, k });

const track = (keys: Key[], pace = soft) => {
  const values = keys.map(([t, ...s]) => ({ t, s }));
  if (keys.length > 1) return { a: 1, k: values.map((key, n) => ({ ...key, ...(keys[n + 1] && pace) })) };
  const [only] = values;
  return { a: 0, k: only?.s.length === 1 ? only.s[0] : only?.s };
};
const bothWays = (keys: Key[]): Key[] => keys.map(([t, x = 100, y = x]) => [t, x, y, 100]);
const inSpace = (keys: Key[]): Key[] => keys.map(([t, x = 0, y = 0]) => [t, x, y, 0]);

const shapeOf = ({ width, height, colour }: Bar) => {
  const parts = [1, 3, 5].map((from) => Number.parseInt(colour.slice(from, from + 2), 16) / 255);
  return {
    ty: 4,
    shapes: [
      {
        ty: 'gr',
        it: [
          { ty: 'rc', d: 1, s: still([width, height]), p: still([0, -height / 2]), r: still(width / 2) },
          { ty: 'fl', c: still([...parts, 1]), o: still(100), r: 1 },
          { ty: 'tr', p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) },
        ],
      },
    ],
  };
};

/** The animation as a JSON file with its pictures inside. */
export const animate = async ({
  name,
  frames,
  width,
  height = width,
  pieces,
}: Animation): Promise<string> => {
  const id = (n: number) => n.toString(36);
  const assets: object[] = [];
  const layers = [];
  for (const [n, { shows, at, size = full, opacity = full, turn = upright }] of pieces.entries()) {
    const isPicture = 'body' in shows;
    if (isPicture) {
      const png = await render({ ...shows, scale: 1 }, '.png');
      const p = `data:image/png;base64,${png.toString('base64')}`;
      assets.push({ id: id(n), w: shows.width, h: shows.height, u: '', p, e: 1 });
    }
    layers.push({
      ddd: 0,
      ind: n + 1,
      ...(isPicture ? { ty: 2, refId: id(n) } : shapeOf(shows)),
      nm: id(n),
      sr: 1,
      ks: {
        o: track(opacity, even),
        r: track(turn, even),
        p: track(inSpace(at)),
        a: still(isPicture ? [shows.width / 2, shows.height / 2, 0] : [0, 0, 0]),
        s: track(bothWays(size)),
      },
      ao: 0,
      ip: 0,
      op: frames,
      st: 0,
      bm: 0,
    });
  }
  const head = { v: '5.5.5', fr: 25, ip: 0, op: frames, w: width, h: height, nm: name, ddd: 0 };
  return JSON.stringify({ ...head, assets, layers, markers: [] });
};
