import { device } from '#/platform/device';
import { writeJpeg } from './jpeg';
import { imagePicker, type Picked } from './pickers';

const side = 400;

/** The middle of a photo as a data address, as large as the avatars that go up. */
async function squareOf({ path, width, height }: Picked): Promise<string> {
  const size = Math.min(width, height);
  const crop = { originX: (width - size) / 2, originY: (height - size) / 2, width: size, height: size };
  const { base64 } = await writeJpeg(path, (photo) => photo.crop(crop).resize({ width: side, height: side }));
  return `data:image/jpeg;base64,${base64}`;
}

/** Lets the user pick his picture. Nothing happens when he picks none, or one that can't be read. */
export const pickAvatar = (onPicked: (picture: string) => void): Promise<void> =>
  imagePicker(
    (photo) =>
      squareOf(photo).then(onPicked, (error) => Log('avatar', String((error as Error | null)?.message))),
    { multiple: false, cropping: device.apiLevel < 29 },
  );
