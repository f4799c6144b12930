import { wechat } from '#/platform/wechat';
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

async function throughWechat(
  handOver: Promise<unknown> | undefined,
  callback?: (shared: boolean) => void,
): Promise<boolean> {
  const shared = handOver !== undefined && (await handOver.then(() => true).catch(() => false));
  if (!shared) Toast.show({ content: '未安装微信或当前微信版本较低' });
  callback?.(shared);
  return shared;
}

export const shareVideoToWechat = ({ callback, ...video }: Video) =>
  throughWechat(wechat?.shareVideo({ ...video, scene: chat }), callback);
export const shareVideoToWechatMoment = ({ callback, ...video }: Video) =>
  throughWechat(wechat?.shareVideo({ ...video, scene: moments }), callback);
export const shareWebpageToWechat = ({ callback, ...page }: Webpage) =>
  throughWechat(wechat?.shareWebpage({ ...page, scene: chat }), callback);
export const shareWebpageToWechatMoment = ({ callback, ...page }: Webpage) =>
  throughWechat(wechat?.shareWebpage({ ...page, scene: moments }), callback);

/** A picture file, to a chat or to the moments. */
export const sharePictureToWechat = (
  imageUrl: string,
  toMoments: boolean,
  text?: { title: string; description?: string },
) => throughWechat(wechat?.shareImage({ ...text, imageUrl, scene: toMoments ? moments : chat }));

type Outcome = {
  /** Gets 0 when the other app is missing. */
  callback?: (result: number) => void;
};

async function natively(
  name: keyof typeof Share,
  content: string,
  missing: string,
  { callback }: Outcome = {},
): Promise<boolean> {
  const result = await Share[name](content).catch((error) => Log('share failed', error.message));
  if (result === undefined) return false;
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
