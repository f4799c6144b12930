/*
 * Draws grey blocks and list placeholders where the home page's content will be. By default it
 * covers the tab bar, the banner, the random card and the list; with isTab set it leaves out the
 * first three.
 */
import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { inLight } from '#/base/theme';
import { Placeholder } from '#/components/layout/Placeholder';
import { bannerSize, randomCardSize } from './sizes';

/**
 * Both are optional: without isTab the full page is drawn, and contentStyle reaches just the list
 * part, so the blocks above it keep their own margins.
 */
type Props = {
  contentStyle?: StyleProp<ViewStyle>;
  /** Only the list: the tabs and the entrances are there already. */
  isTab?: boolean;
};

/** Stands for what the home page will show, in its places. */
export const HomePlaceholder = observer(function HomePlaceholder({ contentStyle, isTab }: Props) {
  // The blocks for the banner and the random card share this colour, while the tab bar and the
  // list cards use the background colour below.
  const block = { backgroundColor: inLight('#E9E9E9', Theme.borderColor) };
  const card = { backgroundColor: Theme.backgroundColor };
  return (
    <View style={{ backgroundColor: Theme.cardColor }} testID="home-placeholder">
      {!isTab && (
        <>
          <View style={[styles.tabs, card]} />
          <View style={[styles.banner, block]} />
          <View style={[styles.random, block]} />
        </>
      )}
      <View style={contentStyle}>
        <View style={[styles.card, card]}>
          <Placeholder type="list" quantity={3} />
        </View>
        <View style={[styles.card, card]}>
          <Placeholder type="list" />
        </View>
      </View>
    </View>
  );
});

/**
 * The sizes come from the same module as the real entrances', so the blocks keep the measure of
 * what replaces them.
 */
const styles = StyleSheet.create({
  tabs: { height: pixel(36) },
  banner: { ...bannerSize, alignSelf: 'center', marginTop: pixel(10), borderRadius: pixel(10) },
  random: {
    ...randomCardSize,
    alignSelf: 'center',
    marginTop: pixel(15),
    marginBottom: pixel(30),
    borderRadius: pixel(10),
  },
  card: { marginBottom: pixel(15), padding: pixel(12), borderRadius: pixel(10) },
});
