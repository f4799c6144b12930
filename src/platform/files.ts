import { Directory, File, Paths } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { Platform } from 'react-native';

export type DownloadOptions = {
  onProgress?: (received: number, total: number) => void;
  signal?: AbortSignal;
};

/** Downloads afresh into a private folder. A refused or unfinished download fails and leaves no file. */
export async function download(
  url: string,
  name: string,
  { onProgress, signal }: DownloadOptions = {},
): Promise<string> {
  const folder = new Directory(Paths.cache, 'downloads');
  folder.create({ intermediates: true, idempotent: true });
  const target = new File(folder, name);
  let expected = 0;
  try {
    await File.downloadFileAsync(url, target, {
      idempotent: true,
      signal,
      onProgress({ bytesWritten, totalBytes }) {
        expected = totalBytes;
        onProgress?.(bytesWritten, totalBytes);
      },
    });
    if (expected > 0 && target.size !== expected) throw new Error('incomplete download');
    return target.uri;
  } catch (error) {
    if (target.exists) target.delete();
    throw error;
  }
}

const packageType = 'application/vnd.android.package-archive';
const readable = 1;

/** Hands a downloaded package to the system's installer. */
export async function installPackage(uri: string, _name: string): Promise<void> {
  await startActivityAsync('android.intent.action.VIEW', {
    data: new File(uri).contentUri,
    type: packageType,
    flags: readable,
  });
}

/** Asks for the right to add to the photo album, if need be. */
export const mayAddToAlbum = async (): Promise<boolean> => (await requestPermissionsAsync(true)).granted;

/** Saves a picture or video to the photo album and gives its address; null when the user doesn't allow it. */
export async function saveToAlbum(uri: string, _name?: string): Promise<string | null> {
  if (!(await mayAddToAlbum())) return null;
  const saved = await Asset.create(uri);
  // On iPhones its address in the album needs the right to read there.
  return Platform.OS === 'ios' ? uri : saved.getUri();
}

const addressOf = (path: string) => (path.startsWith('/') ? `file://${path}` : path);

/** The MD5 of a file as hexadecimal text. */
export async function hashOf(path: string): Promise<string> {
  const { md5 } = new File(addressOf(path));
  if (!md5) throw new Error('unreadable file');
  return md5;
}

/** What a form takes as a file. */
export const filePart = async (path: string): Promise<Blob> =>
  ({
    uri: addressOf(path),
    name: path.split('/').pop(),
    type: 'application/octet-stream',
  }) as unknown as Blob;
