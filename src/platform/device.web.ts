import { expo } from '../../app.json';

/** Browser tests may set these before the page loads, to play another system, build or store. */
type TestDevice = { os?: 'ios' | 'android'; version?: string; build?: string; store?: string };
const test = (globalThis as { testDevice?: TestDevice }).testDevice;

export const device = {
  os: test?.os ?? 'android',
  version: test?.version ?? expo.version,
  build: test?.build ?? String(expo.android.versionCode),
  store: test?.store ?? process.env.EXPO_PUBLIC_APP_STORE ?? '',
  bundleId: expo.android.package,
  brand: 'browser',
  system: '0',
  apiLevel: 0,
};

export async function uniqueId(): Promise<string> {
  const id =
    localStorage.getItem('deviceId') ??
    Array.from(crypto.getRandomValues(new Uint8Array(16)), (b) => b.toString(16).padStart(2, '0')).join('');
  localStorage.setItem('deviceId', id);
  return id;
}
