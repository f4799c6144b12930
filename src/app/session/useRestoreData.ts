/*
 * Brings back the stored session at launch. A user stored by this same build is taken over as he
 * is; one from another build has his token exchanged at the server. Launching does not wait for
 * that exchange, so its answer may come when the app is already in use.
 */
import { useEffect } from 'react';
import { serverErrors } from '#/api/errors';
import { GQL } from '#/api/gql';
import { appStore, Keys, Storage, userStore } from '#/stores';
import { whenBackOnline } from '#/stores/deviceStore';
import type { Me } from '#/stores/me';

/** Renews a session that another build of the app stored. */
async function exchange(token: string) {
  const { client } = appStore;
  const { data, error } = await client.mutate({
    mutation: GQL.SignWithTokenMutation,
    variables: { token },
    errorPolicy: 'all',
  });
  // Somebody has signed in meanwhile.
  if (client !== appStore.client) return;
  if (data?.signInWithToken) return userStore.signIn(data.signInWithToken);
  if (!error) return;
  // Only an answer from the server ends the matter. After any other failure the exchange is tried
  // again once the network is back, if the client is still the same.
  const refused = serverErrors(error).length > 0;
  Toast.show({ content: refused ? '您的身份信息已过期，请重新登录' : Helper.handleException({ error }) });
  if (!refused) whenBackOnline(() => client === appStore.client && exchange(token));
}

async function restore() {
  const me = await Storage.getItem<Me>(Keys.me);
  const version = await Storage.getItem<string>(Keys.lastLoginVersion);
  if (me?.id && version === Config.VersionCode) userStore.setMe(me);
  else if (me?.token) exchange(me.token);
  appStore.restoreCache(me?.id);
  appStore.setLaunched();
}

/** Takes up the session and the settings of earlier runs. */
export function useRestoreData(): void {
  useEffect(() => {
    restore();
  }, []);
}
