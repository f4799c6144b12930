/*
 * Draws plain shapes where the header and the first rows of a person's page will stand, without
 * props or data. Both tabs return it in place of their list while their paged query is loading.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

/**
 * One entry for each card, true adding a square on the right: six cards, of which the second and
 * the fifth have text bars alone.
 */
const withPicture = [true, false, true, true, false, true];

/** Stands in a person's page while it loads. */
export const UserProfileSkeleton = observer(function UserProfileSkeleton() {
  // Made at each render, because the stylesheet below is built once and would keep the colours of
  // that moment.
  const shape = { backgroundColor: Theme.borderColor };
  return (
    <View
      style={[styles.page, { backgroundColor: Theme.backgroundColor }]}
      accessibilityRole="progressbar"
      accessibilityLabel="加载中"
    >
      <View style={styles.head}>
        <View style={[styles.avatar, shape]} />
        <View style={styles.lines}>
          <View style={[styles.bar, shape, { width: '60%' }]} />
          <View style={[styles.bar, shape, { width: '80%' }]} />
          <View style={[styles.button, shape]} />
        </View>
      </View>
      <View style={[styles.bar, shape, { width: '50%' }]} />
      {withPicture.map((picture, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the cards keep their places
        <View key={i} style={[styles.card, { backgroundColor: Theme.cardColor }]}>
          <View style={styles.lines}>
            <View style={[styles.bar, shape]} />
            <View style={[styles.bar, shape, { width: '70%' }]} />
          </View>
          {picture && <View style={[styles.picture, shape]} />}
        </View>
      ))}
    </View>
  );
});

/**
 * The avatar is as large as the one in the real header, and its radius of 45 is half its side.
 * Hidden overflow cuts off the cards that don't fit on the screen.
 */
const styles = StyleSheet.create({
  page: { flex: 1, gap: pixel(14), padding: pixel(15), overflow: 'hidden' },
  head: { flexDirection: 'row', gap: pixel(20) },
  avatar: { width: pixel(90), height: pixel(90), borderRadius: pixel(45) },
  lines: { flex: 1, justifyContent: 'center', gap: pixel(12) },
  bar: { height: pixel(14), borderRadius: pixel(4) },
  button: { height: pixel(30), borderRadius: pixel(15) },
  card: { flexDirection: 'row', gap: pixel(12), padding: pixel(12), borderRadius: pixel(8) },
  picture: { width: pixel(60), height: pixel(60), borderRadius: pixel(5) },
});
