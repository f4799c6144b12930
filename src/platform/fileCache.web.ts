/** Browsers keep pictures themselves, and tell nobody of them. */
export const cachedBytes = (): number => 0;
export const clearFileCache = async (): Promise<void> => {};
