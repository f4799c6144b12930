import { useGetActiveDuration } from '#/hooks/useGetActiveDuration';
import { reportActiveDuration } from '#/services/tracking';
import { useStores } from '#/stores';

/** Reports how long the app stays in the foreground. Its host is an observer, as the time belongs to whoever is signed in. */
export const useReportActiveDuration = (): void =>
  useGetActiveDuration({
    onBackgroundCallback: reportActiveDuration,
    owner: useStores().userStore.me.token ?? undefined,
  });
