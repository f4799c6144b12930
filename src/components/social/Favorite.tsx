/*
 * Draws a star, with a label if asked for, and switches the favorite state of `media` on the
 * server. `useToggle` supplies the current state and the function that changes it. A press starts
 * the mutation and then calls the caller's `onPress` without waiting, while the toast comes with
 * the outcome.
 */
import { observer } from 'mobx-react-lite';
import {
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { GQL } from '#/api/gql';
import type { FavorableEnum } from '#/api/types';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { useToggle } from './useToggle';

type Props = {
  media: { id: number };
  favoriteType: FavorableEnum;
  /**
   * Handed to `useToggle` beside the record, for callers whose `media` carries just an id.
   */
  favorited?: boolean | null;
  /** The addresses of the two pictures. */
  favoriteIconSource?: string;
  favoritedIconSource?: string;
  favoriteIconStyle?: StyleProp<ImageStyle>;
  iconWrapStyle?: StyleProp<ViewStyle>;
  /**
   * The caller's styles come after the built-in ones and so win over them.
   */
  favoriteStyle?: StyleProp<ViewStyle>;
  showText?: boolean;
  /**
   * Colours the label while the star is off. When it is on the theme's primary colour is used, and
   * a colour in `textStyle` overrides both.
   */
  textColor?: string;
  textStyle?: StyleProp<TextStyle>;
  /** Called at every press, before the server has answered. */
  onPress?: () => void;
};

/** The star that keeps something as a favorite. */
export const Favorite = observer(function Favorite({
  media,
  favoriteType,
  favorited,
  favoriteIconSource = cdnUri('ic_answer_favorite_inactive.png'),
  favoritedIconSource = cdnUri('ic_answer_favorite_active.png'),
  favoriteIconStyle,
  iconWrapStyle,
  favoriteStyle,
  showText,
  textColor = Theme.defaultTextColor,
  textStyle,
  onPress,
}: Props) {
  // Questions keep this state under another field name than everything else.
  const field = favoriteType === 'QUESTION' ? 'favorite_status' : 'favorited';
  const { on, toggle } = useToggle(media, field, favorited);
  const press = () => {
    toggle({
      mutation: GQL.ToggleFavoriteMutation,
      variables: { id: media.id, type: favoriteType },
      showErrorTips: false,
      // `on` is the value from the render in which the press happened, so it tells the state
      // before the change. If it was true, the favorite has just been taken away.
      onCompleted: () => Toast.show({ content: on ? '取消收藏' : '收藏成功' }),
      onFailure: () => Toast.show({ content: '收藏失败' }),
    });
    onPress?.();
  };

  return (
    <TouchableOpacity
      style={[styles.touch, favoriteStyle]}
      activeOpacity={0.8}
      hitSlop={8}
      onPress={press}
      accessibilityRole="button"
      accessibilityLabel="收藏"
      aria-selected={on}
    >
      <View style={[styles.wrap, iconWrapStyle]}>
        <MvImage
          source={{ uri: on ? favoritedIconSource : favoriteIconSource }}
          style={[styles.icon, favoriteIconStyle]}
        />
      </View>
      {showText && (
        <MvText style={[styles.label, { color: on ? Theme.primaryColor : textColor }, textStyle]}>
          {on ? '已收藏' : '收藏'}
        </MvText>
      )}
    </TouchableOpacity>
  );
});

/**
 * The star measures 16 scaled units, and `hitSlop` lets a finger miss it by a further 8 on each
 * side.
 */
const styles = StyleSheet.create({
  touch: { alignItems: 'center', justifyContent: 'center' },
  wrap: { alignItems: 'center', justifyContent: 'center' },
  icon: { width: pixel(16), height: pixel(16) },
  label: { fontSize: pixel(11) },
});
