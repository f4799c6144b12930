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
  /** For promotions: its id in the App Store, and "appStore" when it is never downloaded. */
  appStoreId?: string;
  downLoadType?: string;
};
type Request = { appInfo: DownloadAppInfo; downLoadAction?: (appInfo: DownloadAppInfo) => void };

/** Leads to another app's store page, or downloads it when it has none. */
export async function downLoadApp({ appInfo, downLoadAction }: Request): Promise<void> {
  if (appInfo.appId) {
    if (!(await openStorePage(appInfo))) Toast.show({ content: '没有找到应用市场' });
  } else if (downLoadAction) downLoadAction(appInfo);
  else await handleDownload({ name: appInfo.name, url: appInfo.downLoadUrl ?? '' });
}

/** Opens another app, or does something else when it isn't installed. iPhones don't tell whether it is. */
export function openOr(appId = '', otherwise: () => void): void {
  if (Device.IOS) otherwise();
  else AppUtil.isInstalled(appId, (installed) => (installed ? AppUtil.openApp(appId) : otherwise()));
}

/** Opens another app, or leads to it when it isn't installed. */
export const checkAppStatus = (request: Request): void =>
  openOr(request.appInfo.appId, () => downLoadApp(request));
