/*
 * Runs the switch handling against a doubled `fetch` and a doubled native module. The table goes
 * through the answers of the native check and reads the result from `serverDisabled`; the last
 * test loses the network first and expects a second request once it returns.
 */
import '#/base/installGlobals';
import { act, waitFor } from '@testing-library/react-native';
import { requireOptionalNativeModule } from 'expo';
import { runInAction } from 'mobx';
import { appStore, deviceStore } from '#/stores';
import { identifyDevice } from '#/stores/deviceId';
import { getAppModuleManager } from './getAppModuleManager';

jest.mock('expo', () => {
  // Made once per mock, so the app's code and the constant below share one object and each case
  // can set its answer.
  const native = { checkEnvironment: jest.fn() };
  return { ...jest.requireActual('expo'), requireOptionalNativeModule: () => native };
});
const native = requireOptionalNativeModule('any') as { checkEnvironment: jest.Mock };

// The case that turns `serverDisabled` on stands last, as no test here turns it off again.
test.each([
  ['works on while the server asks for no check', 0, async () => true, false],
  ['works on a device to which nothing objects', 1, async () => false, false],
  ['works on when the check fails', 1, () => Promise.reject(new Error('none')), false],
  ['rests when the native side objects to the device', 1, async () => true, true],
])('the app %s', async (_, enable_status, judge, rests) => {
  Device.IOS = false;
  native.checkEnvironment.mockImplementation(judge);
  const switches = [{ name: 'checkEnvironment', enable_status }];
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(JSON.stringify(switches)));
  getAppModuleManager();
  identifyDevice();
  // Gives the check time to end. Otherwise a case that expects false could pass before any answer
  // had come.
  await act(() => new Promise((done) => setTimeout(done, 50)));
  await waitFor(() => expect(appStore.serverDisabled).toBe(rests));
});

test('without a network the switches are asked for again when it is back', async () => {
  const turn = (isInternetReachable: boolean) =>
    runInAction(() => {
      deviceStore.netInfo = { isInternetReachable };
    });
  turn(false);
  // Set to true so that false can only come from the second answer.
  appStore.taskEnable = true;
  const server = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Network request failed'));
  getAppModuleManager();
  await act(() => new Promise((done) => setTimeout(done, 50)));
  server.mockResolvedValue(new Response(JSON.stringify([{ name: 'task', enable_status: 0 }])));
  turn(true);
  await waitFor(() => expect(appStore.taskEnable).toBe(false));
});
