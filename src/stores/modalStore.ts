/*
 * Collects the dialogs and cards that wait to be shown. The show methods for rewards and movies
 * append to a list of their own, so entries keep the order in which they came; an error goes out
 * as an event instead.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import type { ReactNode } from 'react';
import { events } from '#/base/events';

export type RewardInfo = { gold?: number | null; ticket?: number | null; contribute?: number | null };

type DialogButtons = {
  buttonName?: string;
  action?: () => void;
  hideButtonName?: string;
  hideAction?: () => void;
};
export type RewardDialogEntry = DialogButtons & { reward: RewardInfo; title?: string };
export type ErrorDialogPayload = DialogButtons & { title?: string; content?: ReactNode };

type Movie = Record<string, unknown>;

class ModalStore {
  movieIntroModal: Movie[] = [];
  movieCardModal: Movie[] = [];
  RewardDialog: RewardDialogEntry[] = [];
  ErrorDialog: ErrorDialogPayload[] = [];
  doubleRewardDialog: RewardDialogEntry[] = [];

  constructor() {
    // The lists are watched by reference, so a push would go unnoticed; the methods therefore put
    // a new array in place.
    makeAutoObservable(
      this,
      {
        movieIntroModal: observableRef,
        movieCardModal: observableRef,
        RewardDialog: observableRef,
        ErrorDialog: observableRef,
        doubleRewardDialog: observableRef,
      },
      { autoBind: true },
    );
  }

  showRewardDialog(entry: RewardDialogEntry) {
    this.RewardDialog = [...this.RewardDialog, entry];
  }
  showDoubleRewardDialog(entry: RewardDialogEntry) {
    this.doubleRewardDialog = [...this.doubleRewardDialog, entry];
  }
  showMovieIntroModal(movie: Movie) {
    this.movieIntroModal = [...this.movieIntroModal, movie];
  }
  showMovieCardModal(card: Movie) {
    this.movieCardModal = [...this.movieCardModal, card];
  }
  showErrorDialog(payload: ErrorDialogPayload) {
    // The ErrorDialog list isn't touched: whoever listens to this event gets the payload.
    events.emit('showErrorDialog', payload);
  }
}

export const modalStore = new ModalStore();
