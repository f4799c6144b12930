/** Prepares the view of a video that has just been put in its place. Returns what to do when it leaves. */
export const adoptVideoView =
  (_view: unknown): (() => void) =>
  () => {};
