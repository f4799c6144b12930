/*
 * Sends a comment or a reply and writes it into the cached list that shows it, before the server
 * has answered. `useCommentMutation` gives the mutation a provisional comment, and `show` places
 * that one and later the real one by the same rules. Lists that aren't in the cache are left alone
 * and get the comment when they load.
 */
import type { ApolloCache } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useCallback, useRef } from 'react';
import { provisionalId } from '#/components/comment/sendComment';
import { exceptionCapture } from '#/helpers/errors';
import { GQL } from '../gql';
import type { addCommentMutation, addCommentMutationVariables } from '../operations.gen';
import { userStore } from '../stores';

type Comment = NonNullable<addCommentMutation['addComment']>;
type Answered = { id: number };
type Commenting = {
  commentAbleType: addCommentMutationVariables['commentable_type'];
  commentAbleId: number;
  /** The comment that it answers, if it does. */
  replyComment?: Answered;
  onCompleted?: (replyComment?: Answered) => void;
  onError?: (reason: string) => void;
};

/** How a comment looks until the server has answered. */
function provisional(body: string, commentable_id: number): Comment {
  const { id, name = null, avatar = null } = userStore.me;
  return {
    __typename: 'Comment',
    id: provisionalId(),
    is_accept: false,
    commentable_id,
    body,
    liked: null,
    likes: 0,
    count_replies: 0,
    time_ago: '1秒前',
    user: { __typename: 'User', id: Number(id), name, avatar },
    comments: {
      __typename: 'CommentPaginator',
      paginatorInfo: { __typename: 'PaginatorInfo', currentPage: 1, hasMorePages: false },
      data: [],
    },
  } as Comment;
}

/** Puts a new comment first in the list that shows it, if that has loaded. */
function show(cache: ApolloCache, to: Commenting, comment: Comment): void {
  const { commentAbleType, commentAbleId, replyComment } = to;
  const first = <Page extends { data: readonly unknown[] }>(page: Page): Page => ({
    ...page,
    data: [comment, ...page.data],
  });
  // Here the list on screen is the replies to one comment, so the new one goes into that comment's
  // own query.
  if (commentAbleType === 'comments') {
    const variables = { id: replyComment?.id ?? commentAbleId };
    cache.updateQuery({ query: GQL.commentRepliesQuery, variables }, (held) =>
      held?.comment ? { comment: { ...held.comment, comments: first(held.comment.comments) } } : undefined,
    );
    return;
  }
  // These have to match the variables with which the list was loaded, `replyCount` included, or
  // the cache finds nothing to update.
  const variables = { commentable_type: commentAbleType, commentable_id: commentAbleId, replyCount: 3 };
  cache.updateQuery({ query: GQL.commentsQuery, variables }, (held) => {
    if (!held?.comments) return;
    if (!replyComment) return { comments: first(held.comments) };
    // A reply to comment 7 goes first among the replies of row 7, and the other rows stay the same
    // objects. If row 7 isn't loaded, nothing changes.
    const data = held.comments.data.map((row) =>
      row.id === replyComment.id ? { ...row, comments: first(row.comments) } : row,
    );
    return { comments: { ...held.comments, data } };
  });
}

/** Gives the function that sends a comment or a reply, which shows in its list at once. */
export function useCommentMutation(commenting: Commenting): (comment: { body: string }) => Promise<void> {
  const client = useApolloClient();
  const latest = useRef(commenting);
  latest.current = commenting;
  return useCallback(
    async ({ body }) => {
      // Taken once per send, so a comment on its way keeps its list and its callbacks even if the
      // user picks another comment to answer meanwhile.
      const to = latest.current;
      const { replyComment } = to;
      const [error] = await exceptionCapture(() =>
        client.mutate({
          mutation: GQL.addCommentMutation,
          variables: {
            commentable_type: replyComment ? 'comments' : to.commentAbleType,
            commentable_id: replyComment?.id ?? to.commentAbleId,
            body: body.trim(),
          },
          optimisticResponse: { addComment: provisional(body, to.commentAbleId) },
          // Runs for the provisional comment and again for the server's. Apollo takes back the
          // provisional write first, so the comment doesn't appear twice, and after a failure it
          // disappears.
          update: (cache, { data }) => {
            if (data?.addComment) show(cache, to, data.addComment);
          },
        }),
      );
      // A failed request ends in `onError` and doesn't reject the promise.
      if (error) to.onError?.(error.message || '评论失败');
      else to.onCompleted?.(replyComment);
    },
    [client],
  );
}
