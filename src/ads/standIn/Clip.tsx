/*
 * Plays the part of a full-screen video ad: a moving landscape, a countdown of fifteen seconds and
 * buttons for the ways a viewer may end it. Each ending goes out through `onEnd`, either with a
 * result built by `finish` or with nothing when the clip is closed before the countdown is over.
 * The clip neither closes itself nor claims a reward; the caller does that with what it gets. In
 * `ads.tsx` the result becomes JSON text, and nothing becomes an empty text.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Text } from '#/base/Text';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { useCountDown } from '#/hooks/useCountDown';
import type { VideoAdResult } from '../videoAds';
import { Landscape } from './Landscape';

/**
 * In milliseconds. The card's text 每天十五秒 spells out the same length, so the two change together.
 */
const length = 15_000;

/** A quiet quarter of a minute. `onEnd` gets nothing when the viewer leaves early. */
export function Clip({ onEnd }: { onEnd: (result?: VideoAdResult) => void }) {
  // `subTime` is rounded up to whole seconds for the pill: 14200 left reads 15, and 200 left still
  // reads 1. `isEnd` changes two labels and also what the close button means.
  const { isEnd, subTime } = useCountDown({ expirationTime: length });
  // The bar, the words and the card are placed absolutely, so each adds the inset itself to stay
  // clear of notches and system bars.
  const { top, bottom } = useSafeAreaInsets();
  // A press on 查看详情 opens nothing and only sets this, for good. It goes out as `ad_click`, which
  // for an `Audit` video turns the claimed reason from WATCH into CLICK.
  const [clicked, setClicked] = useState(false);
  // Every result made here says that the video was played; only `verified` differs. Pressing 查看详情
  // and then 快进领奖 gives `video_play`, `ad_click` and `verify_status` all true. With 看完，但这次不领奖励 the
  // last is false, and on Android a reward video then counts for the day but pays nothing.
  const finish = (verified: boolean) =>
    onEnd({ video_play: true, ad_click: clicked, verify_status: verified });

  // `Landscape` comes first so that the rest is drawn above it. Closing early calls `onEnd`
  // without a result, so an earlier click is lost too, while after the countdown the same button
  // gives a verified result. The two lower buttons don't wait for the countdown, which lets a
  // tester reach either result at once.
  return (
    <View style={styles.clip} accessibilityViewIsModal>
      <Landscape balloon={pixel(130)} />
      <View style={[styles.bar, { top: top + pixel(14) }]}>
        <View style={styles.pill}>
          <Text style={styles.pillText}>
            {isEnd ? '奖励已到手' : `${Math.ceil(subTime / 1000)} 秒后可领奖励`}
          </Text>
        </View>
        <Pressable
          style={styles.close}
          onPress={() => (isEnd ? finish(true) : onEnd())}
          accessibilityRole="button"
          accessibilityLabel="关闭广告"
          testID="ad-close"
        >
          <SvgIcon name={SvgPath.close} size={pixel(16)} color="#FFF" />
        </Pressable>
      </View>
      <View style={[styles.words, { top: top + pixel(84) }]}>
        <Text style={styles.title}>抬头看看远方</Text>
        <Text style={styles.line}>让眼睛歇一歇，答题更有精神</Text>
      </View>
      <View style={[styles.card, { bottom: bottom + pixel(20) }]}>
        <View style={styles.offer}>
          <View style={styles.texts}>
            <Text style={styles.name}>云岭小站</Text>
            <Text style={styles.about}>
              {clicked ? '欢迎常来，山风一直都在' : '每天十五秒，给眼睛放个假'}
            </Text>
          </View>
          <Pressable
            style={[styles.visit, clicked && styles.visited]}
            onPress={() => setClicked(true)}
            accessibilityRole="button"
            testID="ad-click"
          >
            <Text style={[styles.visitText, clicked && styles.visitedText]}>
              {clicked ? '已看过' : '查看详情'}
            </Text>
          </Pressable>
        </View>
        <Pressable
          style={styles.finish}
          onPress={() => finish(true)}
          accessibilityRole="button"
          testID="ad-finish"
        >
          <Text style={styles.finishText}>{isEnd ? '领取奖励' : '快进领奖'}</Text>
        </Pressable>
        <Pressable
          style={styles.unverified}
          onPress={() => finish(false)}
          accessibilityRole="button"
          testID="ad-unverified"
        >
          <Text style={styles.unverifiedText}>看完，但这次不领奖励</Text>
        </Pressable>
      </View>
    </View>
  );
}

/**
 * `pixel` and `font` are globals called while this module loads, so they must exist before it is
 * imported. The round shapes have a radius of half their height, as 34 and 17 in the pill, and
 * change in pairs. `tabular-nums` keeps the pill from changing width with each digit. The negative
 * margin of `unverified` takes back 10 of the card's padding of 16, which leaves the button its
 * height of 40 without a wide gap below.
 */
const styles = StyleSheet.create({
  clip: { flex: 1, backgroundColor: '#BFE6F5' },
  bar: {
    position: 'absolute',
    left: pixel(16),
    right: pixel(16),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  pill: {
    height: pixel(34),
    justifyContent: 'center',
    paddingHorizontal: pixel(14),
    borderRadius: pixel(17),
    backgroundColor: 'rgba(20,50,70,0.45)',
  },
  pillText: { color: '#FFF', fontSize: font(14), fontVariant: ['tabular-nums'] },
  close: {
    width: pixel(40),
    height: pixel(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: pixel(20),
    backgroundColor: 'rgba(20,50,70,0.45)',
  },
  words: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
  title: {
    color: '#FFF',
    fontSize: font(30),
    fontWeight: 'bold',
    letterSpacing: 2,
    textShadowColor: 'rgba(20,70,100,0.35)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 8,
  },
  line: {
    marginTop: pixel(8),
    color: '#FFF',
    fontSize: font(15),
    textShadowColor: 'rgba(20,70,100,0.5)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 6,
  },
  card: {
    position: 'absolute',
    left: pixel(16),
    right: pixel(16),
    padding: pixel(16),
    borderRadius: pixel(18),
    backgroundColor: 'rgba(255,255,255,0.94)',
  },
  offer: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1 },
  name: { color: '#2B4A3E', fontSize: font(17), fontWeight: 'bold' },
  about: { marginTop: pixel(3), color: '#6B8378', fontSize: font(13) },
  visit: {
    height: pixel(40),
    justifyContent: 'center',
    paddingHorizontal: pixel(16),
    borderRadius: pixel(20),
    backgroundColor: '#E3F3EC',
  },
  visited: { backgroundColor: '#F0F2F1' },
  visitText: { color: '#2F8463', fontSize: font(14), fontWeight: 'bold' },
  visitedText: { color: '#93A39C' },
  finish: {
    height: pixel(44),
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: pixel(14),
    borderRadius: pixel(22),
    backgroundColor: '#FF7D35',
  },
  finishText: { color: '#FFF', fontSize: font(16), fontWeight: 'bold' },
  unverified: { alignItems: 'center', justifyContent: 'center', height: pixel(40), marginBottom: -pixel(10) },
  unverifiedText: { color: '#93A39C', fontSize: font(12) },
});
