/** The whole app as a phone draws it, with its native side doubled, against the back end of `server/`. */
import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { createInterface } from 'node:readline';
import { runInThisContext } from 'node:vm';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';

jest.mock('expo-application', () => ({
  getAndroidId: () => 'phone',
  getIosIdForVendorAsync: async () => 'phone',
}));
jest.mock('expo-intent-launcher', () => ({}));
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
  // The network is real: it's Node's own.
  globalThis.fetch = runInThisContext('fetch');
  require('#/base/installGlobals');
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

test('from the first start to an answered question', async () => {
  render(<App />);
  const tick = () => screen.getByRole('checkbox');
  await pressUntil(() => expect(tick()).toBeChecked(), tick);
  fireEvent.press(screen.getByText('同意并继续'));
  const packet = await screen.findByLabelText('领取新人红包', {}, patience);
  await pressUntil(
    () => expect(packet).not.toBeOnTheScreen(),
    () => packet,
  );
  // It signs the new user in, whose day begins with dialogs over this page.
  await screen.findByText(/^答友/, behindOthers, patience);

  fireEvent.press(screen.getByText('随便答答', behindOthers));
  for (const option of await screen.findAllByTestId(/^option-/, behindOthers, patience))
    fireEvent.press(option);
  await screen.findByTestId(/^option-.-right$/, behindOthers, patience);
});
