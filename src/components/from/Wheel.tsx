/*
 * Shows a vertical picker column whose scroll position and index prop follow each other. Scrolling
 * reports the entry nearest the middle through onChange, and a new index from the parent scrolls
 * the column there. The shown ref ties both directions together, so that neither answers the
 * other's move.
 */
import { useEffect, useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Text } from '#/base/Text';

const row = 40;

type Props = {
  entries: readonly string[];
  index: number;
  onChange: (index: number) => void;
  color: string;
};

/** A column of entries that comes to rest with one in its middle. */
export function Wheel({ entries, index, onChange, color }: Props) {
  const scroller = useRef<ScrollView>(null);
  // The index this wheel last moved to or reported; -1 until it is first placed.
  const shown = useRef(-1);

  // Only a choice that didn't come from this wheel moves it.
  useEffect(() => {
    // After a scroll the parent hands back the index just reported. Returning here keeps scrollTo
    // from disturbing a movement still under way.
    if (shown.current === index) return;
    // The first placement jumps; later ones glide.
    const animated = shown.current >= 0;
    shown.current = index;
    scroller.current?.scrollTo({ y: index * row, animated });
  }, [index]);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // An offset of 95 gives 95 / 40 = 2.375, so entry 2. Bouncing past an end can give -1 or one
    // too many, which the next line clamps.
    const middle = Math.round(nativeEvent.contentOffset.y / row);
    const next = Math.max(0, Math.min(entries.length - 1, middle));
    if (next === shown.current) return;
    shown.current = next;
    onChange(next);
  };

  return (
    <ScrollView
      ref={scroller}
      style={styles.wheel}
      contentContainerStyle={styles.content}
      snapToInterval={row}
      decelerationRate="fast"
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={follow}
    >
      {entries.map((entry, i) => (
        <View key={entry} style={styles.row}>
          <Text style={[styles.entry, { color }, i !== index && styles.other]}>{entry}</Text>
        </View>
      ))}
    </ScrollView>
  );
}

// Browsers snap by these styles, phones by the interval.
const snap = {
  wheel: { scrollSnapType: 'y mandatory' } as ViewStyle,
  row: { scrollSnapAlign: 'center' } as ViewStyle,
};

const styles = StyleSheet.create({
  wheel: { ...snap.wheel, flex: 1, height: 5 * row },
  content: { paddingVertical: 2 * row },
  row: { ...snap.row, height: row, justifyContent: 'center' },
  entry: { fontSize: 16, textAlign: 'center' },
  other: { opacity: 0.35 },
});
