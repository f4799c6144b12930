import type { Picture } from '../kit/svg';
import { brand } from './brand';
import { marks } from './marks';

/** All pictures by set: drawn, and looked at, together. */
export const sets: Record<string, Record<string, Picture>> = { brand, marks };
