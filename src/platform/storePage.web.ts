/** A browser opens no other apps. */
export const openApp = async (_address: string): Promise<boolean> => false;

/** A browser has no store. */
export const openStorePage = async (_app: { appId?: string; iosId?: string }): Promise<boolean> => false;
