/*
 * Shows one feed ad from either of two networks, within a daily limit. Permission and network are
 * settled from adStore's counts when the component mounts; after that only the ad's own events and
 * adEnable change what is seen. Each layout event feeds the same count that the next mount will
 * read.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { adViewTrack } from '#/services/tracking';
import { adStore, useStores } from '#/stores';
import { adIds } from '#/stores/adIds';
import { hasFeedAds } from './AdViews';
import { ad } from './ad';
import { useClickReward } from './useClickReward';
import { prefersTencent } from './videoAds';

type Props = {
  adWidth?: number;
  onError?: () => void;
  onShow?: () => void;
  onClose?: () => void;
  onClick?: () => void;
};

const name = 'Feed广告';
const dailyLimit = 120;

/**
 * The limit binds only while isLimitShowAdCount is set: a count of 119 then still lets an ad
 * through and 120 does not. With it unset, any count passes.
 */
const mayShowToday = () => adStore.uuidTodayShowTTFeedAdCount < dailyLimit || !adStore.isLimitShowAdCount;

/** Whether a feed ad opened now would show anything. */
export const expectFeedAd = (adEnable: boolean): boolean => hasFeedAds && adEnable && mayShowToday();

/** An ad among other things, as at the foot of a dialog. */
export const FeedAd = observer(function FeedAd(props: Props) {
  const { adWidth = Device.width - 30, onError, onShow, onClose, onClick } = props;
  const { adEnable, useTxFeedAd } = useStores().appStore;
  // Chosen once: an ad must not make way for another one while somebody looks at it.
  const [allowed] = useState(mayShowToday);
  const [tencent] = useState(
    () =>
      useTxFeedAd ||
      adStore.uuidTodayShowTTFeedAdCount >= adStore.maxShowTTRewardVideoAdCount ||
      prefersTencent(),
  );
  const [visible, setVisible] = useState(true);
  const claim = useClickReward({ name, again: '请勿重复点击~' });

  if (!adEnable || !allowed) return null;
  const common = {
    adWidth,
    visible,
    onAdClick() {
      claim();
      onClick?.();
    },
    onAdError() {
      onError?.();
      setVisible(false);
    },
    onAdClose() {
      onClose?.();
      setVisible(false);
    },
    // This raises the count that mayShowToday reads. Since `allowed` was fixed at mount, the ad
    // that brings the count to 120 stays on view, and only later ones are refused.
    onAdLayout() {
      adViewTrack({ name });
      onShow?.();
      adStore.addShowFeedAdCount();
    },
  };
  return tencent ? (
    <ad.TxFeed {...common} codeid={adIds.TxCodeIdFeed} style={{ minHeight: 220 }} />
  ) : (
    <ad.Feed {...common} codeid={adStore.codeid_feed} />
  );
});
