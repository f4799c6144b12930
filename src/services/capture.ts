import type { View } from 'react-native';
import { captureView } from '#/platform/capture';
import { saveToAlbum } from '#/platform/files';

/** A mounted view as a picture file; null when that fails. */
export async function capture(view: View | null): Promise<string | null> {
  try {
    return view && (await captureView(view));
  } catch (error) {
    Log('capture failed', String(error));
    return null;
  }
}

/**
 * Saves a mounted view to the photo album and says how it went.
 * Gives the picture's address there; undefined when the user doesn't allow it, null when it failed.
 */
export async function saveCapture(view: View | null): Promise<string | null | undefined> {
  const picture = await capture(view);
  try {
    if (!picture) throw new Error('no picture');
    const saved = await saveToAlbum(picture);
    if (saved) Toast.show({ content: Device.IOS ? '保存成功' : '已保存到相册' });
    else
      Toast.show({
        content: `${Config.AppName}需要读取、写入或者删除存储空间和权限，已保证你能正常保存图片`,
      });
    return saved ?? undefined;
  } catch {
    Toast.show({ content: '保存失败' });
    return null;
  }
}
