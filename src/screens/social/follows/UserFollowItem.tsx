import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { FollowersQuery } from '#/api/types';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { avatarOf } from '#/components/social/avatar';
import { FollowButton } from '#/components/social/FollowButton';
import { UserGenderAgeTag, UserLevelTag } from '#/components/social/UserTags';

type User = NonNullable<FollowersQuery['followers']>['data'][number]['user'];

/** Somebody in a list of people, who can be followed there. */
export const UserFollowItem = observer(function UserFollowItem(props: {
  user: User;
  style?: StyleProp<ViewStyle>;
}) {
  const { user, style } = props;
  if (!user) return null;
  const introduction = user.profile?.introduction;
  return (
    <TouchFeedback
      style={[styles.row, { borderColor: Theme.borderColor }, style]}
      onPress={() => Helper.rootNavigate('User', { user })}
    >
      <MvImage source={avatarOf(user)} size={pixel(50)} round />
      <View style={styles.texts}>
        <View style={styles.names}>
          <MvText style={[styles.name, { color: Theme.defaultTextColor }]} numberOfLines={1}>
            {user.name}
          </MvText>
          <UserGenderAgeTag user={user} />
          <UserLevelTag user={user} />
        </View>
        {!!introduction && (
          <MvText style={[styles.introduction, { color: Theme.textColor }]} numberOfLines={1}>
            {introduction}
          </MvText>
        )}
      </View>
      <FollowButton id={user.id} followedStatus={user.followed_user_status} style={styles.button} />
    </TouchFeedback>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: pixel(15),
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  texts: { flex: 1, gap: pixel(6), marginHorizontal: pixel(12) },
  names: { flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1, fontSize: font(16) },
  introduction: { fontSize: font(12) },
  button: { width: pixel(70), height: pixel(30), borderRadius: pixel(15) },
});
