/*
 * Runs usePagedQuery against a real Apollo client and cache whose link answers only when a test
 * says so, which lets answers come late, out of order or as failures. `serve` mounts the hook and
 * returns the handles: `asked` logs requests as tag and page number, `more` calls for the next
 * page, `answer` lets one waiting request go. Rows can be expected only after the request for them
 * has been let go.
 */
import '#/base/installGlobals';
import { ApolloClient, ApolloLink, InMemoryCache, Observable, type TypedDocumentNode } from '@apollo/client';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { parse } from 'graphql';
import type { Page } from './pages';
import { usePagedQuery } from './usePagedQuery';

type Row = { id: number; hidden: boolean };
type Answer = { me: { id: number; medals: string[]; list: Page<Row> } };
type Variables = { tag: string; page?: number };

/**
 * The list has no id and takes `tag` and `page` as arguments, so the cache keeps the lists of two
 * tags apart under the one user.
 */
const query = parse(`query List($tag: String, $page: Int) {
  me { id medals list(tag: $tag, page: $page) { paginatorInfo { currentPage hasMorePages } data { id hidden } } }
}`) as TypedDocumentNode<Answer, Variables>;
const page = ({ me }: Answer) => me.list;
/**
 * Stands outside the hook call because the rows are memoised on the identity of `keep`.
 */
const visible = (row: Row) => !row.hidden;

/** A server whose answers wait until they are let go. `lists` holds the ids of each page by tag; negative ids are hidden. */
function serve(lists: Record<string, number[][]>) {
  const asked: string[] = [];
  const waiting: ((fails: boolean) => void)[] = [];
  const link = new ApolloLink(({ variables }) => {
    const { tag, page: number = 1 } = variables as Variables;
    asked.push(`${tag}${number}`);
    return new Observable((observer) => {
      waiting.push((fails) => {
        if (fails) return observer.error(new Error('Network request failed'));
        const paginatorInfo = {
          __typename: 'Info',
          currentPage: number,
          hasMorePages: number < lists[tag].length,
        };
        // `lists` is read when the answer is let go, not when it was asked for, so a test can
        // change the server's rows in between.
        const data = lists[tag][number - 1].map((id) => ({ __typename: 'Row', id, hidden: id < 0 }));
        const list = { __typename: 'List', paginatorInfo, data };
        observer.next({ data: { me: { __typename: 'User', id: 1, medals: ['first'], list } } });
        observer.complete();
      });
    });
  });
  const client = new ApolloClient({ link, cache: new InMemoryCache(), devtools: { enabled: false } });
  const { result, rerender } = renderHook(
    ({ tag }: { tag: string }) => usePagedQuery({ query, variables: { tag }, client, page, keep: visible }),
    { initialProps: { tag: 'a' } },
  );
  return {
    asked,
    result,
    show: (tag: string) => rerender({ tag }),
    ids: () => result.current.rows.map(({ id }) => id),
    // `void` keeps act from waiting for loadMore, whose promise ends only after a later `answer`.
    more: () => act(async () => void result.current.loadMore()),
    answer: async ({ fails = false, last = false } = {}) => {
      await waitFor(() => expect(waiting).not.toHaveLength(0));
      // The client tells its watchers in a later turn.
      await act(async () => {
        // The oldest request goes by default; `last` takes the newest, so that it overtakes the
        // others.
        (last ? waiting.pop() : waiting.shift())?.(fails);
        await new Promise((settle) => setTimeout(settle, 5));
      });
    },
  };
}

test('a page is asked for once, again when it failed, and rows that moved onto it show once', async () => {
  const list = serve({ a: [[1, 2], [2, 3], [4]] });
  expect(list.result.current.loading).toBe(true);
  await list.answer();
  await list.more();
  // Refused, as page 2 is still under way.
  await list.more();
  expect(list.asked).toEqual(['a1', 'a2']);
  expect(list.result.current.loading).toBe(false);

  await list.answer({ fails: true });
  expect(list.result.current.moreFailed).toBe(true);
  expect(list.ids()).toEqual([1, 2]);

  await list.more();
  await list.answer();
  await list.more();
  await list.answer();
  await list.more();
  expect(list.asked).toEqual(['a1', 'a2', 'a2', 'a3']);
  expect(list.ids()).toEqual([1, 2, 3, 4]);
  expect(list.result.current).toMatchObject({ hasMore: false, moreFailed: false });
  expect(list.result.current.data?.me.medals).toEqual(['first']);
});

test('pages without a visible row lead on to the next', async () => {
  const list = serve({ a: [[-1], [-2, -3], [4], [-5], [6]] });
  for (const _ of [1, 2, 3]) await list.answer();
  expect(list.ids()).toEqual([4]);
  expect(list.asked).toHaveLength(3);
  // One call brings two requests: page 4 adds no visible row to the one held, so the hook asks for
  // page 5 by itself.
  await list.more();
  for (const _ of [4, 5]) await list.answer();
  expect(list.ids()).toEqual([4, 6]);
});

test('what comes late reaches neither another list nor a refreshed one', async () => {
  const list = serve({ a: [[1], [2], [3]], b: [[11], [12]] });
  await list.answer();
  await list.more();
  list.show('b');
  // b1 goes first; the a2 still waiting then comes when tag b is shown, and is dropped.
  await list.answer({ last: true });
  await list.answer();
  expect(list.ids()).toEqual([11]);

  await list.more();
  await list.answer();
  let refreshed: unknown;
  // Only the promise is kept here. Waiting for it would never end, as its answer is let go further
  // down.
  await act(async () => {
    refreshed = list.result.current.refetch();
  });
  expect(list.result.current).toMatchObject({ refreshing: true, loading: false });
  await list.answer({ fails: true });
  expect(await refreshed).toMatchObject({ error: new Error('Network request failed') });
  expect(list.ids()).toEqual([11, 12]);
  expect(list.result.current.error).toBeUndefined();
});

test('a list that is read again keeps its length, and loses what has gone', async () => {
  const lists = { a: [[1, 2], [3, 4], [5]] };
  const list = serve(lists);
  await list.answer();
  await list.more();
  await list.answer();
  lists.a = [
    [1, 3],
    [4, 5],
  ];
  await act(async () => void list.result.current.reread());
  expect(list.ids()).toEqual([1, 2, 3, 4]);
  expect(list.result.current.refreshing).toBe(false);
  await list.answer();
  // Nothing is written until both pages are there: [1, 3] and [4, 5] then replace the four rows
  // together, and 2 is gone.
  await list.answer({ last: true });
  await waitFor(() => expect(list.ids()).toEqual([1, 3, 4, 5]));
  expect(list.result.current.hasMore).toBe(false);

  await act(async () => void list.result.current.reread());
  await list.answer();
  // One failed page discards the whole reading, including the page that came.
  await list.answer({ fails: true });
  expect(list.ids()).toEqual([1, 3, 4, 5]);
});

test('a page that comes while the list is read again leaves no gap', async () => {
  const lists = { a: [[1, 2], [3, 4], [5]] };
  const list = serve(lists);
  await list.answer();
  lists.a = [
    [2, 3],
    [4, 5],
  ];
  await act(async () => void list.result.current.reread());
  await list.more();
  // Page 2 arrives first and makes [1, 2, 4, 5], without 3. The reading of one page then finds two
  // held, writes nothing and asks for both, hence the two further answers.
  await list.answer({ last: true });
  await list.answer();
  await list.answer();
  await list.answer();
  await waitFor(() => expect(list.ids()).toEqual([2, 3, 4, 5]));
});
