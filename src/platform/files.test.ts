/*
 * Runs the phone's file functions against a disk kept in memory. Each download case sets what the
 * fake server announces and sends; the fake download writes that to the disk map and reports it as
 * progress, and the test looks at both the promise and what is left on the disk. The other tests
 * pass an address through the mocked installer launcher or photo library, and check the call made
 * or the address that comes back.
 */
import { startActivityAsync } from 'expo-intent-launcher';
import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { Platform } from 'react-native';
import { download, installPackage, saveToAlbum } from './files';

/** The phone's files by address, with their sizes. */
const mockDisk = new Map<string, number>();
/**
 * `whole` is the size the server announces, -1 if it announces none; `sent` is what reaches the
 * disk. Jest lifts the mock factories above the imports and lets them use outer variables only if
 * their names begin with "mock".
 */
let mockServer: { whole: number; sent: number; fails?: boolean };

jest.mock('expo-intent-launcher', () => ({ startActivityAsync: jest.fn() }));
jest.mock('expo-media-library', () => ({ requestPermissionsAsync: jest.fn(), Asset: { create: jest.fn() } }));
jest.mock('expo-file-system', () => {
  class File {
    uri: string;
    constructor(folder: string | { uri: string }, name = '') {
      this.uri = typeof folder === 'string' ? folder : `${folder.uri}/${name}`;
    }
    static async downloadFileAsync(
      _: string,
      { uri }: File,
      { onProgress }: { onProgress: (now: object) => void },
    ) {
      const { whole, sent, fails } = mockServer;
      // Written before the failure is thrown, so a broken download leaves a partial file that
      // `download` itself has to remove.
      mockDisk.set(uri, sent);
      onProgress({ bytesWritten: sent, totalBytes: whole });
      if (fails) throw new Error('connection lost');
    }
    get exists() {
      return mockDisk.has(this.uri);
    }
    get size() {
      return mockDisk.get(this.uri);
    }
    get contentUri() {
      return this.uri.replace('file:', 'content:');
    }
    delete() {
      mockDisk.delete(this.uri);
    }
  }
  class Directory {
    uri: string;
    constructor(folder: string, name: string) {
      this.uri = `${folder}/${name}`;
    }
    create() {}
  }
  return { File, Directory, Paths: { cache: 'file:///cache' } };
});

const file = 'file:///cache/downloads/new.apk';

// "Cut short" ends without an error from the library: only comparing 5 with the announced 9 makes
// it fail. With -1 there is nothing to compare, so the 9 bytes are accepted.
test.each([
  ['whole', { whole: 9, sent: 9 }, true],
  ['of a size that the server keeps to itself', { whole: -1, sent: 9 }, true],
  ['cut short', { whole: 9, sent: 5 }, false],
  ['broken off', { whole: 9, sent: 5, fails: true }, false],
])('a package %s', async (_, server, arrives) => {
  mockDisk.clear();
  mockServer = server;
  const coming = download('https://a.cn/new.apk', 'new.apk');
  if (arrives) expect(await coming).toBe(file);
  else await expect(coming).rejects.toThrow();
  // The whole disk is compared, so a leftover under any name would fail too.
  expect([...mockDisk.keys()]).toEqual(arrives ? [file] : []);
});

test('the installer may read the package', async () => {
  await installPackage(file, 'new.apk');
  expect(startActivityAsync).toHaveBeenCalledWith('android.intent.action.VIEW', {
    data: 'content:///cache/downloads/new.apk',
    type: 'application/vnd.android.package-archive',
    flags: 1,
  });
});

test('a picture goes to the album only with the right to add to it, and can be shared from there', async () => {
  const picture = 'file:///tmp/card.png';
  jest.mocked(requestPermissionsAsync).mockResolvedValueOnce({ granted: false } as never);
  expect(await saveToAlbum(picture)).toBeNull();
  expect(Asset.create).not.toHaveBeenCalled();

  jest.mocked(requestPermissionsAsync).mockResolvedValue({ granted: true } as never);
  // An iPhone may add a picture without the right to look at it.
  const getUri = jest.fn(async () => 'content://media/1');
  jest.mocked(Asset.create).mockResolvedValue({ getUri } as never);
  expect(await saveToAlbum(picture)).toBe(picture);
  expect(getUri).not.toHaveBeenCalled();
  jest.replaceProperty(Platform, 'OS', 'android');
  expect(await saveToAlbum(picture)).toBe('content://media/1');
});
