import { lazy, Suspense } from 'react';
import { overlays } from '#/overlay/overlays';
import type { StandIn } from '../nativeAds';

const Clip = lazy(() => import('./Clip').then((m) => ({ default: m.Clip })));

/** Plays the clip over the app and answers as the advertisers' modules do. */
const startAd = () =>
  new Promise<string>((resolve) => {
    overlays.show({
      modal: true,
      draw: (close) => (
        <Suspense>
          <Clip
            onEnd={(result) => {
              close();
              resolve(result ? JSON.stringify(result) : '');
            }}
          />
        </Suspense>
      ),
    });
  });
const addListener = () => ({ remove() {} });

export const ads: StandIn = {
  modules: {
    RewardVideo: { startAd, addListener },
    FullScreenVideo: { startAd, addListener },
  },
  views: {},
};
