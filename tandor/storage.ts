import { keyTable } from '#/stores/keys';
import { Storage as AppStorage, placeOf } from '#/stores/storage';

export const RecordKeys = keyTable(
  'me',
  'users',
  'appVersion',
  'notFirstInstall',
  'viewedVersion',
  'agreeCreatePostAgreement',
  'searchRecord',
  'spiderVideoTaskGuided',
  'isLocalSpiderVideo',
  'detectedFileInfo',
  'parsedLinks',
);

export const GuideKeys = keyTable('bindAccountRemind', 'UserAgreementGuide', 'CopyrightStatementGuide');

const memory = new Map<string, unknown>();

/**
 * The app's storage with a memory in front: what was set in this run is answered at once, as the live value.
 * Unlike the app's, its writes fail when the device does.
 */
export const Storage = {
  getItem: async <T = unknown>(key: string): Promise<T | null> =>
    (memory.get(key) as T) || (await AppStorage.getItem<T>(key)),

  async setItem<T>(key: string, value: T): Promise<T> {
    memory.set(key, value);
    await placeOf(key).write(key, JSON.stringify(value ?? null));
    return value;
  },

  async removeItem(key: string): Promise<true> {
    memory.delete(key);
    await placeOf(key).remove(key);
    return true;
  },

  clearAll(): Promise<void> {
    memory.clear();
    return AppStorage.clearAll();
  },
};

/** A write that nobody waits for. If it fails, the old entry stays. */
export function keep(key: string, value: unknown): void {
  Storage.setItem(key, value).catch(() => Log('not stored', key));
}
