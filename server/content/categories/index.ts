import type { Category } from '../types';
import { animals } from './animals';
import { astronomy } from './astronomy';
import { chinaGeography } from './chinaGeography';
import { encyclopedia } from './encyclopedia';
import { knowledge } from './knowledge';
import { plants } from './plants';
import { worldGeography } from './worldGeography';

/** Within a tag the categories stand in this order. */
export const categories: Category[] = [
  knowledge,
  encyclopedia,
  animals,
  astronomy,
  chinaGeography,
  worldGeography,
  plants,
];
