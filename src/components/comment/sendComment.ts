import type { ApolloCache } from '@apollo/client';
import { GQL } from '#/api/gql';
import { mutateMiddleware } from '#/api/middleware';
import type { CommentsQuery, CommentTableEnum, RepliesCommentQuery } from '#/api/types';
import { appStore, userStore } from '#/stores';

export type Comment = NonNullable<CommentsQuery['comments']>['data'][number];
export type Reply = NonNullable<RepliesCommentQuery['comment']>['replies']['data'][number];

type Sending = {
  mediaId: number;
  commentType: CommentTableEnum;
  /** The comment that it answers, if it does. */
  replyId: number | null;
  content: string;
  onSent: () => void;
  onRefused: (error: unknown) => void;
};

let lastProvisional = 0;

/** Whether a comment stands in the list ahead of the server's answer. */
export const isProvisional = ({ id }: { id: number }): boolean => id < 0;

const provisional = (content: string) => {
  const { id, name = null, avatar = null, is_admin = null, gender, level } = userStore.me;
  return {
    __typename: 'Comment' as const,
    // Each its own: the cache would take two of one id for the same comment.
    id: --lastProvisional,
    content,
    user: {
      __typename: 'User' as const,
      id: Number(id),
      name,
      avatar,
      is_admin,
      level: level ? { __typename: 'Level' as const, id: Number(level.id), level: level.level ?? 1 } : null,
      gender: gender === undefined || gender === null ? null : Number(gender),
    },
    liked: false,
    time_ago: '刚刚',
    count_likes: 0,
  };
};

/** Puts a new comment at the head of its item's list, if that has loaded. What further pages there are stays known. */
export function addComment(
  cache: ApolloCache,
  variables: { type: CommentTableEnum; id: number },
  comment: Comment,
): void {
  cache.updateQuery({ query: GQL.CommentsQuery, variables }, (held) =>
    held?.comments ? { comments: { ...held.comments, data: [comment, ...held.comments.data] } } : undefined,
  );
}

/** Puts a reply at the end of a comment's replies. False when these have never loaded, as those of a reply. */
export function addReply(cache: ApolloCache, commentId: number, reply: Reply): boolean {
  const written = cache.updateQuery(
    { query: GQL.RepliesCommentQuery, variables: { id: commentId } },
    (held) => {
      if (!held?.comment) return;
      const { comment } = held;
      return {
        comment: {
          ...comment,
          comments_count: (comment.comments_count ?? 0) + 1,
          replies: { ...comment.replies, data: [...comment.replies.data, reply] },
        },
      };
    },
  );
  return Boolean(written);
}

/** A reply to a reply stands among its parent's: reads the list again that holds the answered one. */
const readRepliesAround = (replyId: number) =>
  appStore.client.refetchQueries({
    include: [GQL.RepliesCommentQuery],
    onQueryUpdated: (query) => {
      const held = query.getCurrentResult().data as RepliesCommentQuery | undefined;
      return Boolean(held?.comment?.replies.data.some(({ id }) => id === replyId));
    },
  });

/** Sends a comment or a reply, and shows it in its list before the server has answered. */
export function sendComment(sending: Sending): void {
  const { mediaId, commentType, replyId, content, onSent, onRefused } = sending;
  const outcome = {
    // The cache of the main client holds the lists.
    client: appStore.client,
    showErrorTips: false,
    onError: onRefused,
    onFailed: onRefused,
  };
  if (!replyId) {
    mutateMiddleware({
      ...outcome,
      mutation: GQL.CreateCommentMutation,
      variables: { id: mediaId, type: commentType, content: content.trim() },
      options: {
        optimisticResponse: { createComment: { ...provisional(content), comments_count: 0 } },
        update: (cache, { data }) => {
          if (data?.createComment) addComment(cache, { type: commentType, id: mediaId }, data.createComment);
        },
      },
      onCompleted: onSent,
    });
    return;
  }
  let listed = false;
  mutateMiddleware({
    ...outcome,
    mutation: GQL.CreateChildCommentMutation,
    variables: { comment_id: replyId, content: content.trim() },
    options: {
      optimisticResponse: { createComment: { ...provisional(content), reply: null } },
      update: (cache, { data }) => {
        listed = Boolean(data?.createComment && addReply(cache, replyId, data.createComment));
      },
    },
    onCompleted: () => {
      if (!listed) readRepliesAround(replyId);
      onSent();
    },
  });
}
