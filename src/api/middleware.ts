import {
  type ApolloClient,
  type ErrorLike,
  NetworkStatus,
  type OperationVariables,
  type TypedDocumentNode,
} from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { getOperationName } from '@apollo/client/utilities/internal';
import { type ErrorRecord, exceptionCapture } from '#/helpers/errors';
import { Loading } from '#/overlay/Loading';
import { fetchNetInfo } from '#/platform/network';
import { appStore } from '#/stores/appStore';
import { deviceStore } from '#/stores/deviceStore';
import { isTooFast, type ServerError, serverErrors } from './errors';
import { type Reread, reread } from './reread';

type Doc<Data, Variables extends OperationVariables> = TypedDocumentNode<Data, Variables>;

const reading = { errorPolicy: 'all', fetchPolicy: 'network-only' } as const;

type QueryArguments<Data, Variables extends OperationVariables> = {
  query: Doc<Data, Variables>;
  variables?: Variables;
  options?: Partial<ApolloClient.QueryOptions<Data, Variables>>;
  client?: ApolloClient;
  startLoading?: () => void;
  endLoading?: () => void;
};

/** One read. `error` is a failed transport; errors inside an answer come with whatever data it has. */
export async function queryMiddleware<Data, Variables extends OperationVariables>({
  query,
  variables,
  options,
  client = appStore.client,
  startLoading,
  endLoading,
}: QueryArguments<Data, Variables>): Promise<{ data?: Data; error: ErrorRecord | null }> {
  await fetchNetInfo().catch(() => null);
  startLoading?.();
  const [error, answer] = await exceptionCapture(async () => {
    const result = await client.query<Data, Variables>({
      ...reading,
      query,
      variables,
      ...options,
    } as ApolloClient.QueryOptions<Data, Variables>);
    if (result.error && serverErrors(result.error).length === 0) throw result.error;
    return result;
  });
  if (error) Log('query failed', getOperationName(query), error.message);
  endLoading?.();
  return { data: (answer?.data as Data | undefined) ?? undefined, error };
}

/** A watched read for an observer. Fetching a further page doesn't count as loading. */
export function useQueryMiddleware<Data, Variables extends OperationVariables>({
  query,
  variables,
  options,
  client = appStore.client,
}: {
  query: Doc<Data, Variables>;
  variables?: Variables;
  options?: Partial<useQuery.Options<Data, Variables>>;
  client?: ApolloClient;
}) {
  const result = useQuery<Data, Variables>(query, {
    ...reading,
    notifyOnNetworkStatusChange: true,
    variables,
    client,
    ...options,
  } as useQuery.Options<Data, Variables>);
  const { data, error, loading, networkStatus, fetchMore, refetch } = result;
  return {
    data: data as Data | undefined,
    error,
    loading: loading && networkStatus !== NetworkStatus.fetchMore,
    fetchMore,
    refetch,
    netWorkError: !deviceStore.netInfo.isInternetReachable,
  };
}

export type MutateArguments<Data, Variables extends OperationVariables> = {
  mutation: Doc<Data, Variables>;
  variables?: Variables;
  options?: Partial<Omit<ApolloClient.MutateOptions<Data, Variables>, 'refetchQueries' | 'errorPolicy'>> & {
    /** Read again on the main client, whose cache the screens show. */
    refetchQueries?: Reread[];
  };
  client?: ApolloClient;
  showLoading?: boolean;
  startLoading?: () => void;
  endLoading?: () => void;
  showErrorTips?: boolean;
  onCompleted?: (answer: { data: Data }) => void;
  /** It didn't succeed: the server refused it, or the connection broke and nobody knows whether it heard. */
  onFailure?: (error: ServerError | ErrorLike) => void;
  /** Besides, for a refusal alone: the first error of the server's answer. */
  onError?: (error: ServerError) => void;
};

/** A write. It returns at once; its outcome reaches either `onCompleted` or `onFailure`. */
export function mutateMiddleware<Data, Variables extends OperationVariables>({
  mutation,
  variables,
  options: { refetchQueries = [], ...options } = {},
  client = appStore.mutationClient,
  showLoading = false,
  startLoading = Loading.show,
  endLoading = Loading.hide,
  showErrorTips = true,
  onCompleted,
  onFailure,
  onError,
}: MutateArguments<Data, Variables>): void {
  const tell = (content: string) => showErrorTips && Toast.show({ content });
  const report = (outcome: string) => Log('mutation', getOperationName(mutation), outcome);

  if (showLoading) startLoading();
  client
    .mutate<Data, Variables>({
      mutation,
      variables,
      ...options,
      errorPolicy: 'all',
    } as ApolloClient.MutateOptions<Data, Variables>)
    .then(({ data, error }) => {
      const [refused] = serverErrors(error);
      if (refused) {
        report(refused.message);
        onFailure?.(refused);
        onError?.(refused);
        tell(refused.message);
      } else if (error) {
        report(error.message);
        onFailure?.(error);
        if (!isTooFast(error)) tell(Helper.handleException({ error }));
      } else {
        report('done');
        refetchQueries.forEach(reread);
        onCompleted?.({ data: data as Data });
      }
    })
    .finally(() => showLoading && endLoading());
}
