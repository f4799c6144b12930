import { appConfigJson } from '#/base/config';
import { openStorePage } from '#/platform/storePage';

/** Leads to this app's page in the system's store. */
export async function openOwnStorePage(): Promise<void> {
  const opened = await openStorePage({ appId: Config.PackageName, iosId: appConfigJson.IosAppStoreId });
  if (!opened) Toast.show({ content: '没有找到应用市场' });
}
