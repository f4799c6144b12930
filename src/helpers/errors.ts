import { contact } from '#/base/contact';

const inMaintenance = `服务器维护中，请稍等一会哦~如有疑问请加QQ群：${contact.qqGroup}`;
const offlineText = '网络走丢了，请检查网络是否连接';

const statusTexts: Record<string, string> = {
  401: '请先登录',
  403: '您的点击过快，请稍后再试',
  404: '内容不存在或已被删除',
  413: '内容太大了，请精简后再试',
  429: '您的点击过快，请稍后再试',
};

// Phones and browsers word the same failure in their own ways.
const notAnAnswer =
  /Unexpected token|is not valid JSON|JSON Parse error|JSON\.parse:|Unexpected end of JSON|status code 5\d\d/i;
const noNetwork = /Network request failed|Failed to fetch|fetch failed|NetworkError|Load failed|timed out/i;

export type ErrorRecord = { message?: string };

const textOf = (error: unknown): string =>
  typeof error === 'string'
    ? error
    : String((error as ErrorRecord | null | undefined)?.message ?? error ?? '');

/** What to tell the user about a failure. */
export function handleException({
  error,
  maintenance = inMaintenance,
}: {
  error: unknown;
  maintenance?: string;
}): string {
  const text = textOf(error);
  if (notAnAnswer.test(text)) return maintenance;
  if (noNetwork.test(text)) return offlineText;
  const status = /status code (4\d\d)/.exec(text)?.[1];
  return status ? (statusTexts[status] ?? '操作失败，请稍后再试') : text;
}

/** The words of a thrown text or error, if it has any. */
export function messageOf(thrown: unknown): string | undefined {
  const message = typeof thrown === 'string' ? thrown : (thrown as ErrorRecord | null | undefined)?.message;
  return typeof message === 'string' ? message.replace('GraphQL error: ', '') : undefined;
}

/** Runs a task and gives [error, result]; exactly one of them is null. Never rejects. */
export async function exceptionCapture<T>(task: () => Promise<T>): Promise<[ErrorRecord, null] | [null, T]> {
  try {
    return [null, await task()];
  } catch (thrown) {
    const message = messageOf(thrown);
    return [message === undefined ? {} : { message }, null];
  }
}

/** What to tell about a refused write: the server's own words, or `otherwise` when it gave none. */
export const refusalText = (error: unknown, otherwise: string): string =>
  handleException({ error }).replace('GraphQL error: ', '') || otherwise;
