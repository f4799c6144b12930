import { GQL } from '#/api/gql';
import { appStore, userStore } from '#/stores';

/**
 * Gives what keeps where a movie was left, for whoever watches it from now on: also when somebody else has signed in by
 * then. A visitor who signs in meanwhile goes on watching. Nobody waits for it.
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
