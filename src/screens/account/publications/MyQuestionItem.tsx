/*
 * Shows one submitted question as a card that opens ReviewQuestion when pressed. Two separate
 * fields steer it: submit picks the label, colour and prefix through submitStatus, while status
 * picks which figures statistics writes at the bottom.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { MySubmitQuestionHistoryQuery } from '#/api/types';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { QuestionSummary } from '#/components/social/QuestionSummary';
import { getPercent } from '#/helpers/format';
import { submitStatus } from './submitStatus';

/**
 * Taken from the query's own type, so a field dropped from the query fails to compile here.
 */
type Question = NonNullable<NonNullable<MySubmitQuestionHistoryQuery['me']>['questions']>['data'][number];

/**
 * Status 0 shows votes, with missing ones as 0: 5 accepted and null declined gives "5赞同 / 0反对".
 * Status 1 shows how many have answered and the rate of correct answers. Any other status gives an
 * empty text.
 */
function statistics({ status, accepted_count, declined_count, count, correct_count }: Question): string {
  if (status === 0) return `${accepted_count ?? 0}赞同 / ${declined_count ?? 0}反对`;
  if (status !== 1) return '';
  // Tests the type, not the truth of the value, so a count of 0 is known too.
  const known = typeof correct_count === 'number' && typeof count === 'number';
  return `${Helper.unitTenThousand(count)}人答过/正确率${known ? '' : ':'}${getPercent(correct_count, count)}`;
}

/** A question of the user's own, with what has become of it. */
export const MyQuestionItem = observer(function MyQuestionItem({ question }: { question: Question }) {
  const navigation = useNavigation();
  // States without a colour of their own, such as a question under review, take the default text
  // colour. The name is a key of Theme and is looked up on each render.
  const { label, color: name = 'defaultTextColor', prefix } = submitStatus(question.submit);
  const color = Theme[name];
  const grey = [styles.small, { color: Theme.textColor }];
  // The !! before the remark turns an empty one into false: React Native allows no bare string
  // outside a text component.
  return (
    <TouchFeedback
      style={[styles.item, { backgroundColor: Theme.backgroundColor }]}
      onPress={() => navigation.navigate('ReviewQuestion', { question })}
    >
      <View style={styles.line}>
        <MvText style={[styles.label, { color }]}>{label}</MvText>
        <MvText style={grey}>{question.created_at}</MvText>
      </View>
      {!!question.remark && (
        <MvText style={[styles.small, { color }]}>
          {prefix}:{question.remark}
        </MvText>
      )}
      <QuestionSummary question={question} />
      <View style={styles.line}>
        <MvText style={[styles.small, styles.category, { color: Theme.linkColor }]} numberOfLines={1}>
          #{question.category?.name}
        </MvText>
        <MvText style={grey}>{statistics(question)}</MvText>
      </View>
    </TouchFeedback>
  );
});

/**
 * Only the category may shrink, so a long name is cut to its one line and the figures beside it
 * keep their width.
 */
const styles = StyleSheet.create({
  item: {
    gap: pixel(10),
    marginTop: pixel(10),
    marginHorizontal: pixel(12),
    padding: pixel(14),
    borderRadius: pixel(10),
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: pixel(10) },
  label: { fontSize: font(14), fontWeight: 'bold' },
  category: { flexShrink: 1 },
  small: { fontSize: font(12) },
});
