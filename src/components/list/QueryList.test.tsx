/*
 * Tests `QueryList` from both sides: with a hand-made paged state, and with real queries whose
 * answers the test holds back. The first tests pass `rows` directly and check only scrolling and
 * pulling. The later ones go through `WatchedList`, which finds rows and paging record by dotted
 * paths, and check which requests are sent and which rows are drawn after each answer.
 * `deviceStore` and the global `Toast` are shared by all tests, so a test that pulls sets both
 * first.
 */
import '#/base/installGlobals';
import type { ApolloClient } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { parse } from 'graphql';
import { runInAction } from 'mobx';
import type { ComponentProps } from 'react';
import { RefreshControl, Text } from 'react-native';
import { heldServer } from '#/api/heldServer';
import { useQueryMiddleware } from '#/api/middleware';
import { deviceStore } from '#/stores';
import { QueryList } from './QueryList';
import type { PagedQuery } from './usePagedQuery';

const loadMore = jest.fn();
/**
 * Only the fields a test cares about are given; the rest describe an empty list that has loaded
 * and has more to come.
 */
const list = (state: Partial<PagedQuery<{ id: number }>>) => {
  const queryResult = { rows: [], loading: false, hasMore: true, moreFailed: false, loadMore, ...state };
  return (
    <QueryList
      queryResult={queryResult as unknown as PagedQuery<{ id: number }>}
      renderItem={({ item }) => <Text>{item.id}</Text>}
      testID="list"
    />
  );
};
/**
 * The content is 1000 high and the view 200, so the end lies at 800. The list's threshold of 0.1
 * makes the last 20 count as the end: 790 is within it, 500 is not.
 */
const scrollTo = (y: number) =>
  fireEvent.scroll(screen.getByTestId('list'), {
    nativeEvent: {
      contentOffset: { y },
      contentSize: { width: 100, height: 1000 },
      layoutMeasurement: { width: 100, height: 200 },
    },
  });

test('a quick scroll to the end of rows that have just come brings the next page, unless that has failed', () => {
  jest.useFakeTimers();
  render(list({}));
  const rows = [{ id: 1 }, { id: 2 }];
  screen.rerender(list({ rows }));
  scrollTo(500);
  expect(loadMore).not.toHaveBeenCalled();
  scrollTo(800);
  expect(loadMore).toHaveBeenCalled();
  loadMore.mockClear();
  // The same `rows` array is passed again on purpose. The list remembers by identity whose end it
  // has reached, and moving from 800 to 790 doesn't leave the end, so it must not ask again.
  screen.rerender(list({ rows, moreFailed: true }));
  scrollTo(790);
  expect(loadMore).not.toHaveBeenCalled();
});

test('a pull without a network says so and asks for nothing', () => {
  const refetch = jest.fn();
  runInAction(() => {
    // An unknown state, with `isInternetReachable` undefined, is treated like no network.
    deviceStore.netInfo = {};
  });
  globalThis.Toast = { show: jest.fn() };
  render(list({ rows: [{ id: 1 }], refetch }));
  fireEvent(screen.UNSAFE_getByType(RefreshControl), 'refresh');
  expect(Toast.show).toHaveBeenCalledWith({ content: '网络错误,请检查网络连接' });
  expect(refetch).not.toHaveBeenCalled();
});

test('a pull that fails says why once, and nothing where the list has come or says it itself', async () => {
  runInAction(() => {
    deviceStore.netInfo = { isInternetReachable: true };
  });
  globalThis.Toast = { show: jest.fn() };
  // Each `refetch` puts the resolver of its own promise here. The pull calls `refetch`
  // synchronously, so `fail` is already the new one when `pull` returns.
  let fail = (_data?: object) => {};
  const refetch = () =>
    new Promise<{ data?: object; error: Error }>((answer) => {
      // The promise resolves with the error instead of rejecting, which is how queries report
      // failures to the refresh control.
      fail = (data) => answer({ data, error: new Error('服务器忙') });
    });
  const rows = [{ id: 1 }];
  render(list({ rows, refetch }));
  const pull = () => fireEvent(screen.UNSAFE_getByType(RefreshControl), 'refresh');
  pull();
  await act(async () => fail());
  expect(jest.mocked(Toast.show).mock.calls).toEqual([[{ content: '服务器忙' }]]);

  pull();
  // An error beside data doesn't count as a failed refresh, so no second message appears.
  await act(async () => fail({ rows }));
  pull();
  // Loading replaces the whole list, refresh control included. The answer then comes after its
  // unmount and must stay silent.
  screen.rerender(list({ loading: true, refetch }));
  await act(async () => fail());
  expect(Toast.show).toHaveBeenCalledTimes(1);
});

