/*
 * Each ripple takes its size from the container through `inset: 0` and runs a loop of its own. The
 * two differ only in the delay given to the hook, which keeps one behind the other.
 */
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useCirculationAnimation } from '#/hooks/useCirculationAnimation';

type Props = { containerStyle?: StyleProp<ViewStyle>; style?: StyleProp<ViewStyle> };

/** Two ripples that swell and fade behind a control. */
export const WaveView = ({ containerStyle, style }: Props) => (
  <View style={containerStyle}>
    <Ripple delay={0} style={style} />
    <Ripple delay={1000} style={style} />
  </View>
);

function Ripple({ delay, style }: { delay: number; style: Props['style'] }) {
  const round = useCirculationAnimation({ delay, duration: 3000, start: true });
  // Half-way through, a ripple has 1.5 times its size and half its opacity; at its largest it
  // can't be seen.
  const scale = round.interpolate({ inputRange: [0, 1], outputRange: [1, 2] });
  const opacity = round.interpolate({ inputRange: [0, 1], outputRange: [1, 0] });
  return <Animated.View style={[styles.ripple, style, { opacity, transform: [{ scale }] }]} />;
}

const styles = StyleSheet.create({
  ripple: { position: 'absolute', inset: 0, backgroundColor: 'rgba(255,255,255,0.5)' },
});
