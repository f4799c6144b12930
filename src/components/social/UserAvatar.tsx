import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { avatarOf } from './avatar';

type Person = { id?: number | string | null; name?: string | null; avatar?: string | null };

type Props = {
  user?: Person | null;
  size: number;
  style?: StyleProp<ViewStyle>;
  /** What stands beside it, such as the name, leads there too. */
  children?: ReactNode;
};

/** The picture of somebody, with the way to his page. */
export const UserAvatar = ({ user, size, style, children }: Props) => (
  <TouchFeedback
    style={[styles.row, style]}
    onPress={user?.id ? () => Helper.rootNavigate('User', { user }) : undefined}
    accessibilityLabel={user?.name ?? ''}
  >
    <MvImage source={avatarOf(user)} size={size} round />
    {children}
  </TouchFeedback>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
