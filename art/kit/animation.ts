import { render } from './render';
import type { Picture } from './svg';

type Key = [frame: number, ...value: number[]];

/** A picture that moves. Each track lists its values by frame; one value alone stays. */
export type Piece = {
  picture: Picture;
  /** Where its middle is. */
  at: Key[];
  /** In per cent. */
  size?: Key[];
  opacity?: Key[];
  /** In degrees, at an even speed. */
  turn?: Key[];
};

/** A loop on a square ground, 25 frames a second. The first piece lies on top. */
export type Animation = { frames: number; side: number; pieces: Piece[] };

const soft = { i: { x: 0.5, y: 1 }, o: { x: 0.5, y: 0 } };
const even = { i: { x: 1, y: 1 }, o: { x: 0, y: 0 } };

const track = (keys: Key[], pace = soft) => {
  const values = keys.map(([t, ...s]) => ({ t, s }));
  if (keys.length > 1) return { a: 1, k: values.map((key, n) => ({ ...key, ...(keys[n + 1] && pace) })) };
  const [only] = values;
  return { a: 0, k: only?.s.length === 1 ? only.s[0] : only?.s };
};
const square = (keys: Key[]): Key[] => keys.map(([t, by = 100]) => [t, by, by, 100]);
const inSpace = (keys: Key[]): Key[] => keys.map(([t, x = 0, y = 0]) => [t, x, y, 0]);

/** The animation as a JSON file with its pictures inside. */
export const animate = async ({ frames, side, pieces }: Animation, name: string): Promise<string> => {
  const id = (n: number) => n.toString(36);
  const assets = await Promise.all(
    pieces.map(async ({ picture: { width, height, body } }, n) => {
      const png = await render({ width, height, body, scale: 1 }, '.png');
      const p = `data:image/png;base64,${png.toString('base64')}`;
      return { id: id(n), w: width, h: height, u: '', p, e: 1 };
    }),
  );
  const layers = pieces.map(
    ({ picture, at, size = [[0, 100]], opacity = [[0, 100]], turn = [[0, 0]] }, n) => ({
      ddd: 0,
      ind: n + 1,
      ty: 2,
      nm: id(n),
      refId: id(n),
      sr: 1,
      ks: {
        o: track(opacity, even),
        r: track(turn, even),
        p: track(inSpace(at)),
        a: { a: 0, k: [picture.width / 2, picture.height / 2, 0] },
        s: track(square(size)),
      },
      ao: 0,
      ip: 0,
      op: frames,
      st: 0,
      bm: 0,
    }),
  );
  const head = { v: '5.5.5', fr: 25, ip: 0, op: frames, w: side, h: side, nm: name, ddd: 0 };
  return JSON.stringify({ ...head, assets, layers, markers: [] });
};
