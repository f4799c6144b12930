import type { ImageManipulatorContext } from 'expo-image-manipulator';

/** Writes a photo anew, smaller: as a JPEG, without what its maker's phone noted in it. */
export async function writeJpeg(path: string, change: (photo: ImageManipulatorContext) => unknown) {
  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
  const photo = ImageManipulator.manipulate(path);
  change(photo);
  const format = SaveFormat.JPEG;
  return (await photo.renderAsync()).saveAsync({ base64: true, compress: 0.8, format });
}
