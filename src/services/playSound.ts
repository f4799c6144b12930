/*
 * Starts one of the bundled sounds by its file name and logs the name when it can't be loaded.
 */
import { type Sound, startSound } from '#/platform/sound';

/**
 * The bundler finds assets by literal paths, so a path put together from the name wouldn't work.
 * The keys double as the type of `file`: a new entry is at once a name that `playSound` accepts.
 */
const sounds = {
  'answer_fail.mp3': require('#/assets/sounds/answer_fail.mp3'),
  'answer_pass.mp3': require('#/assets/sounds/answer_pass.mp3'),
  'competition_bg.mp3': require('#/assets/sounds/competition_bg.mp3'),
  'count_down.mp3': require('#/assets/sounds/count_down.mp3'),
  'game_loser.mp3': require('#/assets/sounds/game_loser.mp3'),
  'game_winner.mp3': require('#/assets/sounds/game_winner.mp3'),
  'load_question.mp3': require('#/assets/sounds/load_question.mp3'),
  'match_success.mp3': require('#/assets/sounds/match_success.mp3'),
  'start_match.mp3': require('#/assets/sounds/start_match.mp3'),
} satisfies Record<string, number>;

/** Plays a sound of the app. One that can't be loaded is missed by nobody. */
export const playSound = (file: keyof typeof sounds, loop = false): Sound =>
  startSound(sounds[file], loop, () => Log('加载错误', file));
