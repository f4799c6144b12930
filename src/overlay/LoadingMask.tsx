/*
 * Covers its parent with a spinner and a text or element, fading in over 300 ms once mounted. It
 * has no fade-out: whoever renders it takes it away.
 */
import { type ReactElement, useEffect, useRef } from 'react';
import { ActivityIndicator, Animated, Easing, StyleSheet, View } from 'react-native';
import { Text } from '#/base/Text';
import { nativeDriver } from '#/platform/nativeDriver';

const accent = '#FE1966';

export type LoadingMaskProps = {
  /**
   * A string is cut after two lines; an element is drawn as it is, without the text styles.
   */
  content?: string | ReactElement;
  theme?: 'light' | 'dark';
  onShow?: () => void;
};

export function LoadingMask({ content = '', theme, onShow }: LoadingMaskProps) {
  const opacity = useRef(new Animated.Value(0)).current;
  const light = theme === 'light';
  // Keeps the first `onShow`, so a new function on a later render neither runs the effect again
  // nor gets called. It is called once the mask is mounted, just before the fade starts.
  const shown = useRef(onShow).current;

  useEffect(() => {
    shown?.();
    Animated.timing(opacity, {
      toValue: 1,
      duration: 300,
      easing: Easing.linear,
      useNativeDriver: nativeDriver,
    }).start();
  }, [opacity, shown]);

  return (
    <Animated.View style={[styles.mask, light && styles.light, { opacity }]}>
      <ActivityIndicator size="large" color={accent} />
      <View style={styles.content}>
        {typeof content === 'object' ? (
          content
        ) : (
          <Text style={[styles.text, light && styles.lightText]} numberOfLines={2}>
            {content}
          </Text>
        )}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  mask: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
  light: { backgroundColor: 'rgba(255,255,255,0.6)' },
  content: { maxWidth: '50%', marginTop: 12 },
  text: { color: 'rgba(255,255,255,0.9)', fontSize: 14, textAlign: 'center' },
  lightText: { color: accent, opacity: 0.8 },
});
