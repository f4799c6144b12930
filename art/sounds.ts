/*
 * Describes the app's sounds as data: how long each lasts and which strokes it is made of. Notes
 * are written as text, one step after another, and `tune` turns them into strokes for an
 * instrument, while `hit` adds single ones. The long battle piece is put together from a written
 * melody and an accompaniment worked out from a list of chords.
 */
import {
  bass,
  bell,
  buzz,
  clap,
  cymbal,
  drum,
  hit,
  horn,
  type Sound,
  string,
  tune,
  wind,
  wood,
} from './kit/sound';

/**
 * An eighth note in seconds at 126 beats a minute, about 0.238. Sixteen bars of eight make the
 * piece about 30.5 seconds long.
 */
const eighth = 60 / 126 / 2;
const bars = 16;
/**
 * One chord for each bar, so there have to be as many as `bars` says; with more, the accompaniment
 * would run past the end of the loop.
 */
const chords = 'A F C G A F C G F G E A F G C G'.split(' ');
/**
 * Notes go from low to high. C and E are turned over to begin on G4, which keeps all chords in a
 * narrow range. Each letter used in `chords` needs an entry, or the word undefined would get into
 * the notes.
 */
const triads: Record<string, string[]> = {
  A: ['A4', 'C5', 'E5'],
  F: ['F4', 'A4', 'C5'],
  C: ['G4', 'C5', 'E5'],
  G: ['G4', 'B4', 'D5'],
  E: ['G4', 'B4', 'E5'],
};

/** Each bar has eight steps. Its last one rests, so that a player that falters there isn't heard. */
const battle: Sound = {
  seconds: bars * 8 * eighth,
  loops: true,
  room: 25,
  softer: 9,
  strokes: [
    ...tune(
      wood,
      eighth,
      `- - - - - - - - | - - - - - - - - | - - - - - - - - | - - - - - - E5 G5 |
       A5 - E5 - G5 A5 - E5 | C6 - A5 - G5 - A5 - | G5 - E5 - C5 D5 - E5 | D5 - - B4 D5 - G5 - |
       A5 - A5 C6 - A5 G5 - | B5 - B5 D6 - B5 A5 - | G5 - B5 - E6 - D6 B5 | C6 - A5 - - - E5 G5 |
       A5 - C6 - A5 - F5 - | G5 - B5 - D6 - B5 - | E6 - D6 C6 - G5 - E5 | D5 - G5 - B5 - - -`,
      { loud: 0.75 },
    ),
    ...chords.flatMap((chord, bar) => {
      const at = bar * 8 * eighth;
      const [low, middle, high] = triads[chord] ?? [];
      // The accompaniment leaves the eighth step empty: bass and strings have seven notes, and no
      // drum, clap or cymbal falls on step 7, counted from 0. For A the bass plays A2 A2 A3 A2 A2
      // A3 A2.
      return [
        ...tune(bass, eighth, [2, 2, 3, 2, 2, 3, 2].map((octave) => `${chord}${octave}`).join(' '), {
          at,
          loud: 0.8,
        }),
        ...tune(string, eighth, `${low} ${high} ${middle} ${high} ${low} ${high} ${middle}`, {
          at,
          loud: 0.22,
        }),
        ...[0, 2, 4, 6].map((step) => hit(drum, at + step * eighth, 50, 1)),
        ...[2, 6].map((step) => hit(clap, at + step * eighth, 1800, 0.5)),
        ...[1, 3, 5].map((step) => hit(cymbal, at + step * eighth, 8000, 0.5)),
      ];
    }),
  ],
};

/** A folk song, as it is plucked. */
const jasmine = tune(
  string,
  0.3,
  `E5 - E5 G5 A5 C6 C6 A5 | G5 - G5 A5 G5 - - - | E5 - E5 G5 A5 C6 C6 A5 | G5 - G5 A5 G5 - - - |
   G5 - G5 - G5 - E5 G5 | A5 - A5 - G5 - - - | E5 - D5 E5 G5 - E5 D5 | C5 - C5 D5 C5 - - -`,
);

/**
 * `seconds` has to leave time for the last note to fade: the winner's final chord starts at 10 ×
 * 0.13 = 1.3 of 2.2 seconds, and the bell's `at` is set to that same moment. Change the horn's
 * step and `at` has to change too. The song's 64 steps of 0.3 take 19.2 of its 19.6 seconds.
 */
export const sounds: Record<string, Sound> = {
  'answer_pass.mp3': { seconds: 0.9, strokes: tune(bell, 0.085, 'G5 C6 E6') },
  'answer_fail.mp3': { seconds: 0.5, softer: 1, strokes: tune(buzz, 0.17, 'E3 C3') },
  'count_down.mp3': { seconds: 2.5, strokes: tune(wood, 1, 'A5 A5 A5') },
  'load_question.mp3': { seconds: 0.55, softer: 2, strokes: [hit(wind, 0, 420)] },
  'start_match.mp3': {
    seconds: 1,
    strokes: [...tune(horn, 0.11, 'G4 C5 - G5'), ...tune(bell, 0.11, '- - - C6+G6', { loud: 0.4 })],
  },
  'match_success.mp3': {
    seconds: 1.3,
    strokes: [hit(drum, 0, 50, 1.2), hit(clap, 0, 2600, 0.6), ...tune(bell, 0.05, 'C5+E5 G5 C6 E6+G6')],
  },
  'game_winner.mp3': {
    seconds: 2.2,
    strokes: [
      ...tune(horn, 0.13, 'C5 C5 C5 E5 - C5 E5 G5+E5+C5 - - C6+G5+E5'),
      ...tune(bell, 0.065, 'C6 E6 G6 C7', { at: 1.3, loud: 0.35 }),
    ],
  },
  'game_loser.mp3': { seconds: 1.9, strokes: tune(wood, 0.22, 'G4+E5 - E4+C5 D4+B4 - C4+A4') },
  'competition_bg.mp3': battle,
  '/storage/app/audio/guess_song.mp3': { seconds: 19.6, strokes: jasmine, room: 45 },
};
