/**
 * Ignores case; any type but these two counts as not connected.
 */
export function getNetInfoStatus({ type }: { type: string }) {
  const isWifi = type.toUpperCase() === 'WIFI';
  const isCellular = type.toUpperCase() === 'CELLULAR';
  return { isConnect: isWifi || isCellular, isWifi, isCellular };
}
