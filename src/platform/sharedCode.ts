/** Loads what several late screens share. A phone has all code on board. */
export async function loadSharedCode(): Promise<void> {}
