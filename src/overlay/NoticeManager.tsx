import { observable, runInAction } from 'mobx';
import { Suspense } from 'react';
import { events } from '#/base/events';
import { lazy } from '#/helpers/lazy';
import { LoadingMask, type LoadingMaskProps } from './LoadingMask';
import { MessageBanner, type MessageProps } from './MessageBanner';
import { NoticeRoot } from './NoticeRoot';
import type { ProgressMaskProps } from './ProgressMask';
import { type ToastProps, ToastView } from './ToastView';

// It draws vectors, which the first screen can do without.
const ProgressMask = lazy(() => import('./ProgressMask').then((m) => ({ default: m.ProgressMask })));

type Hiding = { onHide?: () => void };

/** Adds a notice that leaves when its time is over, whatever else its caller does then. */
function addLeaving<P extends Hiding>(props: P, draw: (props: P) => React.ReactElement): number {
  const key: number = NoticeRoot.add(
    draw({
      ...props,
      onHide: () => {
        NoticeRoot.remove(key);
        props.onHide?.();
      },
    }),
  );
  return key;
}

let lastToast = 0;
const progressState = observable({ progress: 0 });

/** Toasts, banners and masks above every screen. */
export const NoticeManager = {
  loadingKey: '' as number | '',
  progressKey: '' as number | '',

  /** A new toast takes the place of the one before it, or neither could be read. */
  toast(props: ToastProps): number {
    NoticeRoot.remove(lastToast);
    lastToast = addLeaving(props, (all) => <ToastView {...all} />);
    return lastToast;
  },
  message: (props: MessageProps): number => addLeaving(props, (all) => <MessageBanner {...all} />),

  show(...[type, props]: ['toast', ToastProps] | ['message', MessageProps]): void {
    if (type === 'toast') NoticeManager.toast(props);
    else if (type === 'message') NoticeManager.message(props);
  },

  hide: (key: number): void => NoticeRoot.remove(key),

  /** Puts the loading mask up, or takes it away when it is up. */
  loading(props: LoadingMaskProps = {}): void {
    if (NoticeManager.loadingKey === '') {
      NoticeManager.loadingKey = NoticeRoot.add(<LoadingMask {...props} />);
      return;
    }
    NoticeRoot.remove(NoticeManager.loadingKey);
    NoticeManager.loadingKey = '';
  },

  /** Puts the progress mask up; then moves it on, or takes it away when called without progress. */
  progress({ progress, ...look }: ProgressMaskProps & { progress?: number } = {}): void {
    if (NoticeManager.progressKey === '') {
      runInAction(() => {
        progressState.progress = 0;
      });
      NoticeManager.progressKey = NoticeRoot.add(
        <Suspense>
          <ProgressMask state={progressState} {...look} />
        </Suspense>,
      );
    } else if (progress) {
      runInAction(() => {
        progressState.progress = progress;
      });
    } else {
      NoticeRoot.remove(NoticeManager.progressKey);
      NoticeManager.progressKey = '';
    }
  },
};

events.listen('removeAllNotice', () => {
  NoticeManager.loadingKey = '';
  NoticeManager.progressKey = '';
});
