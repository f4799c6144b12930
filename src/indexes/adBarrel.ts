export { checkAppStatus, downLoadApp } from 'norvo-app-utils/otherApps';
export { getClickDrawFeedReward, getClickFeedReward, getVideoReward } from '#/ads/rewards';
export { getAdConfig, loadQnbDrawFeedAd, loadSplashAd } from '#/ads/startUp';
export { getVideoAdPlayType, startFullVideo, startRewardVideo, startVideoAd } from '#/ads/videoAds';
