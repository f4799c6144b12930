import { startRewardVideo } from '#/ads/videoAds';
import { GQL } from '#/api/gql';
import { mutateMiddleware } from '#/api/middleware';
import { Loading } from '#/overlay/Loading';
import { trackWhenStartVideoAd } from '#/services/tracking';
import { modalStore } from '#/stores';

/** Links for which the user has watched a video that hasn't served yet. */
const watched = new Set<string>();

const collect = (share_link: string, refresh: () => void) =>
  mutateMiddleware({
    mutation: GQL.ResolveDouyinVideo,
    variables: { share_link },
    showLoading: true,
    startLoading: () => Loading.show('重新采集中...'),
    onCompleted() {
      watched.delete(share_link);
      Toast.show({ content: '已进入重新采集队列' });
      refresh();
    },
    // It may run already: its answer got lost.
    onFailure: refresh,
  });

/** Offers to import a video again that didn't come, for watching an ad. */
export function retryCollectPost(share_link: string, refresh: () => void): void {
  if (watched.has(share_link)) {
    collect(share_link, refresh);
    return;
  }
  modalStore.showErrorDialog({
    title: '重试失败',
    content: '看视频即可重新采集发布视频',
    buttonName: '看视频发布',
    action() {
      startRewardVideo({
        onVideoPlay() {
          watched.add(share_link);
          collect(share_link, refresh);
        },
      });
      trackWhenStartVideoAd({ type: 'Spider', playType: 'rewardVideoAd' });
    },
    hideButtonName: '下次吧',
  });
}
