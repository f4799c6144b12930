import type { StoreObject } from '@apollo/client';
import type { Modifiers } from '@apollo/client/cache';
import { appStore } from '#/stores/appStore';

/** Changes a record where the lists have it from, if it came from there. */
export function changeCached<Record extends object>(
  record: Record,
  fields: Modifiers<{ [Name in keyof Record]-?: NonNullable<Record[Name]> }>,
): void {
  const { cache } = appStore.client;
  const id = cache.identify(record as StoreObject);
  if (id) cache.modify({ id, fields });
}
