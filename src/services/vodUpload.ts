import { signatureRoot } from '#/base/sites';
import { debounce } from '#/base/utility';
import { fetchInTime } from '#/helpers/fetchInTime';
import { filePart } from '#/platform/files';
import { type Uploaded, type VideoUploader, videoUploader } from '#/platform/videoUploader';
import { userStore } from '#/stores';

export type VideoFile = { id?: number; url?: string; cover?: string };

export type UploadOptions = {
  /** The local path of the file. */
  videoPath?: string;
  uploadType?: string;
  onStarted?: (taskId: string) => void;
  /** Gets the per cent that have left. */
  onProcess?: (percent: number) => void;
  /** Gets the server's record of the video. */
  onCompleted?: (video: VideoFile) => void;
  onError?: (error: unknown) => void;
};

type Size = { width: number; height: number; duration?: number };
type Signed = { signature: string; videoPath: string; size?: Size };
type OnProcess = (percent: number) => void;

async function checked(answer: Response): Promise<Response> {
  if (answer.ok) return answer;
  const { message } = await answer.json().catch(() => ({}));
  throw new Error(message ?? `status code ${answer.status}`);
}

/** Without the service's own uploader a file goes to a server that speaks plain HTTP. */
async function post({ signature, videoPath, size }: Signed, onProcess: OnProcess, line: AbortSignal) {
  const file = await filePart(videoPath).catch(() => Promise.reject('上传视频出错'));
  const form = new FormData();
  form.append('signature', signature);
  for (const [name, value] of Object.entries(size ?? {})) form.append(name, String(value ?? ''));
  form.append('file', file);
  // `fetch` doesn't tell how much has left.
  return new Promise<Uploaded>((resolve, reject) => {
    const call = new XMLHttpRequest();
    line.addEventListener('abort', () => call.abort());
    call.open('POST', `${Config.UploadServer}/upload`);
    call.upload.onprogress = ({ loaded, total }) => onProcess(total ? (loaded / total) * 100 : 0);
    call.onerror = () => reject(new Error('Network request failed'));
    call.onload = () => {
      try {
        if (Math.floor(call.status / 100) !== 2) throw new Error(`status code ${call.status}`);
        resolve(JSON.parse(call.responseText));
      } catch (error) {
        reject(error);
      }
    };
    call.send(form);
  });
}

async function upload(
  service: VideoUploader,
  { signature, videoPath }: Signed,
  onProcess: OnProcess,
  line: AbortSignal,
) {
  const progress = service.addListener('progress', ({ videoPath: path, percent = 0 }) => {
    if (path === videoPath) onProcess(percent);
  });
  line.addEventListener('abort', () => progress.remove());
  try {
    return await service.upload({ signature, videoPath });
  } finally {
    progress.remove();
  }
}

/** A line on which nothing moves for so long is dead. */
const patience = 30_000;

/** Hands a file to the video service, which takes it with a signature of ours. */
export async function sendVideo(video: Signed, onProcess?: OnProcess): Promise<Uploaded> {
  const line = new AbortController();
  const dead = new Promise<never>((_, reject) => {
    line.signal.addEventListener('abort', () => reject(new Error('Network request failed')));
  });
  const giveUpLater = debounce(() => line.abort(), patience);
  const tell: OnProcess = (percent) => {
    giveUpLater();
    onProcess?.(percent);
  };
  giveUpLater();
  try {
    const sent = videoUploader
      ? upload(videoUploader, video, tell, line.signal)
      : post(video, tell, line.signal);
    return await Promise.race([sent, dead]);
  } finally {
    giveUpLater.cancel();
  }
}

/** Uploads a video to the video service and registers it with the app's server. */
export async function vodUpload({
  videoPath = '',
  size,
  onStarted,
  onProcess,
  onCompleted,
  onError,
}: UploadOptions & { size?: Size }): Promise<void> {
  // The video belongs to whoever picked it, even if he has left when it arrives.
  const token = encodeURIComponent(userStore.me.token ?? '');
  try {
    const signature = await checked(await fetchInTime(`${signatureRoot}/api/signature/vod-${Config.Name}`));
    const video = { signature: await signature.text(), videoPath, size };
    onStarted?.('111111');
    const { video_id, video_url } = await sendVideo(video, onProcess);
    const saved = await fetchInTime(`${Config.QueryServer}/api/video?from=qcvod&api_token=${token}`, {
      method: 'POST',
      headers: { Accept: 'application/json', 'Content-Type': 'application/json' },
      body: JSON.stringify({ fileId: video_id, videoUrl: video_url }),
    });
    onCompleted?.(await (await checked(saved)).json());
  } catch (error) {
    onError?.(error);
  }
}
