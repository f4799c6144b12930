import { hashOf } from '#/platform/files';

/** The MD5 of a file as hexadecimal text. */
export function fileHash(path: string, callback: (error: unknown, hash: string | null) => void): void {
  hashOf(path).then(
    (hash) => callback(null, hash),
    (error) => callback(error, null),
  );
}
