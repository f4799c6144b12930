/*
 * Wraps the native ad views as components with plain callbacks. `ScreenAd` fills the place it is
 * given, while `FlowAd` takes its height from the ad once that is laid out; the exported
 * components bind one of the two to a native view. Events arrive wrapped in `nativeEvent` and are
 * unwrapped before the caller's callback gets them. Where the build lacks a view, `MissingAd`
 * takes its place and reports an error, so callers handle both cases alike.
 */
import { type ComponentType, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { type AdViewProps, adView, type Provider } from './nativeAds';

type Callback = (payload?: unknown) => void;
type Common = { codeid: string; visible?: boolean; onAdError?: Callback; onAdClick?: Callback };
type ScreenProps = Common & { onAdShow?: Callback };
type FeedProps = Common & {
  provider?: Provider;
  adWidth?: number;
  style?: StyleProp<ViewStyle>;
  onAdClose?: Callback;
  onAdLayout?: (payload: { height?: number }) => void;
};
type Native = { native: ComponentType<AdViewProps> };

/** In place of a view that the build lacks: an ad that fails to load. */
function MissingAd({ onAdError }: AdViewProps) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: it fails once
  useEffect(() => onAdError?.({ nativeEvent: { message: 'not part of this build' } }), []);
  return null;
}

/**
 * Looked up once when the module loads, so the component types stay the same between renders and
 * ads aren't mounted anew.
 */
const native = {
  draw: adView('DrawFeedAd') ?? MissingAd,
  stream: adView('StreamAd') ?? MissingAd,
  feed: adView('FeedAd') ?? MissingAd,
  txFeed: adView('TxFeedAd') ?? MissingAd,
};

export const hasFeedAds = native.feed !== MissingAd;

type ScreenAdProps = ScreenProps & Native & { provider?: Provider };

/**
 * Makes a handler that logs the event by name, even if the caller gave no callback for it.
 */
const tell =
  (name: string, callback?: Callback) =>
  ({ nativeEvent }: { nativeEvent: unknown }) => {
    Log(name, nativeEvent);
    callback?.(nativeEvent);
  };

/** An ad that fills its place. */
function ScreenAd({
  native: NativeAd,
  visible = true,
  onAdError,
  onAdClick,
  onAdShow,
  ...ad
}: ScreenAdProps) {
  // Hiding the ad unmounts the native view, so showing it again mounts a new one.
  if (!visible) return null;
  return (
    <NativeAd
      {...ad}
      style={styles.fill}
      onAdError={tell('onAdError', onAdError)}
      onAdClick={tell('onAdClick', onAdClick)}
      onAdShow={tell('onAdShow', onAdShow)}
    />
  );
}

/** An ad as high as it turns out to be, with some room below it. Once closed it stays closed. */
function FlowAd({ native: NativeAd, room, ...props }: FeedProps & Native & { room: number }) {
  const { codeid, visible = true, adWidth = 150, style, onAdError, onAdClick, onAdClose, onAdLayout } = props;
  const [closed, setClosed] = useState(false);
  // Starts at 0, so the ad is mounted and can load but takes up no height until it reports its
  // own.
  const [height, setHeight] = useState(0);
  // Stands below the hooks, which React needs to run in the same order on every render.
  if (!visible || closed) return null;
  return (
    <NativeAd
      codeid={codeid}
      adWidth={adWidth - 30}
      style={[{ width: adWidth, height }, style]}
      onAdError={({ nativeEvent }) => onAdError?.(nativeEvent)}
      onAdClick={({ nativeEvent }) => onAdClick?.(nativeEvent)}
      onAdClose={({ nativeEvent }) => {
        setClosed(true);
        onAdClose?.(nativeEvent);
      }}
      onAdLayout={({ nativeEvent }) => {
        // A missing or zero height is ignored and the earlier one stays. A height of 200 with a
        // room of 10 makes 210, while the caller is told 200.
        if (!nativeEvent.height) return;
        setHeight(nativeEvent.height + room);
        onAdLayout?.(nativeEvent);
      }}
    />
  );
}

/**
 * `native` comes after the spread props here and below, so a caller can't replace it.
 */
export const DrawFeed = (props: ScreenProps) => <ScreenAd {...props} native={native.draw} provider="头条" />;
export const Stream = (props: ScreenProps) => <ScreenAd {...props} native={native.stream} />;
export const TxFeed = (props: FeedProps) => <FlowAd {...props} native={native.txFeed} room={30} />;
export const Feed = (props: FeedProps) =>
  props.provider === '腾讯' ? (
    <TxFeed codeid={props.codeid} adWidth={props.adWidth} visible={props.visible} />
  ) : (
    <FlowAd {...props} native={native.feed} room={10} />
  );

const styles = StyleSheet.create({ fill: { flex: 1, width: '100%' } });
