/*
 * Slides a question's options in from alternating sides while they fade in, and leaves the drawing
 * of each to the caller. One animated value from 0 to 1 drives them all.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { nativeDriver } from '#/platform/nativeDriver';
import type { Option } from './OptionRow';
import type { Question } from './question';

type Props = {
  question: Pick<Question, 'selection_array'>;
  renderOption: (option: Option) => ReactNode;
  /** They come when the page has, and take no taps until they are in their place. */
  patient?: boolean;
};

/** The options of a question, sliding in from both sides. */
export function SlidingOptions({ question, renderOption, patient = false }: Props) {
  // Kept in state so that renders share one value. The entrance runs on mounting, not when another
  // question is passed in.
  const [progress] = useState(() => new Animated.Value(0));
  const [arrived, setArrived] = useState(!patient);
  useEffect(() => {
    const entrance = Animated.timing(progress, {
      toValue: 1,
      delay: patient ? 350 : 0,
      duration: 500,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: nativeDriver,
    });
    // A stopped animation reports `finished` as false, so the cleanup below does not set state on
    // a component that is going away.
    entrance.start(({ finished }) => finished && setArrived(true));
    return () => entrance.stop();
  }, [progress, patient]);

  return (
    <View style={arrived ? undefined : styles.coming}>
      {question.selection_array?.map(({ Value, Text }, i) => {
        // The first option comes from the left, the second from the right. At a progress of 0.5
        // each is half a screen from its place.
        const from = i % 2 ? Device.width : -Device.width;
        const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [from, 0] });
        return (
          <Animated.View
            key={Value}
            style={[styles.option, { opacity: progress, transform: [{ translateX }] }]}
          >
            {renderOption({ value: Value, text: Text })}
          </Animated.View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  coming: { pointerEvents: 'none' },
  option: { marginTop: pixel(20) },
});
