/*
 * Draws one row of a home tab as a card of question banks. The row is either a sub-tag with its
 * banks or a single bank with those below it, and both forms are first flattened into one list of
 * entries. The length of that list then picks the layout: a lone bank without a heading,
 * full-width rows, or tiles. One kind of card links to a page with all the entries, the other
 * moves a window of three through them.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { CategoryListItem } from '#/screens/answer/CategoryListItem';
import type { Category } from '#/screens/answer/category';
import type { Heading } from '#/screens/answer/useOpenCategory';
import { CategoryGridItem } from './CategoryGridItem';
import { nextOffset, shownAtOnce } from './rotation';

type Props = {
  title?: string | null;
  tag: Heading;
  /** The question banks of a sub-tag. */
  data?: Category[];
  /** Or a question bank, with those below it. */
  category?: Category & { children?: Category[] };
};

/**
 * Sub-tag banks win over a category. A category goes in front of its own children, so one with two
 * children makes three entries and fills the tiles. One without children gives an empty list,
 * which tells both cards to fall back to the single layout.
 */
function entriesOf({ data, category }: Props): Category[] {
  if (data?.length) return data;
  return category?.children?.length ? [category, ...category.children] : [];
}

type CardProps = { title?: string | null; action?: ReactNode; children: ReactNode };

/**
 * The action sits inside the header, so a card without a title shows no action either.
 */
const Card = observer(function Card({ title, action, children }: CardProps) {
  return (
    <View style={[styles.card, { backgroundColor: Theme.backgroundColor }]} testID={`group-${title}`}>
      {!!title && (
        <View style={styles.header}>
          <MvImage source={{ uri: cdnUri('ic_category_tag.png') }} size={pixel(16)} />
          <MvText style={[styles.title, { color: Theme.defaultTextColor }]} numberOfLines={1}>
            {title}
          </MvText>
          {action}
        </View>
      )}
      {children}
    </View>
  );
});

/**
 * Three tiles are spread over the full width. With fewer, spreading would push two tiles to
 * opposite edges, so they keep to the left with the plain gap.
 */
const Tiles = ({ categories, tag }: { categories: Category[]; tag: Heading }) => (
  <View style={[styles.tiles, categories.length === shownAtOnce && styles.spread]}>
    {categories.map((category) => (
      <CategoryGridItem key={category.id} category={category} tag={tag} />
    ))}
  </View>
);

/**
 * A sub-tag without question banks has no category either, so no card is drawn for it.
 */
const Single = ({ category, tag }: Pick<Props, 'category' | 'tag'>) =>
  category && (
    <Card>
      <CategoryListItem category={category} tag={tag} />
    </Card>
  );

/** A card with the first question banks under a heading, and the way to the others. */
export const TagGroup = observer(function TagGroup(props: Props) {
  const { title, tag, category } = props;
  const navigation = useNavigation();
  const entries = entriesOf(props);
  // The hooks stand above this return, because the entries can go from none to some between
  // renders and the order of hooks must not change.
  if (entries.length === 0) return <Single category={category} tag={tag} />;

  // The page gets all the entries, those already on the card included.
  const openAll = () =>
    navigation.navigate('MoreCategories', { categories: entries, title: title ?? '', tag });
  return (
    <Card
      title={title}
      action={
        entries.length > shownAtOnce && (
          <TouchFeedback style={styles.action} onPress={openAll}>
            <MvText style={[styles.actionText, { color: Theme.grey }]}>更多</MvText>
            <SvgIcon name={SvgPath.right} size={pixel(11)} color={Theme.grey} />
          </TouchFeedback>
        )
      }
    >
      {entries.length >= shownAtOnce ? (
        <Tiles categories={entries.slice(0, shownAtOnce)} tag={tag} />
      ) : (
        <View style={styles.rows}>
          {entries.map((entry) => (
            <CategoryListItem key={entry.id} category={entry} tag={tag} />
          ))}
        </View>
      )}
    </Card>
  );
});

/** A card that shows other question banks of its sub-tag at every press. */
export const TagGroupRotating = observer(function TagGroupRotating(props: Props) {
  const { title, tag, category } = props;
  // Where the last press left the window. It isn't reset when the entries change, so the offset
  // used is worked out again at each render: a start of 4 fits 7 entries, as 4 + 3 is 7, but with
  // 5 left it falls back to 0.
  const [turned, setOffset] = useState(0);
  const entries = entriesOf(props);
  // A refresh may leave fewer.
  const offset = turned + shownAtOnce <= entries.length ? turned : 0;
  if (entries.length === 0) return <Single category={category} tag={tag} />;

  // Only a sub-tag's card gets the button; a category's card stays on its first three. The next
  // window is counted from the offset on show, not from the stored one. With 5 entries the start
  // goes 0, 2, 0, so the third entry appears in both windows.
  return (
    <Card
      title={title}
      action={
        !category &&
        entries.length > shownAtOnce && (
          <TouchFeedback
            style={styles.action}
            waitTime={300}
            onPress={() => setOffset(nextOffset(offset, entries.length))}
          >
            <MvImage source={{ uri: cdnUri('ic_home_refresh.png') }} size={pixel(13)} />
            <MvText style={styles.actionText}>换一批</MvText>
          </TouchFeedback>
        )
      }
    >
      <Tiles categories={entries.slice(offset, offset + shownAtOnce)} tag={tag} />
    </Card>
  );
});

/**
 * The action's padding of 14 makes it easier to hit, while its margin of -12 takes most of that
 * height back, so that it adds just 2 above and below its text to the header.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: pixel(12), borderRadius: pixel(10) },
  header: { flexDirection: 'row', alignItems: 'center', marginBottom: pixel(12), marginLeft: pixel(10) },
  title: { flex: 1, marginLeft: pixel(5), fontSize: font(16), fontWeight: 'bold' },
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: pixel(4),
    marginVertical: -pixel(12),
    paddingVertical: pixel(14),
    paddingHorizontal: pixel(10),
  },
  actionText: { color: '#888888', fontSize: font(13) },
  tiles: { flexDirection: 'row', gap: pixel(8), marginHorizontal: pixel(10) },
  spread: { justifyContent: 'space-between' },
  rows: { gap: pixel(15) },
});
