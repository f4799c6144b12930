import type { Category } from '../types';
import { animals } from './animals';
import { astronomy } from './astronomy';
import { body } from './body';
import { characters } from './characters';
import { chinaGeography } from './chinaGeography';
import { chinaHistory } from './chinaHistory';
import { classics } from './classics';
import { cooking } from './cooking';
import { encyclopedia } from './encyclopedia';
import { english } from './english';
import { epidemic } from './epidemic';
import { festivals } from './festivals';
import { figures } from './figures';
import { flags } from './flags';
import { household } from './household';
import { idioms } from './idioms';
import { knowledge } from './knowledge';
import { logic } from './logic';
import { maths } from './maths';
import { music } from './music';
import { plants } from './plants';
import { poetry } from './poetry';
import { relics } from './relics';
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
  music,
  videoQuiz,
];
