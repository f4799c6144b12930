import { useApolloClient, useQuery } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import { exceptionCapture } from '#/helpers/errors';
import { identifyDevice } from '#/stores/deviceId';
import { GQL } from '../gql';
import { device } from '../records/device';
import { RecordKeys, Storage, userStore } from '../stores';
import { navigate } from '../utils/navigationService';

/** Brings the user of the last run back, and then what the server knows of him by now. */
export function useRecallUserProfile(isLogin: boolean): void {
  const [recalled, setRecalled] = useState(false);
  const { data } = useQuery(GQL.meMetaQuery, { fetchPolicy: 'network-only', skip: !isLogin });

  useEffect(() => {
    Storage.getItem<typeof userStore.me>(RecordKeys.me).then((stored) => {
      // Whoever has signed in meanwhile stays.
      userStore.recallUser(userStore.login ? null : stored);
      setRecalled(true);
    });
  }, []);
  useEffect(() => {
    if (recalled && data?.me) userStore.changeProfile(data.me);
  }, [recalled, data]);
}

/** Signs a device in by its id when nobody has ever signed in on it. The host asks for the user's consent first. */
export function useAutoSignIn({ isLogin, firstInstall }: { isLogin: boolean; firstInstall: boolean }): void {
  const client = useApolloClient();
  useEffect(() => {
    if (isLogin || !firstInstall) return;
    (async () => {
      await identifyDevice();
      const { UUID } = device;
      if (!UUID) return navigate('Login');
      const [, result] = await exceptionCapture(() =>
        // The session alone keeps its token.
        client.mutate({ mutation: GQL.autoSignInMutation, variables: { UUID }, fetchPolicy: 'no-cache' }),
      );
      // Whoever has signed in meanwhile stays.
      if (userStore.login) return;
      const user = result?.data?.autoSignIn;
      if (user) userStore.signIn(user);
      else navigate('Login');
    })();
  }, [client, isLogin, firstInstall]);
}
