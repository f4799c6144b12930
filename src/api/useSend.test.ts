import '#/base/installGlobals';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { appStore } from '#/stores/appStore';
import { GQL } from './gql';
import { useSend } from './useSend';

test('one write at a time; its end, good or bad, frees the way for what its callback sends next', async () => {
  Object.assign(globalThis, { Toast: { show: jest.fn() }, TOKEN: 'his' });
  const refusal = { error: new Error('offline') };
  const mutate = jest.fn().mockResolvedValueOnce(refusal).mockResolvedValue({ data: {} });
  appStore.setMutationClient({ mutate } as never);
  const { result } = renderHook(useSend);
  const done = jest.fn();
  const write = { mutation: GQL.UpdateUserNameMutation, variables: { name: '小明' }, onCompleted: done };

  act(() => {
    result.current.send({ ...write, onFailure: () => result.current.send(write) });
    result.current.send(write);
  });
  expect(result.current.sending).toBe(true);
  await waitFor(() => expect(result.current.sending).toBe(false));
  expect(mutate).toHaveBeenCalledTimes(2);
  expect(done).toHaveBeenCalledTimes(1);
});
