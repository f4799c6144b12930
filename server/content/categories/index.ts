import type { Category } from '../types';
import { animals } from './animals';
import { astronomy } from './astronomy';
import { chinaGeography } from './chinaGeography';
import { chinaHistory } from './chinaHistory';
import { cooking } from './cooking';
import { encyclopedia } from './encyclopedia';
import { epidemic } from './epidemic';
import { figures } from './figures';
import { household } from './household';
import { knowledge } from './knowledge';
import { plants } from './plants';
import { relics } from './relics';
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
];
