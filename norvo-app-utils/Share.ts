import { requireOptionalNativeModule } from 'expo';

const names = [
  'shareWechatFriend',
  'shareTextWechatFriend',
  'shareWechatMoment',
  'shareImageToQQ',
  'shareTextToQQ',
  'shareImageToQQZone',
  'shareTextToQQZone',
  'shareToSinaFriends',
  'shareTextToSina',
] as const;

type ShareModule = Record<(typeof names)[number], (...content: (string | undefined)[]) => Promise<number>>;

const native = requireOptionalNativeModule<ShareModule>('NativeShareModule');

/** Hands links and pictures to other apps. 0 tells that the app isn't installed; a build without a native side has none. */
export const Share = Object.fromEntries(
  names.map((name) => [name, async (...content: string[]) => (native ? native[name](...content) : 0)]),
) as ShareModule;
