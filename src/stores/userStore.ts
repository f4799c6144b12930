import { makeAutoObservable } from 'mobx';
import { Keys } from './keys';
import type { Me } from './me';
import { Storage } from './storage';

class UserStore {
  me: Me = {};
  login = false;
  /** Whether the energy-shortage prompt may still be shown in this run. */
  hasPromptLackTicket = true;
  lastWithdrawMount: number | null = 0;
  alreadyGetLuckdrawResult = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setMe(user: Me) {
    // Server answers are frozen; the store's record isn't.
    this.me = JSON.parse(JSON.stringify(user));
    this.login = true;
    globalThis.TOKEN = user.token ?? null;
  }

  signIn(user: Me) {
    this.setMe(user);
    Storage.setItem(Keys.me, user);
    Storage.setItem(Keys.lastLoginVersion, Config.VersionCode);
  }

  changeAvatar(avatar: string) {
    this.me.avatar = avatar;
    Storage.setItem(Keys.me, this.me);
  }

  /** Leaves nothing of this user for the next one; `appStore` drops its caches when `login` ends. */
  signOut() {
    this.me = {};
    this.login = false;
    this.hasPromptLackTicket = true;
    this.alreadyGetLuckdrawResult = false;
    this.lastWithdrawMount = 0;
    globalThis.TOKEN = null;
    Storage.removeItem(Keys.me);
    Storage.removeItem(Keys.lastWithdrawMount);
  }

  promptLackTicket(may: boolean) {
    this.hasPromptLackTicket = may;
  }

  saveLastWithdrawMount(amount: number) {
    this.lastWithdrawMount = amount;
    Storage.setItem(Keys.lastWithdrawMount, amount);
  }
}

export const userStore = new UserStore();
