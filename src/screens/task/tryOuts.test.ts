/*
 * Checks the hook that reports try-outs and the data for the install button. The system is
 * replaced by three things the tests control: the list of installed apps, the listener for the
 * app's state, and the client that takes the mutation. A return to the app is played by calling
 * returnToApp.
 */
import '#/base/installGlobals';
import { renderHook, waitFor } from '@testing-library/react-native';
import { AppUtil } from 'norvo-app-utils';
import { AppState } from 'react-native';
import { appStore } from '#/stores';
import type { TaskRecord } from './taskRecord';
import { installInfo, useDownLoadTaskStatus } from './tryOuts';

/**
 * Holds only the fields that the code under test reads, hence the cast. Status 0 is an open task.
 */
const task = (name: string, assignment_status = 0) =>
  ({ id: 18, review_flow: { id: 18, name }, assignment_status }) as TaskRecord;

let returnToApp = () => {};
let installed: string[] = [];
const mutate = jest.fn();

beforeEach(() => {
  globalThis.TOKEN = 'token';
  globalThis.Toast = { show: jest.fn() };
  appStore.setMutationClient({ mutate } as never);
  jest.spyOn(AppUtil, 'isInstalled').mockImplementation((id, answer) => answer(installed.includes(id)));
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    // Keeps the listener that was added last, so returnToApp must be called after renderHook.
    returnToApp = () => listener('active');
    return { remove() {} } as never;
  });
});

test('a try-out is reported once, when the user returns with the app installed', async () => {
  const competeTaskCallback = jest.fn();
  renderHook(() => useDownLoadTaskStatus({ task: task('试玩Kelvo'), competeTaskCallback }));
  installed = [];
  returnToApp();
  expect(mutate).not.toHaveBeenCalled();

  installed = ['com.kelvo'];
  // The first report comes back with an error, later ones succeed.
  mutate.mockResolvedValueOnce({ error: new Error('offline') }).mockResolvedValue({});
  returnToApp();
  await waitFor(() => expect(mutate).toHaveBeenCalledTimes(1));
  await Promise.resolve();
  // A failed report must not count as done, and the next return may try again.
  expect(competeTaskCallback).not.toHaveBeenCalled();

  // Two returns in a row, the second before the first is answered. Only one may send, which makes
  // 2 calls in all with the failed one.
  returnToApp();
  returnToApp();
  await waitFor(() => expect(competeTaskCallback).toHaveBeenCalledTimes(1));
  expect(mutate).toHaveBeenCalledTimes(2);
  expect(Toast.show).toHaveBeenCalledWith({ content: '完成试玩任务' });
});

test.each([
  ['another kind', task('每日分享')],
  ['a try-out that is done', task('试玩Kelvo', 2)],
])('%s reports nothing', (_, other) => {
  // The calls of the test before are still counted, since beforeEach doesn't clear this mock.
  mutate.mockClear();
  installed = ['com.kelvo'];
  renderHook(() => useDownLoadTaskStatus({ task: other }));
  returnToApp();
  expect(mutate).not.toHaveBeenCalled();
});

test('apps of the stores are installed from there, the others from their address', () => {
  // The first app has no address in the config, so its id is given; the second has one, and its id
  // is left out. The name is made from the task's id, 18.
  expect(installInfo(task('引流Medrin'))).toEqual({ name: 'prvx18', appId: 'com.medrin' });
  expect(installInfo(task('试玩Levrun'))).toEqual({
    name: 'prvx18',
    downLoadUrl: expect.stringContaining('levrun.apk'),
  });
});
