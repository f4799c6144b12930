/** The length of a picked video in seconds: the phone's picker tells milliseconds. */
export const pickedSeconds = (duration: number): number => duration / 1000;
