/** Browsers report to nobody. */
export const reportCrash = (_error: unknown): void => {};
