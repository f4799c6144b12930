import { getVideoReward } from '#/ads/rewards';
import { getVideoAdPlayType, startVideoAd } from '#/ads/videoAds';
import { trackWhenStartVideoAd } from '#/services/tracking';

/** Plays a video that pays today's sign-in once more. */
export function doubleSignIn(): void {
  const type = 'Sigin';
  startVideoAd({
    playType: getVideoAdPlayType({ type }),
    onVideoPlay: (video) => getVideoReward({ type, video }),
  });
  trackWhenStartVideoAd({ type });
}
