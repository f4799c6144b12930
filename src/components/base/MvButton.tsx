/*
 * Draws a tappable box with a label, led by an icon or, while loading, by a spinner. An outer
 * animated view carries the breathing scale, so the touchable inside keeps its own layout. The
 * order of the style list decides what wins: the base style, then the caller's, then the white
 * ground of `plain`, then the paddings that a fixed size removes.
 */
import { isValidElement, type ReactNode } from 'react';
import {
  ActivityIndicator,
  type ActivityIndicatorProps,
  Animated,
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { Text } from '#/base/Text';
import { Theme as FixedTheme } from '#/base/theme';
import { useCirculationAnimation } from '#/hooks/useCirculationAnimation';

type Props = {
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  /** Drawn before the label. */
  customIcon?: ReactNode;
  onPress?: (event: GestureResponderEvent) => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Gives a white ground that also overrides a `backgroundColor` in `style`, because it comes
   * later in the list.
   */
  plain?: boolean;
  /** Shows a spinner and `loadingText`; it still takes taps unless `disabled` is set too. */
  loading?: boolean;
  loadingSize?: ActivityIndicatorProps['size'];
  loadingColor?: string;
  loadingText?: string;
  /** The button breathes. */
  animate?: boolean;
};

export function MvButton(props: Props) {
  const { text, textStyle, customIcon, onPress, disabled, style, plain, loading, animate = false } = props;
  const { loadingSize, loadingColor, loadingText } = props;
  // The hook is called on every render, as hooks must be; `start` tells it whether to run, and the
  // scale is applied only with `animate`.
  const breath = useCirculationAnimation({ duration: 2000, start: animate });
  // Progress 0.25 gives a scale of 1.075 and 0.5 gives the peak of 1.15. Both ends give 1, so
  // starting over from 0 makes no jump.
  const scale = breath.interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, 1.15, 1] });
  // Only a single style object is looked into for a size. A height or width inside an array goes
  // unnoticed, and the default paddings stay; pass one object, as `PrimaryButton` does, to have
  // them dropped.
  const box = (Array.isArray(style) ? {} : (style ?? {})) as ViewStyle;
  // There is no fallback to `text` while loading: without `loadingText` the spinner stands alone.
  const label = loading ? loadingText : text;

  return (
    <Animated.View style={animate && { transform: [{ scale }] }}>
      <TouchableOpacity
        style={[
          styles.button,
          style,
          plain && styles.plain,
          !!box.height && { paddingVertical: 0 },
          !!box.width && { paddingHorizontal: 0 },
        ]}
        onPress={onPress}
        disabled={disabled}
        accessibilityRole="button"
        aria-disabled={disabled}
        aria-busy={loading}
      >
        {loading ? (
          <View style={styles.spinner}>
            <ActivityIndicator color={loadingColor} size={loadingSize} />
          </View>
        ) : (
          isValidElement(customIcon) && customIcon
        )}
        <Text style={[styles.label, textStyle]}>{label}</Text>
      </TouchableOpacity>
    </Animated.View>
  );
}

/**
 * Built once when the module loads, so the label takes its colour from the fixed light palette and
 * doesn't follow the theme.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: pixel(4),
    paddingVertical: pixel(11),
    paddingHorizontal: pixel(17),
    backgroundColor: '#2FC6FC',
  },
  plain: { backgroundColor: '#FFF' },
  spinner: { marginRight: pixel(5) },
  label: { color: FixedTheme.defaultTextColor, fontSize: font(13) },
});
