import { useGetActiveDuration } from '#/hooks/useGetActiveDuration';
import { reportActiveDuration } from '#/services/tracking';

/** Reports how long the app stays in the foreground. */
export const useReportActiveDuration = (): void =>
  useGetActiveDuration({ onBackgroundCallback: reportActiveDuration });
