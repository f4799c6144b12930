import type { ImageManipulatorContext } from 'expo-image-manipulator';
import type { Picked } from './pickers';

/**
 * Writes a photo anew, smaller and without what its maker's phone noted in it: as a JPEG, which would turn a
 * clear ground black, and so in another format where there may be one.
 */
export async function writePhoto(photo: Picked, change: (photo: ImageManipulatorContext) => unknown) {
  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
  const formats: Record<string, (typeof SaveFormat)[keyof typeof SaveFormat]> = {
    'image/png': SaveFormat.PNG,
    'image/gif': SaveFormat.PNG,
    'image/webp': SaveFormat.WEBP,
  };
  const format = formats[photo.mime] ?? SaveFormat.JPEG;
  const context = ImageManipulator.manipulate(photo.path);
  change(context);
  const written = await (await context.renderAsync()).saveAsync({ base64: true, compress: 0.8, format });
  const { uri, base64, width, height } = written;
  return { ...photo, path: uri, mime: `image/${format}`, width, height, data: base64 };
}
