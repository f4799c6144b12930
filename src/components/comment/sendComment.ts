import type { ApolloCache } from '@apollo/client';
import { isLost } from '#/api/errors';
import { GQL } from '#/api/gql';
import { mutateMiddleware } from '#/api/middleware';
import type { CommentsQuery, CommentTableEnum, RepliesCommentQuery } from '#/api/types';
import { exceptionCapture } from '#/helpers/errors';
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

/** Comments that the server may have, though its answer never came. */
const lost = new Set<string>();

/** Whether the server has the user's comment, which then shows in its list. Fails while nobody can tell. */
async function isThere({ mediaId, commentType, replyId, content }: Sending): Promise<boolean> {
  const { client } = appStore;
  const isIt = (one: Comment | Reply) =>
    one.user?.id === Number(userStore.me.id) && one.content === content.trim();
  if (!replyId) {
    const variables = { type: commentType, id: mediaId };
    const { data } = await client.query({
      query: GQL.CommentsQuery,
      variables,
      fetchPolicy: 'network-only',
    });
    return !!data?.comments?.data.some(isIt);
  }
  const { parentId: id = replyId } = findReply(replyId);
  // The newest stand last.
  const variables = { id, count: 100 };
  const { data } = await client.query({
    query: GQL.RepliesCommentQuery,
    variables,
    fetchPolicy: 'no-cache',
  });
  const reply = data?.comment?.replies.data.findLast(isIt);
  if (reply) addReply(client.cache, id, reply);
  return !!reply;
}

/** Sends a comment or a reply, unless the server has it already. */
export async function sendComment(sending: Sending): Promise<void> {
  const { mediaId, commentType, replyId, content, onSent, onRefused } = sending;
  const mark = JSON.stringify([userStore.me.id, commentType, mediaId, replyId, content.trim()]);
  if (lost.has(mark)) {
    const [error, found] = await exceptionCapture(() => isThere(sending));
    if (error) return onRefused(error);
    lost.delete(mark);
    if (found) return onSent();
  }
  send({
    ...sending,
    onRefused(error) {
      if (isLost(error)) lost.add(mark);
      onRefused(error);
    },
  });
}

/** Shows it in its list before the server has answered. */
function send({ mediaId, commentType, replyId, content, onSent, onRefused }: Sending): void {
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
