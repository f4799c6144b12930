import { reaction } from 'mobx';
import type { ReactNode } from 'react';
import { overlays } from '#/overlay/overlays';
import { modalStore } from '#/stores';
import type { RewardDialogEntry } from '#/stores/modalStore';

/** Opens a card over the app. `onClose` runs first, whichever way it closes. */
export const openCard = (draw: (close: () => void) => ReactNode, onClose: () => void) =>
  overlays.show({ kind: 'pop', bounces: true, backdrop: 'rgba(0,0,0,0.3)', draw, onClose });

/**
 * Shows the first entry of a queue. What comes while it is open goes with it when it closes.
 * Returns the function that ends this.
 */
export function followQueue(
  queue: 'RewardDialog' | 'doubleRewardDialog',
  draw: (entry: RewardDialogEntry, close: () => void) => ReactNode,
): () => void {
  let layer: number | undefined;
  const stop = reaction(
    () => modalStore[queue][0],
    (entry) => {
      if (!entry) return;
      layer = openCard(
        (close) => draw(entry, close),
        () => {
          modalStore[queue] = [];
        },
      );
    },
    { fireImmediately: true },
  );
  return () => {
    stop();
    if (layer) overlays.hide(layer);
  };
}