const query = parse(
  'query Fans($of: Int, $page: Int) { me { id medals fans(of: $of, page: $page) { data paginatorInfo } } }',
);
/**
 * Pages 1 and 2 say that more follow, page 3 that it is the last.
 */
const fans = (currentPage: number, ...ids: number[]) => {
  const list = {
    data: ids.map((id) => ({ id })),
    paginatorInfo: { currentPage, hasMorePages: currentPage < 3 },
  };
  return { data: { me: { id: 1, medals: ['first'], fans: list } } };
};

/**
 * The ids on screen, in the order drawn.
 */
const shown = () => screen.queryAllByTestId('fan').map(({ props }) => props.children);

type Paths = Pick<
  ComponentProps<typeof QueryList>,
  'optionChain' | 'dataOptionChain' | 'paginateOptionChain'
>;
const Fans = (props: Paths & { client: ApolloClient }) => (
  <QueryList
    queryResult={useQuery(query, { client: props.client, variables: { of: 7 }, fetchPolicy: 'network-only' })}
    {...props}
    renderItem={({ item }) => <Text testID="fan">{item.id}</Text>}
    testID="list"
  />
);

// Both ways of naming the paths run through the same steps: the common record alone, or rows and
// paging record apart.
test.each([
  { optionChain: 'me.fans' },
  { dataOptionChain: 'me.fans.data', paginateOptionChain: 'me.fans.paginatorInfo' },
])("a watched query's own result makes the same list, found by %j", async (paths) => {
  // The first test turned on fake timers, and they would otherwise still be in force here.
  jest.useRealTimers();
  runInAction(() => {
    deviceStore.netInfo = { isInternetReachable: true };
  });
  globalThis.Toast = { show: jest.fn() };
  const { client, sent } = heldServer();
  // Answers the newest request, looked up at the time of the call, so a step must have sent its
  // request before this is used.
  const answer = (it: Parameters<(typeof sent)[0]['answer']>[0]) => act(() => sent.at(-1)?.answer(it));
  render(<Fans client={client} {...paths} />);
  // A first load that fails leaves no rows, so the list offers the reload button pressed next.
  await answer(new Error('Network request failed'));
  await act(async () => void fireEvent.press(screen.getByText('重新加载')));
  await answer(fans(1, 1, 2));
  expect(shown()).toEqual([1, 2]);

  await act(async () => void scrollTo(800));
  // Row 2 comes again with the second page, as when rows shift between two requests; it must be
  // drawn once.
  await answer(fans(2, 2, 3));
  expect(shown()).toEqual([1, 2, 3]);

  const pull = () => act(async () => void fireEvent(screen.UNSAFE_getByType(RefreshControl), 'refresh'));
  await pull();
  // A failed pull keeps the rows of both pages and only shows the message.
  await answer(new Error('服务器忙'));
  expect(shown()).toEqual([1, 2, 3]);
  expect(jest.mocked(Toast.show).mock.calls).toEqual([[{ content: '服务器忙' }]]);
  await pull();
  // A successful pull starts over: the new first page replaces all that was loaded.
  await answer(fans(1, 4));
  expect(shown()).toEqual([4]);
  // In order: first load, reload, second page, failed pull, good pull. Only the request for more
  // carries a `page`.
  expect(sent.map(({ variables }) => variables)).toEqual([
    { of: 7 },
    { of: 7 },
    { of: 7, page: 2 },
    { of: 7 },
    { of: 7 },
  ]);
});

const FansOf = ({ of, client }: { of: number; client: ApolloClient }) => (
  <QueryList
    queryResult={useQueryMiddleware({
      query,
      variables: { of },
      client,
      options: { fetchPolicy: 'no-cache' },
    })}
    optionChain="me.fans"
    renderItem={({ item }) => <Text testID="fan">{item.id}</Text>}
  />
);

test('rows of other variables go at once, also when the query is read through the middleware', async () => {
  const { client, sent } = heldServer();
  render(<FansOf of={7} client={client} />);
  // Page 3 has no successor, so no request for more can mix with the two this test counts.
  await act(() => sent[0].answer(fans(3, 1, 2)));
  expect(shown()).toEqual([1, 2]);
  screen.rerender(<FansOf of={8} client={client} />);
  // Checked before the second answer arrives: the old rows must not stand under the new variables
  // meanwhile.
  expect(shown()).toEqual([]);
  await act(() => sent[1].answer(fans(3, 5)));
  expect(shown()).toEqual([5]);
});
