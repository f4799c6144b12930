import type { ReactElement } from 'react';
import type { AnswerResult, Question } from 'tandor/tandor_components/answer/question';
import type { FeedbackComment } from '#/screens/account/support/FeedbackCommentItem';
import type { TaskRecord } from '#/screens/task/taskRecord';
import type { ErrorDialogPayload } from '#/stores/modalStore';

/** What can happen, and what comes with it. Sibling apps add theirs by declaring this interface once more. */
export interface AppEvents {
  // answering
  nextQuestion: number | undefined;
  selectAnswer: string;
  submitAnswers: string;
  answerQuestion: AnswerResult;
  scrollToBottom: Question;
  showComment: Question;
  /** The page of the answering screen to turn to. */
  changeQuestionPage: number;

  // comments
  showCommentInput: undefined;
  hideCommentInput: undefined;
  creatingComment: undefined;
  createCommentSuccess: undefined;
  createCommentFail: undefined;
  /** The comment that a new one shall answer. */
  showFeedComment: FeedbackComment;

  // videos
  /** The user wants less of this author: what is at hand of him goes at once. */
  authorUnwanted: number;
  showMovieCard: undefined;
  hideMovieCard: undefined;

  // what the tabs tell
  completedTasks: TaskRecord[];
  unreadNotificationCount: number;
  withdrawalDone: undefined;

  // layers
  addNotice: { key: number; element: ReactElement };
  removeNotice: { key: number };
  removeAllNotice: undefined;
  layerGone: undefined;
  showErrorDialog: ErrorDialogPayload;
  hideErrorDialog: undefined;
  /** A dialog of the `ModalQueue` has gone. */
  [closed: `${string}Close`]: undefined;

  // the library's, for the pages of its hosts
  openShareModal: unknown;
  closeShareModal: undefined;
  openReportModal: unknown;
  closeReportModal: undefined;
  openCommentModal: unknown;
  closeCommentModal: undefined;
  DeleteArticle: number;
  DeletePost: number;
  DislikePost: number;
}

type Name = keyof AppEvents;
type Payload<N extends Name> = undefined extends AppEvents[N] ? [AppEvents[N]?] : [AppEvents[N]];
type Listener<N extends Name> = (payload: AppEvents[N]) => void;

const listeners = new Map<Name, Set<Listener<never>>>();

/** The in-process event bus. `listen` returns the function that ends the subscription. */
export const events = {
  emit<N extends Name>(name: N, ...[payload]: Payload<N>): void {
    for (const listener of [...(listeners.get(name) ?? [])]) listener(payload as never);
  },
  listen<N extends Name>(name: N, listener: Listener<N>): () => void {
    const set = listeners.get(name) ?? new Set();
    listeners.set(name, set.add(listener));
    return () => set.delete(listener);
  },
};
