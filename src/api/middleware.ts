import {
  type ApolloClient,
  type DocumentNode,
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
import { userStore } from '#/stores/userStore';
import { isLost, isTooFast, type ServerError, serverErrors } from './errors';
import { type Reread, reread } from './reread';
import { sendOnce } from './sendOnce';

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

/**
 * A watched read for an observer. Fetching a further page doesn't count as loading. A read that fails takes nothing
 * away: then `data` is what the cache holds, and there is an `error` only if that is nothing.
 */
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
  const { error, loading, networkStatus, fetchMore, refetch } = result;
  const answered = (result.data as Data | undefined) ?? undefined;
  const known = answered ?? (error && client.readQuery<Data>({ query, variables })) ?? undefined;
  return {
    data: known,
    error: known === answered ? error : undefined,
    loading: loading && networkStatus !== NetworkStatus.fetchMore,
    variables: result.variables,
    fetchMore,
    refetch,
    netWorkError: !deviceStore.netInfo.isInternetReachable,
  };
}

export type MutateArguments<Data, Variables extends OperationVariables> = {
  mutation: Doc<Data, Variables>;
  variables?: Variables;
  options?: Partial<Omit<ApolloClient.MutateOptions<Data, Variables>, 'refetchQueries' | 'errorPolicy'>> & {
    /** Read again on the main client, whose cache the screens show, unless the server refused the write. */
    refetchQueries?: Reread[];
  };
  client?: ApolloClient;
  /** For what mustn't be there twice: looks on the server for what this write would make, once its answer got lost. */
  find?: () => Promise<Data | undefined>;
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

/** Tells a user's writes apart. Pictures are too large to be remembered: their lengths are enough. */
const nameOf = (mutation: DocumentNode, variables: unknown) =>
  JSON.stringify([userStore.me.id, getOperationName(mutation), variables], (name, value) =>
    name === 'images' && Array.isArray(value) ? value.map((image) => image.length) : value,
  );

let underWay = 0;
/** Some write hasn't told its outcome yet. */
export const isWriting = (): boolean => underWay > 0;

/** A write. It returns at once; its outcome reaches either `onCompleted` or `onFailure`. */
export function mutateMiddleware<Data, Variables extends OperationVariables>({
  mutation,
  variables,
  options: { refetchQueries = [], ...options } = {},
  client = appStore.mutationClient,
  find,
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

  const send = () =>
    client.mutate<Data, Variables>({
      mutation,
      variables,
      ...options,
      errorPolicy: 'all',
    } as ApolloClient.MutateOptions<Data, Variables>);

  underWay += 1;
  if (showLoading) startLoading();
  (find ? sendOnce(nameOf(mutation, variables), find, send) : send())
    .then(({ data, error }) => {
      const [refusal] = serverErrors(error);
      if (refusal) {
        const refused = { ...refusal, message: refusal.message || '操作失败，请稍后再试' };
        report(refused.message);
        onFailure?.(refused);
        onError?.(refused);
        tell(refused.message);
      } else if (error) {
        report(error.message);
        if (isLost(error)) refetchQueries.forEach(reread);
        onFailure?.(error);
        if (!isTooFast(error)) tell(Helper.handleException({ error }));
      } else {
        report('done');
        refetchQueries.forEach(reread);
        onCompleted?.({ data: data as Data });
      }
    })
    .finally(() => {
      underWay -= 1;
      if (showLoading) endLoading();
    });
}
