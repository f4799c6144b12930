/*
 * Shows how far the battle is, as a bar and as a fraction. `index` counts from 0, so index 1 of 8
 * fills a quarter of the bar and reads 2/8.
 */
import { StyleSheet, View } from 'react-native';
import { MvText } from '#/components/base/MvText';

/**
 * Of the 65 taken off, 30 are the row's padding on both sides, and 35 leave room for the fraction.
 */
const width = Device.width - pixel(65);

export const CompeteProgress = ({ index, count }: { index: number; count: number }) => (
  <View style={styles.row}>
    <View style={styles.bar}>
      <View style={[styles.filled, { width: (width * (index + 1)) / count }]} />
    </View>
    <MvText style={styles.text}>
      {index + 1}/{count}
    </MvText>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginVertical: pixel(12),
    paddingHorizontal: pixel(15),
  },
  bar: {
    width,
    height: pixel(8),
    overflow: 'hidden',
    borderRadius: pixel(4),
    backgroundColor: 'rgba(255,255,255,0.2)',
  },
  filled: { height: '100%', borderRadius: pixel(4), backgroundColor: '#FFC53D' },
  text: { color: '#FFF', fontSize: font(13) },
});
