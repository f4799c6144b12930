import { fetchInTime } from '#/helpers/fetchInTime';
import { appStore } from '#/stores/appStore';
import { userStore } from '#/stores/userStore';

async function ask(): Promise<void> {
  const token = encodeURIComponent(userStore.me.token ?? '');
  const answer = await fetchInTime(`${Config.ServerRoot}/api/user?api_token=${token}`).catch(() => null);
  if (answer?.status !== 503) return;
  appStore.setServerStatus(true);
  const text = await answer.text().catch(() => '');
  if (text) appStore.setServerReposeText(text);
}

let asking: Promise<void> | undefined;

/**
 * Asks whether the server is in maintenance. Once it was, the app stays so until it restarts.
 * One answer serves everybody who asks meanwhile.
 */
export function checkUserStatus(): Promise<void> {
  asking ??= ask().finally(() => {
    asking = undefined;
  });
  return asking;
}
