import type { ComponentType } from 'react';
import { lazy } from '#/helpers/lazy';
import { Optional } from '#/overlay/Optional';
import { overlays } from '#/overlay/overlays';
import type { AdViewProps, StandIn } from '../nativeAds';

const Clip = lazy(() => import('./Clip').then((m) => ({ default: m.Clip })));
const FeedClip = lazy(() => import('./FeedClip').then((m) => ({ default: m.FeedClip })));
const DrawClip = lazy(() => import('./FeedClip').then((m) => ({ default: m.DrawClip })));

/** Plays the clip over the app, and answers with the texts that the advertisers' modules give. */
const startAd = () =>
  new Promise<string>((resolve) => {
    overlays.show({
      modal: true,
      onClose: () => resolve(''),
      draw: (close) => (
        <Clip
          onEnd={(result) => {
            resolve(result ? JSON.stringify(result) : '');
            close();
          }}
        />
      ),
    });
  });
const addListener = () => ({ remove() {} });

const inTime = (View: ComponentType<AdViewProps>) => (props: AdViewProps) => (
  <Optional>
    <View {...props} />
  </Optional>
);

/** Ads of our own behind the names of the native ones. */
export const ads: StandIn = {
  modules: {
    RewardVideo: { startAd, addListener },
    FullScreenVideo: { startAd, addListener },
  },
  views: {
    FeedAd: inTime(FeedClip),
    TxFeedAd: inTime(FeedClip),
    DrawFeedAd: inTime(DrawClip),
  },
};
