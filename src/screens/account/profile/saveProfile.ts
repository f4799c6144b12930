import { GQL } from '#/api/gql';
import type { UserInfo } from '#/api/types';
import { appStore, userStore } from '#/stores';

// Each throws when it is refused. What was saved shows in the whole app at once.

export async function saveAvatar(picture: string): Promise<void> {
  const { data } = await appStore.client.mutate({
    mutation: GQL.UpdateUserAvatarMutation,
    variables: { avatar: picture },
  });
  const address = data?.updateUserAvatar?.avatar;
  // Pictures are kept by their addresses: the time makes this one new.
  if (address) userStore.changeAvatar(`${address}?t=${Date.now()}`);
}

export async function saveName(name: string): Promise<void> {
  const { data } = await appStore.client.mutate({
    mutation: GQL.UpdateUserNameMutation,
    variables: { name },
  });
  userStore.change({ name: data?.updateUserName?.name ?? name });
}

export async function saveInfo(info: UserInfo): Promise<void> {
  await appStore.client.mutate({ mutation: GQL.SetUserInfoMutation, variables: { data: info } });
  const { gender, ...profile } = info;
  userStore.change({ gender, profile: { ...userStore.me.profile, ...profile } });
}
