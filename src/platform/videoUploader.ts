import { requireOptionalNativeModule } from 'expo';

export type Uploaded = { video_id: string; video_url: string };
type Video = {
  /** What the server has signed the upload with. */
  signature: string;
  /** The local path of the file. */
  videoPath: string;
};

export type VideoUploader = {
  /** Settles when the file has arrived, or never. */
  upload(video: Video): Promise<Uploaded>;
  addListener(
    event: 'progress',
    listener: (progress: { videoPath: string; percent?: number }) => void,
  ): { remove(): void };
};

/** The uploader of the cloud's video service. Null where the build has none, as in browsers. */
export const videoUploader = requireOptionalNativeModule<VideoUploader>('VideoUploader');
