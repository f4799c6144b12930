/*
 * Checks both ways a video can leave, plain HTTP and the uploader of the video service. The first
 * test drives `sendVideo` with a faked clock to see when it gives up; the second follows
 * `vodUpload` from the signature through the upload to the registration with the app's server.
 * `mockService.videoUploader` decides which way is taken.
 */
import '#/base/installGlobals';
import { sendVideo, vodUpload } from './vodUpload';

jest.mock('#/platform/files', () => ({ filePart: async () => new Blob() }));
const mockService = { videoUploader: null as null | Record<string, jest.Mock> };
jest.mock('#/platform/videoUploader', () => ({
  // A getter, so that each test can put in its own uploader after the module has been imported.
  get videoUploader() {
    return mockService.videoUploader;
  },
}));

type Upload = { loaded: number; total: number };
/**
 * Stands in for the `XMLHttpRequest`: a mock called with `new` gives back the object it returns,
 * so the `onprogress` that `post` sets lands here, where the test can call it.
 */
const line = {
  upload: {} as { onprogress?: (progress: Upload) => void },
  open: jest.fn(),
  send: jest.fn(),
  abort: jest.fn(),
};
type Listener = (progress: { videoPath: string; percent: number }) => void;
const service = {
  // Never settles, so that only the timeout can end the upload.
  upload: () => new Promise(() => {}),
  addListener: jest.fn((_event: string, _listener: Listener) => ({ remove() {} })),
};

test.each([
  ['plain HTTP', null, (loaded: number) => line.upload.onprogress?.({ loaded, total: 3 })],
  [
    'the uploader of the service',
    service,
    (percent: number) => service.addListener.mock.lastCall?.[1]({ videoPath: '/v.mp4', percent }),
  ],
])(
  'an upload by %s goes on for as long as something leaves, and is given up when nothing does',
  async (_, uploader, move) => {
    // `sendVideo` sets its timer at once, so the clock must be faked before it is called.
    jest.useFakeTimers();
    Object.assign(globalThis, { XMLHttpRequest: jest.fn(() => line) });
    mockService.videoUploader = uploader as typeof mockService.videoUploader;
    const outcome = jest.fn();
    sendVideo({ signature: 's', videoPath: '/v.mp4' }).catch(outcome);
    // Progress at 29, 58 and 87 seconds restarts the 30 seconds each time. At 116 seconds the
    // upload still runs; at 117, 30 after the last progress, it is given up.
    for (const moved of [1, 2, 3]) {
      await jest.advanceTimersByTimeAsync(29_000);
      move(moved);
    }
    await jest.advanceTimersByTimeAsync(29_000);
    expect(outcome).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(1000);
    expect(outcome).toHaveBeenCalled();
  },
);

test('where the build has the uploader of the video service, the file goes there, and its id to our server', async () => {
  const uploaded = { video_id: 'f1', video_url: 'https://vod.example/f1.mp4' };
  const remove = jest.fn();
  const addListener = jest.fn(() => ({ remove }));
  const upload = jest.fn(async ({ videoPath }) => {
    const [[, listener]] = addListener.mock.calls as unknown as [[string, (progress: object) => void]];
    // Progress of another file must be ignored. The per cent is the length of the path, so only
    // the 6 of `/v.mp4` may arrive, not the 10 of `/other.mp4`.
    for (const path of ['/other.mp4', videoPath]) listener({ videoPath: path, percent: path.length });
    return uploaded;
  });
  mockService.videoUploader = { upload, addListener };
  const fetcher = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async (address) =>
      String(address).includes('/api/signature/vod-velquo')
        ? new Response('signed')
        : Response.json({ id: 7 }),
    );
  const [onProcess, onCompleted] = [jest.fn(), jest.fn()];
  await vodUpload({ videoPath: '/v.mp4', onProcess, onCompleted });
  expect(upload).toHaveBeenCalledWith({ signature: 'signed', videoPath: '/v.mp4' });
  expect(onProcess.mock.calls).toEqual([[6]]);
  // The last request is the registration, which renames the two fields the service answered with.
  expect(JSON.parse(String(fetcher.mock.lastCall?.[1]?.body))).toEqual({
    fileId: uploaded.video_id,
    videoUrl: uploaded.video_url,
  });
  expect(onCompleted).toHaveBeenCalledWith({ id: 7 });
  expect(remove).toHaveBeenCalled();
});
