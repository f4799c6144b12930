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

async function throughWechat(handOver: Promise<unknown> | undefined, callback?: (shared: boolean) => void) {
  const shared = handOver !== undefined && (await handOver.then(() => true).catch(() => false));
  if (!shared) Toast.show({ content: '未安装微信或当前微信版本较低' });
  callback?.(shared);
}

export const shareVideoToWechat = ({ callback, ...video }: Video) =>
  throughWechat(wechat?.shareVideo({ ...video, scene: chat }), callback);
export const shareVideoToWechatMoment = ({ callback, ...video }: Video) =>
  throughWechat(wechat?.shareVideo({ ...video, scene: moments }), callback);
export const shareWebpageToWechat = ({ callback, ...page }: Webpage) =>
  throughWechat(wechat?.shareWebpage({ ...page, scene: chat }), callback);
export const shareWebpageToWechatMoment = ({ callback, ...page }: Webpage) =>
  throughWechat(wechat?.shareWebpage({ ...page, scene: moments }), callback);

type Outcome = {
  /** Gets 0 when the other app is missing. */
  callback?: (result: number) => void;
};

async function natively(name: keyof typeof Share, text: string, missing: string, { callback }: Outcome) {
  const result = await Share[name](text).catch((error) => Log('share failed', error.message));
  if (result === undefined) return;
  if (result === 0) Toast.show({ content: missing });
  callback?.(result);
}

const noWechat = '请先安装微信';

export const shareTextToQQ = ({ url, ...outcome }: Outcome & { url: string }) =>
  natively('shareTextToQQ', url, '请先安装QQ客户端', outcome);
export const shareTextToSina = ({ url, ...outcome }: Outcome & { url: string }) =>
  natively('shareTextToSina', url, '请先安装微博客户端', outcome);
export const nativeShareTextWechatFriend = ({ text, ...outcome }: Outcome & { text: string }) =>
  natively('shareTextWechatFriend', text, noWechat, outcome);
export const nativeShareImageWechatFriend = ({ text, ...outcome }: Outcome & { text: string }) =>
  natively('shareWechatFriend', text, noWechat, outcome);
export const nativeShareTextWechatMoment = ({ text, ...outcome }: Outcome & { text: string }) =>
  natively('shareWechatMoment', text, noWechat, outcome);
