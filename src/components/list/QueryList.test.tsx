import '#/base/installGlobals';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { RefreshControl, Text } from 'react-native';
import { deviceStore } from '#/stores';
import { QueryList } from './QueryList';
import type { PagedQuery } from './usePagedQuery';

const loadMore = jest.fn();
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
  screen.rerender(list({ rows, moreFailed: true }));
  scrollTo(790);
  expect(loadMore).not.toHaveBeenCalled();
});

test('a pull without a network says so and asks for nothing', () => {
  const refetch = jest.fn();
  runInAction(() => {
    deviceStore.netInfo = {};
  });
  globalThis.Toast = { show: jest.fn() };
  render(list({ rows: [{ id: 1 }], refetch }));
  fireEvent(screen.UNSAFE_getByType(RefreshControl), 'refresh');
  expect(Toast.show).toHaveBeenCalledWith({ content: '网络错误,请检查网络连接' });
  expect(refetch).not.toHaveBeenCalled();
});

test('a pull that fails says why once, and nothing where the list itself says it', async () => {
  runInAction(() => {
    deviceStore.netInfo = { isInternetReachable: true };
  });
  globalThis.Toast = { show: jest.fn() };
  let fail = () => {};
  const refetch = () =>
    new Promise<{ error: Error }>((answer) => {
      fail = () => answer({ error: new Error('服务器忙') });
    });
  const rows = [{ id: 1 }];
  render(list({ rows, refetch }));
  const pull = () => fireEvent(screen.UNSAFE_getByType(RefreshControl), 'refresh');
  pull();
  await act(async () => fail());
  expect(jest.mocked(Toast.show).mock.calls).toEqual([[{ content: '服务器忙' }]]);

  pull();
  screen.rerender(list({ loading: true, refetch }));
  await act(async () => fail());
  expect(Toast.show).toHaveBeenCalledTimes(1);
});
