/*
 * Sends a random-amount withdrawal against a stubbed fetch and checks that a null amount in the
 * answer reaches the result screen as undefined, not as the 0.3 that was sent or the 0.5 that was
 * chosen.
 */
import '#/base/installGlobals';
import { waitFor } from '@testing-library/react-native';
import { makeApolloClient } from '#/api/clients';
import { userStore } from '#/stores';
import { submitWithdraw } from './submitWithdraw';

test('a random amount that the server doesn’t tell is told by nobody', async () => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_, request) => {
    const { operationName } = JSON.parse(String(request?.body) || '{}');
    const createNewWithdraw = { __typename: 'WithdrawRecord', id: 1, amount: null };
    return Response.json(operationName === 'CreateWithdrawMutation' ? { data: { createNewWithdraw } } : {});
  });
  const goTo = jest.fn();
  Helper.rootNavigate = goTo;
  userStore.setMe({ id: 7 });
  makeApolloClient(userStore.me);
  submitWithdraw('wechat', { amount: 0.5, needContributes: 0, type: 'RANDOM_AMOUNT', platform: 'all' });
  await waitFor(() => expect(goTo).toHaveBeenCalledWith('WithdrawApply', { amount: undefined }));
  // The stored amount is a number, so an unknown one is saved as 0.
  expect(userStore.lastWithdrawMount).toBe(0);
});
