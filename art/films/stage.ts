import type { Film } from '../kit/film';
import { box, fade, type Paint, type Picture, picture } from '../kit/svg';
import { words } from '../kit/words';

/** Where films play: above and below lie the app's own words, on the lower right its buttons. */
export const stage = { width: 540, height: 960, seconds: 12 };

export const soft = (share: number): number => {
  const t = Math.min(1, Math.max(0, share));
  return t * t * (3 - 2 * t);
};

/** From 0 to 1 between two seconds. */
export const during = (second: number, from: number, to: number): number =>
  soft((second - from) / (to - from));

/** Lettering that fits the width and is there from `from` on. */
export const line = (text: string, y: number, size: number, shown = 1): string => {
  const fitting = Math.min(size, 470 / [...text].reduce((sum, one) => sum + (one < '⺀' ? 0.55 : 1), 0));
  return shown > 0 ? fade(shown, words(text, 270, y, fitting, { outline: '#17325C' })) : '';
};

/** A scene draws what moves; title and sky are the same for all. */
export type Scene = { sky: Paint; at: (second: number) => string };

/** The title stands from the first picture on, which is the cover. */
export const film = (title: string, { sky, at }: Scene): Film => ({
  seconds: stage.seconds,
  at: (second): Picture => ({
    ...picture(stage.width, stage.height, box(0, 0, 540, 960, 0, sky), at(second), line(title, 180, 58)),
    scale: 1,
  }),
});
