import { fetchInTime } from '#/helpers/fetchInTime';
import type { Uploaded } from '#/platform/videoUploader';
import { sendVideo } from '#/services/vodUpload';
import { tandorConfig } from '../records/tandorConfig';

export type VodUpload = {
  videoPath: string;
  onStarted?: (signature: string) => void;
  /** Gets the per cent that have left. */
  onProcess?: (percent: number) => void;
  onCompleted?: (video: Uploaded) => void;
  onError?: (error: unknown) => void;
};

/** Uploads a video to the video service. */
export async function uploadVod({ videoPath, ...report }: VodUpload): Promise<void> {
  let video: Uploaded;
  try {
    const answer = await fetchInTime(`${tandorConfig.CloudRoot}/api/vod/sign/${tandorConfig.AppName}`);
    if (answer.status > 300) throw new Error('签名获取失败');
    const signature = await answer.text();
    report.onStarted?.(signature);
    video = await sendVideo({ signature, videoPath }, report.onProcess);
  } catch (error) {
    return report.onError?.(error);
  }
  report.onCompleted?.(video);
}
