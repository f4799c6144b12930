/*
 * Builds an Apollo client that puts the user's token and the app's identity on each request, and
 * shares it through `appStore.client` for code outside React's context. Another token or server
 * root means a new client with an empty cache, so one user's cached data doesn't reach the next.
 */
import { ApolloClient, HttpLink, InMemoryCache } from '@apollo/client';
import { SetContextLink } from '@apollo/client/link/context';
import { useEffect, useMemo } from 'react';
import { headerText } from '#/api/identity';
import { fetchNetInfo } from '#/platform/network';
import { device } from '../records/device';
import { tandorConfig } from '../records/tandorConfig';
import { appStore } from '../stores';

const fixedHeaders = Object.fromEntries(
  Object.entries({
    os: device.OS,
    build: tandorConfig.Build,
    referrer: tandorConfig.AppStore,
    version: tandorConfig.Version,
    appid: tandorConfig.AppID ?? '',
    package: tandorConfig.AppName,
  }).map(([name, value]) => [name, headerText(String(value))]),
);

/** The connection at the first request of the run. */
let network: string | undefined;

function buildClient(token?: string | null, serverRoot?: string) {
  const identify = new SetContextLink(async () => {
    // Asked for until there is a value and then kept, so a later change from Wi-Fi to mobile data
    // doesn't show in the header.
    network ??= (await fetchNetInfo()).type;
    const headers = {
      token: token ?? '',
      Authorization: token ? `Bearer ${token}` : '',
      network,
      ...fixedHeaders,
    };
    return { headers };
  });
  // `||` lets an empty root fall back to the configured one as well.
  const http = new HttpLink({ uri: `${serverRoot || tandorConfig.ServerRoot}/gql` });
  const client = new ApolloClient({
    link: identify.concat(http),
    cache: new InMemoryCache(),
    devtools: { enabled: false },
  });
  return Object.assign(client, { token });
}

/** The library's client for a user, which the library's hooks then write through. */
export function useClientBuilder(token?: string | null, serverRoot?: string): ApolloClient {
  const client = useMemo(() => buildClient(token, serverRoot), [token, serverRoot]);
  useEffect(() => {
    appStore.client = client;
  }, [client]);
  return client;
}
