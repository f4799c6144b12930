/*
 * Runs useSend against a fake mutation client whose answers are queued in advance, and checks
 * which callbacks are heard and how many writes get through. The table walks the rule for lost
 * answers; the last test covers the lock that lets one write through at a time. Both put their
 * client into appStore before the hook sends anything.
 */
import '#/base/installGlobals';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { appStore } from '#/stores/appStore';
import { GQL } from './gql';
import { isWriting } from './middleware';
import { useSend } from './useSend';

// Each row holds two answers and the callback that each should lead to. In the first, a failed
// fetch marks the hook's subject as lost, so the refusal after it counts as arrived.
test.each([
  ['a refusal, whatever its words', [new TypeError('Failed to fetch'), '别闹了'], ['failed', 'arrived']],
  ['a refusal without a session', [new TypeError('Failed to fetch'), '请先登录'], ['failed', 'failed']],
  ['a refusal alone', ['别闹了', '别闹了'], ['failed', 'failed']],
])('after a lost answer a write has arrived: %s', async (_, answers, outcomes) => {
  Object.assign(globalThis, { Toast: { show: jest.fn() }, TOKEN: 'his' });
  const mutate = jest.fn();
  for (const answer of answers)
    mutate.mockResolvedValueOnce({
      error: answer instanceof Error ? answer : new CombinedGraphQLErrors({ errors: [{ message: answer }] }),
    });
  appStore.setMutationClient({ mutate } as never);
  const { result } = renderHook(useSend);
  const heard: string[] = [];
  // Both sends go through the same hook, because the memory of a lost answer hangs on its subject.
  for (const [i] of answers.entries()) {
    act(() =>
      result.current.send({
        mutation: GQL.UpdateUserNameMutation,
        onFailure: () => void heard.push('failed'),
        onArrived: () => void heard.push('arrived'),
      }),
    );
    // Waiting for the callback matters: a send while the first is under way would be dropped.
    await waitFor(() => expect(heard).toHaveLength(i + 1));
  }
  expect(heard).toEqual(outcomes);
});

test('one write at a time; its end, good or bad, frees the way for what its callback sends next', async () => {
  Object.assign(globalThis, { Toast: { show: jest.fn() }, TOKEN: 'his' });
  const refusal = { error: new Error('offline') };
  const mutate = jest.fn().mockResolvedValueOnce(refusal).mockResolvedValue({ data: {} });
  appStore.setMutationClient({ mutate } as never);
  const { result } = renderHook(useSend);
  const done = jest.fn();
  const write = { mutation: GQL.UpdateUserNameMutation, variables: { name: '小明' }, onCompleted: done };

  act(() => {
    // The failure callback can send at once, since the lock is released before it runs.
    result.current.send({ ...write, onFailure: () => result.current.send(write) });
    result.current.send(write);
  });
  expect([result.current.sending, isWriting()]).toEqual([true, true]);
  await waitFor(() => expect([result.current.sending, isWriting()]).toEqual([false, false]));
  // Three sends, two calls: the first and its retry. The one sent alongside the first was dropped.
  expect(mutate).toHaveBeenCalledTimes(2);
  expect(done).toHaveBeenCalledTimes(1);
});
