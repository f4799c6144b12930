/*
 * Lists the questions that the user got wrong, each as an `AnswerRecord` with the question's error
 * rate at the right. The rate comes from counts on the question, not from the answer record.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { GQL } from '#/api/gql';
import { MvText } from '#/components/base/MvText';
import { QueryList } from '#/components/list/QueryList';
import { usePagedQuery } from '#/components/list/usePagedQuery';
import { getPercent } from '#/helpers/format';
import { AnswerRecord } from './AnswerRecord';

/** The questions whose last answer was wrong. */
export function WrongAnswersTab() {
  const answers = usePagedQuery({
    query: GQL.WrongAnswersQuery,
    variables: { limit: 100 },
    // The query returns a bare list, so it is wrapped in `data`, the field in which a page carries
    // its entries.
    page: ({ wrongAnswers }) => ({ data: wrongAnswers }),
  });
  // The footer is set to draw nothing, unlike the history tab, which ends with a `ListFooter`.
  return (
    <QueryList
      queryResult={answers}
      ListFooterComponent={() => null}
      renderItem={({ item: { created_at, time, question } }) => (
        <AnswerRecord
          answeredAt={created_at || '时间未知'}
          time={time}
          question={question}
          text={question?.description}
        >
          <WrongRate question={question} />
        </AnswerRecord>
      )}
    />
  );
}

/**
 * Just the two counts that the rate needs; either may be missing, and so may the question. For 3
 * wrong out of 12, `getPercent` gets 3 and 12, in that order.
 */
type Counted = { wrong_count?: number | null; count?: number | null } | null;

const WrongRate = observer(function WrongRate({ question }: { question?: Counted }) {
  return (
    <>
      <MvText style={[styles.rate, { color: Theme.errorColor }]}>
        {getPercent(question?.wrong_count, question?.count)}
      </MvText>
      <MvText style={[styles.label, { color: Theme.textColor }]}>错误率</MvText>
    </>
  );
});

const styles = StyleSheet.create({
  rate: { fontSize: font(15), fontWeight: 'bold' },
  label: { marginTop: pixel(4), fontSize: font(12) },
});
