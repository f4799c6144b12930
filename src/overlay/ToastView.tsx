/*
 * Shows a short message that fades in, stays and fades out by itself. The whole life is one
 * animation sequence started on mount, between `onShow` and `onHide`; taking the toast off the
 * screen is left to `onHide`. Its row lets touches through to what lies below.
 */
import { type ReactElement, useEffect, useRef } from 'react';
import {
  Animated,
  Easing,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Text } from '#/base/Text';
import { nativeDriver } from '#/platform/nativeDriver';

export const ToastDuration = { FAST: 2000, LONG: 3200 };
/**
 * The height of a toast with one line: 20 for the line and 10 of padding above and below. `center`
 * reckons with it, so on a screen 800 high the toast starts at 380 and longer text grows
 * downwards.
 */
export const ToastHeight = 40;
export const ToastPosition: Record<'top' | 'center' | 'bottom', ViewStyle> = {
  top: { top: 120 },
  center: { top: (Device.height - ToastHeight) / 2 },
  bottom: { bottom: 80 },
};

export type ToastProps = {
  content?: string | ReactElement;
  position?: keyof typeof ToastPosition;
  duration?: number;
  fadeInDuration?: number;
  fadeOutDuration?: number;
  /** In place of the position's own. */
  place?: ViewStyle;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
  onShow?: () => void;
  onHide?: () => void;
};

export function ToastView(props: ToastProps) {
  // A given `place` replaces the position's style entirely; the two are not merged.
  const { content, position = 'top', place = ToastPosition[position] } = props;
  // `textStyle` and `numberOfLines` apply to text only; an element given as `content` is drawn as
  // it is.
  const { style, textStyle, numberOfLines = 3 } = props;
  const { duration = ToastDuration.FAST, fadeInDuration = 300, fadeOutDuration = 400 } = props;
  const opacity = useRef(new Animated.Value(0)).current;
  // Callbacks come from the first props, so new function objects in a later render don't restart
  // the sequence, as they would if they were dependencies.
  const first = useRef(props).current;

  useEffect(() => {
    const fade = (toValue: number, ms: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: ms,
        easing: Easing.linear,
        useNativeDriver: nativeDriver,
        isInteraction: false,
      });
    first.onShow?.();
    // With the defaults this takes 300 + 2000 + 400 = 2700 ms; `duration` is the time at full
    // opacity alone.
    const run = Animated.sequence([
      fade(1, fadeInDuration),
      Animated.delay(duration),
      fade(0, fadeOutDuration),
    ]);
    // `finished` is not looked at, so `onHide` is also called when the cleanup stops the sequence,
    // for instance when a newer toast replaces this one.
    run.start(() => first.onHide?.());
    return () => run.stop();
  }, [duration, fadeInDuration, fadeOutDuration, first, opacity]);

  return (
    <View style={[styles.row, place]}>
      <Animated.View style={[styles.box, style, { opacity }]} accessibilityLiveRegion="polite" testID="toast">
        {typeof content === 'object' ? (
          content
        ) : (
          <Text style={[styles.text, textStyle]} numberOfLines={numberOfLines}>
            {content}
          </Text>
        )}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'none' },
  box: {
    maxWidth: '60%',
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderRadius: 8,
    backgroundColor: 'rgba(0,0,0,0.8)',
  },
  text: { color: '#FFF', fontSize: 14, lineHeight: 20, textAlign: 'center' },
});
