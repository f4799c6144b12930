import {
  sharePictureToQQ,
  sharePictureToSina,
  sharePictureToWechat,
  shareTextToQQ,
  shareTextToSina,
  shareVideoToWechat,
  shareVideoToWechatMoment,
  shareWebpageToWechat,
  shareWebpageToWechatMoment,
} from 'norvo-app-utils/shares';
import type { View } from 'react-native';
import { capture, saveCapture } from '#/services/capture';
import { type Shared, shareTaskReport } from './shareTaskReport';

export type ShareChannel = 'wechat' | 'wechatMoments' | 'qq' | 'weibo';

/** WeChat gets a card that leads to the address, QQ and Weibo the address itself. */
export type ShareLink = {
  address: string;
  /** What the card announces. */
  kind: 'webpage' | 'video';
  title: string;
  description: string;
  thumbImageUrl: string;
};

function handOverLink(channel: ShareChannel, { address, kind, ...card }: ShareLink): Promise<boolean> {
  if (channel === 'qq') return shareTextToQQ({ url: address });
  if (channel === 'weibo') return shareTextToSina({ url: address });
  const toMoments = channel === 'wechatMoments';
  if (kind === 'video')
    return (toMoments ? shareVideoToWechatMoment : shareVideoToWechat)({ ...card, videoUrl: address });
  return (toMoments ? shareWebpageToWechatMoment : shareWebpageToWechat)({ ...card, webpageUrl: address });
}

async function handOverPicture(channel: ShareChannel, view: View | null): Promise<boolean> {
  if (channel === 'wechat' || channel === 'wechatMoments') {
    const picture = await capture(view);
    if (picture) return sharePictureToWechat(picture, channel === 'wechatMoments');
    Toast.show({ content: '图片生成失败，请重试' });
    return false;
  }
  // These two take pictures from the album only. Saving tells by itself when it fails.
  const saved = await saveCapture(view);
  if (!saved) return false;
  return channel === 'qq' ? sharePictureToQQ(saved) : sharePictureToSina(saved);
}

/**
 * The way of every share out of the app: a link, or a picture of a mounted view. True once the other app has
 * taken it; otherwise the user has been told why not. Only then does `credit` count for the share task.
 */
export async function share(
  channel: ShareChannel,
  content: ShareLink | { view: View | null },
  credit?: Shared,
): Promise<boolean> {
  const shared = await ('view' in content
    ? handOverPicture(channel, content.view)
    : handOverLink(channel, content));
  if (shared && credit) shareTaskReport(credit);
  return shared;
}
