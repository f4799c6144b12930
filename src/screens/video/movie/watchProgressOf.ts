import { GQL } from '#/api/gql';
import { appStore, userStore } from '#/stores';

/**
 * Makes the function that saves where a movie was left. The place belongs to whoever begins to watch now, also when
 * somebody else has signed in by then; a visitor's belongs to the account with which he signs in. Nobody waits for it.
 */
export function watchProgressOf(movie_id: number) {
  const viewer = userStore.me.id;
  const { mutationClient } = appStore;
  return (report: { index: number; progress: number }): void => {
    const { id } = userStore.me;
    if (viewer === undefined && id === undefined) return;
    const client = viewer === undefined || viewer === id ? appStore.mutationClient : mutationClient;
    client
      .mutate({
        mutation: GQL.SaveWatchProgressMutation,
        variables: { movie_id, series_index: report.index, progress: String(report.progress) },
      })
      .catch((error) => Log('watch progress not saved', error.message));
  };
}
