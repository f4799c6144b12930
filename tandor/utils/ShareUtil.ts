/*
 * Shares links and pictures with WeChat, QQ, Sina or the system's sheet. Links built by
 * `shareLink` go out as a video card to WeChat on Android, and as text to QQ or Sina there; on
 * iPhones they go to the sheet, which is also what `linkTo` falls back on. Pictures skip the
 * sheet: their failures end in a toast. Errors from the sheet and from pictures are caught here,
 * while those of the Android WeChat link calls reach the caller.
 */
import { Share } from 'norvo-app-utils/Share';
import { shareVideoToWechat, shareVideoToWechatMoment } from 'norvo-app-utils/shares';
import { Share as SystemShare } from 'react-native';
import { exceptionCapture } from '#/helpers/errors';
import { wechat, wechatMissing } from '#/platform/wechat';
import { device } from '../records/device';
import { tandorConfig } from '../records/tandorConfig';
import { type SharedItem, shareLink } from './shareLink';

type Item = SharedItem & { description?: string | null };

/** The link goes to whatever app the user picks. */
async function shareBySystem(item: Item, type = 'post', link = shareLink(type, item)): Promise<void> {
  const title = '分享给朋友';
  // Android takes the text alone, iPhones would show both.
  const content = device.isIOS ? { title, url: link } : { title, message: link };
  // A failure is only logged, so awaiting this doesn't tell a caller whether anything was shared.
  const [error] = await exceptionCapture(() => SystemShare.share(content));
  if (error) Log('share failed', error.message);
}

/**
 * Only 'collection' gets the plural wording. Pictures pass no type and so get the singular one.
 */
const titleOf = (type?: string) =>
  `我在${tandorConfig.DisplayName}发现${type === 'collection' ? '一些' : '一个'}很好看的小视频，分享给你`;

const videoOf = (item: Item, type: string, videoUrl = shareLink(type, item)) => ({
  title: titleOf(type),
  description: item.description ?? '',
  thumbImageUrl: `${tandorConfig.ServerRoot}/logo/${tandorConfig.AppName}.com.png`,
  videoUrl,
});

/** Hands the link to an app on Android. Without that app the system's sheet takes its place. */
const linkTo =
  (app: 'shareTextToQQ' | 'shareTextToSina') =>
  async (item: Item, type: string, link?: string): Promise<void> => {
    // An answer of 0, a rejection and any platform but Android all leave `shared` falsy and open
    // the sheet. An answer of 1 ends it here.
    const shared = device.isAndroid && (await Share[app](link ?? shareLink(type, item)).catch(() => 0));
    if (!shared) await shareBySystem(item, type, link);
  };

/** Unlike links, pictures wait for what WeChat says. */
const pictureToWechat =
  (scene: 0 | 1) =>
  async (imageUrl: string, description?: string): Promise<void> => {
    const [error] = await exceptionCapture(async () => {
      // Thrown inside the capture, so that an absent module ends in the same toast as a share that
      // failed.
      if (!wechat) throw new Error('No WeChat');
      return wechat.shareImage({ type: 'imageFile', title: titleOf(), description, imageUrl, scene });
    });
    if (error) Toast.show({ content: wechatMissing });
  };

const pictureTo =
  (app: 'shareImageToQQ' | 'shareToSinaFriends' | 'shareImageToQQZone', missing: string) =>
  async (image: string): Promise<void> => {
    const [error, shared] = await exceptionCapture(() => Share[app](image));
    if (error) Toast.show({ content: missing });
    else if (shared === false) Toast.show({ content: '分享失败' });
  };

/** Shares posts, collections and pictures. `link` takes the place of the item's own page. */
export const ShareUtil = {
  async shareToWeChat(item: Item, type: string, link?: string): Promise<void> {
    if (device.isIOS) await shareBySystem(item, type, link);
    else await shareVideoToWechat(videoOf(item, type, link));
  },
  async shareToTimeline(item: Item, type: string, link?: string): Promise<void> {
    if (device.isIOS) await shareBySystem(item, type, link);
    else await shareVideoToWechatMoment(videoOf(item, type, link));
  },
  shareToQQ: linkTo('shareTextToQQ'),
  shareToSina: linkTo('shareTextToSina'),
  shareToQQZone: shareBySystem,

  shareImageToWeChat: pictureToWechat(0),
  shareImageToTimeline: pictureToWechat(1),
  shareImageToQQ: pictureTo('shareImageToQQ', '请先安装QQ客户端'),
  shareImageToSina: pictureTo('shareToSinaFriends', '请先安装新浪微博客户端'),
  shareImageToQQZone: pictureTo('shareImageToQQZone', '请先安装QQ空间客户端'),
};
