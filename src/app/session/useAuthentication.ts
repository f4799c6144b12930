import type { ApolloClient } from '@apollo/client';
import { useEffect } from 'react';
import { GQL } from '#/api/gql';
import { exceptionCapture } from '#/helpers/errors';
import { appStore, userStore, useStores } from '#/stores';

async function checkToken(client: ApolloClient) {
  if (!userStore.login) return;
  const [error] = await exceptionCapture(() => client.query({ query: GQL.CheckTokenQuery }));
  // A late answer is about somebody who has left.
  if (client !== appStore.client || !error?.message?.includes('登录')) return;
  userStore.signOut();
  Toast.show({ content: '您的身份信息已过期,请重新登录' });
}

/** Has the server check the token each time the main client changes, and signs out when it has ended. */
export function useAuthentication(): void {
  const { client } = useStores().appStore;
  useEffect(() => {
    checkToken(client);
  }, [client]);
}
