/*
 * Shows an author's avatar, name and tags in a row, with whatever the caller passes as children
 * below the name. Staff are marked by two separate tests: `is_admin` colours the name, and
 * isOfficialUser adds the badge.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FeedbackQuery } from '#/api/types';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { UserAvatar } from '#/components/social/UserAvatar';
import { UserGenderAgeTag, UserLevelTag } from '#/components/social/UserTags';
import { isOfficialUser } from '#/components/social/userTitle';

/**
 * Derived from the query's type, so it follows the fields that the query asks for. NonNullable
 * removes only the null of the feedback itself, not that of its user.
 */
type Author = NonNullable<FeedbackQuery['feedback']>['user'];

/** Who wrote a feedback or a comment on it; our own people stand out. The picture alone leads to his page. */
export const FeedbackAuthor = observer(function FeedbackAuthor(props: {
  user: Author;
  children?: ReactNode;
}) {
  const { user, children } = props;
  // Without a user the default colour applies and the name stays blank.
  const color = user?.is_admin ? Theme.secondaryColor : Theme.defaultTextColor;
  return (
    <View style={styles.author}>
      <UserAvatar user={user} size={pixel(34)} />
      <View style={styles.texts}>
        <View style={styles.row}>
          <MvText style={[styles.name, { color }]} numberOfLines={1}>
            {user?.name}
          </MvText>
          {isOfficialUser(user) && (
            <MvImage source={{ uri: cdnUri('ic_user_admin.png') }} size={pixel(12)} style={styles.badge} />
          )}
          <UserGenderAgeTag user={user} />
          <UserLevelTag user={user} />
        </View>
        {children}
      </View>
    </View>
  );
});

/**
 * The name may shrink and is cut to one line, so that a long one gives way to the badge and tags
 * after it.
 */
const styles = StyleSheet.create({
  author: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1, gap: pixel(3), marginLeft: pixel(10) },
  row: { flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1, fontSize: font(14) },
  badge: { marginLeft: pixel(4) },
});
