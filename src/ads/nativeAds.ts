import { requireNativeView, requireOptionalNativeModule } from 'expo';
import type { ComponentType } from 'react';
import type { ViewProps } from 'react-native';
import { standIn } from './standIn';

/** An ad slot of one of the two networks. */
export type Slot = { appid: string; codeid: string };
/** "头条" is Pangle, "腾讯" is Tencent. */
export type Provider = '头条' | '腾讯';

export type Subscription = { remove(): void };
type Source = { addListener(event: string, listener: (payload: unknown) => void): Subscription };

/** What is `unknown` may be anything, also nothing, and comes when it likes. */
export type AdModules = {
  AdManager: {
    init(options: { appid: string; tx_appid?: string; app?: string }): unknown;
    loadFeedAd(slot: Slot): unknown;
    loadDrawFeedAd(slot: Slot): unknown;
  };
  SplashAd: Source & { loadSplashAd(options: Slot & { provider: Provider; anim: string }): unknown };
  // Both answer when the video is over. Android gives the JSON text of a `VideoAdResult`, or nothing when the user has
  // left early; iPhones tell nothing by it.
  FullScreenVideo: Source & { startAd(options: Slot & { orientation: string }): Promise<unknown> };
  RewardVideo: Source & { startAd(options: Slot & { provider: Provider }): Promise<unknown> };
};

type Event<Payload = unknown> = (event: { nativeEvent: Payload }) => void;
export type AdViewProps = ViewProps & {
  codeid: string;
  provider?: Provider;
  adWidth?: number;
  onAdError?: Event;
  onAdClick?: Event;
  onAdShow?: Event;
  onAdClose?: Event;
  onAdLayout?: Event<{ height?: number }>;
};
export type AdViewName = 'DrawFeedAd' | 'FeedAd' | 'TxFeedAd' | 'StreamAd';

/** What a build may have in place of the advertisers' modules and views. */
export type StandIn = {
  modules: Partial<AdModules>;
  views: Partial<Record<AdViewName, ComponentType<AdViewProps>>>;
};

/** One of the app's own native ad modules; null where the build has none. */
export const adModule = <Name extends keyof AdModules>(name: Name): AdModules[Name] | null =>
  requireOptionalNativeModule<AdModules[Name]>(name) ?? standIn?.modules[name] ?? null;

export const adView = (name: AdViewName): ComponentType<AdViewProps> | null =>
  requireOptionalNativeModule(name) ? requireNativeView<AdViewProps>(name) : (standIn?.views[name] ?? null);
