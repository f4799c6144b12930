import { type DownloadAppInfo, openOr } from 'norvo-app-utils/otherApps';
import { openStorePage } from '#/platform/storePage';

type Request = { appInfo: DownloadAppInfo; downLoadAction?: () => void };

/** Opens a promoted app. When it isn't installed it is downloaded, or found in the store. */
export const downloadHandler = ({ appInfo, downLoadAction }: Request): void =>
  openOr(appInfo.appId, () => {
    const { appId, appStoreId, downLoadType } = appInfo;
    if (Device.IOS || downLoadType === 'appStore') openStorePage({ appId, iosId: appStoreId });
    else downLoadAction?.();
  });
