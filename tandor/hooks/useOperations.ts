/*
 * Gives a post's menu its actions: copying a link, saving the video, deleting and blocking. The
 * deletions and blocks go through `write`, which sends the mutation and then reports the outcome
 * in a toast. Lists learn of a change by an event or by a refetch. The actions work on the post
 * passed to the call; only `copyLink` uses the one given to the hook.
 */
import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient, useQuery } from '@apollo/client/react';
import type { Reread } from '#/api/reread';
import { events } from '#/base/events';
import { exceptionCapture } from '#/helpers/errors';
import { writeClipboard } from '#/services/clipboard';
import { GQL } from '../gql';
import { tandorConfig } from '../records/tandorConfig';
import { download } from '../utils/download';
import { tellFailure } from '../utils/errorMessage';
import { shareLink } from '../utils/shareLink';

type Post = { id: number; video?: { id: number | string; url?: string | null } | null };
type Outcome = {
  done: string;
  failed?: string;
  /** Tells the lists. */
  tell?: () => void;
  refetchQueries?: Reread[];
};

/** What one can do to a post from its menu. */
export function useOperations(post: Post) {
  const client = useApolloClient();
  // Fetched when the menu's view renders, so that the link is usually there before the user taps.
  const { data } = useQuery(GQL.sharePostQuery, { variables: { id: String(post.id) } });

  async function write<Data, Variables extends OperationVariables>(
    mutation: TypedDocumentNode<Data, Variables>,
    variables: Variables,
    { done, failed = '请求失败', tell, refetchQueries }: Outcome,
  ): Promise<void> {
    const [error] = await exceptionCapture(() =>
      client.mutate<Data, OperationVariables>({ mutation, variables, refetchQueries }),
    );
    // Leaves before `tell`, so a list doesn't drop a post that the server has kept.
    if (error) return tellFailure(error, failed);
    tell?.();
    Toast.show({ content: done });
  }

  return {
    async copyLink(): Promise<void> {
      // An answer that is still missing, or an empty one, gives way to a link built on the device.
      const copied = await writeClipboard(data?.sharePost || shareLink('post', post));
      Toast.show({ content: copied ? '复制成功' : '复制失败' });
    },
    async downloadVideo({ id, video }: Post): Promise<void> {
      if (!video?.url) return Toast.show({ content: '下载失败' });
      // The title joins the app id, the post's id and the video's: post 12 with video 34 ends in
      // `12-34`.
      await download({ url: video.url, title: `${tandorConfig.AppID ?? ''}${id}-${video.id}` });
    },
    deleteArticle: ({ id }: Post) =>
      write(
        GQL.deleteArticleMutation,
        { id },
        { tell: () => events.emit('DeleteArticle', id), done: '删除文章成功', failed: '删除文章失败' },
      ),
    deletePost: ({ id }: Post) =>
      write(
        GQL.deletePostMutation,
        { id },
        { tell: () => events.emit('DeletePost', id), done: '删除动态成功', failed: '删除动态失败' },
      ),
    // Emits the same event as `deletePost`, so whoever listens for deleted posts hears of
    // questions too. The mutation calls its variable `issue_id`.
    deleteIssue: ({ id }: Post) =>
      write(
        GQL.deleteIssueMutation,
        { issue_id: id },
        { tell: () => events.emit('DeletePost', id), done: '删除提问成功', failed: '删除失败' },
      ),
    addArticleBlock: ({ id }: Post) =>
      write(
        GQL.addArticleBlockMutation,
        { id },
        { tell: () => events.emit('DislikePost', id), done: '操作成功，将减少此类型内容的推荐！' },
      ),
    addDiagramBlock: () => Toast.show({ content: '操作成功，将减少此类推荐！' }),
    // Blocking a user can affect many posts, so the public list is fetched again instead of being
    // told one id.
    addUserBlock: ({ id }: { id: number }) =>
      write(
        GQL.addUserBlockMutation,
        { id },
        {
          done: '拉黑成功，系统将屏蔽此用户的内容！',
          refetchQueries: [{ query: GQL.publicPostsQuery }],
        },
      ),
  };
}
