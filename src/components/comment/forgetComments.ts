import { GQL } from '#/api/gql';
import type { CommentTableEnum } from '#/api/types';
import { appStore } from '#/stores';

/** Frees the memory that an item's comments take, where one item follows another without end. */
export function forgetComments(variables: { type: CommentTableEnum; id: number }): void {
  const { cache } = appStore.client;
  const held = cache.readQuery({ query: GQL.CommentsQuery, variables });
  // Each of them holds its replies.
  for (const { id } of held?.comments?.data ?? []) cache.evict({ fieldName: 'comment', args: { id } });
  cache.evict({ fieldName: 'comments', args: variables });
  cache.gc();
}
