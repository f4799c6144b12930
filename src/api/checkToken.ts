import type { ApolloClient } from '@apollo/client';
import { appStore } from '#/stores/appStore';
import { userStore } from '#/stores/userStore';
import { asksToSignIn } from './errors';
import { GQL } from './gql';

let asked: ApolloClient | undefined;

/** Has the server check the token, and signs out when the session has ended. One question serves all who ask. */
export async function checkToken(): Promise<void> {
  const { client } = appStore;
  if (!userStore.login || asked === client) return;
  asked = client;
  const ended = await client
    .query({ query: GQL.CheckTokenQuery, fetchPolicy: 'network-only' })
    .then(() => false, asksToSignIn);
  if (asked === client) asked = undefined;
  // A late answer is about somebody who has left.
  if (client !== appStore.client || !ended) return;
  userStore.signOut();
  Toast.show({ content: '您的身份信息已过期,请重新登录' });
}
