import { chance } from './svg';
import { run } from './tools';

const rate = 44100;

/** How an instrument sounds: for a pitch in hertz, its wave over the seconds since the stroke. */
type Voice = { lasts: number; wave: (hertz: number) => (second: number) => number };
type Stroke = { voice: Voice; at: number; hertz: number; loud: number };

/** `loops`: the end runs into the beginning. `room` is the echo, `softer` in decibels; all others are equally loud. */
export type Sound = { seconds: number; strokes: Stroke[]; loops?: boolean; room?: number; softer?: number };

const turnOf = (hertz: number, second: number): number => Math.sin(2 * Math.PI * hertz * second);
const fading = (second: number, speed: number): number => Math.exp(-second * speed);

/** Overtones: [times the pitch, how loud, how fast they fade]. */
const struck = (lasts: number, overtones: [number, number, number][]): Voice => ({
  lasts,
  wave: (hertz) => (second) =>
    overtones.reduce(
      (sum, [times, loud, speed]) => sum + loud * turnOf(hertz * times, second) * fading(second, speed),
      0,
    ),
});

export const bell = struck(1.6, [
  [1, 1, 4],
  [2, 0.35, 6],
  [3.01, 0.18, 10],
  [5.4, 0.06, 18],
]);
export const wood = struck(0.7, [
  [1, 1, 11],
  [3.9, 0.22, 30],
  [9.2, 0.06, 60],
]);
export const string = struck(1.8, [
  [1, 1, 3.2],
  [2, 0.5, 4.5],
  [3, 0.28, 6],
  [4, 0.16, 8],
  [5, 0.08, 11],
]);
export const bass = struck(0.45, [
  [1, 1, 6],
  [2, 0.4, 9],
  [3, 0.12, 14],
]);
export const horn: Voice = {
  lasts: 0.9,
  wave: (hertz) => (second) => {
    const swell = Math.min(1, second / 0.03) * fading(Math.max(0, second - 0.12), 5);
    return (
      swell * [1, 2, 3, 4, 5].reduce((sum, times) => sum + turnOf(hertz * times, second) / times ** 1.4, 0)
    );
  },
};
/** Two tones so near to each other that they rub. */
export const buzz: Voice = {
  lasts: 0.2,
  wave: (hertz) => (second) => {
    const swell = Math.min(1, second / 0.015) * Math.min(1, (0.2 - second) / 0.05);
    return (
      swell * [1, 1.03, 2, 3].reduce((sum, times) => sum + turnOf(hertz * times, second) / (1 + times), 0)
    );
  },
};
export const drum: Voice = {
  lasts: 0.4,
  wave: () => (second) =>
    Math.sin(2 * Math.PI * (48 * second + 4 * (1 - fading(second, 30)))) * fading(second, 10),
};
/** Noise between two pitches; the pitch moves from the stroke's own by `sweep` octaves and back. */
const hiss = (lasts: number, swell: (second: number) => number, sweep = 0): Voice => ({
  lasts,
  wave: (hertz) => {
    const next = chance(Math.round(hertz));
    let [low, band] = [0, 0];
    return (second) => {
      const pitch = hertz * 2 ** (sweep * Math.sin((Math.PI * second) / lasts));
      const pace = 2 * Math.sin((Math.PI * Math.min(pitch, 9000)) / rate);
      low += pace * band;
      band += pace * (next() * 2 - 1 - low - 0.7 * band);
      return band * swell(second);
    };
  },
});
export const cymbal = hiss(0.09, (second) => fading(second, 55));
export const clap = hiss(0.22, (second) => fading(second, 24));
export const wind = hiss(0.5, (second) => Math.sin((Math.PI * second) / 0.5) ** 2, 2.2);

const steps: Record<string, number> = { C: -9, D: -7, E: -5, F: -4, G: -2, A: 0, B: 2 };
const hertzOf = (name: string): number =>
  440 * 2 ** ((steps[name[0] as string] ?? 0) / 12 + Number(name.slice(1)) - 4);

/** One name for each step of this many seconds, as "C5 - E5"; "+" joins what sounds together, "|" only helps the eye. */
export const tune = (voice: Voice, step: number, notes: string, { at = 0, loud = 1 } = {}): Stroke[] =>
  notes
    .split(/[\s|]+/)
    .filter(Boolean)
    .flatMap((name, n) =>
      name === '-'
        ? []
        : name.split('+').map((one) => ({ voice, at: at + n * step, hertz: hertzOf(one), loud })),
    );
export const hit = (voice: Voice, at: number, hertz: number, loud = 1): Stroke => ({
  voice,
  at,
  hertz,
  loud,
});

const mix = ({ seconds, strokes, loops }: Sound): Float32Array => {
  const track = new Float32Array(Math.round(seconds * rate));
  for (const { voice, at, hertz, loud } of strokes) {
    const wave = voice.wave(hertz);
    const [start, length] = [Math.round(at * rate), Math.round(voice.lasts * rate)];
    for (let n = 0; n < length; n++) {
      const edge = Math.min(1, n / (0.003 * rate), (length - n) / (0.02 * rate));
      const place = loops ? (start + n) % track.length : start + n;
      if (place < track.length) track[place] = (track[place] ?? 0) + wave(n / rate) * loud * edge;
    }
  }
  return track;
};

/** The loudest 0.3 seconds, of which an ear hears low tones less. */
const loudness = (track: Float32Array): number => {
  const span = Math.min(track.length, 0.3 * rate);
  let [before, sum, most, kept] = [0, 0, 0, 0];
  const power = track.map((value) => {
    kept = 0.97 * (kept + value - before);
    before = value;
    return kept ** 2;
  });
  for (let n = 0; n < power.length; n++) {
    sum += (power[n] ?? 0) - (power[n - span] ?? 0);
    most = Math.max(most, sum);
  }
  return Math.sqrt(most / span);
};

/** Writes an MP3 file. */
export const record = (sound: Sound, file: string): void => {
  const { loops, seconds, room = 20, softer = 0 } = sound;
  const track = mix(sound);
  const gain = (0.14 * 10 ** (-softer / 20)) / loudness(track);
  const even = track.map((value) => Math.tanh(value * gain * 1.1) / 1.1);
  // The second round of a loop begins with the echo of the first one.
  const input = Buffer.concat(Array(loops ? 2 : 1).fill(Buffer.from(even.buffer)));
  const effects = ['reverb', `${room}`, '60', '40'];
  const edges = loops
    ? ['trim', `${track.length}s`, `${track.length}s`]
    : ['fade', 't', '0.004', `${seconds}`, '0.06'];
  const raw = ['-t', 'f32', '-r', `${rate}`, '-c', '1', '-'];
  const heard = run(
    'sox',
    ['-D', ...raw, '-t', 'wav', '-b', '16', '-c', '1', '-', ...effects, ...edges],
    input,
  );
  // This one notes in the file where the sound begins and ends, so that loops have no gap.
  run(
    'ffmpeg',
    ['-v', 'error', '-y', '-i', '-', '-b:a', '64k', '-flags', '+bitexact', '-map_metadata', '-1', file],
    heard,
  );
};
