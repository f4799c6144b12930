import { fileName } from '#/helpers/fileName';
import { protect } from '#/helpers/url';
import { type DownloadOptions, download, installPackage } from '#/platform/files';

/** Downloads an Android package and hands it to the system's installer. */
export async function downloadPackage(url: string, name: string, options?: DownloadOptions): Promise<void> {
  const file = `${fileName(name, 'new')}.apk`;
  await installPackage(await download(protect(url), file, options), file);
}

/** The same without a dialog of its own. */
export async function handleDownload({ name, url }: { name: string; url: string }): Promise<void> {
  if (Device.IOS) return;
  Toast.show({ content: `正在下载${name}` });
  await downloadPackage(url, name).catch((error) => {
    Log('download failed', error.message);
    Toast.show({ content: '下载失败' });
  });
}
