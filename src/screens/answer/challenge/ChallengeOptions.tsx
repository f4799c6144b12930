/*
 * Renders the options of one question as pills and remembers which was touched last. The choice is
 * local state: it changes only the look and is not reported to the parent.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { MvText } from '#/components/base/MvText';
import type { Question } from './useGetQuesitons';

/** The options of a question, of which one can be highlighted. */
export function ChallengeOptions({ question }: { question: Question }) {
  // Holds a position, not a Value. It starts undefined, which equals no index; the strict
  // comparison lets the first option, at 0, be highlighted too. Touching another option moves the
  // highlight.
  const [chosen, setChosen] = useState<number>();
  return (
    <View style={styles.list}>
      {question.selection_array?.map((option, i) => (
        <Pressable
          key={option?.Value}
          style={[styles.pill, i === chosen && styles.chosen]}
          onPressIn={() => setChosen(i)}
          accessibilityRole="radio"
          aria-checked={i === chosen}
        >
          <MvText style={[styles.text, i === chosen && styles.chosenText]}>{option?.Text}</MvText>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: pixel(12), marginTop: pixel(16) },
  pill: {
    minHeight: pixel(46),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: pixel(20),
    paddingVertical: pixel(8),
    borderRadius: pixel(23),
    backgroundColor: '#FFF',
  },
  chosen: { backgroundColor: '#FFC53D' },
  text: { color: '#43309B', fontSize: font(15), textAlign: 'center' },
  chosenText: { color: '#623605', fontWeight: 'bold' },
});
