/*
 * Shows a count as a small pill, or only a dot, over whatever the caller places it on. The count
 * decides first whether anything appears, then dot picks the form, and max limits the text.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '#/base/Text';

type Props = {
  /** Nothing is drawn for 0. */
  count?: number | null;
  /** Larger counts show as this and a plus. */
  max?: number;
  dot?: boolean;
  color?: string;
  style?: StyleProp<ViewStyle>;
  countStyle?: StyleProp<TextStyle>;
};

/** A red count on an icon or a tab. */
export function Badge({ count, max = 99, dot, color = '#FF4C4C', style, countStyle }: Props) {
  // Catches undefined, null, 0, NaN and negative counts. As it comes before the test of dot, the
  // dot needs a positive count as well.
  if (!count || count < 0) return null;
  if (dot) return <View style={styles.dot} />;
  // The colour comes last, so it wins over a backgroundColor in style. With max at 99, a count of
  // 99 shows as 99 and 100 shows as 99+.
  return (
    <View style={[styles.pill, style, { backgroundColor: color }]}>
      <Text style={[styles.count, countStyle]} numberOfLines={1}>
        {count > max ? `${max}+` : count}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: '#FF4C4C' },
  pill: {
    minWidth: 18,
    height: 18,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    paddingHorizontal: 3,
    borderRadius: 10,
  },
  count: { color: '#fff', fontSize: 11 },
});
