/** A page is new whenever it loads. */
export const followUpdates = (): void => {};
