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
/** Each its own: the cache would take two of one id for the same comment. */
export const provisionalId = (): number => --lastProvisional;

/** Whether a comment stands in the list ahead of the server's answer. */
export const isProvisional = ({ id }: { id: number }): boolean => id < 0;

const provisional = (content: string) => {
  const { id, name = null, avatar = null, is_admin = null, gender, level } = userStore.me;
  return {
    __typename: 'Comment' as const,
    id: provisionalId(),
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

/** Puts a reply at the end of a comment's replies, if these have loaded. */
export function addReply(cache: ApolloCache, commentId: number, reply: Reply): void {
  cache.updateQuery({ query: GQL.RepliesCommentQuery, variables: { id: commentId } }, (held) => {
    if (!held?.comment) return;
    const { comment } = held;
    return {
      comment: {
        ...comment,
        comments_count: (comment.comments_count ?? 0) + 1,
        replies: { ...comment.replies, data: [...comment.replies.data, reply] },
      },
    };
  });
}

/** The comment below which a reply stands, and the reply itself, if it is on some list. */
function findReply(id: number): { parentId?: number; answered?: Reply } {
  for (const query of appStore.client.getObservableQueries()) {
    if (query.queryName !== 'RepliesCommentQuery') continue;
    const { comment } = (query.getCurrentResult().data ?? {}) as Partial<RepliesCommentQuery>;
    const answered = comment?.replies.data.find((reply) => reply.id === id);
    if (answered) return { parentId: comment?.id, answered };
  }
  return {};
}

/** A list that couldn't be read has no place for a new comment: it is read now. */
function readMissingComments(mediaId: number) {
  for (const query of appStore.client.getObservableQueries())
    if (
      query.queryName === 'CommentsQuery' &&
      query.variables.id === mediaId &&
      !query.getCurrentResult().data?.comments
    )
      query.refetch().catch(() => null);
}

/** Sends a comment or a reply, and shows it in its list before the server has answered. */
export function sendComment(sending: Sending): void {
  const { mediaId, commentType, replyId, content, onSent, onRefused } = sending;
  const outcome = {
    // The cache of the main client holds the lists.
    client: appStore.client,
    showErrorTips: false,
    onFailure: onRefused,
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
      onCompleted: () => {
        readMissingComments(mediaId);
        onSent();
      },
    });
    return;
  }
  // An answer to a reply joins the list in which that reply stands.
  const { parentId = replyId, answered = null } = findReply(replyId);
  mutateMiddleware({
    ...outcome,
    mutation: GQL.CreateChildCommentMutation,
    variables: { comment_id: replyId, content: content.trim() },
    options: {
      optimisticResponse: { createComment: { ...provisional(content), reply: answered } },
      update: (cache, { data }) => {
        if (data?.createComment) addReply(cache, parentId, data.createComment);
      },
    },
    onCompleted: onSent,
  });
}
