import { fetchInTime } from '#/helpers/fetchInTime';
import { contrastVersion } from '#/helpers/version';
import { overlays } from '#/overlay/overlays';
import { Storage } from '#/stores';
import { whenBackOnline } from '#/stores/deviceStore';
import { UpdateDialog } from './UpdateDialog';

/** A release of the app, as the server describes it. */
export type UpdateRecord = {
  version?: string;
  versionCode?: number | string;
  size?: string;
  description?: string;
  /** The address of the package. */
  apk?: string;
  /** The user can't put it off. */
  is_force?: boolean;
};

type Check = {
  /** The whole address of the update endpoint. */
  serverRoot: string;
  /** What the downloaded package is called. */
  name: string;
  /** False when the user asked: then every outcome is shown. */
  autoCheck?: boolean;
  checkResult?: (result: { hasUpdate: boolean }) => void;
};

/** The key is misspelt in every installed app. */
const ignoredKey = 'ignoreVesion';
const firstVersion = '1.0.0';

async function fetchRelease(serverRoot: string): Promise<UpdateRecord | undefined> {
  const answer = await fetchInTime(`${serverRoot}?package=${encodeURIComponent(Config.PackageName)}`);
  if (!answer.ok) throw new Error(`status code ${answer.status}`);
  return (await answer.json())?.[0];
}

const isNewer = ({ version = firstVersion, versionCode }: UpdateRecord) =>
  Number(versionCode) > Number(Config.VersionCode) ||
  contrastVersion({ onlineVersion: version, localVersion: Config.VersionName });

/**
 * Offers a newer release of the app, on Android. An automatic check is silent about what the user put off, and when
 * it fails: then it is made again with the next network.
 */
export async function CheckUpdate(check: Check): Promise<void> {
  const { serverRoot, name, autoCheck = true, checkResult } = check;
  if (Device.IOS) return;
  try {
    const release = await fetchRelease(serverRoot);
    if (release && isNewer(release)) {
      const ignored = (await Storage.getItem<string>(ignoredKey)) ?? firstVersion;
      if (autoCheck && ignored === (release.version ?? firstVersion)) return;
      const offer = () =>
        UpdateDialog.show({
          name,
          VersionInfo: autoCheck ? release : { ...release, is_force: false },
          onIgnore: () => Storage.setItem(ignoredKey, release.version),
        });
      if (autoCheck) overlays.whenClear(offer);
      else offer();
      checkResult?.({ hasUpdate: true });
    } else if (!autoCheck) {
      if (checkResult) checkResult({ hasUpdate: false });
      else Toast.show({ content: '已经是最新版本了' });
    }
  } catch (error) {
    if (autoCheck) whenBackOnline(() => CheckUpdate(check));
    else Toast.show({ content: Helper.handleException({ error }) });
  }
}
