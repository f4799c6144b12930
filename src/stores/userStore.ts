import { makeAutoObservable, reaction } from 'mobx';
import { Keys } from './keys';
import type { Me } from './me';
import { Storage, storeFor } from './storage';

class UserStore {
  me: Me = {};
  login = false;
  /** The app has made his account in this run. */
  justMade = false;
  /** Whether the energy-shortage prompt may still be shown in this run. */
  hasPromptLackTicket = true;
  lastWithdrawMount: number | null = 0;
  alreadyGetLuckdrawResult = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setMe(user: Me) {
    if (user.id !== this.me.id) this.forget();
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

  /** Takes what has changed of the signed-in user, for this run and the next. */
  change(fields: Partial<Me>) {
    Object.assign(this.me, fields);
    // Having just joined counts for this run only.
    Storage.setItem(Keys.me, { ...this.me, isNewUser: undefined });
  }

  changeAvatar(avatar: string) {
    this.change({ avatar });
  }

  /** Leaves nothing of this user for the next one; `appStore` drops its caches at the same time. */
  signOut() {
    this.me = {};
    this.login = false;
    globalThis.TOKEN = null;
    this.forget();
    Storage.removeItem(Keys.me);
    Storage.removeItem(Keys.lastWithdrawMount);
  }

  setJustMade(made: boolean) {
    this.justMade = made;
  }

  promptLackTicket(may: boolean) {
    this.hasPromptLackTicket = may;
  }

  saveLastWithdrawMount(amount: number) {
    this.lastWithdrawMount = amount;
    storeFor(this.me.id, Keys.lastWithdrawMount, amount);
  }

  private forget() {
    this.justMade = false;
    this.hasPromptLackTicket = true;
    this.alreadyGetLuckdrawResult = false;
    this.lastWithdrawMount = 0;
  }
}

export const userStore = new UserStore();

/**
 * Runs when somebody else signs in than was here last. Whoever comes back finds his open pages and what he wrote;
 * nobody finds another's.
 */
export function onNextUser(run: () => void): () => void {
  let last = userStore.me.id;
  return reaction(
    () => userStore.me.id,
    (id) => {
      if (id === undefined) return;
      const isAnother = last !== undefined && id !== last;
      last = id;
      if (isAnother) run();
    },
  );
}
