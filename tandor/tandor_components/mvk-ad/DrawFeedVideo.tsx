/*
 * Plays a promotion's video in a loop, with a thin progress bar near the foot and a play picture
 * while it is paused. The video hook reports loading, length and position into local state, and
 * the bar's width is computed from these.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { Surface, useVideo } from '#/components/video/Surface';
import { useInFront } from '#/hooks/useInFront';
import { useTargetState } from '#/hooks/useTargetState';
import type { PromotionFeed } from './drawFeedStore';

const play: number = require('./drawFeed/paused.png');

/** The video of a promotion, round and round. It plays while its item is the current one; a tap pauses it. */
export function DrawFeedVideo({ media, isFocus }: { media: PromotionFeed; isFocus: boolean }) {
  const { url, width, height } = media.video ?? {};
  const inFront = useInFront();
  // The target is paused unless the screen is in front and the item is current; a tap flips the
  // value through `setPaused`.
  const [paused, setPaused] = useTargetState(`${inFront} ${isFocus}`, !(inFront && isFocus));
  const [seconds, setSeconds] = useState(0);
  // 100 stands in until the length is known, and again if it is reported as 0, so the bar never
  // divides by zero. At second 10 of 40 the bar is 25% wide.
  const [duration, setDuration] = useState(100);
  const video = useVideo(url ?? null, {
    paused,
    loop: true,
    interval: 0.15,
    onLoading: () => setSeconds(0),
    onReady: (length) => setDuration(length || 100),
    onProgress: setSeconds,
    onError: () => Log('promotion video failed', url),
  });
  // Tall videos fill the screen and lose their edges: 720 by 1280 passes, as 1280 exceeds 936.
  // Others, and those without sizes, are shown whole.
  return (
    <Pressable
      style={styles.fill}
      onPress={() => setPaused((now) => !now)}
      accessible={false}
      testID="promotion-video"
    >
      <Surface video={video} fit={(height ?? 0) > 1.3 * (width ?? 0) ? 'cover' : 'contain'} />
      <View style={styles.track}>
        <View style={[styles.progress, { width: `${Math.min(100, (100 * seconds) / duration)}%` }]} />
      </View>
      {paused && (
        <View style={[styles.fill, styles.middle]}>
          <Image source={play} style={styles.play} accessibilityLabel="播放" />
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  fill: { position: 'absolute', inset: 0 },
  middle: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  play: { width: 70, height: 70 },
  track: {
    position: 'absolute',
    right: 0,
    bottom: 56,
    left: 0,
    height: 2,
    backgroundColor: 'rgba(255,255,255,0.1)',
  },
  progress: { height: 2, backgroundColor: '#363636' },
});
