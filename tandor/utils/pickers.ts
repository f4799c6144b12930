import { Linking } from 'react-native';
import { photoAccess } from '#/platform/photos';
import { openPicker, type Picked, type PickerOptions } from '#/services/pickers';

type Uploadable = Picked & { uploadPath?: string };

const uploadable = (file: Picked): Uploadable =>
  file.mime === 'video/mp4' ? { ...file, uploadPath: file.path.replace('file://', '') } : file;

/** Null when the user closed the picker, nothing when it failed. */
const open = (options: PickerOptions) => openPicker(options).catch((error) => Log('picker', String(error)));

/** Lets the user pick files. Closing the picker fails with false; whoever has refused for good is led to the settings. */
export async function openImagePicker(options?: PickerOptions): Promise<Uploadable[] | undefined> {
  const access = await photoAccess();
  Log('photo access', access);
  if (access === 'blocked') {
    await Linking.openSettings();
    return;
  }
  const files = await open({ ...options });
  if (files === null) {
    Toast.show({ content: '用户已取消打开相册' });
    throw false;
  }
  return files?.map(uploadable);
}

async function pick<Result>(options: PickerOptions, callback: (picked: Result) => void): Promise<void> {
  const files = await open(options);
  if (files) callback((options.multiple ? files : files[0]) as Result);
}

type PhotoPick = { pickerOptions?: PickerOptions; callback: (picked: Picked | Picked[]) => void };

/** Several photos, or one when `multiple` is off. */
export function imagePicker({ pickerOptions, callback }: PhotoPick): void {
  pick({ multiple: true, mediaType: 'photo', ...pickerOptions }, callback);
}

export function videoPicker({ callback }: { callback: (picked: Picked) => void }): void {
  pick({ multiple: false, mediaType: 'video' }, callback);
}
