import { device } from '#/platform/device';
import { dataAddress, imagePicker, type Picked } from './pickers';
import { writePhoto } from './writePhoto';

const side = 400;

/** The middle of a photo as a data address, as large as the avatars that go up. */
async function squareOf(photo: Picked): Promise<string> {
  const { width, height } = photo;
  const size = Math.min(width, height);
  const crop = { originX: (width - size) / 2, originY: (height - size) / 2, width: size, height: size };
  return dataAddress(await writePhoto(photo, (it) => it.crop(crop).resize({ width: side, height: side })));
}

/** Lets the user pick his picture. Nothing happens when he picks none, or one that can't be read. */
export const pickAvatar = (onPicked: (picture: string) => void): Promise<void> =>
  imagePicker(
    (photo) =>
      squareOf(photo).then(onPicked, (error) => Log('avatar', String((error as Error | null)?.message))),
    { multiple: false, includeBase64: true, cropping: device.apiLevel < 29 },
  );
