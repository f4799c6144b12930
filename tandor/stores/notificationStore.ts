/*
 * Holds what is to be shown to the user: notice queues, unread counts, the loading state and the
 * guides' marks. Senders append a notice and the reduce methods drop the first, so notices leave
 * in the order they came. The share, report and comment modals keep no state here: their methods
 * just emit events for listeners to act on.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import { events } from '#/base/events';
import { GuideKeys, Storage } from '../storage';

/** Oldest first. */
type Queue = readonly unknown[];

class NotificationStore {
  withdrawalNotice: Queue = [];
  rewardNotice: Queue = [];
  remindNotice: Queue = [];
  /** Unread counts by kind, and their sum. */
  unreadNotify: Record<string, number> = {};
  unreadMessages = 0;
  loadingVisible = false;
  loadingTips = '';
  hasModalShown = false;
  inGuidance = false;
  bindAccountRemind = false;
  guides: Record<string, boolean> = {};

  constructor() {
    // The queues are tracked by reference, so a change shows when a new array is assigned. Pushing
    // into one in place would tell no observer.
    makeAutoObservable(
      this,
      { withdrawalNotice: observableRef, rewardNotice: observableRef, remindNotice: observableRef },
      { autoBind: true },
    );
    this.recall();
  }

  async recall() {
    this.bindAccountRemind = Boolean(await Storage.getItem(GuideKeys.bindAccountRemind));
    this.guides.UserAgreementGuide = Boolean(await Storage.getItem(GuideKeys.UserAgreementGuide));
  }

  /** Called once before a long operation and once after it. */
  toggleLoadingVisible(tips?: unknown) {
    // Anything but a string, such as a press event, clears the tips.
    this.loadingTips = typeof tips === 'string' ? tips : '';
    // This flips the flag, so calls must pair up: a second operation begun before the first ends
    // would hide the loading view.
    this.loadingVisible = !this.loadingVisible;
  }
  setLoadingTips(text: string) {
    this.loadingTips = text;
  }

  sendWithdrawalNotice(notice: unknown) {
    this.withdrawalNotice = [...this.withdrawalNotice, notice];
  }
  sendRewardNotice(notice: unknown) {
    this.rewardNotice = [...this.rewardNotice, notice];
  }
  sendRemindNotice(notice: unknown) {
    this.remindNotice = [...this.remindNotice, notice];
  }
  reduceWithdrawalNotice() {
    // [a, b] becomes [b]. An empty queue is left alone, as a new empty array would notify
    // observers for nothing.
    if (this.withdrawalNotice.length) this.withdrawalNotice = this.withdrawalNotice.slice(1);
  }
  reduceRewardNotice() {
    if (this.rewardNotice.length) this.rewardNotice = this.rewardNotice.slice(1);
  }
  reduceRemindNotice() {
    if (this.remindNotice.length) this.remindNotice = this.remindNotice.slice(1);
  }

  openShareModal(target: unknown) {
    events.emit('openShareModal', target);
  }
  closeShareModal() {
    events.emit('closeShareModal');
  }
  openReportModal(target: unknown) {
    events.emit('openReportModal', target);
  }
  closeReportModal() {
    events.emit('closeReportModal');
  }
  openCommentModal(target: unknown) {
    events.emit('openCommentModal', target);
  }
  closeCommentModal() {
    events.emit('closeCommentModal');
  }
}

export const notificationStore = new NotificationStore();
