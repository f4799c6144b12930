import type { SaveFormat as Format, ImageManipulatorContext } from 'expo-image-manipulator';
import type { Picked } from './pickers';

/** In letters. A larger PNG is a photo, which takes a tenth of that as a JPEG. */
const largestDrawing = 400_000;

/**
 * Writes a photo anew, smaller and without what its maker's phone noted in it: as a JPEG, which would turn a
 * clear ground black, and so as a PNG where there may be one.
 */
export async function writePhoto(photo: Picked, change: (photo: ImageManipulatorContext) => unknown) {
  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
  const context = ImageManipulator.manipulate(photo.path);
  change(context);
  const picture = await context.renderAsync();
  const save = async (format: Format) => {
    const written = await picture.saveAsync({ base64: true, compress: 0.8, format });
    const { uri, base64, width, height } = written;
    return { ...photo, path: uri, mime: `image/${format}`, width, height, data: base64 };
  };
  if (!/png|gif|webp/.test(photo.mime)) return save(SaveFormat.JPEG);
  const drawing = await save(SaveFormat.PNG);
  return drawing.data && drawing.data.length > largestDrawing ? save(SaveFormat.JPEG) : drawing;
}
