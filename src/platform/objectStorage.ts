import { requireOptionalNativeModule } from 'expo';

export type StorageCredentials = {
  tmpSecretId: string;
  tmpSecretKey: string;
  sessionToken: string;
  expiredTime: number;
};
type Upload = {
  region: string;
  credentials: StorageCredentials;
  bucket: string;
  /** The name under which the file is kept. */
  object: string;
  fileUri: string;
};
type Progress = { object: string; done: number; all: number };

type TransferManager = {
  upload(upload: Upload): Promise<Record<string, unknown>>;
  addListener(event: 'progress', listener: (progress: Progress) => void): { remove(): void };
};

/** The transfer manager of the cloud's object storage. Null where the build has none, as in browsers. */
export const objectStorage = requireOptionalNativeModule<TransferManager>('ObjectStorage');
