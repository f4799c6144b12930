import type { Picture } from '../kit/svg';
import { answer } from './answer';
import { avatars } from './avatars';
import { battle } from './battle';
import { brand } from './brand';
import { categories } from './categories';
import { celebrations } from './celebrations';
import { flags } from './flags';
import { grounds } from './grounds';
import { guidance } from './guidance';
import { labels } from './labels';
import { marks } from './marks';
import { earned } from './medals';
import { questions } from './questions';
import { roadSigns } from './roadSigns';
import { signs } from './signs';
import { states } from './states';
import { tasks } from './tasks';
import { tests } from './tests';

/** All pictures by set: drawn, and looked at, together. */
export const sets: Record<string, Record<string, Picture>> = {
  grounds,
  labels,
  tasks,
  guidance,
  celebrations,
  answer,
  states,
  brand,
  battle,
  earned,
  marks,
  signs,
  categories,
  avatars,
  tests,
  flags,
  roadSigns,
  questions,
};
