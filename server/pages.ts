/*
 * Answers a page's address with status 404 and the path itself as the text.
 */
import { type Call, send } from './http';

export function answerPage(call: Call, path: string) {
  send(call, path, { status: 404 });
}
