import { reportActiveDuration } from '#/services/tracking';
import { useGetActiveDuration } from './useGetActiveDuration';

/** Reports how long the app stays in the foreground. */
export const useReportActiveDuration = (): void =>
  useGetActiveDuration({ onBackgroundCallback: reportActiveDuration });
