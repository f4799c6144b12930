import { useCallback } from 'react';
import { fetchInTime } from '#/helpers/fetchInTime';
import { protect } from '#/helpers/url';
import { download, hashOf, saveToAlbum } from '#/platform/files';
import { notificationStore } from '../stores';
import { uploadVod } from '../utils/uploadVod';

type ShareBody = { url: string; cover?: string; title?: string };
type Content = { id: string; path: string; cover?: string; title?: string };
type Resolving = {
  shareBody: ShareBody;
  onSuccess: (content: Content) => void;
  onFailed?: (error: unknown) => void;
};

/** Shows the library's mask while a step is under way. */
async function masked<Result>(tips: string, step: () => Promise<Result>): Promise<Result> {
  notificationStore.toggleLoadingVisible(tips);
  try {
    return await step();
  } finally {
    notificationStore.toggleLoadingVisible();
  }
}

/** The id under which the video service already has a file, if it does. */
async function findUploaded(path: string): Promise<string | undefined> {
  try {
    const answer = await fetchInTime(`${Config.UploadServer}/api/video/hash/${await hashOf(path)}`);
    const id = answer.ok ? (await answer.text()).trim() : '';
    return /^[\w-]{1,64}$/.test(id) ? id : undefined;
  } catch (error) {
    Log('hash lookup failed', String(error));
  }
}

async function fetchVideo(url: string): Promise<{ path: string; id?: string }> {
  const name = `${Date.now()}.mp4`;
  const path = await download(protect(new URL(url).href), name);
  // Without the right to the album, or room in it, the import goes on.
  await saveToAlbum(path, name).catch((error) => Log('not in the album', String(error)));
  return { path, id: await findUploaded(path) };
}

const upload = (videoPath: string) =>
  new Promise<string>((resolve, reject) => {
    uploadVod({
      videoPath,
      onCompleted: (video) => (video.video_id ? resolve(video.video_id) : reject(video)),
      onError: reject,
    });
  });

/** Gives the function that takes a shared video over: it downloads it, and uploads it unless the service has it. */
export function useResolveContent({ shareBody, onSuccess, onFailed }: Resolving): () => void {
  return useCallback(async () => {
    const { url, cover, title } = shareBody;
    let content: Content;
    try {
      const video = await masked('视频下载中', () => fetchVideo(url));
      const id = video.id ?? (await masked('视频上传中', () => upload(video.path)));
      content = { id, path: url, cover, title };
    } catch (error) {
      Log('video not imported', String(error));
      return onFailed?.(error);
    }
    onSuccess(content);
  }, [shareBody, onSuccess, onFailed]);
}
