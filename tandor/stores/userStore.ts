import { makeAutoObservable, observableRef } from 'mobx';
import type { Me } from '#/stores/me';
import { Storage as AppStorage } from '#/stores/storage';
import { userStore as session } from '#/stores/userStore';
import { keep, RecordKeys, Storage } from '../storage';

type User = Me & { role?: string | null };

/** The app's session, and what only the library notes about its user. */
class UserStore {
  /** The stored user has been looked at, whether or not there was one. */
  recalledUser = false;
  firstInstall = false;
  hasNewYearReward = false;
  hasNewUserReward = false;
  postion: object = {};

  constructor() {
    makeAutoObservable(this, { postion: observableRef }, { autoBind: true });
    Storage.getItem(RecordKeys.notFirstInstall).then(this.noteInstall);
  }

  get me(): User {
    return session.me;
  }
  get login(): boolean {
    return session.login;
  }
  get isInsider(): boolean {
    return ['EDITOR', 'ADMIN'].includes(this.me.role ?? '');
  }

  recallUser(me?: User | null) {
    if (me?.id) session.setMe(me);
    this.recalledUser = true;
  }
  signIn(me: User) {
    session.signIn(me);
    this.recalledUser = true;
    this.firstInstall = false;
    keep(RecordKeys.notFirstInstall, true);
  }
  signOut() {
    session.signOut();
  }

  /** A late answer must not bring back a user who has signed out, nor change who came after him. */
  changeProfile(changes?: User | null) {
    const { id } = this.me;
    if (!id || String(changes?.id ?? id) !== String(id)) return;
    Object.assign(this.me, changes);
    // Not into the library's memory, which would outlast a sign-out in the app.
    AppStorage.setItem(RecordKeys.me, this.me);
  }
  changeAvatar(url: string) {
    this.changeProfile({ avatar: url });
  }

  repostion(position: object) {
    this.postion = position;
  }

  private noteInstall(signedInBefore: unknown) {
    this.firstInstall = !signedInBefore;
  }
}

export const userStore = new UserStore();
