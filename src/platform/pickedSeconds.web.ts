/**
 * The browser's picker already tells seconds, so the number passes through unchanged.
 */
export const pickedSeconds = (duration: number): number => duration;
