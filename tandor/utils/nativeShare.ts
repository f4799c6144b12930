import { Share as native } from 'norvo-app-utils/Share';

/** The calls into other apps, under the library's names. */
export const Share = {
  shareWechat: native.shareWechatFriend,
  shareTextWechatFriend: native.shareTextWechatFriend,
  shareWechatMoment: native.shareWechatMoment,
  shareImageToQQ: native.shareImageToQQ,
  shareTextToQQ: native.shareTextToQQ,
  shareImageToQQZone: native.shareImageToQQZone,
  shareToSinaFriends: native.shareToSinaFriends,
};
