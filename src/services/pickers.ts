import {
  type ImagePickerAsset,
  type ImagePickerOptions,
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode as Representation,
} from 'expo-image-picker';
import { Loading } from '#/overlay/Loading';
import { pickedSeconds } from '#/platform/pickedSeconds';
import { type UploadOptions, vodUpload } from './vodUpload';
import { writePhoto } from './writePhoto';

export type Picked = {
  /** The local address of the file. */
  path: string;
  mime: string;
  width: number;
  height: number;
  /** The bytes in Base64, when they were asked for. */
  data?: string;
  /** Seconds, of a video. */
  duration?: number;
};

export type PickerOptions = {
  mediaType?: 'photo' | 'video' | 'any';
  multiple?: boolean;
  includeBase64?: boolean;
  maxFiles?: number;
  cropping?: boolean;
};

const kinds = { photo: 'images', video: 'videos', any: ['images', 'videos'] } satisfies Record<
  string,
  ImagePickerOptions['mediaTypes']
>;

const record = ({ uri, mimeType, width, height, duration }: ImagePickerAsset): Picked => ({
  path: uri,
  mime: mimeType ?? 'image/jpeg',
  width,
  height,
  duration: duration ? pickedSeconds(duration) : undefined,
});

/** The longest side of photos that go up as text: all their pixels would be too much for a weak connection. */
const longest = 1600;

function withBytes(photo: Picked): Promise<Picked> {
  const { width, height } = photo;
  const scale = Math.min(1, longest / Math.max(width, height));
  return writePhoto(photo, (it) => scale < 1 && it.resize({ width: width * scale }));
}

/** A photo whose bytes were asked for, as texts carry it. */
export const dataAddress = ({ mime, data }: Picked): string => `data:${mime};base64,${data}`;

/** What the user picks; null when he closes the picker. */
export async function openPicker(options: PickerOptions): Promise<Picked[] | null> {
  const { mediaType = 'any', multiple, includeBase64, maxFiles, cropping } = options;
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: kinds[mediaType],
    allowsMultipleSelection: multiple,
    selectionLimit: maxFiles,
    allowsEditing: cropping,
    // Android would make JPEGs of what has a clear ground. Photos with bytes get smaller when they are written anew.
    quality: includeBase64 ? 1 : 0.8,
    // Formats that other systems can't read arrive converted.
    preferredAssetRepresentationMode: Representation.Compatible,
  });
  const picked = assets?.map(record) ?? null;
  if (!picked || !includeBase64) return picked;
  const photos: Picked[] = [];
  // Who sends his text meanwhile would send it without them.
  Loading.show('正在处理图片');
  try {
    // One after another: a large one takes some 48 MB while it is written anew.
    for (const photo of picked) photos.push(await withBytes(photo));
  } finally {
    Loading.hide();
  }
  return photos;
}

/** Nothing picked, or a failure, gives an empty list. */
async function pick(options: PickerOptions): Promise<Picked[]> {
  try {
    return (await openPicker(options)) ?? [];
  } catch (error) {
    Log('picker', String(error));
    return [];
  }
}

/** Lets the user pick photos. `onPicked` gets a list, or one photo when `multiple` is off. */
export async function imagePicker<O extends PickerOptions>(
  onPicked: (picked: O extends { multiple: false } ? Picked : Picked[]) => void,
  options?: O,
): Promise<void> {
  const { multiple = true }: PickerOptions = options ?? {};
  const photos = await pick({ mediaType: 'photo', ...options, multiple });
  if (photos.length === 0) return;
  onPicked((multiple ? photos : photos[0]) as Parameters<typeof onPicked>[0]);
}

/** Lets the user pick a video and uploads it. `onBeforeUpload` may throw to stop that. */
export async function videoPicker(
  options: UploadOptions & { onBeforeUpload?: (video: Picked) => void },
  uploadType?: string,
  onPicked?: (video: Picked) => void,
): Promise<void> {
  const [video] = await pick({ mediaType: 'video' });
  if (!video) return;
  onPicked?.(video);
  try {
    options.onBeforeUpload?.(video);
  } catch {
    return;
  }
  const { width, height, duration } = video;
  Object.assign(options, { videoPath: video.path.replace(/^file:\/\//, ''), uploadType });
  await vodUpload({ ...options, size: { width, height, duration } });
}
