/*
 * Lays an opaque cover over the parent at once and fades the dots and text in on top of it after a
 * short delay. A load that ends before the delay shows only the plain background, without a flash
 * of the animation.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Text } from '#/base/Text';
import { nativeDriver } from '#/platform/nativeDriver';
import { LoadingAnimation } from './LoadingAnimation';

/** Covers its parent while something loads. What is quick arrives before the animation shows. */
export const LoadingView = observer(function LoadingView({ loadingText }: { loadingText?: string }) {
  // The initialiser function makes the value once and keeps it over later renders, so a changed
  // text doesn't restart the fade.
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // Nothing shows for the first 150 ms, and the content is fully visible after 350 ms. With
    // isInteraction off, work queued to run after interactions doesn't wait for this fade.
    const appear = Animated.timing(opacity, {
      toValue: 1,
      delay: 150,
      duration: 200,
      isInteraction: false,
      useNativeDriver: nativeDriver,
    });
    appear.start();
    // Ends the fade, or its delay, if the view goes away first.
    return () => appear.stop();
  }, [opacity]);

  return (
    <View
      style={[styles.cover, { backgroundColor: Theme.cardColor }]}
      accessibilityRole="progressbar"
      accessibilityLabel={loadingText ?? '加载中'}
      testID="loading"
    >
      <Animated.View style={[styles.content, { opacity }]}>
        <LoadingAnimation size={0.3 * Device.width} />
        {!!loadingText && <Text style={[styles.text, { color: Theme.defaultTextColor }]}>{loadingText}</Text>}
      </Animated.View>
    </View>
  );
});

/**
 * The cover is placed absolutely on all four sides, so it takes its size from the parent and
 * doesn't push siblings aside.
 */
const styles = StyleSheet.create({
  cover: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  content: { alignItems: 'center' },
  text: { marginTop: pixel(10), fontSize: font(15) },
});
