import { syncGetter } from '#/helpers/record';

/** A list as the server gives it: one page, or several behind one another. */
export type Page<Row> = {
  data?: readonly (Row | null)[] | null;
  paginatorInfo?: { currentPage?: number | null; hasMorePages?: boolean | null } | null;
};

export const numberOf = (page?: Page<unknown> | null): number => page?.paginatorInfo?.currentPage ?? 1;

/** The held pages with a further one behind them. One that isn't further ends the list. */
export const joinPages = <Row>(held: Page<Row>, further?: Page<Row> | null): Page<Row> => ({
  ...held,
  data: [...(held.data ?? []), ...(further?.data ?? [])],
  paginatorInfo: {
    ...held.paginatorInfo,
    ...further?.paginatorInfo,
    hasMorePages: Boolean(further?.paginatorInfo?.hasMorePages) && numberOf(further) > numberOf(held),
  },
});

/** Where a list lies in an answer. */
export type Place<Data, Row> = {
  read: (answer: Data) => Page<Row> | null | undefined;
  /** A copy of the answer with another list there. */
  write: (answer: Data, list: Page<Row>) => Data;
};

export const placeOf = <Data, Row>(page: Place<Data, Row>['read']): Place<Data, Row> => ({
  read: page,
  write(answer, list) {
    const held = page(answer);
    return held ? replaceRecord(answer, held, list) : answer;
  },
});

/** By the dotted paths of the rows and of their paging record. */
export const placeAt = <Row>(rows: string, paging: string): Place<unknown, Row> => ({
  read: (answer) => ({ data: syncGetter(rows, answer), paginatorInfo: syncGetter(paging, answer) }),
  write: (answer, { data, paginatorInfo }) =>
    put(paging.split('.'), put(rows.split('.'), answer, data), paginatorInfo),
});

/** A copy of a record with another value at the end of some steps. */
const put = ([step, ...further]: string[], record: unknown, value: unknown): unknown =>
  step === undefined
    ? value
    : { ...(record as object), [step]: put(further, (record as Record<string, unknown>)?.[step], value) };

/** A copy of an answer in which one record has given way to another. */
export function replaceRecord<T>(tree: T, from: object, to: object): T {
  if (tree === from) return to as T;
  if (typeof tree !== 'object' || tree === null || Array.isArray(tree)) return tree;
  return Object.fromEntries(
    Object.entries(tree).map(([key, value]) => [key, replaceRecord(value, from, to)]),
  ) as T;
}

type Identified = { __typename?: string; id?: unknown };

/** Pages shift while rows are added: a row that came twice counts once. */
export function uniqueRows<Row>(rows: readonly (Row | null)[]): Row[] {
  const known = new Set<string>();
  return rows.filter((row): row is Row => {
    if (!row) return false;
    const { __typename, id } = row as Identified;
    if (!id) return true;
    const key = `${__typename}:${id}`;
    return !known.has(key) && Boolean(known.add(key));
  });
}
