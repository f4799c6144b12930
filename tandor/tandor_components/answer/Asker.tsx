import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { avatarOf } from '#/components/social/avatar';
import type { Question } from './question';

type Props = Pick<Question, 'user'> & { category?: Question['category'] };

/** Who asks, with the way to him, and where the question belongs. */
export const Asker = observer(function Asker({ user, category }: Props) {
  const navigation = useNavigation();
  if (!user) return null;
  return (
    <View style={styles.row}>
      <TouchFeedback style={styles.asker} onPress={() => navigation.navigate('User', { user })}>
        <MvImage source={avatarOf(user)} size={pixel(27)} round />
        <MvText style={[styles.name, { color: Theme.defaultTextColor }]} numberOfLines={1}>
          {user.name}
        </MvText>
      </TouchFeedback>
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
  asker: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, marginVertical: pixel(8) },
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
