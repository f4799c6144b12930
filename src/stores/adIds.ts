/**
 * Gathers the advertising ids from the environment at build time. Each variable is written out in
 * full because Expo puts EXPO_PUBLIC_ values into the bundle by replacing exactly such
 * expressions, which a computed name would miss. An unset variable becomes an empty text, so each
 * field is a string; adStore picks between the Android and IOS fields by system.
 */
const id = (value: string | undefined) => value ?? '';

/** The ids that the advertising SDKs gave to this app. A build sets them; without them there are no ads. */
export const adIds = {
  BDAppId: id(process.env.EXPO_PUBLIC_AD_BD_APP),
  TXAppId: id(process.env.EXPO_PUBLIC_AD_TX_APP),
  TTAppId: id(process.env.EXPO_PUBLIC_AD_TT_APP),
  TTAppIdIOS: id(process.env.EXPO_PUBLIC_AD_TT_APP_IOS),
  CodeIdFeed: id(process.env.EXPO_PUBLIC_AD_TT_FEED),
  CodeIdFeedIOS: id(process.env.EXPO_PUBLIC_AD_TT_FEED_IOS),
  CodeIdSplash: id(process.env.EXPO_PUBLIC_AD_TT_SPLASH),
  CodeIdSplashIOS: id(process.env.EXPO_PUBLIC_AD_TT_SPLASH_IOS),
  CodeIdDrawFeed: id(process.env.EXPO_PUBLIC_AD_TT_DRAW_FEED),
  CodeIdDrawFeedIOS: id(process.env.EXPO_PUBLIC_AD_TT_DRAW_FEED_IOS),
  CodeIdFullVideo: id(process.env.EXPO_PUBLIC_AD_TT_FULL_VIDEO),
  CodeIdFullVideoIOS: id(process.env.EXPO_PUBLIC_AD_TT_FULL_VIDEO_IOS),
  CodeIdRewardVideo: id(process.env.EXPO_PUBLIC_AD_TT_REWARD_VIDEO),
  CodeIdRewardVideoIOS: id(process.env.EXPO_PUBLIC_AD_TT_REWARD_VIDEO_IOS),
  TXCodeIdRewardVideo: id(process.env.EXPO_PUBLIC_AD_TX_REWARD_VIDEO),
  TXCodeIdSplash: id(process.env.EXPO_PUBLIC_AD_TX_SPLASH),
  TxCodeIdFeed: id(process.env.EXPO_PUBLIC_AD_TX_FEED),
};
