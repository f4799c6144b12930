/*
 * Covers the silent sign-in with a server whose answers the test holds back. The tests look at the
 * requests in `sent` and at calls to the doubled `Helper.rootNavigate`: which number and id go
 * out, what a lost network leads to, and what happens when the phone gives no answer about its
 * number.
 */
import '#/base/installGlobals';
import { runInAction } from 'mobx';
import { AppUtil } from 'norvo-app-utils';
import { heldServer, settle } from '#/api/heldServer';
import { appStore, deviceStore, userStore } from '#/stores';
import { identifyDevice } from '#/stores/deviceId';
import { autoSignIn } from './autoSignIn';

const login = jest.fn();
Helper.rootNavigate = login;

// The first number has 14 characters, of which the last 11 are sent, so "+86" falls away. A
// refusal, an empty answer and false all end as a null account.
test.each([
  ['a number with its country', async () => '+8613800000001', 'id', { account: '13800000001', uuid: 'id' }],
  ['no number', async () => '', 'id', { account: null, uuid: 'id' }],
  [
    'a number that is kept back',
    () => Promise.reject(new Error('denied')),
    'id',
    { account: null, uuid: 'id' },
  ],
  ['an iPhone', () => false as const, 'id', { account: null, uuid: 'id' }],
  ['neither number nor id', async () => '', '', undefined],
])('%s', async (_, number, uuid, variables) => {
  const { client, sent } = heldServer();
  appStore.setMutationClient(client);
  jest.spyOn(AppUtil, 'getPhoneNumber').mockImplementation(number);
  await identifyDevice();
  // Set after `identifyDevice` has ended, so that `autoSignIn` reads the value of this case.
  Device.UUID = uuid;
  login.mockClear();
  await autoSignIn();
  await settle();
  expect(sent[0]?.variables).toEqual(variables);
  // Either a request goes out or the login page opens, not both.
  expect(login).toHaveBeenCalledTimes(variables ? 0 : 1);
});

test.each([
  ['is made up for once it is back', false, 2],
  ['is dropped when somebody signs in meanwhile', true, 1],
])('a sign-in without a network %s', async (_, another, requests) => {
  userStore.signOut();
  const { client, sent } = heldServer();
  appStore.setMutationClient(client);
  await identifyDevice();
  Device.UUID = 'id';
  const turn = (isInternetReachable: boolean) =>
    runInAction(() => {
      deviceStore.netInfo = { isInternetReachable };
    });
  turn(false);
  await autoSignIn();
  await settle();
  await sent[0].answer(new TypeError('Network request failed'));
  // Replaces `me`, by which the waiting retry sees that its session is over.
  if (another) userStore.signIn({ id: 8, token: 'b' });
  // Networks come and go.
  for (const state of [true, false, true]) turn(state);
  await settle();
  // The network returns twice, but the retry runs once: one lost request and one more make 2. With
  // another user signed in it stays at 1.
  expect(sent).toHaveLength(requests);
});

test('a phone that never tells its number is known by its device', async () => {
  const { client, sent } = heldServer();
  appStore.setMutationClient(client);
  jest.spyOn(AppUtil, 'getPhoneNumber').mockReturnValue(new Promise(() => {}));
  await identifyDevice();
  Device.UUID = 'id';
  jest.useFakeTimers();
  autoSignIn();
  // As long as `numberTime`, after which the sign-in goes on without a number.
  await jest.advanceTimersByTimeAsync(30_000);
  jest.useRealTimers();
  await settle();
  expect(sent).toMatchObject([{ variables: { account: null, uuid: 'id' } }]);
});
