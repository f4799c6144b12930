import AsyncStorage from '@react-native-async-storage/async-storage';
import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

// The platform refuses long values: a secret is kept in pieces, and its own entry tells which and how many.
const pieceLength = 1800;
const pieces = (head: string | null): string[] => {
  const [write, count] = (head ?? '').split('.');
  return Array.from({ length: Number(count) || 0 }, (_, i) => `${write}.${i}`);
};

// iOS keeps secrets after the app is removed. They count only if this installation wrote them.
const marker = 'secretsBelongHere';
const belongHere = async () => (await AsyncStorage.getItem(marker)) !== null;

/** The key store can lose the key of an entry. Such a one can't be read again, and counts as absent. */
const read = (key: string) => getItemAsync(key).catch(() => null);

export async function readSecret(key: string): Promise<string | null> {
  if (!(await belongHere())) return null;
  const head = await read(key);
  if (head === null) return null;
  const parts = await Promise.all(pieces(head).map((piece) => read(`${key}.${piece}`)));
  return parts.includes(null) ? null : decodeURIComponent(parts.join(''));
}

let writes = 0;

/** The old value stays whole until the new one is. */
export async function writeSecret(key: string, value: string): Promise<void> {
  const before = await read(key);
  const text = encodeURIComponent(value);
  const head = `${Date.now()}-${++writes}.${Math.ceil(text.length / pieceLength)}`;
  await Promise.all(
    pieces(head).map((piece, i) =>
      setItemAsync(`${key}.${piece}`, text.slice(i * pieceLength, (i + 1) * pieceLength)),
    ),
  );
  await setItemAsync(key, head);
  await AsyncStorage.setItem(marker, 'true');
  await Promise.all(pieces(before).map((piece) => deleteItemAsync(`${key}.${piece}`)));
}

export async function removeSecret(key: string): Promise<void> {
  const head = await read(key);
  await deleteItemAsync(key);
  await Promise.all(pieces(head).map((piece) => deleteItemAsync(`${key}.${piece}`)));
}
