/*
 * Looks for new releases of the app and for newer logic within it. `checkUpdate` asks the server
 * for a release, compares it with the installed version and, in automatic mode, with the last
 * version offered, which it keeps in storage. `checkCodePushBuild` hands its question to
 * `updateNow` and shows the outcome. Neither rejects when its lookup fails.
 */
import type { UpdateRecord } from 'norvo-app-utils/CheckUpdate';
import { UpdateDialog } from 'norvo-app-utils/UpdateDialog';
import { headerText } from '#/api/identity';
import { PopOverlay } from '#/components/operateFeedback/PopOverlay';
import { exceptionCapture } from '#/helpers/errors';
import { fetchInTime } from '#/helpers/fetchInTime';
import { contrastVersion } from '#/helpers/version';
import { overlays } from '#/overlay/overlays';
import { updateNow } from '#/platform/updates';
import { device } from '../records/device';
import { tandorConfig } from '../records/tandorConfig';
import { appStore, RecordKeys, Storage } from '../stores';

const firstVersion = '1.0.0';

async function fetchRelease(): Promise<UpdateRecord> {
  const answer = await fetchInTime(`${tandorConfig.ServerRoot}/api/app-version`, {
    method: 'POST',
    headers: { version: Config.VersionName, brand: headerText(device.Brand) },
  });
  // `fetch` resolves for error statuses too, so they have to be turned into a failure by hand.
  if (!answer.ok) throw new Error(`status code ${answer.status}`);
  // An empty list becomes an empty record, whose version then falls back to 1.0.0.
  return (await answer.json())[0] ?? {};
}

/**
 * Offers a newer release, on Android. With "autoCheck" it does so once for each version, and again and again
 * only for one that the user can't put off.
 */
export async function checkUpdate(mode?: string): Promise<void> {
  if (device.isIOS) return;
  const [error, release] = await exceptionCapture(fetchRelease);
  if (error) return Log('update check failed', error.message);
  Log('newest release', release);

  const { version = firstVersion, is_force } = release;
  const isNewerThan = (localVersion: string) => contrastVersion({ onlineVersion: version, localVersion });
  const isNew = isNewerThan(tandorConfig.Version || firstVersion);
  const offer = () => UpdateDialog.show({ name: tandorConfig.AppName, VersionInfo: release });
  if (mode !== 'autoCheck') {
    if (isNew) offer();
    else Toast.show({ content: '已经是最新版本了' });
    return;
  }
  const viewed = (await Storage.getItem<string>(RecordKeys.viewedVersion)) ?? firstVersion;
  // With 2.0.0 already offered, 2.0.0 passes again only when forced; 2.1.0 passes either way.
  if (!isNew || !(is_force || isNewerThan(viewed))) return;
  overlays.whenClear(offer);
  appStore.updateViewedVersion(version);
}

const askToUpdate = () =>
  new Promise<boolean>((resolve) =>
    PopOverlay({
      title: 'APP有更新了...',
      content: '1.修复了闪退\n2.优化了性能',
      onConfirm: () => resolve(true),
      // A promise settles once, so closing after a confirmation can't turn the true into false.
      onClose: () => resolve(false),
    }),
  );

const outcomes = { newest: '已最新', installed: '已安装需重启...', ignored: '更新已忽略...' };

/** Looks for newer logic of the app, asks whether to take it, and tells how it went. */
export async function checkCodePushBuild(): Promise<void> {
  const [error, outcome] = await exceptionCapture(() => updateNow(askToUpdate));
  Log('logic update', error ?? outcome);
  Toast.show({ content: error ? `拒绝原因-${error.message}` : `检查结果-${outcomes[outcome]}` });
}
