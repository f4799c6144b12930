import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect } from 'react';
import { GQL } from '#/api/gql';
import { mutateMiddleware } from '#/api/middleware';
import { LoadingView } from '#/components/layout/LoadingView';
import { Keys, Storage, userStore } from '#/stores';
import type { Me } from '#/stores/me';

/** Signs in who was signed in, else a sample user of the local back end. */
async function signIn() {
  const me = await Storage.getItem<Me>(Keys.me);
  if (me) return userStore.setMe(me);
  mutateMiddleware({
    mutation: GQL.SignInMutation,
    variables: { account: '13800000001', password: '123456' },
    onCompleted: ({ data }) => data.signIn && userStore.setMe(data.signIn as Me),
  });
}

/** For controls that talk with the server. */
export const SignedIn = observer(function SignedIn({ children }: { children: ReactNode }) {
  useEffect(() => {
    if (!userStore.login) signIn();
  }, []);
  return userStore.login ? children : <LoadingView />;
});
