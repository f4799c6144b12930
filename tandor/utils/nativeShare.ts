import { sharesThrough } from 'norvo-app-utils/Share';

const native = sharesThrough('NativeShare');

/** The calls into other apps, under the library's names and through a native module of its own. */
export const Share = {
  shareWechat: native.shareWechatFriend,
  shareTextWechatFriend: native.shareTextWechatFriend,
  shareWechatMoment: native.shareWechatMoment,
  shareImageToQQ: native.shareImageToQQ,
  shareTextToQQ: native.shareTextToQQ,
  shareImageToQQZone: native.shareImageToQQZone,
  shareToSinaFriends: native.shareToSinaFriends,
};
