import { parseQuery } from '#/helpers/url';
import { type AlbumItem, newestItems, readQrCode, readVideoTag, requestPhotoAccess } from '#/platform/photos';
import { appStore } from '../stores';

type Value = string | string[];
export type Detected =
  | { type: 'post'; post_id: Value; user_id?: Value; url: string; fileType: 'image' }
  | { type: 'user'; user_id: Value; url: string; fileType: 'image' }
  | { type: 'post'; uuid: string; url: string; fileType: 'video' };

/** A video's text begins with a word that tells whose it is. */
const tagLead = 5;

function readLink(link: string, url: string): Detected | undefined {
  if (!link.includes('http')) return;
  const { post_id, user_id } = parseQuery(link);
  if (link.includes('/post/') && post_id) return { type: 'post', post_id, user_id, url, fileType: 'image' };
  if (link.includes('/user/') && user_id) return { type: 'user', user_id, url, fileType: 'image' };
}

async function detect({ uri, type }: AlbumItem): Promise<Detected | undefined> {
  if (type.startsWith('image')) return readLink((await readQrCode(uri)) ?? '', uri);
  if (!type.startsWith('video')) return;
  const tag = await readVideoTag(uri.replace('file://', ''));
  if (tag) return { type: 'post', uuid: tag.slice(tagLead), url: uri, fileType: 'video' };
}

/** Looks for a post or a user to open in the three newest pictures and videos of the photo album. */
export async function detectPhotos(): Promise<Detected | undefined> {
  const access = await requestPhotoAccess();
  if (access !== 'granted' && access !== 'limited') return;
  for (const item of await newestItems(3)) {
    if (appStore.detectedFileInfo.includes(item.uri)) continue;
    // What can't be read says nothing.
    const found = await detect(item).catch(() => undefined);
    if (found) return found;
  }
}
