/*
 * Shows the store's `notice` as a banner that times itself and clears the notice when it has gone.
 * Until then the store drops further notices, so clearing it is what lets the next one in.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { nativeDriver } from '#/platform/nativeDriver';
import { PlayerStore } from './PlayerStore';

/** A line that comes down over the top of the picture and goes again. */
export const PlayerNotice = observer(function PlayerNotice() {
  const { notice } = PlayerStore;
  // The text is the key, so another text starts with a new banner and a new animation.
  return notice && <Banner key={notice} text={notice} />;
});

function Banner({ text }: { text: string }) {
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const slide = (toValue: number) =>
      Animated.timing(shown, { toValue, duration: 400, useNativeDriver: nativeDriver });
    // 400 ms down, 1500 at rest and 400 up: 2.3 seconds in all.
    const run = Animated.sequence([slide(1), Animated.delay(1500), slide(0)]);
    // A run that was stopped by the unmount isn't `finished`, so it can't clear a notice that came
    // later.
    run.start(({ finished }) => finished && PlayerStore.reduceNotice());
    return () => run.stop();
  }, [shown]);
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [-0.25 * Device.width, 0] });
  return (
    <Animated.View style={[styles.band, { transform: [{ translateY }] }]}>
      <LinearGradient colors={['#00000044', '#00000000']} style={styles.row}>
        <MvText style={styles.text}>{text}</MvText>
      </LinearGradient>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
  row: { alignItems: 'center', paddingVertical: pixel(15) },
  text: { padding: pixel(10), color: '#FFF', fontSize: font(15) },
});
