/*
 * Draws a question bank as a square cover with its name below, and opens it on a press. The cover
 * stacks the icon, a gradient over its lower half and the number of answers, in that order, so the
 * later layers lie on top. The press handler comes from useOpenCategory, which gets both the
 * category and the heading it is listed under.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import type { Category } from '#/screens/answer/category';
import { type Heading, useOpenCategory } from '#/screens/answer/useOpenCategory';

/**
 * Three sides take 94.5% of the width left after pixel(50): with 300 left, a side is 94.5 and
 * three of them leave 16.5 for gaps. It is worked out once, when the module loads.
 */
const side = 0.315 * (Device.width - pixel(50));

/** The tile of a question bank. */
export const CategoryGridItem = observer(function CategoryGridItem(props: {
  category: Category;
  tag: Heading;
}) {
  const { category, tag } = props;
  const open = useOpenCategory(category, tag);
  return (
    <TouchableOpacity
      style={styles.tile}
      activeOpacity={0.6}
      onPress={open}
      accessibilityRole="button"
      testID={`category-${category.id}`}
    >
      <View style={styles.cover}>
        <MvImage source={{ uri: category.icon }} size={side} showError />
        <LinearGradient
          colors={['transparent', 'rgba(0,0,0,0.05)', 'rgba(0,0,0,0.1)']}
          style={styles.shade}
        />
        <View style={styles.heat}>
          <MvImage source={{ uri: cdnUri('ic_hot_white.png') }} size={pixel(12)} />
          <MvText style={[styles.count, { color: Theme.white }]}>
            {Helper.unitTenThousand(category.answers_count)}
          </MvText>
        </View>
      </View>
      <MvText style={[styles.name, { color: Theme.defaultTextColor }]} numberOfLines={1}>
        {category.name}
      </MvText>
    </TouchableOpacity>
  );
});

/**
 * The shade and the count are placed absolutely against the cover, which clips them to its rounded
 * corners. The text shadow sets the white count off from a bright icon.
 */
const styles = StyleSheet.create({
  tile: { width: side },
  cover: { width: side, height: side, overflow: 'hidden', borderRadius: pixel(5) },
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: side / 2 },
  heat: {
    position: 'absolute',
    right: pixel(5),
    bottom: pixel(4),
    flexDirection: 'row',
    alignItems: 'center',
    gap: pixel(2),
  },
  count: {
    fontSize: font(11),
    textShadowColor: 'rgba(0,0,0,0.5)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 2,
  },
  name: { marginTop: pixel(7), fontSize: font(14) },
});
