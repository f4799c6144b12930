import { spawn } from 'node:child_process';
import { createSocket } from 'node:dgram';
import { port, serve } from './serve';

/** This computer's address in the network that leads outside. Nothing is sent. */
const ownAddress = () =>
  new Promise<string>((resolve, reject) => {
    const socket = createSocket('udp4');
    socket.once('error', reject);
    socket.connect(9, '192.0.2.1', () => {
      resolve(socket.address().address);
      socket.close();
    });
  });

/**
 * `npm run dev` for the browser, `npm run phone` for Expo Go: Expo's dev server, whose app shows each change at
 * once and finds the back end beside it.
 */
export async function run([mode]: string[]) {
  const phone = mode === '--phone';
  await serve({ toNetwork: phone });
  const host = phone ? (process.env.REACT_NATIVE_PACKAGER_HOSTNAME ?? (await ownAddress())) : 'localhost';
  const env = {
    ...process.env,
    EXPO_PUBLIC_SERVER: `http://${host}:${port}`,
    REACT_NATIVE_PACKAGER_HOSTNAME: host,
    EXPO_NO_TELEMETRY: '1',
  };
  const options = ['start', phone ? '--go' : '--localhost'];
  const expo = spawn(process.execPath, [require.resolve('expo/bin/cli'), ...options], {
    stdio: 'inherit',
    env,
  });
  // Ctrl-C reaches both; Expo tidies up first.
  process.on('SIGINT', () => {});
  process.on('SIGTERM', () => expo.kill());
  expo.on('exit', (code) => process.exit(code ?? 0));
}
