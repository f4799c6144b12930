/*
 * Tests the library's storage and user store against the app's own storage and session. The
 * globals are imported first because records/device reads Device as soon as it loads. After each
 * test the user is signed out and storage cleared, so no case sees another's entries.
 */
import '#/base/installGlobals';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { Storage as AppStorage } from '#/stores/storage';
import { userStore as session } from '#/stores/userStore';
import { RecordKeys, Storage, userStore } from '.';

const user = { id: 7, token: 'abc', name: '小明' };

afterEach(() => {
  session.signOut();
  return Storage.clearAll();
});

test('what was set in this run reads back at once and live; clearing forgets it', async () => {
  const record = { seen: 1 };
  const written = Storage.setItem(RecordKeys.parsedLinks, record);
  // The write hasn't been awaited, so memory must answer, and with the same object.
  expect(await Storage.getItem(RecordKeys.parsedLinks)).toBe(record);
  await written;
  expect(await AppStorage.getItem(RecordKeys.parsedLinks)).toEqual(record);
  await Storage.clearAll();
  expect(await Storage.getItem(RecordKeys.parsedLinks)).toBeNull();
});

test('a failed write reaches the caller', async () => {
  // Rejects one write only; later ones behave as before.
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error('full'));
  await expect(Storage.setItem(RecordKeys.appVersion, '1')).rejects.toThrow('full');
});

test('the library and the app share one session', async () => {
  userStore.signIn(user);
  expect(session.me).toEqual(user);
  expect(TOKEN).toBe('abc');
  // Without an id the changes count as the current user's, so they go through.
  userStore.changeProfile({ name: '小红', role: 'EDITOR' });
  expect(userStore.isInsider).toBe(true);
  expect(await Storage.getItem(RecordKeys.me)).toMatchObject({ token: 'abc', name: '小红' });

  session.signOut();
  expect(userStore.me).toEqual({});
  expect(await Storage.getItem(RecordKeys.me)).toBeNull();
});

test('nothing but a whole user starts a session', async () => {
  userStore.recallUser({ name: '小明' });
  // Nobody is signed in, so there is no current id and even a whole user is dropped here.
  userStore.changeProfile(user);
  userStore.changeAvatar('face.png');
  expect([userStore.login, userStore.recalledUser, userStore.me]).toEqual([false, true, {}]);
  expect(await AppStorage.getItem(RecordKeys.me)).toBeNull();
});
