/** The whole app as a phone draws it, with its native side doubled, against the back end of `server/`. */
import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { createInterface } from 'node:readline';
import { runInThisContext } from 'node:vm';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';

const mockId = jest.fn(() => 'phone');
jest.mock('expo-application', () => ({
  getAndroidId: () => mockId(),
  getIosIdForVendorAsync: async () => mockId(),
}));
const mockNetwork = { isConnected: false, tell: (_: { isConnected: boolean }) => {} };
jest.mock('expo-network', () => ({
  getNetworkStateAsync: async () => mockNetwork,
  addNetworkStateListener: (listener: typeof mockNetwork.tell) => {
    mockNetwork.tell = listener;
  },
}));
jest.mock('expo-intent-launcher', () => ({}));
let mockMayRestart: () => boolean;
jest.mock('#/platform/updates', () => ({
  followUpdates(mayRestart: typeof mockMayRestart) {
    mockMayRestart = mayRestart;
  },
}));
// Some of the native side's answers are read by nobody, and so may be nothing.
const mockNative: Record<string, object> = {
  AdManager: { init() {}, loadFeedAd() {}, loadDrawFeedAd() {} },
  WeChat: { registerApp() {} },
};
jest.mock('expo', () => {
  const expo = jest.requireActual('expo');
  return {
    ...expo,
    requireOptionalNativeModule: (name: string) => mockNative[name] ?? expo.requireOptionalNativeModule(name),
  };
});
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
jest.mock('socket.io-client', () => ({ io: () => ({ on() {}, emit() {}, disconnect() {} }) }));

// Loading the app for the first time takes a busy machine minutes.
jest.setTimeout(300_000);
const patience = { timeout: 60_000 };
const behindOthers = { includeHiddenElements: true };

let server: ChildProcess;
let App: React.ComponentType;

beforeAll(async () => {
  // The app goes on by itself, as on a phone.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  server = spawn(process.execPath, ['--import', 'tsx', 'server/main.ts'], {
    env: { ...process.env, PORT: '0' },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const [line] = await once(createInterface({ input: server.stdout as NodeJS.ReadableStream }), 'line');
  process.env.EXPO_PUBLIC_SERVER = /http:\S+/.exec(line)?.[0];
  // The network is real, once it is there: it's Node's own.
  const send: typeof fetch = runInThisContext('fetch');
  globalThis.fetch = async (...request) => {
    if (!mockNetwork.isConnected) throw new TypeError('Network request failed');
    return send(...request);
  };
  require('#/base/installGlobals');
  const { WechatInfo } = require('#/base/config').appConfigJson;
  Object.assign(WechatInfo, { AppId: 'wx', 'IosAppId ': 'wx' });
  App = require('./App').App;
});
afterAll(() => void server.kill());

/** Presses until that shows: what comes by itself takes no taps at first. */
const pressUntil = (outcome: () => void, find: () => Parameters<typeof fireEvent.press>[0]) =>
  waitFor(() => {
    try {
      outcome();
    } catch (error) {
      fireEvent.press(find());
      throw error;
    }
  }, patience);

/** The picture of an element, as the system's own view. */
const pictureOf = (testID: string) =>
  screen
    .getByTestId(testID, behindOthers)
    .find(({ type }: { type: unknown }) => type === 'ViewManagerAdapter_ExpoImage');

test('from a first start without a network to an answered question', async () => {
  render(<App />);
  const tick = () => screen.getByRole('checkbox');
  await pressUntil(() => expect(tick()).toBeChecked(), tick);
  expect(mockId).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('同意并继续'));
  const packet = await screen.findByLabelText('领取新人红包', {}, patience);
  await pressUntil(
    () => expect(packet).not.toBeOnTheScreen(),
    () => packet,
  );
  // New logic of the app waits for the sign-in, which no other start would make up for.
  AppState.currentState = 'active';
  expect(mockMayRestart()).toBe(false);
  const missing = pictureOf('random-questions');
  fireEvent(missing, 'error', { nativeEvent: {} });

  mockNetwork.isConnected = true;
  mockNetwork.tell(mockNetwork);
  // Now it signs the new user in, whose day begins with dialogs over this page.
  await screen.findByText(/^答友/, behindOthers, patience);
  // Only a new view asks again.
  expect(missing).not.toBeOnTheScreen();
  expect(pictureOf('random-questions')).toBeOnTheScreen();

  fireEvent.press(screen.getByText('随便答答', behindOthers));
  for (const option of await screen.findAllByTestId(/^option-/, behindOthers, patience))
    fireEvent.press(option);
  // Some questions have several right answers.
  await screen.findAllByTestId(/^option-.-right$/, behindOthers, patience);
});
