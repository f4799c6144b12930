/*
 * Watches the clipboard for links to short videos. When the app state hook fires, a new link goes
 * to `offerImport`, which asks the server for the user's quota and then imports at once, offers a
 * reward video first, or declines. `importVideo` sends the link and empties the clipboard at the
 * end.
 */
import { useRef } from 'react';
import { startRewardVideo } from '#/ads/videoAds';
import { GQL } from '#/api/gql';
import { queryMiddleware } from '#/api/middleware';
import { exceptionCapture } from '#/helpers/errors';
import { useAppState } from '#/hooks/useAppState';
import { readClipboard, writeClipboard } from '#/services/clipboard';
import { appStore, modalStore, userStore } from '#/stores';

/** Words of the share links that the server can import. */
const sources = ['douyin', process.env.EXPO_PUBLIC_SECOND_VIDEO_SOURCE].filter(Boolean) as string[];

/**
 * Both parts are needed: a text that merely mentions "douyin" has no "http" and is passed over.
 */
const isVideoLink = (text: string) => text.includes('http') && sources.some((word) => text.includes(word));

async function importVideo(share_link: string) {
  Toast.show({ content: '正在采集视频中...' });
  const [error] = await exceptionCapture(() =>
    appStore.mutationClient.mutate({ mutation: GQL.ResolveDouyinVideo, variables: { share_link } }),
  );
  if (error) Toast.show({ content: Helper.handleException({ error }) });
  else {
    modalStore.showErrorDialog({
      title: '视频链接采集成功',
      content:
        '视频上传成功后，即可获得智慧点奖励，偷偷告诉你个秘密：使用此方式采集抖音视频更容易被其他人刷到哦~',
      buttonName: '我的视频',
      action: () => Helper.rootNavigate('MyPublish'),
      hideButtonName: '知道了',
    });
    queryMiddleware({ query: GQL.UserSpidersQuery, variables: { user_id: Number(userStore.me.id) } });
  }
  // Runs after a failure too. `lastLink` lasts only as long as the host, so a link left here would
  // be offered again at the next launch.
  writeClipboard('');
}

async function offerImport(link: string) {
  const { data, error } = await queryMiddleware({ query: GQL.MeShareSpiderStatusQuery });
  if (error || !data) return;
  // 1 asks for a reward video first, -1 ends it for today. Any other status, even a missing one,
  // imports straight away.
  switch (data.me?.share_spider_status) {
    case 1:
      return modalStore.showErrorDialog({
        title: '视频链接采集失败',
        content: '今天采集量已达上限，看激励视频才可继续采集',
        buttonName: '看视频采集',
        // The import hangs on `onVideoPlay`, so declining the video leaves the link unsent.
        action: () => startRewardVideo({ onVideoPlay: () => importVideo(link) }),
        hideButtonName: '不用了',
      });
    case -1:
      Toast.show({ content: '今日视频采集数量已达上限' });
      return writeClipboard('');
    default:
      return importVideo(link);
  }
}

/** Offers to import the short video whose link the user copied, each time he returns to the app. */
export function useCaptureVideo(): void {
  const lastLink = useRef('');
  useAppState(async () => {
    if (!TOKEN) return;
    const text = await readClipboard();
    if (text === lastLink.current || !isVideoLink(text)) return;
    // Remembered before the server is asked, so that a declined link doesn't bring the dialog back
    // at each return.
    lastLink.current = text;
    offerImport(text);
  });
}
