/*
 * Covers the player while it is loaded and locked, with an unlock button and a progress track that
 * fade together. Lock is mounted anew at each locking, so it starts out shown with a full four
 * seconds. Tapping the layer only shows or hides these; the button is what unlocks.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';
import { Control } from './Control';
import { TrackIndicator } from './indicators';
import { PlayerStore } from './PlayerStore';
import { useFade } from './useFade';

/** Takes every touch while the controls are locked. A tap shows the way out for some seconds. */
export const LockOverlay = observer(function LockOverlay() {
  const { loaded, locked } = PlayerStore;
  return loaded && locked ? <Lock /> : null;
});

const Lock = observer(function Lock() {
  const { shownProgress, duration, fullscreen } = PlayerStore;
  const [shown, setShown] = useState(true);
  const opacity = useFade(shown);
  // Hiding cancels the timer: shown at 0, tapped away at 3 and back at 5 seconds, the button stays
  // until 9.
  useEffect(() => {
    if (!shown) return;
    const hiding = setTimeout(() => setShown(false), 4000);
    return () => clearTimeout(hiding);
  }, [shown]);

  // A faded button would still take touches, so pointerEvents lets them through to the layer. A
  // duration of 0 gives an empty track instead of a division by zero.
  return (
    <Pressable style={styles.layer} onPress={() => setShown(!shown)} accessible={false} testID="movie-lock">
      <Animated.View
        style={[
          styles.button,
          { opacity, right: pixel(10) + (fullscreen ? Device.topInset : 0) },
          { pointerEvents: shown ? 'auto' : 'none' },
        ]}
        aria-hidden={!shown}
      >
        <Control round icon="lock" label="解锁" onPress={() => PlayerStore.toggleLocked(false)} />
      </Animated.View>
      <Animated.View style={[styles.track, { opacity }]}>
        <TrackIndicator part={duration ? shownProgress / duration : 0} width="100%" />
      </Animated.View>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.15)' },
  button: { position: 'absolute' },
  track: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
