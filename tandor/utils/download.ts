import { fileName } from '#/helpers/fileName';
import { protect } from '#/helpers/url';
import { Loading } from '#/overlay/Loading';
import { type DownloadOptions, download as fetchFile, mayAddToAlbum, saveToAlbum } from '#/platform/files';
import { notificationStore } from '../stores';
import { tellRefused } from './album';

type Source = { url: string; title?: string };

/** Downloads a file and puts it into the photo album. Gives its local address. */
async function downloadToAlbum({ url, title = '' }: Source, ending: string, options?: DownloadOptions) {
  const name = `${fileName(title, String(Date.now()))}.${ending}`;
  const file = await fetchFile(protect(url), name, options);
  await saveToAlbum(file, name);
  return file;
}

/** Saves a video to the photo album. The user sees how far it is and how it went. */
export async function download(video: Source): Promise<void> {
  if (!(await mayAddToAlbum())) {
    tellRefused();
    return;
  }
  notificationStore.toggleLoadingVisible();
  const onProgress = (received: number, total: number) =>
    total > 0 && notificationStore.setLoadingTips(`已下载 ${Math.round((received / total) * 100)}%`);
  const outcome = await downloadToAlbum(video, 'mp4', { onProgress }).then(
    () => '下载成功',
    () => '下载失败',
  );
  notificationStore.toggleLoadingVisible();
  Toast.show({ content: outcome });
}

/** Saves a picture to the photo album and gives the path of the file. */
export async function downloadImg(picture: Source): Promise<string> {
  if (!(await mayAddToAlbum())) throw tellRefused();
  Loading.show('正在下载...');
  try {
    const file = await downloadToAlbum(picture, 'png');
    Toast.show({ content: '下载成功' });
    return file;
  } catch (error) {
    Toast.show({ content: '下载失败' });
    throw error;
  } finally {
    Loading.hide();
  }
}
