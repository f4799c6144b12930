/*
 * Puts together what can be learned from a question without any state of answering it: the figures
 * with a share button, a hint and the explanation. Unlike AnswerResultPanel it takes no store and
 * has no rating, so it shows the answer at once.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { AnswerFigures } from './AnswerFigures';
import { ExplanationEntry } from './ExplanationEntry';
import { QuestionShareButton } from './QuestionShareButton';
import type { Question } from './question';

/**
 * The hint is read from this separate category and not from the question's own. Null, a missing
 * category or an empty hint all leave the box out.
 */
type Props = { question: Question; category?: { tips?: string | null } | null };

/** What a question teaches: its answer, how others did, the category's hint and the explanation. */
export const Information = observer(function Information({ question, category }: Props) {
  return (
    <View style={styles.information} testID="information">
      <AnswerFigures question={question} separator="：">
        <QuestionShareButton question={question} />
      </AnswerFigures>
      {!!category?.tips && (
        <MvText style={[styles.tips, { color: Theme.textColor, backgroundColor: Theme.cardColor }]}>
          {category.tips}
        </MvText>
      )}
      <ExplanationEntry question={question} />
    </View>
  );
});

const styles = StyleSheet.create({
  information: { marginTop: pixel(20) },
  tips: { marginTop: pixel(10), padding: pixel(12), borderRadius: pixel(6), fontSize: font(13) },
});
