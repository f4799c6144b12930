import type { IncomingMessage, ServerResponse } from 'node:http';
import { Readable } from 'node:stream';

export type Call = { request: IncomingMessage; response: ServerResponse; url: URL };

/** Sends text or bytes as they are and anything else as JSON. */
export function send({ response }: Call, body: unknown, { status = 200, type = '' } = {}) {
  const plain = typeof body === 'string' || Buffer.isBuffer(body);
  const data = Buffer.from(plain ? body : JSON.stringify(body));
  response.writeHead(status, {
    'Content-Type': type || (plain ? 'text/plain; charset=utf-8' : 'application/json; charset=utf-8'),
    'Content-Length': data.length,
  });
  response.end(data);
}

/** What somebody sent, if it is a text or a number: to make a text of other things can fail. */
export const textOf = (sent: unknown) =>
  typeof sent === 'string' || typeof sent === 'number' ? String(sent) : '';

/** The fields of a form or a JSON record; anything unreadable has none. */
export async function readFields(call: Call): Promise<Record<string, unknown>> {
  const type = call.request.headers['content-type'] ?? 'application/x-www-form-urlencoded';
  const body = new Response(Readable.toWeb(call.request) as ReadableStream, {
    headers: { 'Content-Type': type },
  });
  const read = type.includes('json') ? body.json() : body.formData().then(Object.fromEntries);
  const fields = await read.catch(() => null);
  return fields && typeof fields === 'object' ? fields : {};
}
