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

/** A picture of a mounted view. */
export type SharePicture = {
  view: View | null;
  /** The view is needed no more, though the other app may still be at work. */
  onTaken?: () => void;
};

function handOverLink(channel: ShareChannel, { address, kind, ...card }: ShareLink): Promise<boolean> {
  if (channel === 'qq') return shareTextToQQ({ url: address });
  if (channel === 'weibo') return shareTextToSina({ url: address });
  const toMoments = channel === 'wechatMoments';
  if (kind === 'video')
    return (toMoments ? shareVideoToWechatMoment : shareVideoToWechat)({ ...card, videoUrl: address });
  return (toMoments ? shareWebpageToWechatMoment : shareWebpageToWechat)({ ...card, webpageUrl: address });
}

async function handOverPicture(channel: ShareChannel, { view, onTaken }: SharePicture): Promise<boolean> {
  const toWechat = channel === 'wechat' || channel === 'wechatMoments';
  // The others take pictures from the album only. Saving tells by itself when it fails.
  const picture = await (toWechat ? capture(view) : saveCapture(view));
  onTaken?.();
  if (!picture) {
    if (toWechat) Toast.show({ content: '图片生成失败，请重试' });
    return false;
  }
  if (toWechat) return sharePictureToWechat(picture, channel === 'wechatMoments');
  return channel === 'qq' ? sharePictureToQQ(picture) : sharePictureToSina(picture);
}

/**
 * The way of every share out of the app: a link, or a picture. True once it has been handed to the other app; otherwise
 * the user has been told why not. Only then does `credit` count for the share task.
 */
export async function share(
  channel: ShareChannel,
  content: ShareLink | SharePicture,
  credit?: Shared,
): Promise<boolean> {
  const shared = await ('view' in content
    ? handOverPicture(channel, content)
    : handOverLink(channel, content));
  if (shared && credit) shareTaskReport(credit);
  return shared;
}
