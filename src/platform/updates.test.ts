/*
 * Checks when `followUpdates` fetches and restarts, and which store name the app's configuration
 * ends up with. The module `expo-updates` is mocked as one that has newer logic at each look. The
 * second group of tests writes other values into that mock, so the first test, which needs
 * `isEnabled` to be true, has to run before it.
 */
import * as updates from 'expo-updates';
import { AppState, type AppStateStatus } from 'react-native';
import { followUpdates } from './updates';

jest.mock('expo-updates', () => ({
  isEnabled: true,
  checkForUpdateAsync: jest.fn(async () => ({ isAvailable: true })),
  fetchUpdateAsync: jest.fn(async () => ({ isNew: true })),
  reloadAsync: jest.fn(async () => {}),
}));

/**
 * A timer fires after the waiting promise callbacks, so the chain of check, fetch and restart has
 * run through by then.
 */
const settle = () => new Promise((done) => setTimeout(done));

test('new logic is fetched at once, but restarts the app only when nobody is in the middle of something', async () => {
  // With `__DEV__` true `followUpdates` would return before it looks for anything.
  Object.assign(globalThis, { __DEV__: false });
  let change = (_state: AppStateStatus) => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    change = listener;
    return { remove() {} };
  });
  let busy = true;
  followUpdates(() => !busy);
  await settle();
  change('active');
  await settle();
  // Once for the start and once for coming to the front.
  expect(updates.fetchUpdateAsync).toHaveBeenCalledTimes(2);
  expect(updates.reloadAsync).not.toHaveBeenCalled();

  busy = false;
  change('active');
  await settle();
  expect(updates.reloadAsync).toHaveBeenCalledTimes(1);
});

test.each([
  ['the store of a native build outlasts new logic', { isEnabled: true, channel: 'huawei' }, 'huawei'],
  ['new logic brings no store to a build without one', { isEnabled: true, channel: '' }, 'apple'],
  ['a build that takes no new logic carries its store within', { isEnabled: false, channel: '' }, 'oppo'],
])('%s', (_, native, store) => {
  Object.assign(globalThis, { __DEV__: false });
  Object.assign(jest.requireMock('expo-updates'), native);
  process.env.EXPO_PUBLIC_APP_STORE = 'oppo';
  // Modules keep what they worked out when first loaded; a registry of its own makes each case
  // load them anew.
  jest.isolateModules(() => {
    require('#/base/installGlobals');
    const { tandorConfig } = require('tandor/records/tandorConfig');
    expect(tandorConfig.AppStore).toBe(store);
    expect([Config.isHuawei, Config.isOppo]).toEqual([store === 'huawei', store === 'oppo']);
  });
});
