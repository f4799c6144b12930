import type { ApolloClient } from '@apollo/client';
import { useCallback } from 'react';
import { exceptionCapture } from '#/helpers/errors';
import { GQL } from '../gql';
import type { fastResolverDouyinVideo } from '../operations.gen';
import { userStore } from '../stores';

type Shared<Result> = {
  shareLink: string;
  content?: string;
  /** Through which the server is asked to fetch the video. */
  client: ApolloClient;
  onSuccess?: (result: Result) => void;
  onFailed?: (reason?: string) => void;
};

/** Callers that only listen to the callbacks needn't catch the failure as well. */
function quiet<Value>(outcome: Promise<Value>): Promise<Value> {
  outcome.catch(() => {});
  return outcome;
}

/** Collects a short video by its share link. The promise fails without a value. */
export function useResolveVideo(shared: Shared<string>): () => Promise<void> {
  const { shareLink, content, client, onSuccess, onFailed } = shared;
  return useCallback(() => {
    const run = async () => {
      const variables = { share_link: shareLink, content };
      const [error] = await exceptionCapture(() =>
        client.mutate({ mutation: GQL.resolveDouyinVideo, variables }),
      );
      if (error) {
        onFailed?.('收藏失败');
        return Promise.reject();
      }
      onSuccess?.('收藏成功');
    };
    return quiet(run());
  }, [shareLink, content, client, onSuccess, onFailed]);
}

/** The same for a post of one's own, which the lists then show. */
export function useFastResolverVideo(
  shared: Shared<ApolloClient.MutateResult<fastResolverDouyinVideo>>,
): () => Promise<true> {
  const { shareLink, content, client, onSuccess, onFailed } = shared;
  return useCallback(() => {
    const run = async () => {
      const query = GQL.userPostsQuery;
      const user_id = Number(userStore.me.id);
      const [error, result] = await exceptionCapture(() =>
        client.mutate({
          mutation: GQL.fastResolverDouyinVideo,
          variables: { share_link: shareLink, content },
          refetchQueries: [
            { query, variables: { user_id, filter: 'all' } },
            { query, variables: { user_id, filter: 'spider', count: 12 } },
          ],
        }),
      );
      if (error) {
        onFailed?.(error.message);
        return Promise.reject();
      }
      onSuccess?.(result);
      return true as const;
    };
    return quiet(run());
  }, [shareLink, content, client, onSuccess, onFailed]);
}
