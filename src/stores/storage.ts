import AsyncStorage from '@react-native-async-storage/async-storage';
import { readSecret, removeSecret, writeSecret } from '#/platform/secrets';
import { Keys } from './keys';

const plain = {
  read: (key: string) => AsyncStorage.getItem(key),
  write: (key: string, text: string) => AsyncStorage.setItem(key, text),
  remove: (key: string) => AsyncStorage.removeItem(key),
};

// Reads and writes of the secret follow one another: each takes several steps.
let secretTurn: Promise<unknown> = Promise.resolve();
function inTurn<T>(step: () => Promise<T>): Promise<T> {
  const result = secretTurn.then(step);
  secretTurn = result.catch(() => undefined);
  return result;
}

const secret = {
  read: (key: string) =>
    inTurn(async () => {
      const text = await readSecret(key);
      if (text !== null) return text;
      // Earlier versions kept the record in the open.
      const open = await plain.read(key);
      if (open !== null) {
        await writeSecret(key, open);
        await plain.remove(key);
      }
      return open;
    }),
  write: (key: string, text: string) => inTurn(() => writeSecret(key, text)),
  remove: (key: string) =>
    inTurn(async () => {
      await removeSecret(key);
      await plain.remove(key);
    }),
};

/** Where a value stands, as text. Here failures reach the caller. */
export const placeOf = (key: string) => (key === Keys.me ? secret : plain);

/** Small values that outlive a run, kept as JSON. A missing or unreadable one reads as null. */
export const Storage = {
  async getItem<T = unknown>(key: string): Promise<T | null> {
    try {
      return JSON.parse((await placeOf(key).read(key)) ?? 'null') as T | null;
    } catch {
      return null;
    }
  },

  async setItem<T>(key: string, value: T): Promise<T | undefined> {
    try {
      await placeOf(key).write(key, JSON.stringify(value ?? null));
      Log('stored', key);
      return value;
    } catch {
      Log('not stored', key);
    }
  },

  async removeItem(key: string): Promise<true | undefined> {
    try {
      await placeOf(key).remove(key);
      Log('removed', key);
      return true;
    } catch {
      Log('not removed', key);
    }
  },

  async clearAll(): Promise<void> {
    await secret.remove(Keys.me);
    await AsyncStorage.clear();
  },
};

type Owned<T> = { user: string; value: T };

/** Stores what belongs to one user of this device. */
export function storeFor(user: string | number | undefined, key: string, value: unknown): void {
  Storage.setItem(key, { user: String(user), value });
}
/** Reads it back, for that user only. */
export async function readFor<T = unknown>(user: string | number, key: string): Promise<T | null> {
  const stored = await Storage.getItem<Owned<T>>(key);
  return stored?.user === String(user) ? stored.value : null;
}
