/*
 * Draws what appears below a question after it has been answered: the figures with a share button,
 * a rating in stars, a way to report a problem, and the explanation. The question supplies the
 * content, while the store says whether it is answered and which score was given. Taps on the
 * stars go back into the store, which redraws them through MobX.
 */
import { observer } from 'mobx-react-lite';
import { useDeferredValue, useRef } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { deviceStore } from '#/stores';
import { AnswerFigures } from './AnswerFigures';
import { type CorrectProblemHandle, CorrectProblemModal } from './CorrectProblemModal';
import { ExplanationEntry } from './ExplanationEntry';
import { AnswerShareButton } from './QuestionShareButton';
import type { QuestionStore } from './QuestionStore';
import type { Question, Score } from './question';

type Props = { question: Question; store: QuestionStore };

/** What one learns once a question is answered, and what one can say about it. */
export const AnswerResultPanel = observer(function AnswerResultPanel({ question, store }: Props) {
  // Right or wrong shows first.
  const answered = useDeferredValue(store.answered);
  // This tests the deferred copy, so the panel may come one render later than the change in the
  // store. Until then none of its children are mounted.
  if (!answered) return null;
  return (
    <View style={styles.panel} testID="answer-panel">
      <AnswerFigures question={question}>
        <AnswerShareButton question={question} />
      </AnswerFigures>
      <Rating store={store} question={question} />
      <ExplanationEntry question={question} />
    </View>
  );
});

/**
 * The order carries meaning: a score's place in this list, plus one, is its number of stars. These
 * are also the values handed to the store.
 */
const scores: Score[] = ['ONE', 'TWO', 'THREE', 'FOUR', 'FIVE'];
const lit: number = require('./ic_star_good.png');
const unlit: number = require('./ic_star_bad.png');

/**
 * Sends nothing by itself. The score stays in the store until AnswerBottomBar reads it on the way
 * to the next question, and goes along with the question's id.
 */
const Rating = observer(function Rating({ store, question }: Props) {
  // The modal renders nothing in this row; it is opened through this handle, which is null until
  // the modal has mounted.
  const correction = useRef<CorrectProblemHandle>(null);
  // THREE has index 2 and gives 3, so the stars with i 0, 1 and 2 are lit. Without a score indexOf
  // returns -1, which makes 0 and leaves them all unlit. The cast merely lets an unset score be
  // looked up.
  const stars = scores.indexOf(store.score as Score) + 1;
  return (
    <View style={styles.line}>
      <MvText style={[styles.label, { color: Theme.defaultTextColor }]}>为题目打分</MvText>
      <View style={styles.stars}>
        {scores.map((score, i) => (
          <Pressable
            key={score}
            style={styles.touch}
            onPress={() => store.setScore(score)}
            accessibilityRole="button"
            accessibilityLabel={`${i + 1}星`}
            aria-selected={i < stars}
          >
            <Image
              source={i < stars ? lit : unlit}
              // In the dark an unlit star would shine.
              style={[styles.star, i >= stars && deviceStore.isDark && styles.dim]}
            />
          </Pressable>
        ))}
      </View>
      <TouchFeedback
        style={[styles.correct, { borderColor: Theme.borderColor }]}
        waitTime={500}
        onPress={() => correction.current?.showModal()}
      >
        <MvText style={[styles.correctText, { color: Theme.textColor }]}>对题目不满意？</MvText>
      </TouchFeedback>
      <CorrectProblemModal ref={correction} reportable_id={question.id} />
    </View>
  );
});

const styles = StyleSheet.create({
  panel: { marginTop: pixel(15), marginBottom: pixel(20) },
  line: { flexDirection: 'row', alignItems: 'center', minHeight: pixel(40) },
  label: { fontSize: font(14) },
  stars: { flex: 1, flexDirection: 'row', marginLeft: pixel(6) },
  touch: { paddingVertical: pixel(10), paddingHorizontal: pixel(3) },
  dim: { opacity: 0.3 },
  star: { width: pixel(20), height: pixel(20) },
  correct: {
    paddingVertical: pixel(5),
    paddingHorizontal: pixel(10),
    borderWidth: 1,
    borderRadius: pixel(14),
  },
  correctText: { fontSize: font(12) },
});
