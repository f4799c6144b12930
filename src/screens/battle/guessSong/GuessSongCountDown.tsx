/*
 * Draws the count over a turning record with two pulsing waves behind it, and plays the song for
 * as long as it is mounted. The animations and the sound start on mount and run by themselves;
 * `count` only changes the number shown.
 */
import { useEffect } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { storageRoot } from '#/base/sites';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { useCirculationAnimation } from '#/hooks/useCirculationAnimation';
import { startSound } from '#/platform/sound';

const clip = `${storageRoot}/storage/app/audio/guess_song.mp3`;
const steps = [0, 0.25, 0.5, 0.75, 1];

/**
 * The two waves differ only in opacity and `sign`, so they tilt against each other: a quarter into
 * the round one stands at 30deg and the other at -30deg, both at scale 1.2.
 */
function Wave({ opacity, sign }: { opacity: number; sign: '' | '-' }) {
  const round = useCirculationAnimation({ duration: 5000, start: true });
  const rotate = round.interpolate({
    inputRange: steps,
    outputRange: [15, 30, 0, 30, 15].map((angle) => `${sign}${angle}deg`),
  });
  const scale = round.interpolate({ inputRange: steps, outputRange: [1.1, 1.2, 1, 1.2, 1.1] });
  return <Animated.View style={[styles.wave, { opacity, transform: [{ rotate }, { scale }] }]} />;
}

/** The seconds left on a turning record, to which the song plays once. */
export function GuessSongCountDown({ count }: { count: number }) {
  // The sound's own `stop` is the cleanup, so the song ends with the screen. The empty list keeps
  // a new `count` from starting it again.
  useEffect(() => startSound(clip, false, () => Toast.show({ content: '播放异常' })).stop, []);
  // Linear easing keeps the speed even, and 360deg looks the same as 0deg where the rounds meet.
  const turn = useCirculationAnimation({ duration: 10_000, start: true, easing: Easing.linear });
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <View style={styles.record}>
      <Wave opacity={0.5} sign="" />
      <Wave opacity={0.3} sign="-" />
      <MvImage source={{ uri: cdnUri('bg_record.png') }} size={size} />
      <Animated.View style={[styles.album, { transform: [{ rotate }] }]}>
        <MvImage source={{ uri: cdnUri('ic_record_album01.png') }} size={size * 0.6} />
      </Animated.View>
      <MvText style={styles.count} accessibilityRole="timer" testID="count">
        {count}
      </MvText>
    </View>
  );
}

const size = pixel(90);
const styles = StyleSheet.create({
  record: { width: size, height: size, alignItems: 'center', justifyContent: 'center' },
  wave: { position: 'absolute', inset: 0, borderRadius: size * 0.4, backgroundColor: '#FFF' },
  album: { position: 'absolute' },
  count: { position: 'absolute', color: '#81A1F4', fontSize: font(26), fontWeight: 'bold' },
});
