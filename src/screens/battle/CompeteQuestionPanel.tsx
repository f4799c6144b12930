/*
 * Shows one question with its options and takes a choice. The chosen letter is the only state:
 * `stateOf` derives from it how each option looks, while `choose` plays a sound and reports a
 * right answer to the parent. When a song is to be guessed, a picture takes the place of the
 * question's text.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SlidingOptions } from 'tandor/tandor_components/answer/SlidingOptions';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { playSound } from '#/services/playSound';
import type { BattleQuestion } from './BattleClock';
import { CompeteOption, type CompeteOptionState } from './CompeteOption';
import { GuessSongOption } from './guessSong/GuessSongOption';

type Props = { question: BattleQuestion; isGuessSong: boolean; onRight: () => void };

/** One question, which takes one answer. Each question gets a panel of its own. */
export function CompeteQuestionPanel({ question, isGuessSong, onRight }: Props) {
  // Undefined until an option is touched, and never cleared here, so the parent must give the next
  // question a new key.
  const [chosen, setChosen] = useState<string>();

  // A wrong choice is not reported and leaves the score as it is. Once a letter is set, the
  // options are disabled.
  const choose = (letter: string) => {
    const isRight = letter === question.answer;
    playSound(isRight ? 'answer_pass.mp3' : 'answer_fail.mp3');
    setChosen(letter);
    if (isRight) onRight();
  };
  // With B as the answer, choosing A makes A wrong and B missed; choosing B makes B right and
  // leaves the others open.
  const stateOf = (letter: string): CompeteOptionState => {
    if (chosen === letter) return letter === question.answer ? 'right' : 'wrong';
    return chosen && letter === question.answer ? 'missed' : 'open';
  };
  const Option = isGuessSong ? GuessSongOption : CompeteOption;

  return (
    <View style={styles.panel}>
      {isGuessSong ? (
        <MvImage
          source={{ uri: cdnUri('bg_guess_song_name.png') }}
          style={styles.song}
          resizeMode="contain"
        />
      ) : (
        <MvText style={styles.text} testID="question">
          {question.description}
        </MvText>
      )}
      <SlidingOptions
        patient
        question={question}
        renderOption={({ value, text }) => (
          <TouchFeedback
            onPress={() => choose(value)}
            disabled={chosen !== undefined}
            style={styles.touch}
            aria-pressed={chosen === value}
            testID="option"
          >
            <Option value={value} text={text} state={stateOf(value)} />
          </TouchFeedback>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { marginTop: pixel(30), paddingHorizontal: pixel(25) },
  text: {
    minHeight: pixel(54),
    color: '#FFF',
    fontSize: font(18),
    fontWeight: 'bold',
    lineHeight: font(27),
    textAlign: 'center',
  },
  song: { alignSelf: 'center', width: Percent(60), height: pixel(70) },
  touch: { opacity: 1 },
});
