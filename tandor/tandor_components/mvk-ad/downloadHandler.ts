import { type DownloadAppInfo, downLoadApp, openOr } from 'norvo-app-utils/otherApps';

type Request = { appInfo: DownloadAppInfo; downLoadAction?: () => void };

/** Opens a promoted app. When it isn't installed it is downloaded, or found in the store. */
export const downloadHandler = ({ appInfo, downLoadAction }: Request): void =>
  openOr(appInfo.appId, () => {
    const inStore = Device.IOS || appInfo.downLoadType === 'appStore';
    if (inStore) downLoadApp({ appInfo: { ...appInfo, iosId: appInfo.appStoreId } });
    else downLoadAction?.();
  });
