import { GQL } from '#/api/gql';
import { requireSignIn } from '#/helpers/requireSignIn';
import { appStore, userStore } from '#/stores';

const levelOfUser = () =>
  appStore.client.readQuery({ query: GQL.MeQuery })?.me?.level?.level ?? userStore.me.level?.level;

/** Whether the user may write questions yet: only who is known to be a beginner may not, and hears how he gets there. */
export function mayAuthor(): boolean {
  if (!requireSignIn()) return false;
  if ((levelOfUser() ?? 2) >= 2) return true;
  Toast.show({ content: '达到2级才能出题哦，快去答题升级吧~' });
  return false;
}
