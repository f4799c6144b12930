import type { Me } from '#/stores/me';
import { userStore } from '#/stores/userStore';

/** Signs in with what the server answered, then goes on. An answer without a user changes nothing. */
export function completeSignIn(user: Me | null | undefined, message: string, goOn: () => void): void {
  if (!user?.token) {
    Toast.show({ content: '登录失败，请稍后再试' });
    return;
  }
  userStore.signIn(user);
  goOn();
  Toast.show({ content: message });
}

/** To the first tab, but whoever was at a video comes back to it. */
export const toHome = (): void => Helper.rootNavigate(Helper.currentTab() === 'Video' ? 'Video' : 'Home');
