/*
 * Shows the user's avatar and name, with level and experience in one line below. It takes the user
 * from its parent and fetches nothing itself.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { avatarOf } from '#/components/social/avatar';

type Props = {
  user: {
    avatar?: string | null;
    name?: string | null;
    exp?: number | null;
    next_level_exp?: number | null;
    level?: { level?: number | null; name?: string | null } | null;
  };
};

export const AccountUserPanel = observer(function AccountUserPanel({ user }: Props) {
  const { level, exp, next_level_exp } = user;
  // Level 3 named 学者 with 120 of 200 points gives "LV.3   学者   120/200". A missing level reads as
  // 1 and missing points as 0, while a missing goal leaves nothing after the slash. `??` keeps a
  // real level of 0.
  const progress = `LV.${level?.level ?? 1}   ${level?.name ?? ''}   ${exp ?? 0}/${next_level_exp ?? ''}`;
  return (
    <View style={styles.panel}>
      <MvImage source={avatarOf(user)} size={pixel(52)} round />
      <View style={styles.texts}>
        <MvText style={[styles.name, { color: Theme.defaultTextColor }]} numberOfLines={1}>
          {user.name}
        </MvText>
        <MvText style={[styles.progress, { color: Theme.textColor }]}>{progress}</MvText>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  panel: { flexDirection: 'row', alignItems: 'center', padding: pixel(15) },
  texts: { flex: 1, gap: pixel(6), marginLeft: pixel(12) },
  name: { fontSize: font(16), fontWeight: 'bold' },
  progress: { fontSize: font(12) },
});
