/*
 * Draws the thin line that shows a video is loading, and renders nothing while `loading` is false.
 */
import { Animated, StyleSheet } from 'react-native';
import { useCirculationAnimation } from '#/hooks/useCirculationAnimation';

/** A line that runs outwards from the middle again and again. */
export function VideoLoadingBar({ loading }: { loading: boolean }) {
  const run = useCirculationAnimation({ duration: 400, start: loading });
  if (!loading) return null;
  // The line is 1% wide with its middle at 49.5%: scaled by 110 it reaches from -5.5% to 104.5%,
  // past both edges of its parent.
  const scaleX = run.interpolate({ inputRange: [0, 1], outputRange: [1, 110] });
  return <Animated.View style={[styles.line, { transform: [{ scaleX }] }]} />;
}

const styles = StyleSheet.create({
  line: {
    position: 'absolute',
    bottom: 0,
    left: '49%',
    width: '1%',
    height: pixel(1),
    borderRadius: pixel(1),
    backgroundColor: 'rgba(180,180,180,0.7)',
  },
});
