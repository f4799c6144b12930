/*
 * Lays out a titled section of words that wrap over as many lines as they need. A press on a word
 * hands that same word to `search`, while `action` is drawn at the right end of the title row and
 * handles its own presses. An empty list still leaves the title and the action standing.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { MvText } from '#/components/base/MvText';

/**
 * Each word is also its key in the list, so `words` must hold no duplicates.
 */
type Props = { title: string; action: ReactNode; words: readonly string[]; search: (word: string) => void };

/** Words to search for, under a title with something to do. */
export const Words = observer(function Words({ title, action, words, search }: Props) {
  const ink = { color: Theme.defaultTextColor };
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <MvText style={[styles.title, ink]}>{title}</MvText>
        {action}
      </View>
      <View style={styles.words}>
        {words.map((word) => (
          <TouchableOpacity
            key={word}
            style={[styles.word, { backgroundColor: Theme.cardColor }]}
            onPress={() => search(word)}
            accessibilityRole="button"
          >
            <MvText style={[styles.text, ink]} numberOfLines={1}>
              {word}
            </MvText>
          </TouchableOpacity>
        ))}
      </View>
    </View>
  );
});

/**
 * A word may be as wide as the whole row and no wider. With its single line of text, a long one is
 * cut short instead of running off the screen.
 */
const styles = StyleSheet.create({
  section: { paddingHorizontal: pixel(15), paddingTop: pixel(10) },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: pixel(40) },
  title: { fontSize: font(15), fontWeight: 'bold' },
  words: { flexDirection: 'row', flexWrap: 'wrap', gap: pixel(10) },
  word: {
    maxWidth: '100%',
    paddingHorizontal: pixel(14),
    paddingVertical: pixel(8),
    borderRadius: pixel(16),
  },
  text: { fontSize: font(13) },
});
