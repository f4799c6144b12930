import type { UpdateOutcome } from './updates';

/** A page is new whenever it loads. */
export const updateNow = async (_agree: () => Promise<boolean>): Promise<UpdateOutcome> => 'newest';
export const followUpdates = (_mayRestart: () => boolean): void => {};
