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

const has = ({ data }: { data: readonly { id: number }[] }, { id }: { id: number }) =>
  data.some((one) => one.id === id);

/** Puts a new comment at the head of its item's list, if that has loaded. What further pages there are stays known. */
export function addComment(
  cache: ApolloCache,
  variables: { type: CommentTableEnum; id: number },
  comment: Comment,
): void {
  cache.updateQuery({ query: GQL.CommentsQuery, variables }, (held) =>
    held?.comments && !has(held.comments, comment)
      ? { comments: { ...held.comments, data: [comment, ...held.comments.data] } }
      : undefined,
  );
}

/** Puts a reply at the end of a comment's replies, if these have loaded. */
export function addReply(cache: ApolloCache, commentId: number, reply: Reply): void {
  cache.updateQuery({ query: GQL.RepliesCommentQuery, variables: { id: commentId } }, (held) => {
    if (!held?.comment || has(held.comment.replies, reply)) return;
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

const newestOf = (known: readonly { id: number }[] = []) => Math.max(0, ...known.map(({ id }) => id));

type Written = { id: number; user: { id: number } | null; content: string | null };

/** What the user has just written. What was known before isn't it, though it may say the same. */
export const isNew =
  (content: string, newest: number) =>
  ({ id, user, content: text }: Written): boolean =>
    id > newest && user?.id === Number(userStore.me.id) && text?.trim() === content.trim();

/** Looks on the server for a comment that the user has just written on an item. */
async function findComment(
  variables: { type: CommentTableEnum; id: number },
  content: string,
  newest: number,
): Promise<{ createComment: Comment } | undefined> {
  const { data } = await appStore.client.query({
    query: GQL.CommentsQuery,
    variables,
    fetchPolicy: 'no-cache',
  });
  const createComment = data?.comments?.data.find(isNew(content, newest));
  return createComment && { createComment };
}

/** Sends a comment or a reply, which shows in its list before the server has answered. */
export function sendComment({ mediaId, commentType, replyId, content, onSent, onRefused }: Sending): void {
  // The cache of the main client holds the lists.
  const { client } = appStore;
  const { cache } = client;
  const outcome = { client, showErrorTips: false, onFailure: onRefused };
  if (!replyId) {
    const item = { type: commentType, id: mediaId };
    const newest = newestOf(cache.readQuery({ query: GQL.CommentsQuery, variables: item })?.comments?.data);
    mutateMiddleware({
      ...outcome,
      mutation: GQL.CreateCommentMutation,
      variables: { ...item, content: content.trim() },
      options: {
        optimisticResponse: { createComment: { ...provisional(content), comments_count: 0 } },
        update: (cache, { data }) => {
          if (data?.createComment) addComment(cache, item, data.createComment);
        },
      },
      async find() {
        const found = await findComment(item, content, newest);
        if (found) addComment(cache, item, found.createComment);
        return found;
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
  const list = { query: GQL.RepliesCommentQuery, variables: { id: parentId } };
  const newest = newestOf(cache.readQuery(list)?.comment?.replies.data);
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
    async find() {
      // The newest stand last.
      const variables = { id: parentId, count: 100 };
      const { data } = await client.query({ ...list, variables, fetchPolicy: 'no-cache' });
      const reply = data?.comment?.replies.data.findLast(isNew(content, newest));
      if (reply) addReply(cache, parentId, reply);
      return reply && { createComment: { ...reply, reply: answered } };
    },
    onCompleted: onSent,
  });
}
