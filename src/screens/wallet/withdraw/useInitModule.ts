import { useEffect } from 'react';
import { GQL } from '#/api/gql';
import { queryMiddleware } from '#/api/middleware';
import { useStores } from '#/stores';

/** Has the server prepare JD Finance for the user. */
export function useInitModule(): void {
  const { client } = useStores().appStore;
  useEffect(() => {
    if (TOKEN) queryMiddleware({ query: GQL.InitModuleQuery, client });
  }, [client]);
}
