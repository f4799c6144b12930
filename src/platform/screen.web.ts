/**
 * In a browser these do nothing: the locks resolve at once, the others simply return.
 */
export const lockPortrait = async (): Promise<void> => {};
export const lockLandscape = async (): Promise<void> => {};
export const toggleImmerseStatusBar = (): void => {};
export const styleSystemButtons = (_dark: boolean): void => {};
export const toggleFullscreen = (_full: boolean): void => {};
