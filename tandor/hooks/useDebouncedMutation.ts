import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import { useMemo, useRef } from 'react';
import { debounce } from '#/base/utility';
import { exceptionCapture } from '#/helpers/errors';

export type Bound<Data, Variables extends OperationVariables> = {
  /** Bound to every send. */
  options?: useMutation.Options<Data, Variables>;
  /** Gets the whole result. */
  successful?: (result: ApolloClient.MutateResult<Data>) => void;
  /** Gets what the failure says, if it says anything. */
  failure?: (message?: string) => void;
};

/** A mutation that goes out once, `wait` ms after the last of quick calls, with that call's options. */
export function useDebouncedMutation<Data, Variables extends OperationVariables>(
  mutation: TypedDocumentNode<Data, Variables>,
  { options, ...outcome }: Bound<Data, Variables>,
  wait = 100,
) {
  // Some variables may be bound and others come with the call.
  const [mutate, state] = useMutation(
    mutation as TypedDocumentNode<Data, OperationVariables>,
    options as useMutation.Options<Data, OperationVariables>,
  );
  const latest = useRef(outcome);
  latest.current = outcome;
  const send = useMemo(
    () =>
      debounce(async (own?: useMutation.Options<Data, Variables>) => {
        const [error, result] = await exceptionCapture(() =>
          mutate(own as useMutation.Options<Data, OperationVariables>),
        );
        if (result) latest.current.successful?.(result);
        else latest.current.failure?.(error?.message);
      }, wait),
    [mutate, wait],
  );
  return [send, state] as const;
}
