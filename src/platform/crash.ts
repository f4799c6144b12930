import { captureException, init, setUser } from '@sentry/react-native';

/**
 * Without it, iPhones' reports carry the addresses of all requests, and some of these hold the session's token. Only
 * the library's native side knows this option.
 */
const withoutRequests = { enableNetworkBreadcrumbs: false };

/** Without an address nothing is sent. */
export const startCrashReports = (dsn: string): void =>
  init({ dsn, enabled: dsn !== '', sendDefaultPii: false, ...withoutRequests });
export const setCrashUser = (user: { id: string; username?: string } | null): void => setUser(user);
/** Hands a failure to the crash-report service. */
export const reportCrash = (error: unknown): void => void captureException(error);
