/** Browsers report to nobody: the library would double the first load. */
export const startCrashReports = (_dsn: string): void => {};
export const setCrashUser = (_user: { id: string; username?: string } | null): void => {};
export const reportCrash = (_error: unknown): void => {};
