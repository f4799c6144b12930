type Row = Record<string, unknown>;

export const isRecord = (value: unknown): value is Row =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
export const isText = (value: unknown): value is string => typeof value === 'string';

/** What is usable of a stored list: another version of the app may have stored anything under its name. */
export const listOf = <Member>(
  stored: unknown,
  isMember: (value: unknown) => value is Member,
): Member[] | null => (Array.isArray(stored) ? stored.filter(isMember) : null);

/** The value at a dotted path, or undefined as soon as a step is missing. */
export function syncGetter<T = unknown>(path: string, record: unknown): T | undefined {
  let value = record;
  for (const step of path.split('.')) value = (value as Row | null | undefined)?.[step];
  return (value ?? undefined) as T | undefined;
}

/** The previous result of a paged query with the rows of a further page behind it. */
export function mergeProperty<T>(previous: T, further: T): T {
  if (Array.isArray(previous) && Array.isArray(further)) return [...previous, ...further] as T;
  if (!isRecord(previous) || !isRecord(further)) return further ?? previous;
  const merged: Row = { ...previous };
  for (const [key, value] of Object.entries(further)) {
    merged[key] = key === 'paginatorInfo' ? value : mergeProperty(merged[key], value);
  }
  return merged as T;
}
