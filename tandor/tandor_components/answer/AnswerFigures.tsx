/*
 * Draws one line of figures for a question: the right letters, how many people have answered, and
 * what share of them were right. The numbers come straight from the question, and nothing is
 * stored here. Whatever the caller nests inside, such as a share button, follows at the end of the
 * line.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { MvText } from '#/components/base/MvText';
import type { Question } from './question';

/** The right letters, how many have answered and how many of them were right. */
export const AnswerFigures = observer(function AnswerFigures(props: {
  question: Question;
  /** Between a figure's name and its number. */
  separator?: string;
  children?: ReactNode;
}) {
  const { separator = ' ' } = props;
  const { answer, count, correct_count } = props.question;
  // With count 8 and correct_count 6 this gives 75.0%. A count of 0, null or undefined takes the
  // text instead, which also keeps the division away from zero.
  const rate = count ? `${((100 * (correct_count ?? 0)) / count).toFixed(1)}%` : '暂无统计';
  return (
    <View style={styles.line}>
      <MvText style={[styles.answer, { color: Theme.defaultTextColor }]}>
        正确答案：<MvText style={styles.letters}>{answer}</MvText>
      </MvText>
      <MvText style={[styles.figures, { color: Theme.textColor }]}>
        作答人数{separator}
        {Helper.unitTenThousand(count ?? 0)}
        {'  '}答对率{separator}
        {rate}
      </MvText>
      {props.children}
    </View>
  );
});

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', minHeight: pixel(40) },
  answer: { flex: 1, fontSize: font(15) },
  letters: { color: '#24c374', fontWeight: 'bold' },
  figures: { fontSize: font(12) },
});
