import { reaction } from 'mobx';
import type { ReactNode } from 'react';
import { layersOf } from '#/overlay/layersOf';
import { modalStore } from '#/stores';
import type { RewardDialogEntry } from '#/stores/modalStore';

/** Cards over the app that tell what one has won, or why not. */
export const cards = () => layersOf({ kind: 'pop', bounces: true, backdrop: 'rgba(0,0,0,0.3)' });

/**
 * Shows the first entry of a queue. What comes while it is open goes with it when it closes.
 * Returns the function that ends this.
 */
export function followQueue(
  queue: 'RewardDialog' | 'doubleRewardDialog',
  draw: (entry: RewardDialogEntry, close: () => void) => ReactNode,
): () => void {
  const opened = cards();
  const stop = reaction(
    () => modalStore[queue][0],
    (entry) => {
      if (!entry) return;
      opened.show((close) => draw(entry, close), {
        onClose: () => {
          modalStore[queue] = [];
        },
      });
    },
    { fireImmediately: true },
  );
  return () => {
    stop();
    opened.hide();
  };
}
