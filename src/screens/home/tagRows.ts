import type { TagQuery } from '#/api/types';

type Tag = NonNullable<TagQuery['tag']>;
export type SubTag = Tag['subTags'][number];
type Category = Tag['categories']['data'][number];

/** A sub-tag with its question banks, or a question bank that may have others below it. */
export type TagRow = SubTag | Category;

export const isSubTag = (row: TagRow): row is SubTag => 'subTagCategories' in row;

/** The server cuts sub-tags into pages of ten: behind a full one the question banks don't follow yet. */
export const endsWithSubTags = (subTags: SubTag[]): boolean =>
  subTags.length > 0 && subTags.length % 10 === 0;
