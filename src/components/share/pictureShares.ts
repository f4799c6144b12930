import { morvaneTrack, track } from '#/services/tracking';
import { type ShareChannel, type SharePicture, share } from './share';
import type { Shared } from './shareTaskReport';

export type PictureShare = {
  name: string;
  channel: ShareChannel;
  /** The address of its picture. */
  icon: string;
  /** The names of its event. */
  event: string;
  shortEvent: string;
};

/** Where friends get to see a picture. */
export const pictureShares: PictureShare[] = [
  {
    name: '微信好友',
    channel: 'wechat',
    icon: cdnUri('ic_invite_share_wechat.png'),
    event: '点击分享到微信好友',
    shortEvent: '分享到微信好友',
  },
  {
    name: '朋友圈',
    channel: 'wechatMoments',
    icon: cdnUri('ic_invite_share_moments.png'),
    event: '点击分享到微信朋友圈',
    shortEvent: '分享到朋友圈',
  },
  {
    name: 'QQ好友',
    channel: 'qq',
    icon: cdnUri('ic_invite_share_qq.png'),
    event: '点击分享到QQ好友',
    shortEvent: '分享到QQ',
  },
];

/** Shares a picture, and tracks it under `category` once it has gone. */
export async function sharePicture(
  { channel, event, shortEvent }: PictureShare,
  picture: SharePicture,
  category: string,
  credit?: Shared,
): Promise<void> {
  if (!(await share(channel, picture, credit))) return;
  track({ category, action: event, name: event });
  morvaneTrack(category, '点击', shortEvent, 1);
}
