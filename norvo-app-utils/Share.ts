import { requireOptionalNativeModule } from 'expo';

/** The native calls, and how many values each takes: it refuses any other number. */
const calls = {
  shareWechatFriend: 1,
  shareTextWechatFriend: 1,
  shareWechatMoment: 1,
  shareImageToQQ: 1,
  shareTextToQQ: 1,
  shareImageToQQZone: 2,
  shareTextToQQZone: 1,
  shareToSinaFriends: 2,
  shareTextToSina: 1,
};

type Content = (string | undefined)[];
type ShareModule<Answer> = Record<keyof typeof calls, (...content: Content) => Answer>;

/**
 * Hands links and pictures to other apps through a native module. 0 tells that the app isn't installed, anything else,
 * also nothing, that it has them. A build without the module has none of the apps.
 */
export function sharesThrough(module: string) {
  const native = requireOptionalNativeModule<ShareModule<unknown>>(module);
  return Object.fromEntries(
    Object.entries(calls).map(([name, length]) => [
      name,
      async (...content: Content) =>
        native ? native[name as keyof typeof calls](...Array.from({ length }, (_, i) => content[i])) : 0,
    ]),
  ) as ShareModule<Promise<unknown>>;
}

export const Share = sharesThrough('NativeShareModule');
