import { mutateMiddleware } from '#/api/middleware';
import { events } from '#/base/events';
import { isRecent } from '#/helpers/clock';
import { useThrottle } from '#/hooks/useThrottle';
import { GQL } from '../../gql';
import { appStore } from '../../stores/appStore';
import { QuestionBar } from './QuestionBar';
import type { QuestionStore } from './QuestionStore';
import type { Question } from './question';
import { useAnswering } from './useAnswering';

type Props = { question: Question; store: QuestionStore };

/** A tap that lands on the next question's button was meant for the one before. */
const doubleTap = 500;

/** Sends the answer as soon as it is complete, and leads on: to the comments, or to the next question. */
export function AnswerBottomBar({ question, store }: Props) {
  useAnswering(store);

  const next = useThrottle(() => {
    if (store.score)
      mutateMiddleware({
        mutation: GQL.questionScoreMutation,
        variables: { question_id: question.id, score: store.score },
        client: appStore.client,
        showErrorTips: false,
      });
    events.emit('nextQuestion');
  }, 3000);
  const comment = () => {
    if (store.answered) events.emit('showComment', question);
    else Toast.show({ content: '答完此题再评论哦', position: 'bottom' });
  };

  return (
    <QuestionBar
      question={question}
      onComment={comment}
      text="下一题"
      onPress={() => isRecent(store.startTime, doubleTap) || next()}
    />
  );
}
