/*
 * Fades in a hint picture after five seconds and notes in Storage that it was shown. Whoever
 * leaves sooner has the timer cleared before anything is stored, so the hint can still come
 * another time.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { nativeDriver } from '#/platform/nativeDriver';
import { Keys, Storage } from '#/stores';

const delay = 5000;

/** Tells somebody who hesitates, once, that he may skip a question. */
export function SkipGuide() {
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const timer = setTimeout(async () => {
      if (await Storage.getItem(Keys.BeginnerGuidance_AuditSkip)) return;
      // Noted before the animation starts, so a hint that is cut short counts as shown.
      Storage.setItem(Keys.BeginnerGuidance_AuditSkip, true);
      const easing = Easing.bezier(0.25, 0.1, 0.25, 1);
      Animated.timing(shown, { toValue: 1, duration: 700, easing, useNativeDriver: nativeDriver }).start();
    }, delay);
    return () => clearTimeout(timer);
  }, [shown]);
  // The hint moves down by 20 while it fades in, and comes to rest 40 above the top of its
  // container.
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [-60, -40] });
  return (
    <Animated.View style={[styles.hint, { opacity: shown, transform: [{ translateY }] }]}>
      <MvImage
        source={{ uri: cdnUri('audit/ic_audit_skip_guide.png') }}
        width={pixel(85)}
        height={(pixel(85) * 171) / 341}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ hint: { position: 'absolute', top: 0, pointerEvents: 'none' } });
