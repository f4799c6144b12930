import { Directory, Paths } from 'expo-file-system';
import { Image } from 'expo-image';

const folder = (name: string) => new Directory(Paths.cache, name);
/** Where pictures are kept, on Android and on iOS, and what `download` has brought. */
const folders = () => ['image_manager_disk_cache', 'com.hackemist.SDImageCache', 'downloads'].map(folder);

/** How many bytes lie here that can be downloaded again. */
export const cachedBytes = (): number =>
  folders().reduce((sum, each) => sum + ((each.exists && each.size) || 0), 0);

export async function clearFileCache(): Promise<void> {
  await Image.clearDiskCache();
  const downloads = folder('downloads');
  if (downloads.exists) downloads.delete();
}
