import {
  ApolloClient,
  ApolloLink,
  HttpLink,
  InMemoryCache,
  type WatchQueryFetchPolicy,
} from '@apollo/client';
import { SetContextLink } from '@apollo/client/link/context';
import { ErrorLink } from '@apollo/client/link/error';
import { cacheSizes } from '@apollo/client/utilities';
import { OperationTypeNode } from 'graphql';
import { reaction } from 'mobx';
import { map } from 'rxjs';
import { fetchInTime } from '#/helpers/fetchInTime';
import { appStore } from '#/stores/appStore';
import { deviceReady } from '#/stores/deviceId';
import type { Me } from '#/stores/me';
import { userStore } from '#/stores/userStore';
import { checkToken } from './checkToken';
import { asksToSignIn, errorCode, isTooFast, serverErrors } from './errors';
import { getAuthContext, getAuthHeaders } from './identity';
import { checkUserStatus } from './serverStatus';

const accountDisabled = 10110;

// The caches remember what was read from them, by default up to 50,000 pieces: more than a phone should hold.
cacheSizes['inMemoryCache.maybeBroadcastWatch'] = 300;
cacheSizes['inMemoryCache.executeSelectionSet'] = 1000;
cacheSizes['inMemoryCache.executeSubSelectedArray'] = 500;

const watchSignals = (user: Me) =>
  new ErrorLink(({ error }) => {
    // An answer to somebody who has left says nothing about who is here now.
    if (user.token !== userStore.me.token) return;
    for (const each of serverErrors(error)) {
      if (errorCode(each) !== accountDisabled) continue;
      Toast.show({ content: '您的账号已被停用，如有疑问请加官方QQ群' });
      if (userStore.login) userStore.signOut();
    }
    // The session may have ended on another device.
    if (asksToSignIn(error)) checkToken();
    if (isTooFast(error)) {
      // The same answers come during maintenance, which has a page of its own.
      checkUserStatus().then(
        () => appStore.serverDisabled || Toast.show({ content: '您的点击过快，请稍后再试' }),
      );
    }
  });

/**
 * An answer may bring errors beside data. Reads take what has come, though a field of it failed. Where every field is
 * null, nothing has come: that isn't what was asked for, and no cache keeps it.
 */
const takeWhatCame = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    map((result) => {
      if (!result.errors?.length) return result;
      if (Object.values(result.data ?? {}).every((field) => field === null)) return { ...result, data: null };
      return operation.operationType === OperationTypeNode.QUERY ? { data: result.data } : result;
    }),
  ),
);

/** After its first answer a watched query reads the cache. */
const laterFromCache = (policy: WatchQueryFetchPolicy): WatchQueryFetchPolicy =>
  policy === 'cache-and-network' || policy === 'network-only' ? 'cache-first' : policy;

export function makeClient(user: Me, root = Config.ServerRoot): ApolloClient {
  const token = user.token ?? '';
  let identity: ReturnType<typeof getAuthHeaders> | undefined;
  const identify = new SetContextLink(async () => {
    await deviceReady;
    // The device's id comes with the user's consent.
    if (identity?.headers.uniqueId !== Device.UUID) identity = getAuthHeaders({ user });
    const headers = {
      token,
      ...identity.headers,
      ...getAuthContext().headers,
      Authorization: `Bearer ${token}`,
    };
    return { headers };
  });
  const http = new HttpLink({ fetch: fetchInTime, uri: () => `${root}/gql?${identity?.authQuery}` });
  return new ApolloClient({
    link: ApolloLink.from([identify, takeWhatCame, watchSignals(user), http]),
    // `Platforms` has no id: its fields are joined, or two queries would empty each other's.
    cache: new InMemoryCache({ typePolicies: { Platforms: { merge: true } } }),
    defaultOptions: { watchQuery: { nextFetchPolicy: laterFromCache } },
    devtools: { enabled: false },
  });
}

/** One system has a single root for everything. */
const rootOf = (root: string) => (Device.IOS ? Config.ServerRoot : root);

export const makeWithdrawClient = (user: Me): ApolloClient => makeClient(user, rootOf(Config.WithdrawServer));
export const makeCoverClient = (user: Me): ApolloClient => makeClient(user, rootOf(Config.CoverServer));

export const makeMutationClient = (user: Me): void =>
  appStore.setMutationClient(makeClient(user, rootOf(Config.MutationServer)));
export const makeRewardClient = (user: Me): void =>
  appStore.setRewardClient(makeClient(user, rootOf(Config.RewardServer)));
export const makeSnsClient = (user: Me): void =>
  appStore.setSnsClient(makeClient(user, rootOf(Config.SnsServer)));
export const makeGameClient = (user: Me): void =>
  appStore.setGameClient(makeClient(user, rootOf(Config.GameServer)));

let main: { user: Me; client: ApolloClient } | undefined;

/** Puts the five shared clients for a user into `appStore` and gives the main one, the same for the same record. */
export function makeApolloClient(user: Me): ApolloClient {
  makeMutationClient(user);
  makeRewardClient(user);
  makeSnsClient(user);
  makeGameClient(user);
  if (main?.user !== user) main = { user, client: makeClient(user) };
  appStore.setClient(main.client);
  return main.client;
}

/** From now on the clients follow the signed-in user. */
export const followUser = (): (() => void) =>
  reaction(() => userStore.me, makeApolloClient, { fireImmediately: true });
