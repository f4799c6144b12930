import { captureView } from '#/platform/capture';
import { saveToAlbum } from '#/platform/files';
import { device } from '../records/device';
import { tellRefused } from './album';

/** The pictures saved in this run, by the callers' keys. */
const saved = new Map<string, string>();

export const viewShotUtil = {
  /** A mounted view as a picture file. */
  screenshots: captureView,

  /** Saves a picture to the photo album, once for each key, and gives its address there. */
  async saveImage(address: string, key: string): Promise<string | undefined> {
    if (saved.has(key)) {
      Toast.show({ content: '图片已保存' });
      return saved.get(key);
    }
    try {
      const picture = await saveToAlbum(address);
      if (picture) {
        saved.set(key, picture);
        Toast.show({ content: '图片保存到相册' });
      } else tellRefused();
      return picture ?? undefined;
    } catch (error) {
      if (device.isIOS) throw error;
      Toast.show({ content: '保存失败' });
    }
  },
};
