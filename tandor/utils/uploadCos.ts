import { fetchInTime } from '#/helpers/fetchInTime';
import { objectStorage, type StorageCredentials } from '#/platform/objectStorage';
import { tandorConfig } from '../records/tandorConfig';

type CosUpload = {
  mediaType?: 'image' | 'audio' | 'video';
  /** The local address of the file. */
  path: string;
  cosConfig?: { STS_URL: string; region: string };
  bucket?: string;
  /** Gets the whole per cent that have left. */
  onProgress?: (percent: number) => void;
  onCompleted?: (result: Record<string, unknown>) => void;
  onError?: (error: unknown) => void;
};

const { AppName, CloudRoot, Bucket } = tandorConfig;
const ownStorage = { STS_URL: `${CloudRoot}/api/cos/token/${AppName}`, region: 'ap-guangzhou' };

async function fetchCredentials(address: string): Promise<StorageCredentials> {
  const answer = await fetchInTime(address);
  if (!answer.ok) throw new Error(`status code ${answer.status}`);
  const { credentials, expiredTime } = await answer.json();
  const { tmpSecretId, tmpSecretKey, sessionToken } = credentials;
  return { tmpSecretId, tmpSecretKey, sessionToken, expiredTime };
}

/** Uploads a picture or a sound to the object storage, and gives what the storage says about it. */
export async function uploadCos(upload: CosUpload): Promise<Record<string, unknown>> {
  const { mediaType, path, cosConfig = ownStorage, bucket = Bucket } = upload;
  const [folder, ending] = mediaType === 'audio' ? ['audio', 'mp3'] : ['image', 'png'];
  const random = Math.random().toString(36).slice(2, 10);
  const object = `${AppName}/${folder}/${Date.now()}-${random}.${ending}`;

  const progress = objectStorage?.addListener('progress', ({ object: name, done, all }) => {
    if (name === object) upload.onProgress?.(Math.floor((100 * done) / all));
  });
  try {
    if (!objectStorage) throw new Error('ObjectStorage is not part of this build');
    const credentials = await fetchCredentials(cosConfig.STS_URL);
    const { region } = cosConfig;
    const result = await objectStorage.upload({ region, credentials, bucket, object, fileUri: path });
    // Should it fail, the file has been uploaded all the same.
    void Promise.resolve(result).then(upload.onCompleted);
    return result;
  } catch (error) {
    upload.onError?.(error);
    throw error;
  } finally {
    progress?.remove();
  }
}
