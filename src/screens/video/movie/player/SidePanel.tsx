/*
 * A drawer at the right edge of the player that starts to open as soon as it mounts. Its children
 * are a function and receive the same close that a tap on the backdrop runs, so both ways out
 * slide back first. onClosed is handed to that closing run, not called by the tap itself.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useEffect } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';
import { useLinearAnimation } from '#/hooks/useLinearAnimation';

type Props = {
  width: number;
  shade: number;
  /** It has slid out again. */
  onClosed: () => void;
  children: (close: () => void) => ReactNode;
};

/** Slides in from the right over the whole player. A tap beside it closes it. */
export function SidePanel({ width, shade, onClosed, children }: Props) {
  const [place, run] = useLinearAnimation({ initValue: 0, duration: 400 });
  // run has to keep its identity between renders, because a new one would play the opening again.
  useEffect(() => run(0, 1), [run]);
  const close = () => run(1, 0, onClosed);
  // At 0 the panel stands its full width off to the right, at 1 in place: 300 wide and half open,
  // it is shifted by 150.
  const translateX = place.interpolate({ inputRange: [0, 1], outputRange: [width, 0] });
  return (
    <Pressable
      style={[styles.layer, { backgroundColor: `rgba(0,0,0,${shade})` }]}
      onPress={close}
      accessible={false}
      testID="movie-panel"
    >
      <Animated.View style={[styles.panel, { width, transform: [{ translateX }] }]}>
        <LinearGradient
          style={styles.fill}
          colors={['rgba(0,0,0,0)', 'rgba(0,0,0,0.85)']}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
        />
        {children(close)}
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, overflow: 'hidden' },
  panel: { position: 'absolute', top: 0, right: 0, bottom: 0, maxWidth: '100%' },
  fill: { position: 'absolute', inset: 0, pointerEvents: 'none' },
});
