import type { OperationVariables } from '@apollo/client';
import { useRef, useState } from 'react';
import { overlays } from '#/overlay/overlays';
import { type MutateArguments, mutateMiddleware } from './middleware';

/**
 * Writes of a screen, one at a time: what is sent while another is under way is dropped. Whoever isn't signed in is led
 * to the sign-in, and comes back to what he has written.
 */
export function useSend({ byVisitors = false } = {}) {
  const [sending, setSending] = useState(false);
  const underWay = useRef(false);

  const [send] = useState(
    () =>
      <Data, Variables extends OperationVariables>(write: MutateArguments<Data, Variables>): void => {
        if (underWay.current) return;
        if (!TOKEN && !byVisitors) {
          // The sheet or the dialog that sends.
          overlays.hide();
          Helper.rootNavigate('Login');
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
            write.onFailure?.(error);
          },
        });
      },
  );
  return { send, sending };
}
