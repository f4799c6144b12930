/*
 * Draws a tick box from plain views and a text character. It has no press handling or state of its
 * own: the parent passes ticked and handles taps.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/base/Text';

type Props = { ticked: boolean; kind?: 'round' | 'square' | 'radio'; color?: string };

/** Drawn, not a picture: it shows without a network too. */
export const TickBox = observer(function TickBox({ ticked, kind = 'round', color }: Props) {
  // Colours the border of each ticked kind, the filling of round and square, and the dot of radio,
  // which itself stays unfilled.
  const on = color ?? Theme.primaryColor;
  return (
    <View
      style={[
        styles.box,
        kind === 'square' && styles.square,
        ticked && { borderColor: on },
        ticked && kind !== 'radio' && { backgroundColor: on },
      ]}
    >
      {ticked &&
        (kind === 'radio' ? (
          <View style={[styles.dot, { backgroundColor: on }]} />
        ) : (
          <Text style={styles.check} allowFontScaling={false}>
            ✓
          </Text>
        ))}
    </View>
  );
});

/**
 * The radii derive from this: half of it makes the box a circle, and a quarter does so for the
 * dot, which is half as wide.
 */
const size = pixel(18);

const styles = StyleSheet.create({
  box: {
    width: size,
    height: size,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: '#B4BAC5',
    borderRadius: size / 2,
  },
  square: { borderRadius: size / 4 },
  dot: { width: size / 2, height: size / 2, borderRadius: size / 4 },
  check: { color: '#FFF', fontSize: 12, lineHeight: 15, fontWeight: 'bold' },
});
