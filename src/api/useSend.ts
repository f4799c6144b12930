import type { OperationVariables } from '@apollo/client';
import { useRef, useState } from 'react';
import { requireSignIn } from '#/helpers/requireSignIn';
import { overlays } from '#/overlay/overlays';
import { isLost, isRefusal } from './errors';
import { type MutateArguments, mutateMiddleware } from './middleware';

type Write<Data, Variables extends OperationVariables> = MutateArguments<Data, Variables> & {
  /** In place of `onFailure`: refused after an answer got lost. The first try had most likely arrived. */
  onArrived?: () => void;
};

type Options = {
  byVisitors?: boolean;
  /** What the writes are about, if it outlasts the view that sends them. */
  about?: object;
};

/** Whose writes have lost an answer. */
const lost = new WeakSet<object>();

/**
 * Writes of a screen, one at a time: what is sent while another is under way is dropped. Whoever isn't signed in is led
 * to the sign-in, and comes back to what he has written.
 */
export function useSend({ byVisitors = false, about }: Options = {}) {
  const [sending, setSending] = useState(false);
  const underWay = useRef(false);
  const subject = useRef(about ?? {}).current;

  const [send] = useState(
    () =>
      <Data, Variables extends OperationVariables>(write: Write<Data, Variables>): void => {
        if (underWay.current) return;
        if (!byVisitors && !requireSignIn()) {
          // The sheet or the dialog that sends.
          overlays.hide();
          return;
        }
        const turn = (on: boolean) => {
          underWay.current = on;
          setSending(on);
        };
        turn(true);
        mutateMiddleware({
          ...write,
          onCompleted(answer) {
            turn(false);
            write.onCompleted?.(answer);
          },
          onFailure(error) {
            turn(false);
            if (isLost(error)) lost.add(subject);
            if (write.onArrived && lost.has(subject) && isRefusal(error)) write.onArrived();
            else write.onFailure?.(error);
          },
        });
      },
  );
  return { send, sending };
}
