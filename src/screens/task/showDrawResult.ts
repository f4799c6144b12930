import { runInAction } from 'mobx';
import { GQL } from '#/api/gql';
import { queryMiddleware } from '#/api/middleware';
import { overlays } from '#/overlay/overlays';
import { userStore } from '#/stores';
import { LuckDrawMissOverlay, LuckDrawWinOverlay } from './luckDrawOverlays';

const won = 1;

/** Tells the user how his last draw went, once in a run, and while he still looks at his tasks. */
export async function showDrawResult(isInFront: () => boolean): Promise<void> {
  const { id } = userStore.me;
  if (userStore.alreadyGetLuckdrawResult || id === undefined) return;
  const { data, error } = await queryMiddleware({
    query: GQL.LuckyUserQuery,
    variables: { user_id: Number(id) },
  });
  if (error) return Toast.show({ content: Helper.handleException({ error }) });
  const luckyUser = data?.luckyUser;
  if (!luckyUser) return;
  overlays.whenClear(() => {
    // Another visit of the tab, or another user, may have come first.
    if (!isInFront() || userStore.alreadyGetLuckdrawResult || userStore.me.id !== id) return;
    runInAction(() => {
      userStore.alreadyGetLuckdrawResult = true;
    });
    if (luckyUser.status === won) LuckDrawWinOverlay.show({ luckyUser });
    else LuckDrawMissOverlay.show();
  });
}
