/*
 * Shows a player's picture as a round image, labelled with his name, and falls back to a default
 * picture when he has none or its address is empty.
 */
import type { ImageStyle, StyleProp } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import type { Player } from './CompetitionStore';

type Props = { user: Player; size: number; style?: StyleProp<ImageStyle> };

export const Avatar = ({ user, size, style }: Props) => (
  <MvImage
    source={{ uri: user.avatar_url || cdnUri('ic_default_avatar.png') }}
    size={size}
    round
    style={style}
    accessibilityLabel={user.name ?? undefined}
  />
);
