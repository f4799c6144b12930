/** A browser has no store. */
export const openStorePage = async (_app: { appId?: string; iosId?: string }): Promise<boolean> => false;
