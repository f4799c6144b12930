import { useEffect } from 'react';
import { GQL } from '../gql';
import type { addVisitWithDurationMutationVariables } from '../operations.gen';
import { appStore } from '../stores';

type Visit = Omit<addVisitWithDurationMutationVariables, 'duration'>;

/** Reports the seconds that an item was looked at. The tasks may count them. */
function report({ visited_id, visited_type }: Visit, duration: number, client = appStore.client): void {
  client
    .mutate({
      mutation: GQL.addVisitWithDurationMutation,
      variables: { visited_id, visited_type, duration },
      refetchQueries: [{ query: GQL.tasksQuery }],
    })
    .catch((error) => Log('visit not reported', error.message));
}

/** Reports a visit again and again, every `interval` ms, for as long as the view is there. */
export function useAutoReportVisitDuration({
  interval = 10_000,
  visited_id,
  visited_type,
}: Visit & { interval?: number }): void {
  useEffect(() => {
    const seconds = Math.round(interval / 1000);
    const timer = setInterval(() => report({ visited_id, visited_type }, seconds), interval);
    return () => clearInterval(timer);
  }, [interval, visited_id, visited_type]);
}

/** Reports each visit once, at its end: when the view goes, or when one of these changes. */
export function useVisitDurationMutation({
  visible,
  visited_id,
  visited_type,
}: Visit & { visible?: boolean }): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of `visible` ends a visit
  useEffect(() => {
    // It belongs to whoever began it.
    const { client } = appStore;
    let seconds = 0;
    const timer = setInterval(() => {
      seconds += 1;
    }, 1000);
    return () => {
      clearInterval(timer);
      if (seconds > 0) report({ visited_id, visited_type }, seconds, client);
    };
  }, [visible, visited_id, visited_type]);
}
