/*
 * Lays out one round button per question, in the order of the array, and leaves meaning and
 * reaction to the parent: colorOf picks the colour of each bubble, and a press is reported by
 * position.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import type { Question } from 'tandor/tandor_components/answer/question';
import { MvText } from '#/components/base/MvText';

type Props = {
  questions: Question[];
  colorOf: (question: Question) => string;
  /**
   * Gets the zero-based position in `questions`, not the number shown: the bubble that reads 3
   * calls onPress(2).
   */
  onPress: (index: number) => void;
};

/** The questions of an exam as numbers, five to a row. */
export const Numbers = ({ questions, colorOf, onPress }: Props) => (
  <View style={styles.numbers}>
    {questions.map((question, index) => (
      <Pressable
        key={question.id}
        style={styles.cell}
        onPress={() => onPress(index)}
        accessibilityRole="button"
        accessibilityLabel={`第${index + 1}题`}
      >
        <View style={[styles.bubble, { backgroundColor: colorOf(question) }]}>
          <MvText style={styles.number}>{index + 1}</MvText>
        </View>
      </Pressable>
    ))}
  </View>
);

/**
 * Five cells fill a row only if the parent leaves at least Device.width less pixel(30); in a
 * narrower one the fifth would wrap.
 */
const styles = StyleSheet.create({
  numbers: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: (Device.width - pixel(30)) / 5, alignItems: 'center', paddingVertical: pixel(8) },
  bubble: {
    width: pixel(40),
    height: pixel(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: pixel(20),
  },
  number: { color: '#FFF', fontSize: font(15) },
});
