import { observer } from 'mobx-react-lite';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { inLight } from '#/base/theme';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { avatarOf } from '#/components/social/avatar';
import { FollowButton } from '#/components/social/FollowButton';
import { UserGenderAgeTag, UserLevelTag } from '#/components/social/UserTags';
import type { NotificationRecord } from './record';

/** A new follower, who can be followed back. */
export const FansNotificationItem = observer(function FansNotificationItem(props: {
  notification: NotificationRecord;
}) {
  const { user, created_at } = props.notification;
  if (!user) return null;
  const monthAndDay = created_at?.slice(5, 10) ?? '';
  return (
    <TouchableOpacity
      style={[styles.row, { borderColor: Theme.borderColor }]}
      activeOpacity={1}
      onPress={() => Helper.rootNavigate('User', { user })}
      accessibilityRole="button"
    >
      <MvImage source={avatarOf(user)} size={pixel(48)} round />
      <View style={styles.texts}>
        <View style={styles.names}>
          <MvText style={[styles.name, { color: inLight('#000') }]} numberOfLines={1}>
            {user.name}
          </MvText>
          <UserLevelTag user={user} />
          <UserGenderAgeTag user={user} />
        </View>
        <MvText style={[styles.time, { color: Theme.grey }]}>{`关注了你  ${monthAndDay}`}</MvText>
      </View>
      <FollowButton id={user.id} followedStatus={user.followed_user_status} style={styles.button} />
    </TouchableOpacity>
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
  name: { flexShrink: 1, fontSize: font(15) },
  time: { fontSize: font(13) },
  button: { width: pixel(70), height: pixel(30), borderRadius: pixel(15) },
});
