import { requireOptionalNativeModule } from 'expo';
import { scanFromURLAsync } from 'expo-camera';
import {
  AssetField,
  getPermissionsAsync,
  type PermissionResponse,
  Query,
  requestPermissionsAsync,
} from 'expo-media-library';

/** "denied" may still be asked for, "blocked" only be changed in the system's settings. */
export type PhotoAccess = 'granted' | 'limited' | 'denied' | 'blocked';
export type AlbumItem = { uri: string; type: string };

const read = ({ granted, canAskAgain, accessPrivileges }: PermissionResponse): PhotoAccess => {
  if (accessPrivileges === 'limited') return 'limited';
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
};

/** Whether the app may look into the photo album. */
export const photoAccess = async (): Promise<PhotoAccess> =>
  read(await getPermissionsAsync(false, ['photo', 'video']));
export const requestPhotoAccess = async (): Promise<PhotoAccess> =>
  read(await requestPermissionsAsync(false, ['photo', 'video']));

/** The newest pictures and videos of the album, newest first. */
export async function newestItems(count: number): Promise<AlbumItem[]> {
  const newest = new Query().orderBy({ key: AssetField.CREATION_TIME, ascending: false }).limit(count);
  return Promise.all(
    (await newest.exe()).map(async (item) => ({
      uri: await item.getUri(),
      type: await item.getMediaType(),
    })),
  );
}

/** What a QR code in a picture says, if there is one. */
export const readQrCode = async (uri: string): Promise<string | undefined> =>
  (await scanFromURLAsync(uri, ['qr']))[0]?.data;

// Missing in builds without the app's own native side.
type VideoMetadata = { read(path: string): Promise<string | null> };
const videoMetadata = requireOptionalNativeModule<VideoMetadata>('VideoMetadata');

/** The text that the app's own videos carry, if there is one. */
export const readVideoTag = async (path: string): Promise<string | undefined> =>
  (await videoMetadata?.read(path)) ?? undefined;
