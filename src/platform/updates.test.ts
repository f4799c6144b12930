import * as updates from 'expo-updates';
import { AppState, type AppStateStatus } from 'react-native';
import { followUpdates } from './updates';

jest.mock('expo-updates', () => ({
  isEnabled: true,
  checkForUpdateAsync: jest.fn(async () => ({ isAvailable: true })),
  fetchUpdateAsync: jest.fn(async () => ({ isNew: true })),
  reloadAsync: jest.fn(async () => {}),
}));

const settle = () => new Promise((done) => setTimeout(done));

test('new logic is fetched at once, but restarts the app only when nobody is in the middle of something', async () => {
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
  expect(updates.fetchUpdateAsync).toHaveBeenCalledTimes(2);
  expect(updates.reloadAsync).not.toHaveBeenCalled();

  busy = false;
  change('active');
  await settle();
  expect(updates.reloadAsync).toHaveBeenCalledTimes(1);
});
