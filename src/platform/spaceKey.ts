/** Phones need nothing here. */
export const chooseWithSpace = (): void => {};
