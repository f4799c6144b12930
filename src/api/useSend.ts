import type { OperationVariables } from '@apollo/client';
import { useRef, useState } from 'react';
import { type MutateArguments, mutateMiddleware } from './middleware';

/** Writes of a screen, one at a time: what is sent while another is under way is dropped. */
export function useSend() {
  const [sending, setSending] = useState(false);
  const underWay = useRef(false);

  const [send] = useState(
    () =>
      <Data, Variables extends OperationVariables>(write: MutateArguments<Data, Variables>): void => {
        if (underWay.current) return;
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
