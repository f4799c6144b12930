import { useEffect } from 'react';
import { checkToken } from '#/api/checkToken';
import { useStores } from '#/stores';

/** Has the server check the token each time the main client changes, and signs out when it has ended. */
export function useAuthentication(): void {
  const { client } = useStores().appStore;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each client belongs to another session
  useEffect(() => {
    checkToken();
  }, [client]);
}
