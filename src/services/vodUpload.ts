import { signatureRoot } from '#/base/sites';
import { debounce } from '#/base/utility';
import { fetchInTime } from '#/helpers/fetchInTime';
import { filePart } from '#/platform/files';
import { type Uploaded, videoUploader } from '#/platform/videoUploader';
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

/** A line on which nothing moves for so long is dead. */
const patience = 30_000;

/** Without the service's own uploader a file goes to a server that speaks plain HTTP. */
async function post({ signature, videoPath, size }: Signed, onProcess?: OnProcess): Promise<Uploaded> {
  const file = await filePart(videoPath).catch(() => Promise.reject('上传视频出错'));
  const form = new FormData();
  form.append('signature', signature);
  for (const [name, value] of Object.entries(size ?? {})) form.append(name, String(value ?? ''));
  form.append('file', file);
  // `fetch` doesn't tell how much has left.
  return new Promise((resolve, reject) => {
    const call = new XMLHttpRequest();
    const giveUpLater = debounce(() => call.abort(), patience);
    call.open('POST', `${Config.UploadServer}/upload`);
    call.upload.onprogress = ({ loaded, total }) => {
      giveUpLater();
      onProcess?.(total ? (loaded / total) * 100 : 0);
    };
    call.onerror = call.onabort = () => reject(new Error('Network request failed'));
    call.onloadend = giveUpLater.cancel;
    call.onload = () => {
      try {
        if (Math.floor(call.status / 100) !== 2) throw new Error(`status code ${call.status}`);
        resolve(JSON.parse(call.responseText));
      } catch (error) {
        reject(error);
      }
    };
    call.send(form);
    giveUpLater();
  });
}

/** Hands a file to the video service, which takes it with a signature of ours. */
export async function sendVideo(video: Signed, onProcess?: OnProcess): Promise<Uploaded> {
  if (!videoUploader) return post(video, onProcess);
  const { signature, videoPath } = video;
  const progress = videoUploader.addListener('progress', ({ videoPath: path, percent = 0 }) => {
    if (path === videoPath) onProcess?.(percent);
  });
  try {
    return await videoUploader.upload({ signature, videoPath });
  } finally {
    progress.remove();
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
