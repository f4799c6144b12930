import AsyncStorage from '@react-native-async-storage/async-storage';
import { cachedBytes, clearFileCache } from '#/platform/fileCache';
import { Keys } from '#/stores/keys';

const lists = [
  Keys.tagsCache,
  Keys.tagListCache,
  Keys.categoryCache,
  Keys.taskCache,
  Keys.withdrawCache,
  Keys.user,
];

/** The lists of earlier runs, which fill the first moment of a page. */
const storedLists = async () =>
  (await AsyncStorage.getAllKeys()).filter((key) => lists.some((list) => list === key.split('.')[0]));

/** Bytes of what can be fetched again: pictures, packages, lists. Session, settings and drafts don't count. */
export async function measureCache(): Promise<number> {
  const stored = await AsyncStorage.multiGet(await storedLists());
  const texts = stored.map(([, text]) => text ?? '').join('');
  return cachedBytes() + new TextEncoder().encode(texts).length;
}

export const clearLists = async (): Promise<void> => AsyncStorage.multiRemove(await storedLists());

export async function clearCache(): Promise<void> {
  await clearLists();
  await clearFileCache();
}
