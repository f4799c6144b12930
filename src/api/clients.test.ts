/*
 * Runs the real Apollo clients, links and cache through the middleware, with `fetch` mocked so
 * that a test decides what each request gets back. Every test starts with `followUser` running and
 * user 1 signed in with token `a`; the reaction in `followUser` puts the clients for that record
 * into `appStore`. `Toast` is a mock too, so the tests can check which messages a user sees and
 * how often. As a write can set off further requests, such as refetches and token checks, many
 * mocks tell operations apart by the text of the body.
 */
import '#/base/installGlobals';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { device } from '#/platform/device';
import { appStore } from '#/stores/appStore';
import { userStore } from '#/stores/userStore';
import { followUser } from './clients';
import { GQL } from './gql';
import { settle } from './heldServer';
import { mutateMiddleware, queryMiddleware, useQueryMiddleware } from './middleware';

const toast = jest.fn();
globalThis.Toast = { show: toast };
const fetchMock = jest.spyOn(globalThis, 'fetch');
/**
 * A `Response` body can be read once, so mocks that may be called repeatedly build a new answer on
 * each call.
 */
const answer = (body: unknown, status = 200) =>
  new Response(JSON.stringify(body), { status, headers: { 'Content-Type': 'application/json' } });
/**
 * The code equals `accountDisabled` in the clients, which is what makes `watchSignals` sign the
 * user out.
 */
const disabled = () => answer({ data: null, errors: [{ message: '停用', extensions: { code: 10110 } }] });

let stop: () => void;
// `mockReset` also drops queued `Once` answers, which `mockClear` would leave for the next test.
beforeEach(() => {
  toast.mockClear();
  fetchMock.mockReset();
  stop = followUser();
  userStore.signIn({ id: 1, token: 'a' });
});
// The reaction stops first, so that signing out builds no further clients.
afterEach(() => {
  stop();
  userStore.signOut();
});

/**
 * Sends a rename and resolves with its outcome as text; it doesn't reject, so a test can compare
 * outcomes directly. The refetch of `CheckTokenQuery` serves as a trace of whether the write had
 * something read again.
 */
const write = () =>
  new Promise((resolve) => {
    let refusal = '';
    mutateMiddleware({
      mutation: GQL.UpdateUserNameMutation,
      variables: { name: '小明' },
      options: { refetchQueries: [{ query: GQL.CheckTokenQuery }] },
      onCompleted: () => resolve('completed'),
      onError: ({ message }) => {
        refusal = message;
      },
      // The timer lets `onError` store its message first, even if it is called after `onFailure`
      // in the same turn. Without a message the outcome reads `failed`.
      onFailure: () => setTimeout(() => resolve(refusal ? `refused: ${refusal}` : 'failed')),
    });
  });

test('a write has one outcome, and what it refreshes reaches the cache that screens read', async () => {
  fetchMock.mockImplementation(async (_, options) =>
    String(options?.body).includes('CheckTokenQuery')
      ? answer({ data: { me: { __typename: 'User', id: 1, token: 'fresh' } } })
      : answer({ data: { updateUserName: { __typename: 'User', id: 1, name: '小明' } } }),
  );
  expect(await write()).toBe('completed');
  // The refetch may end after the write has completed, so the cache is polled.
  await waitFor(() =>
    expect(appStore.client.readQuery({ query: GQL.CheckTokenQuery })?.me?.token).toBe('fresh'),
  );

  fetchMock.mockImplementation(async () => answer({ data: null, errors: [{ message: '昵称需为1到8个字' }] }));
  expect(await write()).toBe('refused: 昵称需为1到8个字');
  fetchMock.mockRejectedValue(new TypeError('Network request failed'));
  expect(await write()).toBe('failed');
  // The list covers all three writes: the completed one shows nothing, the other two show one
  // message each.
  expect(toast.mock.calls.map(([{ content }]) => content)).toEqual([
    '昵称需为1到8个字',
    '网络走丢了，请检查网络是否连接',
  ]);
});

