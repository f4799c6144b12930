import { captureException } from '@sentry/react-native';

/** Hands a failure to the crash-report service. */
export const reportCrash = (error: unknown): void => void captureException(error);
