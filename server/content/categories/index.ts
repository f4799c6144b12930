import type { Category } from '../types';

/** Within a tag the categories stand in this order. */
export const categories: Category[] = [];
