/*
 * Shows the count it is given as a number in a ring, and keeps no time itself. From 3 down to 0
 * the ring turns red, while the number stays white.
 */
import { StyleSheet, View } from 'react-native';
import { MvText } from '#/components/base/MvText';

/** The seconds left. The last three are red. */
export const CompeteCountDown = ({ count }: { count: number }) => (
  <View style={[styles.circle, count <= 3 && styles.urgent]}>
    <MvText style={styles.count} accessibilityRole="timer" testID="count">
      {count}
    </MvText>
  </View>
);

/**
 * The ring's radius is half of this, which makes the square box a circle.
 */
const size = pixel(64);
const styles = StyleSheet.create({
  circle: {
    width: size,
    height: size,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: pixel(4),
    borderColor: '#70E9F3',
    borderRadius: size / 2,
    backgroundColor: 'rgba(255,255,255,0.12)',
  },
  urgent: { borderColor: '#FF5E7D' },
  count: { color: '#FFF', fontSize: font(28), fontWeight: 'bold' },
});
