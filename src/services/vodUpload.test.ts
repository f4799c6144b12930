import '#/base/installGlobals';
import { sendVideo } from './vodUpload';

type Upload = { loaded: number; total: number };
const line = {
  upload: {} as { onprogress?: (progress: Upload) => void },
  open: jest.fn(),
  send: jest.fn(),
  abort: () => line.onabort?.(),
  onabort: undefined as (() => void) | undefined,
};

test('an upload goes on for as long as something leaves, and is given up when the line has gone dead', async () => {
  jest.useFakeTimers();
  Object.assign(globalThis, { XMLHttpRequest: jest.fn(() => line) });
  const outcome = jest.fn();
  sendVideo({ signature: 's', file: new Blob() }).catch(outcome);
  for (const loaded of [1, 2, 3]) {
    await jest.advanceTimersByTimeAsync(29_000);
    line.upload.onprogress?.({ loaded, total: 3 });
  }
  await jest.advanceTimersByTimeAsync(29_000);
  expect(outcome).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1000);
  expect(outcome).toHaveBeenCalled();
});
