import { getStringAsync, setStringAsync } from 'expo-clipboard';

/** What the user copied last; empty when the system doesn't tell. */
export const readClipboard = (): Promise<string> => getStringAsync().catch(() => '');

export const writeClipboard = (text: string): Promise<boolean> => setStringAsync(text).catch(() => false);