// The last column says whether `CheckTokenQuery` must follow the write. A broken connection leaves
// the outcome unknown, while an answer with errors or a 403 means that nothing was done, as
// `isLost` has it.
test.each([
  ['what a lost write may have changed is read again', new TypeError('Network request failed'), true],
  [
    'a refusal has changed nothing',
    answer({ data: { updateUserName: null }, errors: [{ message: '' }] }),
    false,
  ],
  ['nor has who taps too fast', answer('', 403), false],
])('%s', async (_, outcome, reads) => {
  const sent: string[] = [];
  fetchMock.mockImplementation(async (_, options) => {
    sent.push(String(options?.body));
    if (!sent.at(-1)?.includes('UpdateUserName')) return answer({ data: { me: null } });
    if (outcome instanceof Error) throw outcome;
    return outcome;
  });
  await write();
  // That a request is absent can't be waited for, so the refetch gets one timer turn to leave
  // before the bodies are searched.
  await settle();
  expect(sent.some((body) => body.includes('CheckTokenQuery'))).toBe(reads);
  // The refusal with an empty message must not put up an empty toast.
  expect(toast.mock.calls.every(([{ content }]) => content)).toBe(true);
});

test('after a lost answer the same write is looked for; with another picture it is another one', async () => {
  const find = jest.fn(async () => ({ createFeedback: null }));
  const send = (...images: string[]) =>
    new Promise((resolve) =>
      mutateMiddleware({
        mutation: GQL.CreateFeedbackMutation,
        variables: { content: '看不清', images, feedback_type_id: 1 },
        find,
        onCompleted: resolve,
        onFailure: resolve,
      }),
    );
  fetchMock.mockRejectedValueOnce(new TypeError('Network request failed'));
  await send('data:1');
  fetchMock.mockImplementation(async () => answer({ data: { createFeedback: null } }));
  await send('data:1', 'data:2');
  // The second write differs from the lost one by one picture, so the comparison must take in the
  // variables and not just the mutation. This has to be checked before the third write, which
  // repeats the first and does call `find`.
  expect(find).not.toHaveBeenCalled();
  await send('data:1');
  expect(find).toHaveBeenCalled();
});

test('a refused or failed read takes nothing away from the screens', async () => {
  const me = { __typename: 'User', id: 1, token: 'a' };
  fetchMock.mockImplementationOnce(async () => answer({ data: { me } }));
  const read = () => useQueryMiddleware({ query: GQL.CheckTokenQuery });
  const { result } = renderHook(read);
  await waitFor(() => expect(result.current.data?.me).toEqual(me));
  // `me: null` beside an error is turned into no data by `takeWhatCame`, so it can't overwrite the
  // cached user; the second outcome is a broken connection.
  for (const outcome of [
    async () => answer({ data: { me: null }, errors: [{ message: '服务器忙' }] }),
    () => Promise.reject(new TypeError('Network request failed')),
  ]) {
    fetchMock.mockImplementation(outcome);
    await act(() => result.current.refetch().catch(() => null));
    // A second hook stands for a screen opened after the failure: it too must show the cached user
    // and no error.
    const { result: opened } = renderHook(read);
    await waitFor(() => expect(opened.current.loading).toBe(false));
    for (const { current } of [result, opened])
      expect([current.data?.me, current.error]).toEqual([me, undefined]);
  }

  // Another user gets a client with an empty cache. The rejecting mock is still in place, so now
  // there is nothing to show and the error must come through.
  userStore.signIn({ id: 2, token: 'b' });
  const { result: next } = renderHook(read);
  await waitFor(() => expect(next.current.error).toBeDefined());
  expect(next.current.data).toBeUndefined();
});

test('reads take what has come beside an error; a write with an error stays refused', async () => {
  // Only the nested `token` failed. `me` itself isn't null, so `takeWhatCame` drops the errors for
  // a query but leaves them on a mutation.
  const errors = [{ message: 'Internal server error', path: ['me', 'token'] }];
  const me = { __typename: 'User', id: 1, token: null };
  fetchMock.mockImplementation(async () => answer({ data: { me }, errors }));
  const read = { query: GQL.CheckTokenQuery, fetchPolicy: 'network-only' } as const;
  expect((await appStore.client.query(read)).data).toEqual({ me });
  const { result } = renderHook(() => useQueryMiddleware(read));
  await waitFor(() => expect(result.current.data).toEqual({ me }));
  expect(result.current.error).toBeUndefined();

  const updateUserName = { __typename: 'User', id: 1, name: null };
  fetchMock.mockImplementation(async () => answer({ data: { updateUserName }, errors }));
  expect(await write()).toBe('refused: Internal server error');
});

