/*
 * Lays the promoter's name, the description and a download button over a promotion video. One
 * running number drives the whole entrance: position, opacity and both button colours are computed
 * from it, so they stay in step. Presses and finished downloads go to the host through `onAction`,
 * each paired with the callback that it is meant for.
 */
import { StyleSheet, View } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { useRunningNumber } from '#/hooks/useRunningNumber';
import { type Action, AppDownloadButton, type ReportTo } from './AppDownloadButton';
import type { PromotionFeed } from './drawFeedStore';

type Props = {
  drawFeed: PromotionFeed;
  onAction: Action;
  onClick?: ReportTo;
  onDownloaded?: ReportTo;
};

/** Between two colours, each red, green, blue and opacity. */
const blend = (from: number[], to: number[], share: number) =>
  `rgba(${from.map((part, i) => part + (to[i] - part) * share).join(',')})`;
/**
 * Start and end of the button's background. Halfway, `blend` gives rgba(142.5,142.5,45.5,0.65),
 * for instance 30 + (255 - 30) * 0.5 for red.
 */
const box = [
  [30, 30, 30, 0.3],
  [255, 255, 61, 1],
];
const ink = [
  [160, 160, 160, 1],
  [98, 54, 5, 1],
];

/** Who promotes the app, and a button for it that comes up after a while. */
export function DrawFeedOverlay({ drawFeed, onAction, onClick, onDownloaded }: Props) {
  // Runs from 0 to 1 within 800 ms, after a wait of three seconds.
  const share = useRunningNumber(100, { from: 0, delay: 3000, duration: 800 }) / 100;
  // Text and button move up together, from 55 below their place to 5; at a share of 0.5 the offset
  // is 30.
  const rise = { transform: [{ translateY: 55 - 50 * share }] };
  return (
    <View style={styles.block}>
      <View style={rise}>
        <MvText style={[styles.text, styles.name]}>@{drawFeed.user?.name}</MvText>
        <MvText style={styles.text} numberOfLines={3}>
          {drawFeed.description}
        </MvText>
      </View>
      <View style={[rise, styles.action, { opacity: share }]}>
        <AppDownloadButton
          appInfo={drawFeed.appInfo}
          buttonText="立即试玩"
          style={[styles.button, { backgroundColor: blend(box[0], box[1], share) }]}
          textStyle={{ color: blend(ink[0], ink[1], share) }}
          onPress={() => onAction({ event: onClick, content: '点击广告', data: drawFeed })}
          onAction={onAction}
          onDownloaded={onDownloaded}
        />
      </View>
    </View>
  );
}

/**
 * `box-none` lets taps beside the button and text fall through to the video, where they pause it.
 */
const styles = StyleSheet.create({
  block: { position: 'absolute', right: 90, bottom: 80, left: 15, pointerEvents: 'box-none' },
  text: {
    color: 'rgba(255,255,255,0.9)',
    fontSize: 15,
    lineHeight: 22,
    textShadowColor: 'rgba(0,0,0,0.3)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 2,
  },
  name: { marginBottom: 4, fontSize: 16, fontWeight: 'bold' },
  action: { marginTop: 10 },
  button: { width: Device.width - 110, height: 36 },
});
