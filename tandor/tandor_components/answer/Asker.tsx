/*
 * Draws the line that names a question's author, with his avatar on the left and, where there is
 * one, a tag with the category's name on the right. It depends on its props and the theme alone.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { UserAvatar } from '#/components/social/UserAvatar';
import type { Question } from './question';

/**
 * The category is optional so that a caller can leave out the tag while still showing the author.
 */
type Props = Pick<Question, 'user'> & { category?: Question['category'] };

/** Who asks, with the way to him, and where the question belongs. */
export const Asker = observer(function Asker({ user, category }: Props) {
  // Without a user the whole line goes, including a category that was passed. A category that is
  // missing or has an empty name drops just the tag.
  if (!user) return null;
  return (
    <View style={styles.row}>
      <UserAvatar user={user} size={pixel(27)} style={styles.asker}>
        <MvText style={[styles.name, { color: Theme.defaultTextColor }]} numberOfLines={1}>
          {user.name}
        </MvText>
      </UserAvatar>
      {!!category?.name && (
        <View style={[styles.category, { backgroundColor: Theme.cardColor }]}>
          <MvImage source={{ uri: cdnUri('ic_category_tag.png') }} size={pixel(14)} />
          <MvText style={[styles.categoryName, { color: Theme.textColor }]}>{category.name}</MvText>
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  asker: { flexShrink: 1, marginVertical: pixel(8) },
  name: { flexShrink: 1, marginLeft: pixel(8), fontSize: font(14) },
  category: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: pixel(4),
    height: pixel(24),
    paddingHorizontal: pixel(10),
    borderRadius: pixel(12),
  },
  categoryName: { fontSize: font(12) },
});
