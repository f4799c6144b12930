/*
 * Draws two ads that stand inside the app's own pages: `FeedClip` as a card in a list and
 * `DrawClip` as a full page among videos. Both take the props of the native ad views and answer
 * through the same events, so a host can't tell them apart by their use. They keep no state: after
 * a click or a close it is the host that acts, and a closed card stays until the host takes it
 * away.
 */
import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '#/base/Text';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import type { AdViewProps } from '../nativeAds';
import { Landscape } from './Landscape';

/** A feed ad: it tells its height, and is clicked and closed. */
export function FeedClip({ adWidth = 300, style, onAdLayout, onAdClick, onAdClose }: AdViewProps) {
  // The picture is half as high as it is wide: the default width of 300 gives 150, and 204 with
  // the foot.
  const picture = adWidth * 0.5;
  // 54 is the height of `foot` in the styles. If only one of them changes, the host reserves the
  // wrong room, as this sum is what `onAdLayout` reports after the first render.
  const height = picture + 54;
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is laid out once
  useEffect(() => onAdLayout?.({ nativeEvent: { height } }), []);

  // The close button is a sibling after the large Pressable, not a child of it, so it lies on top
  // and a press on it isn't also a click on the ad. `hitSlop` widens its 22 to 38.
  return (
    <View style={[styles.ad, style]}>
      <Pressable
        style={{ width: adWidth, height }}
        onPress={() => onAdClick?.({ nativeEvent: {} })}
        accessibilityRole="button"
        accessibilityLabel="广告：云岭小站"
        testID="feed-ad"
      >
        <View style={[styles.picture, { height: picture }]}>
          <Landscape balloon={picture * 0.4} />
        </View>
        <View style={styles.foot}>
          <View style={styles.texts}>
            <Text style={styles.name}>云岭小站</Text>
            <Text style={styles.about}>广告 · 抬头看看远方</Text>
          </View>
          <Text style={styles.visit}>查看详情</Text>
        </View>
      </Pressable>
      <Pressable
        style={styles.close}
        onPress={() => onAdClose?.({ nativeEvent: {} })}
        hitSlop={8}
        accessibilityRole="button"
        accessibilityLabel="关闭广告"
        testID="feed-ad-close"
      >
        <SvgIcon name={SvgPath.close} size={10} color="#FFF" />
      </Pressable>
    </View>
  );
}

/** The same as large as its place, among videos. */
export function DrawClip({ style, onAdShow, onAdClick }: AdViewProps) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: it shows once
  useEffect(() => onAdShow?.({ nativeEvent: {} }), []);
  // The size comes from `style` alone, since `Landscape` and the offer are placed absolutely and
  // give the view no height. Only the offer takes clicks, not the picture.
  return (
    <View style={style}>
      <Landscape balloon={pixel(130)} />
      <Pressable
        style={styles.offer}
        onPress={() => onAdClick?.({ nativeEvent: {} })}
        accessibilityRole="button"
        testID="feed-ad"
      >
        <Text style={styles.offerName}>云岭小站</Text>
        <Text style={styles.offerText}>广告 · 抬头看看远方，点这里查看详情</Text>
      </Pressable>
    </View>
  );
}

/**
 * The card uses plain numbers, as its height is reckoned from `adWidth` without scaling; the offer
 * of the full page scales with `pixel`. `overflow` on `picture` cuts the landscape to the rounded
 * corners.
 */
const styles = StyleSheet.create({
  ad: { alignItems: 'center' },
  picture: { overflow: 'hidden', borderRadius: 8 },
  foot: { height: 54, flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1 },
  name: { color: '#3E8E70', fontSize: 15, fontWeight: 'bold' },
  about: { marginTop: 2, color: '#969696', fontSize: 12 },
  visit: {
    overflow: 'hidden',
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 14,
    backgroundColor: '#4FA381',
    color: '#FFF',
    fontSize: 12,
  },
  close: {
    position: 'absolute',
    top: 6,
    right: 21,
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
    backgroundColor: 'rgba(0,0,0,0.35)',
  },
  offer: {
    position: 'absolute',
    left: pixel(16),
    right: pixel(90),
    bottom: pixel(80),
    padding: pixel(14),
    borderRadius: pixel(14),
    backgroundColor: 'rgba(255,255,255,0.92)',
  },
  offerName: { color: '#2B4A3E', fontSize: font(16), fontWeight: 'bold' },
  offerText: { marginTop: pixel(3), color: '#6B8378', fontSize: font(12) },
});
