import { gql, type StoreObject, type TypedDocumentNode } from '@apollo/client';
import type { Modifiers } from '@apollo/client/cache';
import { useFragment } from '@apollo/client/react';
import { appStore } from '#/stores/appStore';

/** Changes a record where the lists have it from. False if they don't have it. */
export function changeCached<Record extends object>(
  record: Record,
  fields: Modifiers<{ [Name in keyof Record]-?: NonNullable<Record[Name]> }>,
): boolean {
  const { cache } = appStore.client;
  const id = cache.identify(record as StoreObject);
  return id !== undefined && cache.modify({ id, fields });
}

/** What the lists hold of a record, whoever changed it last. Nothing, if they don't have all these fields. */
export function useCached<Record extends object, Name extends keyof Record & string>(
  record: Record | null | undefined,
  names: Name[],
): Pick<Record, Name> | undefined {
  const { __typename: type, id } = (record ?? {}) as StoreObject & { id?: number };
  const fragment: TypedDocumentNode<Pick<Record, Name>> = gql(
    `fragment ${type}_${names.join('_')} on ${type} { ${names.join(' ')} }`,
  );
  const from = type && id !== undefined ? { __typename: type, id } : null;
  const { data, complete } = useFragment({ client: appStore.client, fragment, from });
  return complete ? (data as Pick<Record, Name>) : undefined;
}
