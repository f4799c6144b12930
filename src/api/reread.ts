import type { DocumentNode, OperationVariables } from '@apollo/client';
import { getOperationName } from '@apollo/client/utilities/internal';
import { appStore } from '#/stores/appStore';

export type Reread = { query: DocumentNode; variables?: OperationVariables };

/** Whether each read that is out has been asked for again since it left. */
const out = new Map<string, boolean>();

/**
 * Reads on the main client, whose cache the screens show, what has changed on the server. An answer under way may
 * be older than the change, so what is asked for meanwhile is read once more after it.
 */
export async function reread({ query, variables }: Reread): Promise<void> {
  const name = getOperationName(query) + JSON.stringify(variables);
  if (out.has(name)) {
    out.set(name, true);
    return;
  }
  out.set(name, false);
  const context = { queryDeduplication: false };
  await appStore.client.query({ query, variables, fetchPolicy: 'network-only', context }).catch(() => null);
  const isAskedAgain = out.get(name);
  out.delete(name);
  if (isAskedAgain) await reread({ query, variables });
}
