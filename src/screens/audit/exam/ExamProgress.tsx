/*
 * Draws two rows for a running exam: how many of its questions are answered, and what share of the
 * answers is right. All numbers come from the exam's observable fields and getters, so each
 * counted answer redraws both rows.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { ProgressBar } from './ProgressBar';
import type { ReviewerExam } from './ReviewerExam';

/** How far the exam is, and how it goes. */
export const ExamProgress = observer(function ExamProgress({ exam }: { exam: ReviewerExam }) {
  // A new exam has a `total` of 0 until its first set is added, hence the test before dividing.
  // The rate is shown to one decimal: 2 right of 3 gives Math.round(666.67) / 10 = 66.7.
  const { answerCount, total, rate } = exam;
  const ink = { color: Theme.defaultTextColor };
  return (
    <View style={styles.rows}>
      <View style={styles.row}>
        <MvText style={[styles.text, ink]}>考核题:</MvText>
        <ProgressBar progress={total ? answerCount / total : 0} color={Theme.correctColor} />
        <MvText style={[styles.text, ink]}>
          <MvText style={{ color: Theme.correctColor }}>{answerCount}</MvText>/{total}
        </MvText>
      </View>
      <View style={styles.row}>
        <MvText style={[styles.text, ink]}>答对率:</MvText>
        <ProgressBar progress={rate} />
        <MvText style={[styles.text, ink]}>{Math.round(1000 * rate) / 10}%</MvText>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  rows: { gap: pixel(8), paddingHorizontal: pixel(20), paddingVertical: pixel(10) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  text: { fontSize: font(13) },
});
