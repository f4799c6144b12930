/*
 * Does the file work with what a browser offers. A download is streamed through a byte counter
 * into a blob, and the blob's object address stands for the file from then on. Installing and
 * saving both pass an address to the browser's own download, while hashing and form parts fetch
 * the address to get at its bytes.
 */
import { bytesToHex } from '@noble/hashes/utils.js';
import type { DownloadOptions } from './files';

/** Lets the browser save what an address holds. */
function hand(uri: string, name: string): void {
  const link = document.createElement('a');
  link.href = uri;
  link.download = name;
  link.click();
}

export async function download(
  url: string,
  _name: string,
  { onProgress, signal }: DownloadOptions = {},
): Promise<string> {
  // `fetch` rejects on network failure but not on a status such as 404, hence the check.
  const answer = await fetch(url, { signal });
  if (!answer.ok || !answer.body) throw new Error(`status code ${answer.status}`);
  // Without the header this is 0, and progress then gives the received bytes as the total too.
  const total = Number(answer.headers.get('content-length'));
  let received = 0;
  const counted = answer.body.pipeThrough(
    new TransformStream<Uint8Array, Uint8Array>({
      transform(part, out) {
        received += part.length;
        onProgress?.(received, total || received);
        out.enqueue(part);
      },
    }),
  );
  return URL.createObjectURL(await new Response(counted).blob());
}

export const installPackage = async (uri: string, name: string): Promise<void> => hand(uri, name);

export const mayAddToAlbum = async (): Promise<boolean> => true;

export async function saveToAlbum(uri: string, name = `${Date.now()}.png`): Promise<string | null> {
  hand(uri, name);
  return uri;
}

export async function hashOf(path: string): Promise<string> {
  const { md5 } = await import('@noble/hashes/legacy.js');
  return bytesToHex(md5(new Uint8Array(await (await fetch(path)).arrayBuffer())));
}

export const filePart = async (path: string): Promise<Blob> => (await fetch(path)).blob();
