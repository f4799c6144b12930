/*
 * Ties the like, follow and favourite buttons to `useDebouncedMutation`, so that a burst of taps
 * sends one request. A like waits the default 100 ms and leaves its outcome to the caller; follow
 * and favourite wait 200 ms and report a failure themselves. The hooks keep no liked or followed
 * state of their own.
 */
import { useCallback } from 'react';
import { useBounceAnimation } from '#/hooks/useBounceAnimation';
import { GQL } from '../gql';
import type {
  toggleFavoriteMutation,
  toggleFavoriteMutationVariables,
  toggleFollowMutation,
  toggleFollowMutationVariables,
  toggleLikeMutation,
  toggleLikeMutationVariables,
} from '../operations.gen';
import { errorMessage, tellFailure } from '../utils/errorMessage';
import { type Bound, useDebouncedMutation } from './useDebouncedMutation';

type Like = Bound<toggleLikeMutation, toggleLikeMutationVariables> & {
  variables?: toggleLikeMutationVariables;
};

/** Sends a like or takes it back. `animateValue` springs from 1 to 2 for whatever the caller makes of it. */
export function useLikeMutation({ variables, options, ...outcome }: Like) {
  // `options` is spread last, so variables inside it win over the `variables` given beside it.
  const [send, result] = useDebouncedMutation(GQL.toggleLikeMutation, {
    options: { variables, ...options },
    ...outcome,
  });
  const [animateValue, startAnimation] = useBounceAnimation({
    value: 1,
    toValue: 2,
    friction: 10,
    tension: 10,
  });
  return [send, { startAnimation, animateValue, result }] as const;
}

/** Ms in which quick taps count as one. */
const quick = 200;
const failure = (message?: string) => tellFailure(errorMessage(message), '操作失败');

export function useFollowMutation(
  options: Bound<toggleFollowMutation, toggleFollowMutationVariables>['options'],
): () => void {
  const [send] = useDebouncedMutation(GQL.toggleFollowMutation, { options, failure }, quick);
  // Drops whatever a press handler passes, which `send` would otherwise take for mutation options.
  return useCallback(() => send(), [send]);
}

export function useFavoriteMutation(
  options: Bound<toggleFavoriteMutation, toggleFavoriteMutationVariables>['options'],
): () => void {
  const label = options?.variables?.type === 'movies' ? '追剧' : '收藏';
  const [send] = useDebouncedMutation(
    GQL.toggleFavoriteMutation,
    {
      options,
      failure,
      // The server's answer picks the wording, not the state before the tap: a film now favourited
      // gives 已追剧, another thing no longer favourited 已取消收藏.
      successful: ({ data }) =>
        Toast.show({ content: `${data?.toggleFavorite?.favorited ? '已' : '已取消'}${label}` }),
    },
    quick,
  );
  return useCallback(() => send(), [send]);
}
