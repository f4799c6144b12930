/*
 * Checks how the library's permission answers become the four words for access, and how the newest
 * items are asked for. The fake query numbers its items and sorts nothing, so the order is proved
 * by what `orderBy` was given.
 */
import { getPermissionsAsync } from 'expo-media-library';
import { newestItems, photoAccess } from './photos';

const mockOrdered = jest.fn();
// Loaded by the tested module, but no test here scans a code.
jest.mock('expo-camera', () => ({}));
jest.mock('expo-media-library', () => ({
  AssetField: { CREATION_TIME: 'creationTime' },
  getPermissionsAsync: jest.fn(),
  Query: class {
    orderBy(order: object) {
      mockOrdered(order);
      return this;
    }
    limit(count: number) {
      const item = (i: number) => ({ getUri: async () => `uri${i}`, getMediaType: async () => 'image' });
      return { exe: async () => Array.from({ length: count }, (_, i) => item(i)) };
    }
  },
}));

// The limited answer is granted as well, so it passes only if the privileges are looked at before
// `granted`.
test.each([
  [{ granted: true, canAskAgain: true, accessPrivileges: 'all' }, 'granted'],
  [{ granted: true, canAskAgain: true, accessPrivileges: 'limited' }, 'limited'],
  [{ granted: false, canAskAgain: true }, 'denied'],
  [{ granted: false, canAskAgain: false }, 'blocked'],
])('%j is read as %s', async (answer, access) => {
  jest.mocked(getPermissionsAsync).mockResolvedValue(answer as never);
  expect(await photoAccess()).toBe(access);
});

test('the newest items come first', async () => {
  expect(await newestItems(2)).toEqual([
    { uri: 'uri0', type: 'image' },
    { uri: 'uri1', type: 'image' },
  ]);
  expect(mockOrdered).toHaveBeenCalledWith({ key: 'creationTime', ascending: false });
});
