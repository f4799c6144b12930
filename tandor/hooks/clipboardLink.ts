import { useEffect, useState } from 'react';
import { exceptionCapture } from '#/helpers/errors';
import { fetchInTime } from '#/helpers/fetchInTime';
import { isRecord } from '#/helpers/record';
import { extractURLFromContent } from '#/helpers/url';
import { useAppState } from '#/hooks/useAppState';
import { readClipboard, writeClipboard } from '#/services/clipboard';
import { GQL } from '../gql';
import { tandorConfig } from '../records/tandorConfig';
import { keep } from '../storage';
import { appStore, RecordKeys, Storage } from '../stores';

type ShareBody = { link: string } & (
  | { url?: string; title?: string; cover?: string }
  | { sniff_id?: number; sniff_url?: string | null; movie?: unknown }
);
/** What is known of a copied video; empty while there is none. */
type ShareResult = { shareLink?: string; shareBody?: ShareBody };

const sources = ['douyin', 'tiktok', 'kuaishou'];
const isVideoLink = (text: string) => text.includes('http') && sources.some((word) => text.includes(word));

/** What the media service says of a link. An answer that breaks off half way fails. */
async function parseLink(link: string): Promise<ShareBody> {
  const address = `${tandorConfig.CloudRoot}/api/spider/parse?share_link=${encodeURIComponent(link)}`;
  const answer = await fetchInTime(address);
  if (!answer.ok) throw new Error(`status code ${answer.status}`);
  const { raw } = await answer.json();
  const item = raw?.raw?.item_list[0];
  return {
    link,
    url: raw?.video?.play_url,
    title: item?.share_info?.share_title,
    cover: item?.video?.dynamic_cover?.url_list[0],
  };
}

async function findMovie(link: string): Promise<ShareBody> {
  const { data } = await appStore.client.mutate({
    mutation: GQL.fastSniffMutation,
    variables: { url: link },
  });
  const { id, url, movie } = data?.fastSniff ?? {};
  return { link, sniff_id: id, sniff_url: url, movie };
}

/** The texts that were dealt with, in this run and before. */
let handled: Record<string, unknown> = {};

function markHandled(text: string): void {
  handled[text] = true;
  keep(RecordKeys.parsedLinks, handled);
  writeClipboard('');
}

/** An app that has just come to the front may find the clipboard empty at first. */
async function readCopied(): Promise<string> {
  for (let reads = 5; reads > 0; reads--) {
    const text = await readClipboard();
    if (text) return text;
  }
  return '';
}

/** Recognises the video whose share text the user has copied, whenever he returns to the app. */
export function useClipboardLink() {
  const [result, setResult] = useState<ShareResult>({});

  useEffect(() => {
    Storage.getItem(RecordKeys.parsedLinks).then((stored) => {
      if (isRecord(stored)) handled = stored;
    });
  }, []);

  useAppState(async () => {
    const text = await readCopied();
    if (!isVideoLink(text)) return;
    // The host says so for the next text alone.
    const isMovie = appStore.shareLinkIsMovie;
    appStore.shareLinkIsMovie = false;
    Toast.show({ content: '正在处理粘贴操作...' });
    const link = extractURLFromContent(text);
    if (!link) return;
    if (handled[text]) {
      markHandled(text);
      setTimeout(() => Toast.show({ content: '已处理过...' }), 3200);
      return;
    }
    const [error, shareBody] = await exceptionCapture(() => (isMovie ? findMovie : parseLink)(link));
    if (shareBody) {
      setResult({ shareLink: text, shareBody });
      markHandled(text);
    } else if (isMovie) Toast.show({ content: '视频解析失败，请稍后重试...' });
    else Log('link not parsed', error?.message);
  });

  return [result, setResult] as const;
}

/** The same for a text at hand. Without a value when the service doesn't know the video. */
export async function shareClipboardLink(text: string): Promise<ShareResult | undefined> {
  if (!isVideoLink(text)) throw '分享失败，请复制正确的分享链接';
  const link = extractURLFromContent(text);
  if (!link) throw '分享失败，请检查分享链接是否正确';
  const [, shareBody] = await exceptionCapture(() => parseLink(link));
  return shareBody ? { shareLink: text, shareBody } : undefined;
}
