import type { TagQuery } from '#/api/types';

type Listed = NonNullable<NonNullable<TagQuery['tag']>['categories']>['data'][number];

/** A question bank, as far as the list that it comes from tells. */
export type Category = Partial<Omit<Listed, 'children'>> & { id: number };

/** What a route without a category asks about. */
export const generalKnowledge: Category = { id: 1, name: '知识答题' };
