/*
 * Answers with files from disk and uploads from memory, handling caching and ranges for both in
 * one place. `find` turns a path into a `Stored`, and `sendStored` makes a 200, 206, 304 or 416 of
 * it without knowing where the bytes come from. Media falls back from uploads to the assets, then
 * to the app's build, then to a plain picture. The app's own addresses lead to `index.html`, and a
 * packed copy goes out where the browser takes one.
 */
import { createReadStream } from 'node:fs';
import { stat } from 'node:fs/promises';
import { extname, join, resolve, sep } from 'node:path';
import { db } from '../state';
import { type Call, send } from './http';

/**
 * The keys are in lower case, so extensions are lowered before a lookup.
 */
const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.txt': 'text/plain; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.jpeg': 'image/jpeg',
  '.gif': 'image/gif',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.otf': 'font/otf',
  '.woff2': 'font/woff2',
  '.mp3': 'audio/mpeg',
  '.m4a': 'audio/mp4',
  '.mp4': 'video/mp4',
  '.webm': 'video/webm',
  '.wasm': 'application/wasm',
};

/** One light grey for every picture that isn't drawn yet. */
const jpeg =
  '/9j/4AAQSkZJRgABAQAAAQABAAD/2wBDAAMCAgICAgMCAgIDAwMDBAYEBAQEBAgGBgUGCQgKCgkICQkKDA8MCgsOCwkJDRENDg8QEBEQCgwSExIQEw8QEBD/2wBDAQMDAwQDBAgEBAgQCwkLEBAQEBAQEBAQEBAQEBAQEBAQEBAQEBAQEBAQEBAQEBAQEBAQEBAQEBAQEBAQEBAQEBD/wAARCAAIAAgDAREAAhEBAxEB/8QAFAABAAAAAAAAAAAAAAAAAAAACf/EABQQAQAAAAAAAAAAAAAAAAAAAAD/xAAVAQEBAAAAAAAAAAAAAAAAAAADBP/EABQRAQAAAAAAAAAAAAAAAAAAAAD/2gAMAwEAAhEDEQA/AETUCf/Z';
/**
 * Base64 by extension. A missing file of a type that isn't here, such as `.svg`, is a 404.
 */
const plainPictures: Record<string, string> = {
  '.png':
    'iVBORw0KGgoAAAANSUhEUgAAAAgAAAAIAQMAAAD+wSzIAAAAA1BMVEXk5+yxEo7eAAAAC0lEQVQI12NgQAUAABAAAaHFIcEAAAAASUVORK5CYII=',
  '.gif': 'R0lGODlhCAAIAPAAAOTn7AAAACH5BAAAAAAALAAAAAAIAAgAAAIHhI+py+1dAAA7',
  '.webp': 'UklGRigAAABXRUJQVlA4IBwAAABQAQCdASoIAAgAAgA0JZwABAAAAP75cribahAA',
  '.jpg': jpeg,
  '.jpeg': jpeg,
};

type Stored = {
  type: string;
  size: number;
  /**
   * Holds its own quotes, which an ETag needs and `If-None-Match` sends back.
   */
  tag: string;
  /**
   * `end` is the last byte itself, as in HTTP and `createReadStream`; `subarray` stops before its
   * end and therefore gets one more.
   */
  read: (range: { start: number; end: number }) => NodeJS.ReadableStream | Buffer;
};

async function find(root: string, path: string): Promise<Stored | null> {
  const file = resolve(join(root, path));
  // A `..` could lead out of the folder. The separator after the root also keeps out a neighbour
  // whose name merely starts the same, such as `dist-old` beside `dist`.
  if (!file.startsWith(resolve(root) + sep) || path.includes('\0')) return null;
  // Any failure counts as no file, so that callers can try their next place.
  const found = await stat(file).catch(() => null);
  if (!found?.isFile()) return null;
  // The tag is made of size and time of change, so it is known without reading the content.
  return {
    type: types[extname(file).toLowerCase()] ?? 'application/octet-stream',
    size: found.size,
    tag: `"${found.size.toString(36)}-${Math.round(found.mtimeMs).toString(36)}"`,
    read: (range) => createReadStream(file, range),
  };
}

/** The asked part of a file, or null if it lies outside. */
function rangeOf(header: string | undefined, size: number) {
  // A header of another form, such as one with several ranges, counts as none and gets the whole
  // file.
  const [, from, to] = /^bytes=(\d*)-(\d*)$/.exec(header ?? '') ?? [];
  if (!from && !to) return { start: 0, end: size - 1, whole: true };
  // Of 2000 bytes, `bytes=-500` gives 1500 to 1999, `bytes=1500-9999` is cut to the same, and
  // `bytes=2000-` lies outside and gives null.
  const start = from ? Number(from) : Math.max(0, size - Number(to));
  const end = from && to ? Math.min(Number(to), size - 1) : size - 1;
  return start <= end ? { start, end, whole: false } : null;
}

