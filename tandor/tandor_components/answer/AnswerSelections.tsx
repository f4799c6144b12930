import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { nativeDriver } from '#/platform/nativeDriver';
import { AnswerSelectionItem } from './AnswerSelectionItem';
import type { QuestionStore } from './QuestionStore';
import type { Question } from './question';

/** The options. They slide in from both sides, and take taps on their way. */
export function AnswerSelections({ question, store }: { question: Question; store: QuestionStore }) {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const entrance = Animated.timing(progress, {
      toValue: 1,
      duration: 500,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: nativeDriver,
    });
    entrance.start();
    return () => entrance.stop();
  }, [progress]);

  return question.selection_array?.map(({ Value, Text }, i) => {
    const from = i % 2 ? Device.width : -Device.width;
    const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [from, 0] });
    return (
      <Animated.View key={Value} style={[styles.option, { opacity: progress, transform: [{ translateX }] }]}>
        <AnswerSelectionItem value={Value} text={Text} question={question} store={store} />
      </Animated.View>
    );
  });
}

const styles = StyleSheet.create({ option: { marginTop: pixel(20) } });
