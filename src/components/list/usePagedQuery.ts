import type { ErrorLike, OperationVariables } from '@apollo/client';
import { useEffect, useMemo, useRef } from 'react';
import { useQueryMiddleware } from '#/api/middleware';
import { exceptionCapture } from '#/helpers/errors';
import { useTargetState } from '#/hooks/useTargetState';
import { appStore } from '#/stores/appStore';
import { joinPages, numberOf, type Page, type Place, placeOf, uniqueRows } from './pages';

type Options<Data, Variables extends OperationVariables, Row> = Parameters<
  typeof useQueryMiddleware<Data, Variables>
>[0] & {
  /** Where the list lies in the answer. */
  page: (data: Data) => Page<Row> | null | undefined;
  /** Rows that it refuses are left out; while a page brings none, the next is asked for. Pass one function. */
  keep?: (row: Row) => boolean;
  /** Whose list it is. Without it, the rows stay until the next user's have come. */
  whose?: string | number;
};

/** What the client tells of a query that it watches. */
export type WatchedQuery<Data = unknown> = {
  data?: Data;
  loading: boolean;
  error?: ErrorLike;
  variables?: OperationVariables;
  refetch(): Promise<{ error?: unknown }>;
  fetchMore(further: {
    // biome-ignore lint/suspicious/noExplicitAny: the page, but lists of a single one don't know it
    variables: any;
    updateQuery: (previous: Data, further: { fetchMoreResult: Data }) => Data;
  }): Promise<unknown>;
};

/** A list of which further pages may come. */
export type Pages<Row = unknown, Data = unknown> = {
  data?: Data;
  rows: Row[];
  /** Nothing is there yet. */
  loading: boolean;
  /** Why nothing is there. */
  error?: Error;
  /** Reads the first page again, and leaves the rows until it has come. After a failure it answers the `error`. */
  refetch: () => Promise<{ error?: unknown }>;
  hasMore: boolean;
  /** Asks for the next page, unless one is under way. For the end of the list, and for a tap after a failure. */
  loadMore: () => void;
  moreFailed: boolean;
};

export type PagedQuery<Row = unknown, Data = unknown> = Pages<Row, Data> & {
  refreshing: boolean;
  /** Reads all held pages again, unseen: the list keeps its length, and the user his place. */
  reread: () => Promise<void>;
};

/** The pages of a watched query. What it is asked for besides must not name a page. */
export function usePages<Data, Row>(
  query: WatchedQuery<Data>,
  place: Place<Data, Row>,
  keep?: (row: Row) => boolean,
): Pages<Row, Data> {
  const target = JSON.stringify(query.variables ?? {});
  const latestTarget = useRef(target);
  latestTarget.current = target;

  // A refresh that fails takes nothing away.
  const last = useRef<{ target: string; data?: Data }>({ target });
  if (query.data || last.current.target !== target) last.current = { target, data: query.data };
  const { data } = last.current;

  const held = data ? place.read(data) : undefined;
  const hasMore = Boolean(held?.paginatorInfo?.hasMorePages);
  const list = held?.data;
  const rows = useMemo(() => {
    const unique = uniqueRows(list ?? []);
    return keep ? unique.filter(keep) : unique;
  }, [list, keep]);

  const asking = useRef<{ target: string }>(undefined);
  const [moreFailed, setFailed] = useTargetState(target, false);

  const loadMore = async () => {
    if (!hasMore || asking.current?.target === target) return;
    const ask = { target };
    const end = () => {
      if (asking.current === ask) asking.current = undefined;
    };
    asking.current = ask;
    const next = numberOf(held) + 1;
    await query
      .fetchMore({
        variables: { page: next },
        updateQuery: (previous, { fetchMoreResult }) => {
          // The views redraw before the promise ends, and may want the next page at once.
          end();
          const before = place.read(previous);
          // Another list, or a refreshed one, has taken the place of the one that asked.
          if (!before || latestTarget.current !== target || numberOf(before) !== next - 1) return previous;
          return place.write(previous, joinPages(before, place.read(fetchMoreResult)));
        },
      })
      .then(
        () => setFailed(() => false),
        () => setFailed(() => true),
      );
    end();
  };

  // A page without a visible row would leave the list at its end with nothing to scroll.
  const taken = useRef({ target: '', page: 0, rows: 0 });
  const number = held ? numberOf(held) : 0;
  useEffect(() => {
    const before = taken.current;
    if (before.target === target && before.page === number) return;
    taken.current = { target, page: number, rows: rows.length };
    const nothingNew = number === 1 ? rows.length === 0 : rows.length <= before.rows;
    if (number && nothingNew) loadMore();
  });

  return {
    data,
    rows,
    loading: query.loading && !data,
    error: data ? undefined : query.error,
    refetch: () => query.refetch().catch((error) => ({ error })),
    hasMore,
    loadMore,
    moreFailed,
  };
}

/**
 * A list that the server gives page by page, on whatever view. Its rows lie in the client's cache under the
 * variables without a page, so what is written there shows.
 */
export function usePagedQuery<Data, Variables extends OperationVariables, Row>({
  page,
  keep,
  whose,
  ...options
}: Options<Data, Variables, Row>): PagedQuery<Row, Data> {
  const { query: document, variables, client = appStore.client } = options;
  const query = useQueryMiddleware(options);
  const place = placeOf(page);
  const pages = usePages<Data, Row>({ ...query, variables: { ...variables, whose } }, place, keep);

  const rereadPages = async (count: number): Promise<void> => {
    const read = async (number: number) => {
      const paged = number > 1 ? { ...variables, page: number } : variables;
      const answer = await client.query({
        query: document,
        variables: paged as Variables,
        fetchPolicy: 'no-cache',
      });
      return page(answer.data as Data) ?? {};
    };
    const [error, pages] = await exceptionCapture(() =>
      Promise.all(Array.from({ length: count }, (_, i) => read(i + 1))),
    );
    if (error) return;
    let held = count;
    client.cache.updateQuery({ query: document, variables: variables as Variables }, (previous) => {
      const before = previous && page(previous as Data);
      if (before) held = numberOf(before);
      if (!before || held !== count) return undefined;
      return place.write(previous as Data, pages.reduce(joinPages));
    });
    // A further page has come meanwhile.
    if (held !== count) await rereadPages(held);
  };

  const { data } = pages;
  return {
    ...pages,
    refreshing: query.loading && Boolean(data),
    reread: async () => {
      const held = data && page(data);
      if (held) await rereadPages(numberOf(held));
    },
  };
}