function sendStored({ request, response }: Call, file: Stored, headers: Record<string, string>) {
  const all = { 'Content-Type': file.type, 'Accept-Ranges': 'bytes', ETag: file.tag, ...headers };
  // Comes before the range, so a client whose copy is current gets a 304 even when it asks for a
  // part.
  if (request.headers['if-none-match'] === file.tag) return response.writeHead(304, all).end();
  const range = rangeOf(request.headers.range, file.size);
  if (!range) return response.writeHead(416, { 'Content-Range': `bytes */${file.size}` }).end();
  const { start, end, whole } = range;
  response.writeHead(whole ? 200 : 206, {
    ...all,
    'Content-Length': end - start + 1,
    ...(whole ? {} : { 'Content-Range': `bytes ${start}-${end}/${file.size}` }),
  });
  // An empty file has a range of 0 to -1, which gives the right length of 0 but can't be read, so
  // it ends here like a HEAD.
  if (request.method === 'HEAD' || !file.size) return response.end();
  const content = file.read({ start, end });
  if (Buffer.isBuffer(content)) return response.end(content);
  // The headers are already written, so a failed read can only break the connection off; the
  // client then sees that the answer is too short.
  content.on('error', () => response.destroy()).pipe(response);
}

const appRoot = `${__dirname}/../../dist`;

const notFound = (call: Call) => send(call, 'Not found', { status: 404 });

/** Answers a file of a folder. Returns whether there is one. */
export async function sendFile(call: Call, root: string, path: string, cacheControl: string) {
  const file = await find(root, path);
  if (file) sendStored(call, file, { 'Cache-Control': cacheControl });
  return !!file;
}

/** `/assets/…` and `/media/…`: pictures, sounds and videos; a picture that isn't there yet is a plain one. */
export async function answerMedia(call: Call, path: string) {
  const upload = path.startsWith('/media/') && db.files.get(path.slice('/media/'.length));
  if (upload) {
    const { data, type } = upload;
    const read = ({ start, end }: { start: number; end: number }) => data.subarray(start, end + 1);
    // The path alone is the tag and browsers may keep the answer for a year, so the bytes under an
    // upload's name must not change.
    return sendStored(
      call,
      { type, size: data.length, tag: `"${path}"`, read },
      { 'Cache-Control': 'max-age=31536000, immutable', 'X-Content-Type-Options': 'nosniff' },
    );
  }
  if (await sendFile(call, `${__dirname}/../assets`, path.replace(/^\/assets\//, '/'), 'max-age=3600'))
    return;
  // The pictures packaged with the app have this address too.
  if (await sendFile(call, appRoot, path, 'max-age=3600')) return;
  const extension = extname(path).toLowerCase();
  const plain = plainPictures[extension];
  if (!plain) return notFound(call);
  // Not to be stored, so that the real picture shows once it is there.
  call.response.setHeader('Cache-Control', 'no-store');
  send(call, Buffer.from(plain, 'base64'), { type: types[extension] });
}

/**
 * In order of preference: Brotli is tried before gzip.
 */
const encodings = [
  ['br', '.br'],
  ['gzip', '.gz'],
] as const;

/** The app's web build. A path without an extension is one of the app's own addresses. */
export async function answerApp(call: Call, path: string) {
  // `/chat/3` becomes `index.html`, while `/main.js` is looked for as it stands and may be a 404.
  const name = extname(path) ? path : '/index.html';
  const accepted = call.request.headers['accept-encoding'] ?? '';
  const headers: Record<string, string> = {
    // A name that carries its content's hash never changes.
    'Cache-Control': /[-.][0-9a-f]{16,}\./.test(name) ? 'max-age=31536000, immutable' : 'no-cache',
    Vary: 'Accept-Encoding',
  };
  // Needed even when a packed copy is sent, which takes its type from here: by its own name,
  // `main.js.br` would be `application/octet-stream`.
  const plain = await find(appRoot, name);
  if (!plain) {
    const text =
      name === '/index.html'
        ? 'The web build of the app is not there yet: `npm start` makes it.'
        : 'Not found';
    return send(call, text, { status: 404 });
  }
  for (const [encoding, extension] of encodings) {
    const packed = accepted.includes(encoding) && (await find(appRoot, name + extension));
    // Size and tag stay those of the packed file, so lengths and ranges count its bytes.
    if (packed)
      return sendStored(call, { ...packed, type: plain.type }, { ...headers, 'Content-Encoding': encoding });
  }
  sendStored(call, plain, headers);
}
