import { GQL } from '#/api/gql';
import { appStore, userStore } from '#/stores';

/** Keeps where a signed-in user has stopped. Nobody waits for it. */
export function saveWatchProgress(movie_id: number, report: { index: number; progress: number }): void {
  if (!userStore.login) return;
  appStore.mutationClient
    .mutate({
      mutation: GQL.SaveWatchProgressMutation,
      variables: { movie_id, series_index: report.index, progress: String(report.progress) },
    })
    .catch((error) => Log('watch progress not saved', error.message));
}
