export const lockPortrait = async (): Promise<void> => {};
export const toggleImmerseStatusBar = (): void => {};
