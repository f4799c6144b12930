/*
 * Composes the music behind a film from a number: the seed picks the voice and feeds the chance
 * that shapes a motif of 16 steps. Melody, bass and cymbal are laid over the same 64 steps, which
 * fill the film's length exactly.
 */
import { bass, bell, cymbal, hit, type Sound, string, tune, wood } from '../kit/sound';
import { chance } from '../kit/svg';
import { stage } from './stage';

const scale = ['C5', 'D5', 'E5', 'G5', 'A5', 'C6', 'D6', 'E6'];
const ground = ['C', 'A', 'F', 'G', 'C', 'A', 'D', 'G'];
const step = stage.seconds / 64;

/** A little tune of its own for each film: the same five tones, in steps that wander up and down. */
export const music = (seed: number): Sound => {
  const next = chance(seed + 11);
  const voice = [wood, bell, string][seed % 3] ?? wood;
  let place = 2;
  const motif = Array.from({ length: 16 }, (_, n) => {
    // Moves by two tones at most and stops at either end of the scale.
    place = Math.min(scale.length - 1, Math.max(0, place + Math.round(next() * 4 - 2)));
    return n % 4 === 0 || next() > 0.45 ? scale[place] : '-';
  });
  // 16 + 12 + 4 + 16 + 12 steps; the four closing ones added below make 64. Eight bars of bass, 8
  // steps each, need the same sum.
  const melody = [...motif, ...motif.slice(0, 12), 'E5', '-', 'D5', '-', ...motif, ...motif.slice(0, 12)];
  return {
    seconds: stage.seconds,
    room: 35,
    softer: 6,
    strokes: [
      ...tune(voice, step, [...melody, 'G5', 'E5', 'C5', '-'].join(' '), { loud: 0.7 }),
      ...ground.flatMap((tone, bar) =>
        tune(bass, step * 2, `${tone}3 - ${tone}2 -`, { at: bar * 8 * step, loud: 0.6 }),
      ),
      ...Array.from({ length: 16 }, (_, n) => hit(cymbal, (n * 4 + 2) * step, 8000, 0.3)),
    ],
  };
};
