import { GQL } from '#/api/gql';
import { ProgressOverlay } from '#/components/operateFeedback/ProgressOverlay';
import { dataAddress, imagePicker, videoPicker } from '#/services/pickers';
import { appStore } from '#/stores';
import type { Media } from './ContributeStore';

/** Where a video belongs, in the upload service's words. */
type Upload = 'quesiton' | 'explain';

/** Takes what was picked, in the place of what was there. */
type Take = (media: Media) => void;

export const pickPicture = (take: Take): void =>
  void imagePicker((photo) => take({ picture: dataAddress(photo) }), {
    multiple: false,
    includeBase64: true,
  });

/** How long a video may be, in seconds: the user's own limit, or the usual one. */
function longestOf(uploadType: Upload): number {
  const me = appStore.client.readQuery({ query: GQL.MeQuery })?.me;
  return uploadType === 'explain' ? me?.explanation_video_duration || 100 : me?.video_duration || 40;
}

/** Uploads the picked video. */
export function pickVideo(take: Take, uploadType: Upload): void {
  const longest = longestOf(uploadType);
  let path = '';
  const end = (media: Media, message: string) => {
    ProgressOverlay.hide();
    take(media);
    Toast.show({ content: message });
  };
  const fail = () => end({}, '视频上传失败，请重试');
  videoPicker(
    {
      onBeforeUpload({ duration = 0 }) {
        if (duration <= longest) return ProgressOverlay.show('正在上传视频');
        end({}, `视频时长不能超过${longest}秒`);
        throw new Error('too long');
      },
      onProcess: ProgressOverlay.progress,
      onCompleted: ({ id }) => (id ? end({ video: { id, path } }, '视频上传成功') : fail()),
      onError: fail,
    },
    uploadType,
    (video) => {
      path = video.path;
    },
  );
}
