/*
 * Draws a heart with its count and switches the like of `media` at a press. `useToggle` supplies
 * the state, the count and the function that changes them. A press starts the bounce, sends the
 * mutation and tracks the event in one go, without waiting for the server. Picture and vector
 * differ in looks but share the same press.
 */
import { observer } from 'mobx-react-lite';
import {
  Animated,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';
import { GQL } from '#/api/gql';
import type { LikableEnumType } from '#/api/types';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { useBounceAnimation } from '#/hooks/useBounceAnimation';
import { track } from '#/services/tracking';
import { useToggle } from './useToggle';

/**
 * Everything is optional: without an id the heart is still drawn, but a press does nothing.
 */
type Likable = { id?: number; liked?: boolean | null; count_likes?: number | null };

type Props = {
  media: Likable | null | undefined;
  /** "icon" draws the heart as a vector, anything else as a picture. */
  type?: string;
  /**
   * Ignored when `isQuestion` is set.
   */
  likable_type?: LikableEnumType;
  isQuestion?: boolean;
  /**
   * Sizes the vector heart; the picture takes its size from `imageStyle`.
   */
  iconSize?: number;
  containerStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  /**
   * The colour is set after it, and so is the font size beside a vector heart, so neither can be
   * changed from here there.
   */
  textStyle?: StyleProp<TextStyle>;
};

/** The heart with its count. */
export const Like = observer(function Like(props: Props) {
  const { media, type, likable_type = 'posts', isQuestion, iconSize } = props;
  const { on: liked, count, toggle } = useToggle(media, 'liked');
  const [bounce, startBounce] = useBounceAnimation({ value: 1, toValue: 1.2 });
  // One run of `bounce` from 1 to 1.2 makes the heart swell and shrink again: at 1.1 it is drawn
  // at 1.25, and at 1.2 it is back at 1. It therefore has its normal size at either end of the
  // run.
  const scale = bounce.interpolate({ inputRange: [1, 1.1, 1.2], outputRange: [1, 1.25, 1] });

  const press = () => {
    if (media?.id === undefined) return;
    startBounce();
    toggle({
      mutation: GQL.ToggleLikeMutation,
      variables: { id: media.id, type: isQuestion ? 'questions' : likable_type },
      onFailure: () => Toast.show({ content: '操作失败' }),
    });
    // Counts the press, whether it gives a like or takes one back.
    track({ category: '点赞', action: '点赞' });
  };

  const vector = type === 'icon';
  return (
    <Animated.View style={{ transform: [{ scale }] }}>
      <TouchableOpacity
        style={[styles.touch, vector && styles.row, props.containerStyle]}
        onPress={press}
        accessibilityRole="button"
        accessibilityLabel={`点赞 ${count}`}
        aria-selected={liked}
      >
        {vector ? (
          <SvgIcon name={SvgPath.like} size={iconSize} color={liked ? '#FF5B7C' : '#CCD5E0'} />
        ) : (
          <MvImage
            source={{ uri: cdnUri(liked ? 'ic_liked.png' : 'ic_like.png') }}
            style={props.imageStyle}
          />
        )}
        <MvText
          style={[
            props.textStyle,
            vector && styles.count,
            { color: liked ? Theme.themeRed : Theme.backColor },
          ]}
        >
          {count}
        </MvText>
      </TouchableOpacity>
    </Animated.View>
  );
});

/**
 * A height of 40 less 10 above and below takes up just 20 in the layout around it.
 */
const styles = StyleSheet.create({
  // Taller than it looks, for the finger.
  touch: { alignItems: 'center', justifyContent: 'center', minHeight: 40, marginVertical: -10 },
  row: { flexDirection: 'row', gap: pixel(4) },
  count: { fontSize: font(13) },
});