test('a disabled account is signed out, unless somebody else is here by now', async () => {
  let release = () => {};
  fetchMock.mockImplementationOnce(async () => {
    await new Promise<void>((done) => {
      release = done;
    });
    return disabled();
  });
  const late = queryMiddleware({ query: GQL.CheckTokenQuery });
  // `release` is an empty placeholder until the mocked `fetch` runs, and the request leaves only
  // after the asynchronous links before it.
  await waitFor(() => expect(fetchMock).toHaveBeenCalled());
  userStore.signIn({ id: 2, token: 'b' });
  release();
  await late;
  // The late answer belongs to token `a` while `b` is signed in, so `watchSignals` ignores it.
  expect(userStore.me.id).toBe(2);

  fetchMock.mockImplementationOnce(async () => disabled());
  await queryMiddleware({ query: GQL.CheckTokenQuery });
  expect(userStore.login).toBe(false);
});

test('a session that ended elsewhere is signed out at the next refusal, not by what a visitor may not do', async () => {
  // The words that ask to sign in stand in the second error, so looking at the first alone would
  // miss them.
  const refusal = () =>
    answer({ data: null, errors: [{ message: '无权操作' }, { message: '登录状态已失效' }] });
  const me = { __typename: 'User', id: 1, token: 'a' };
  let ended = false;
  fetchMock.mockImplementation(async (_, options) =>
    ended || !String(options?.body).includes('CheckTokenQuery') ? refusal() : answer({ data: { me } }),
  );
  const checks = () =>
    fetchMock.mock.calls.filter(([, options]) => String(options?.body).includes('CheckTokenQuery')).length;
  await write();
  // A refused write isn't read again, so this one query comes from `checkToken`. The server still
  // knows the session, and the user stays.
  await waitFor(() => expect(checks()).toBe(1));
  expect(userStore.login).toBe(true);
  ended = true;
  await Promise.all([write(), write()]);
  await waitFor(() => expect(userStore.login).toBe(false));
  // Two refusals at once add a single check, from 1 to 2, because `checkToken` lets one question
  // serve all who ask.
  expect(checks()).toBe(2);
});

test('who taps too fast is told once', async () => {
  fetchMock.mockImplementation(async () => new Response('', { status: 403 }));
  expect(await write()).toBe('failed');
  // Comparing the whole list of calls proves that the failed write adds no message of its own.
  await waitFor(() => expect(toast.mock.calls).toEqual([[{ content: '您的点击过快，请稍后再试' }]]));
});

test('requests name the device as soon as its user agrees', async () => {
  fetchMock.mockImplementation(async () => answer({ data: { me: null } }));
  // The user stays the same, so the client must rebuild its stored identity when `Device.UUID`
  // changes, in the address as well as in the headers.
  for (const id of ['', 'id']) {
    Device.UUID = id;
    await queryMiddleware({ query: GQL.CheckTokenQuery });
    const [address, options] = fetchMock.mock.lastCall ?? [];
    const named = [
      new URL(String(address)).searchParams.get('u'),
      new Headers(options?.headers).get('uniqueId'),
    ];
    expect(named).toEqual([id, id]);
  }
});

test('a request tells who sends it, in headers that any brand name fits into', async () => {
  const { brand } = device;
  device.brand = 'Black Shark 黑鲨';
  // `isStart` is true for the first ten seconds after `startTime`.
  appStore.startTime = Date.now();
  fetchMock.mockImplementation(async () => answer({ data: { me: null } }));
  await queryMiddleware({ query: GQL.CheckTokenQuery });
  const [address, options] = fetchMock.mock.calls[0];
  const headers = new Headers(options?.headers);
  expect(headers.get('Authorization')).toBe('Bearer a');
  expect(headers.get('isStart')).toBe('true');
  expect(headers.get('brand')).toBe('Black Shark %E9%BB%91%E9%B2%A8');
  device.brand = brand;
  const at = new Date(Number(new URL(String(address)).searchParams.get('t')));
  const yesterday = new Date();
  yesterday.setDate(yesterday.getDate() - 1);
  // Hour 12 is allowed because `randomTime` can return exactly 12:00.
  expect([at.getDate(), [10, 11, 12].includes(at.getHours())]).toEqual([yesterday.getDate(), true]);
});
