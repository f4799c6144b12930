/*
 * Fills its place with a native draw-feed ad for as long as ads are enabled and the ad has not
 * failed. The ad's events drive the rest: a click claims the click reward, whose success opens the
 * reward dialog, and a show is tracked and then counted in adStore.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { adViewTrack } from '#/services/tracking';
import { adStore, modalStore, useStores } from '#/stores';
import { ad } from './ad';
import { useClickReward } from './useClickReward';

type Props = { onError?: () => void; onShow?: () => void; onClick?: () => void };

const name = 'DrawFeed广告';

/** A video ad as large as its place, between the videos of a feed. */
export const DrawFeedAd = observer(function DrawFeedAd({ onError, onShow, onClick }: Props) {
  const { adEnable } = useStores().appStore;
  const [visible, setVisible] = useState(true);
  const claim = useClickReward({
    name,
    again: '该视频已获取过点击奖励~',
    callback: ({ data }) =>
      modalStore.showRewardDialog({
        reward: { contribute: data.reward?.contribute },
        title: '领取点击详情奖励成功',
      }),
  });

  if (!visible || !adEnable) return null;
  return (
    <ad.DrawFeed
      codeid={adStore.codeid_draw_video}
      onAdError={() => {
        // Nothing sets this back to true, so a failed ad stays away until the component is mounted
        // anew.
        setVisible(false);
        onError?.();
      }}
      onAdClick={() => {
        claim();
        onClick?.();
      }}
      onAdShow={() => {
        adViewTrack({ name });
        onShow?.();
        adStore.addShowDrawAdCount();
      }}
    />
  );
});
