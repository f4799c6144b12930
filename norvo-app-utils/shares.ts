import { inTime } from '#/helpers/clock';
import { exceptionCapture } from '#/helpers/errors';
import { wechat, wechatMissing } from '#/platform/wechat';
import { Share } from './Share';

type Content = {
  title: string;
  description: string;
  thumbImageUrl: string;
  /** Learns whether WeChat took the content. */
  callback?: (shared: boolean) => void;
};
type Video = Content & { videoUrl: string };
type Webpage = Content & { webpageUrl: string };

const chat = 0;
const moments = 1;

/** A share may be refused too late to be told. Only a plain no counts: the question itself may fail, or take forever. */
async function isWechatMissing(): Promise<boolean> {
  const [, installed] = await exceptionCapture(async () => inTime(wechat?.isWXAppInstalled(), 1000));
  return installed === false;
}

async function throughWechat(
  handOver: (app: NonNullable<typeof wechat>) => unknown,
  callback?: (shared: boolean) => void,
): Promise<boolean> {
  const [failure] = await exceptionCapture(async () => {
    if (!wechat || (await isWechatMissing())) throw new Error('No WeChat');
    // Its answer may come late, or never. Only what fails at once has failed.
    await Promise.race([handOver(wechat), null]);
  });
  if (failure) Toast.show({ content: wechatMissing });
  callback?.(!failure);
  return !failure;
}

export const shareVideoToWechat = ({ callback, ...video }: Video) =>
  throughWechat((app) => app.shareVideo({ ...video, scene: chat }), callback);
export const shareVideoToWechatMoment = ({ callback, ...video }: Video) =>
  throughWechat((app) => app.shareVideo({ ...video, scene: moments }), callback);
export const shareWebpageToWechat = ({ callback, ...page }: Webpage) =>
  throughWechat((app) => app.shareWebpage({ ...page, scene: chat }), callback);
export const shareWebpageToWechatMoment = ({ callback, ...page }: Webpage) =>
  throughWechat((app) => app.shareWebpage({ ...page, scene: moments }), callback);

/** A picture file, to a chat or to the moments. */
export const sharePictureToWechat = (imageUrl: string, toMoments: boolean) =>
  throughWechat((app) => app.shareImage({ imageUrl, scene: toMoments ? moments : chat }));

type Outcome = {
  /** Gets 0 when the other app is missing, and otherwise whatever was answered. */
  callback?: (result: unknown) => void;
};

async function natively(
  name: keyof typeof Share,
  content: string,
  missing: string,
  { callback }: Outcome = {},
): Promise<boolean> {
  const [error, result] = await exceptionCapture(() => Share[name](content));
  if (error) {
    Log('share failed', error.message);
    return false;
  }
  if (result === 0) Toast.show({ content: missing });
  callback?.(result);
  return result !== 0;
}

const noWechat = '请先安装微信';
const noQQ = '请先安装QQ客户端';
const noWeibo = '请先安装微博客户端';

export const shareTextToQQ = ({ url, ...outcome }: Outcome & { url: string }) =>
  natively('shareTextToQQ', url, noQQ, outcome);
export const shareTextToSina = ({ url, ...outcome }: Outcome & { url: string }) =>
  natively('shareTextToSina', url, noWeibo, outcome);
/** Pictures go by their address in the photo album. */
export const sharePictureToQQ = (address: string) => natively('shareImageToQQ', address, noQQ);
export const sharePictureToSina = (address: string) => natively('shareToSinaFriends', address, noWeibo);
export const nativeShareTextWechatFriend = ({ text, ...outcome }: Outcome & { text: string }) =>
  natively('shareTextWechatFriend', text, noWechat, outcome);
export const nativeShareImageWechatFriend = ({ text, ...outcome }: Outcome & { text: string }) =>
  natively('shareWechatFriend', text, noWechat, outcome);
export const nativeShareTextWechatMoment = ({ text, ...outcome }: Outcome & { text: string }) =>
  natively('shareWechatMoment', text, noWechat, outcome);
