/*
 * Pages through the user's answer history and draws each entry as an `AnswerRecord`, with a
 * picture at the right that tells whether it was answered correctly.
 */
import { GQL } from '#/api/gql';
import { MvImage } from '#/components/base/MvImage';
import { ListFooter } from '#/components/layout/ListFooter';
import { QueryList } from '#/components/list/QueryList';
import { usePagedQuery } from '#/components/list/usePagedQuery';
import { AnswerRecord } from './AnswerRecord';

const right = require('#/assets/images/recording/correct.png');
const wrong = require('#/assets/images/recording/error.png');

/** Everything that the user has answered. */
export function AnswerHistoryTab() {
  const answers = usePagedQuery({
    query: GQL.AnswerHistoriesQuery,
    // Without `me` this gives undefined instead of throwing.
    page: ({ me }) => me?.answerHistories,
  });
  // `Number` lets a missing count pass as not correct: null becomes 0 and undefined becomes NaN,
  // and neither is above 0, so both show the wrong picture. A count of 1 shows the right one.
  return (
    <QueryList
      queryResult={answers}
      ListFooterComponent={() => <ListFooter finished />}
      renderItem={({ item: { created_at, time, correct_count, question } }) => (
        <AnswerRecord
          answeredAt={created_at || '2021年/**月/**日'}
          time={time}
          question={question}
          text={question?.description || '未知'}
        >
          <MvImage source={Number(correct_count) > 0 ? right : wrong} size={pixel(50)} />
        </AnswerRecord>
      )}
    />
  );
}
