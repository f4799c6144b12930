/*
 * Draws one row of a list of people: the avatar, the name with its tags, an optional line below
 * and whatever the caller passes for the right side. The whole row is one touch target that opens
 * the 'User' screen with the same user object it was given. As an observer it draws again when a
 * field that it read from an observable user changes.
 */
import { observer } from 'mobx-react-lite';
import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { avatarOf } from './avatar';
import { UserGenderAgeTag, UserLevelTag } from './UserTags';

/**
 * Whatever the level tag accepts as a user, except null, so a field that the tag comes to require
 * is required of callers here too.
 */
type Person = NonNullable<ComponentProps<typeof UserLevelTag>['user']> & {
  id: number;
  name?: string | null;
  avatar?: string | null;
};

type Props = {
  user: Person;
  avatarSize?: number;
  /** Below the name. */
  text?: string | null;
  style?: StyleProp<ViewStyle>;
  /** What can be done with him, on the right. */
  children?: ReactNode;
};

/** Somebody in a list of people, with the way to his page. */
export const PersonRow = observer(function PersonRow(props: Props) {
  const { user, avatarSize = pixel(50), text, style, children } = props;
  return (
    <TouchFeedback
      style={[styles.row, { borderColor: Theme.borderColor }, style]}
      onPress={() => Helper.rootNavigate('User', { user })}
    >
      <MvImage source={avatarOf(user)} size={avatarSize} round />
      <View style={styles.texts}>
        <View style={styles.names}>
          <MvText style={[styles.name, { color: Theme.defaultTextColor }]} numberOfLines={1}>
            {user.name}
          </MvText>
          <UserGenderAgeTag user={user} />
          <UserLevelTag user={user} />
        </View>
        {!!text && (
          <MvText style={[styles.text, { color: Theme.textColor }]} numberOfLines={1}>
            {text}
          </MvText>
        )}
      </View>
      {children}
    </TouchFeedback>
  );
});

/**
 * The name alone may shrink, so a long one is cut off while the tags beside it keep their width.
 */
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
  text: { fontSize: font(12) },
});
