import type { Category } from '../types';
import { animals } from './animals';
import { astronomy } from './astronomy';
import { ballGames } from './ballGames';
import { body } from './body';
import { characterRiddles } from './characterRiddles';
import { characters } from './characters';
import { chess } from './chess';
import { chinaGeography } from './chinaGeography';
import { chinaHistory } from './chinaHistory';
import { chineseExam } from './chineseExam';
import { classics } from './classics';
import { cooking } from './cooking';
import { drivingExam } from './drivingExam';
import { encyclopedia } from './encyclopedia';
import { english } from './english';
import { epidemic } from './epidemic';
import { everydayScience } from './everydayScience';
import { fairyTales } from './fairyTales';
import { festivals } from './festivals';
import { figures } from './figures';
import { films } from './films';
import { flags } from './flags';
import { household } from './household';
import { idioms } from './idioms';
import { knowledge } from './knowledge';
import { logic } from './logic';
import { maths } from './maths';
import { music } from './music';
import { myths } from './myths';
import { objectRiddles } from './objectRiddles';
import { olympics } from './olympics';
import { plants } from './plants';
import { poetry } from './poetry';
import { relics } from './relics';
import { riddles } from './riddles';
import { scienceExam } from './scienceExam';
import { sports } from './sports';
import { trivia } from './trivia';
import { videoQuiz } from './videoQuiz';
import { worldGeography } from './worldGeography';
import { worldHistory } from './worldHistory';

/** Within a tag the categories stand in this order. */
export const categories: Category[] = [
  knowledge,
  encyclopedia,
  animals,
  astronomy,
  chinaGeography,
  worldGeography,
  plants,
  chinaHistory,
  worldHistory,
  figures,
  relics,
  cooking,
  household,
  epidemic,
  idioms,
  poetry,
  classics,
  festivals,
  flags,
  english,
  maths,
  body,
  characters,
  logic,
  riddles,
  sports,
  trivia,
  myths,
  fairyTales,
  films,
  music,
  everydayScience,
  chineseExam,
  drivingExam,
  scienceExam,
  videoQuiz,
  characterRiddles,
  objectRiddles,
  ballGames,
  olympics,
  chess,
];
