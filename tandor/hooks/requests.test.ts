/*
 * Tests two hooks at the level of `fetch`, which is replaced throughout. One must ignore answers
 * to an address it has left; the other must give the library a client that matches the current
 * token.
 */
import '#/base/installGlobals';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { GQL } from '../gql';
import { appStore } from '../stores';
import { useClientBuilder } from './useClientBuilder';
import { useFetchApi } from './useFetchApi';

// Jest lifts this above the imports, so the modules under test already see the fixed brand. It
// reappears in lower case as the `referrer` header below.
jest.mock('#/platform/device', () => {
  const actual = jest.requireActual('#/platform/device');
  return { ...actual, device: { ...actual.device, brand: 'Black Shark' } };
});

const fetcher = jest.spyOn(globalThis, 'fetch');

test('only the newest address tells its outcome', async () => {
  const answers: Record<string, (response: Response) => void> = {};
  // Each request stays open under its address until the test calls the function kept there.
  fetcher.mockImplementation((url) => new Promise((resolve) => (answers[String(url)] = resolve)));
  const { result } = renderHook(() => useFetchApi('/old'));
  act(() => result.current[1]('/new'));
  const [fresh, stale] = [new Response('new'), new Response('old')];
  // The old address answers first, and the hook must go on loading.
  await act(async () => answers['/old'](stale));
  expect(result.current[0]).toMatchObject({ loading: true, data: undefined });
  await act(async () => answers['/new'](fresh));
  expect(result.current[0]).toEqual({ loading: false, error: null, data: fresh });
});

test('the library writes through the client of the current token', async () => {
  fetcher.mockImplementation(async () => Response.json({ data: { tasks: [] } }));
  const { rerender } = renderHook((token: string) => useClientBuilder(token, 'https://sibling.example'), {
    initialProps: 'one',
  });
  rerender('two');
  // The store may get the new client only after the render, hence the wait.
  await waitFor(() => expect(appStore.client).toHaveProperty('token', 'two'));
  await appStore.client.query({ query: GQL.tasksQuery });
  const [address, request] = fetcher.mock.lastCall ?? [];
  expect(address).toBe('https://sibling.example/gql');
  expect(request?.headers).toMatchObject({
    token: 'two',
    authorization: 'Bearer two',
    package: Config.Name,
    referrer: 'black shark',
  });
});
