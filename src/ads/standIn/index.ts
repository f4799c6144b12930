import type { StandIn } from '../nativeAds';

/** Ads for builds that can't have real ones. A store build doesn't contain them. */
export const standIn: StandIn | null =
  __DEV__ || process.env.EXPO_PUBLIC_AD_STAND_IN ? (require('./ads') as typeof import('./ads')).ads : null;
