/*
 * Draws one category as a pressable row: a square cover on the left, name, description and two
 * figures on the right. The press handler comes from useOpenCategory, which gets the category
 * together with the tag that the list passed in. Sizes of the cover and of what lies on it all
 * derive from one side length, so they scale together.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import type { Category } from './category';
import { type Heading, isOfficial, useOpenCategory } from './useOpenCategory';

type Props = {
  category: Category;
  /**
   * Only handed on to useOpenCategory; nothing in the row is drawn from it.
   */
  tag?: Heading;
};

/**
 * 31.5% of the screen width that is left after taking off pixel(50). If that is 325, the cover
 * measures about 102. It is worked out once, when the module loads, so a later change of the width
 * does not reach it or the styles built on it.
 */
const side = 0.315 * (Device.width - pixel(50));

/** The row of a question bank: a tap starts answering, or an exam. */
export const CategoryListItem = observer(function CategoryListItem({ category, tag }: Props) {
  const open = useOpenCategory(category, tag);

  // The description is tested with !! so that an empty string gives false, not a bare string
  // inside a View, which React Native refuses to render. A missing answer_count is shown as 0.
  return (
    <TouchFeedback style={styles.row} onPress={open} testID={`category-${category.id}`}>
      <View style={styles.cover}>
        <MvImage source={{ uri: category.icon }} size={side} showError />
        <LinearGradient colors={['transparent', 'rgba(0,0,0,0.45)']} style={styles.shade} />
        {isOfficial(category) && (
          <MvImage source={{ uri: cdnUri('ic_official_category.png') }} style={styles.official} />
        )}
      </View>
      <View style={styles.texts}>
        <View>
          <MvText style={[styles.name, { color: Theme.defaultTextColor }]} numberOfLines={1}>
            {category.name}
          </MvText>
          {!!category.description && (
            <MvText style={styles.description} numberOfLines={1}>
              {category.description}
            </MvText>
          )}
        </View>
        <View style={styles.figures}>
          <Figure picture="ic_hot.png" text={`${Helper.unitTenThousand(category.answers_count)}人答过`} />
          <Figure
            picture="ic_category_answer_count.png"
            text={`已答${category.answer_count ?? 0}/${Helper.unitTenThousand(category.questions_count)}道题`}
          />
        </View>
      </View>
    </TouchFeedback>
  );
});

/**
 * A small picture with its text. Being a const below the row that uses it, it may be read only
 * when a row renders, by which time the whole module has run; the same holds for the styles.
 */
const Figure = observer(function Figure({ picture, text }: { picture: string; text: string }) {
  return (
    <View style={styles.figure}>
      <MvImage source={{ uri: cdnUri(picture) }} size={pixel(13)} />
      <MvText style={[styles.figureText, { color: Theme.textColor }]}>{text}</MvText>
    </View>
  );
});

/**
 * The shade and the official mark are fractions of side: with a side of 100 the shade is 40 high,
 * and the mark is 40 wide and 40 * 60 / 110, about 21.8, high. The cover hides its overflow, which
 * also rounds the corners of whatever lies on it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: pixel(15) },
  cover: { width: side, height: side, overflow: 'hidden', borderRadius: pixel(6) },
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 0.4 * side },
  official: { position: 'absolute', top: 0, left: 0, width: 0.4 * side, height: (0.4 * side * 60) / 110 },
  texts: { flex: 1, justifyContent: 'space-between', marginLeft: pixel(12), paddingVertical: pixel(4) },
  name: { fontSize: font(16), fontWeight: 'bold' },
  description: {
    alignSelf: 'flex-start',
    marginTop: pixel(8),
    paddingHorizontal: pixel(8),
    paddingVertical: pixel(3),
    overflow: 'hidden',
    borderRadius: pixel(4),
    color: '#C98A3C',
    backgroundColor: 'rgba(255,187,4,0.13)',
    fontSize: font(12),
  },
  figures: { flexDirection: 'row', justifyContent: 'space-between' },
  figure: { flexDirection: 'row', alignItems: 'center' },
  figureText: { marginLeft: pixel(3), fontSize: font(11) },
});
