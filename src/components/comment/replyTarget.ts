/** What is being answered, and the words that say so; without `id` a new comment on the item itself. */
export type ReplyTarget = { id: number | null; content: string };

export const noReply: ReplyTarget = { id: null, content: '' };

export const replyTo = (comment: { id: number; user?: { name?: string | null } | null }): ReplyTarget => ({
  id: comment.id,
  content: `回复 @${comment.user?.name ?? ''}`,
});
