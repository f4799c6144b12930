/*
 * Runs one Apollo operation through `useRequest`, which gets a new `run` whenever the client or
 * the variables change. The variables live in state here, while the other options are read from a
 * ref at the time of sending.
 */
import type { ApolloClient, OperationVariables } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useCallback, useRef, useState } from 'react';
import { useRequest } from './useRequest';

type Options<Data, Variables extends OperationVariables> =
  ApolloClient.QueryOptions<Data, Variables> | ApolloClient.MutateOptions<Data, Variables>;

/** Sends a query or a mutation, and again when the returned setter changes its variables. */
export function useApolloApi<Data, Variables extends OperationVariables, Initial = undefined>(
  options: Options<Data, Variables>,
  initialData?: Initial,
) {
  const client = useApolloClient();
  // Only the first render's variables count. Later ones have to come through the setter.
  const [variables, setVariables] = useState(options.variables);
  // Other options than the variables start no run.
  const latest = useRef(options);
  latest.current = options;

  const run = useCallback(async () => {
    // The state's variables go last and replace those in the options.
    const sent = { ...latest.current, variables };
    const { data } =
      'query' in sent
        ? await client.query(sent as ApolloClient.QueryOptions<Data, Variables>)
        : await client.mutate(sent as ApolloClient.MutateOptions<Data, Variables>);
    return data as Data | undefined;
  }, [client, variables]);

  return [useRequest<Data | Initial | undefined>(run, initialData), setVariables] as const;
}
