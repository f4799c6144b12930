import type { ApolloClient, DocumentNode, OperationVariables } from '@apollo/client';
import { getOperationName } from '@apollo/client/utilities/internal';
import { appStore } from '#/stores/appStore';

export type Reread = { query: DocumentNode; variables?: OperationVariables };

/** For each user's client: whether a read that is out has been asked for again since it left. */
const out = new WeakMap<ApolloClient, Map<string, boolean>>();

/**
 * Reads on the main client, whose cache the screens show, what has changed on the server. An answer under way may
 * be older than the change, so what is asked for meanwhile is read once more after it.
 */
export async function reread({ query, variables }: Reread): Promise<void> {
  const { client } = appStore;
  const reads = out.get(client) ?? new Map<string, boolean>();
  out.set(client, reads);
  const name = getOperationName(query) + JSON.stringify(variables);
  if (reads.has(name)) {
    reads.set(name, true);
    return;
  }
  reads.set(name, false);
  const context = { queryDeduplication: false };
  await client.query({ query, variables, fetchPolicy: 'network-only', context }).catch(() => null);
  const isAskedAgain = reads.get(name);
  reads.delete(name);
  if (isAskedAgain && client === appStore.client) await reread({ query, variables });
}
