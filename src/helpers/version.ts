/**
 * Compares dotted versions number by number from the left, where the first difference decides. A
 * part that isn't a number counts as 0.
 */
const parts = (version: string): number[] => version.split('.').map((part) => Number.parseInt(part, 10) || 0);

/** Whether the online version is newer: 1.10.0 is newer than 1.9.0. */
export function contrastVersion({
  onlineVersion,
  localVersion,
}: {
  onlineVersion: string;
  localVersion: string;
}): boolean {
  const local = parts(localVersion);
  for (const [i, part] of parts(onlineVersion).entries()) {
    // A missing local part counts as 0: 1.2.1 is newer than 1.2, but 1.2.0 isn't.
    const difference = part - (local[i] ?? 0);
    if (difference !== 0) return difference > 0;
  }
  return false;
}
