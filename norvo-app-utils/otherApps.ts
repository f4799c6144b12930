import { openStorePage } from '#/platform/storePage';
import { handleDownload } from '#/services/packages';
import { AppUtil } from './AppUtil';

/** Another app of the maker. */
export type DownloadAppInfo = {
  /** Its package id on Android. */
  appId?: string;
  /** Its id in the App Store. */
  iosId?: string;
  name: string;
  downLoadUrl?: string;
};
type Request = { appInfo: DownloadAppInfo; downLoadAction?: (appInfo: DownloadAppInfo) => void };

/** Leads to another app's store page, or downloads it when it has none. */
export async function downLoadApp({ appInfo, downLoadAction }: Request): Promise<void> {
  if (appInfo.appId) {
    if (!(await openStorePage(appInfo))) Toast.show({ content: '没有找到应用市场' });
  } else if (downLoadAction) downLoadAction(appInfo);
  else await handleDownload({ name: appInfo.name, url: appInfo.downLoadUrl ?? '' });
}

/** Opens another app, or leads to it when it isn't installed. */
export function checkAppStatus(request: Request): void {
  const { appId = '' } = request.appInfo;
  if (Device.IOS) downLoadApp(request);
  else AppUtil.isInstalled(appId, (installed) => (installed ? AppUtil.openApp(appId) : downLoadApp(request)));
}
