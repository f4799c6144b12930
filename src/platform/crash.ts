import { captureException, init, setUser } from '@sentry/react-native';

/** Without an address nothing is sent. */
export const startCrashReports = (dsn: string): void =>
  init({ dsn, enabled: dsn !== '', sendDefaultPii: false });
export const setCrashUser = (user: { id: string; username?: string } | null): void => setUser(user);
/** Hands a failure to the crash-report service. */
export const reportCrash = (error: unknown): void => void captureException(error);
