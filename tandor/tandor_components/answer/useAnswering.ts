/*
 * Watches the letters chosen in a question store and submits them as soon as their count equals
 * the length of the answer. Submitting judges them, queues the result window and announces the
 * verdict; the mutation follows 50 ms later. The MobX reaction lasts as long as the component
 * keeps the same store, since its disposer is the effect's cleanup.
 */
import { reaction } from 'mobx';
import { useContext, useEffect, useRef } from 'react';
import { mutateMiddleware } from '#/api/middleware';
import { events } from '#/base/events';
import { track } from '#/services/tracking';
import { GQL } from '../../gql';
import { appStore } from '../../stores/appStore';
import { AnswerContext } from './AnswerContext';
import { AnswerResultModal } from './AnswerResultModal';
import { goldOf } from './goldOf';
import { ModalQueue } from './ModalQueue';
import type { QuestionStore } from './QuestionStore';

/** Judges and sends the answer once as many letters are chosen as it has. */
export function useAnswering(store: QuestionStore): void {
  const context = useContext(AnswerContext);
  const latest = useRef(context);
  // The effect runs again only for another store, so it would keep an old context; through the ref
  // it reads the newest one.
  latest.current = context;

  useEffect(() => {
    const { question } = store;
    const submit = () => {
      const verdict = store.answerQuestion();
      const right = verdict === 'correct';
      const { rewardName } = latest.current;
      const gold = goldOf(question);
      ModalQueue.push({
        name: 'AnswerResultModal',
        show: () => AnswerResultModal.showModal({ result: right, gold, rewardName }),
      });
      events.emit('answerQuestion', verdict);

      const settle = () => {
        latest.current.answerResultCallback?.();
        if (!right && question.explanation) events.emit('scrollToBottom', question);
      };
      // Captured now because `send` runs later. Time counts whole seconds: 12,900 ms gives 12.
      const variables = {
        id: question.id,
        answer: store.selectedAnswers,
        time: Math.floor((Date.now() - store.startTime) / 1000),
      };
      const send = () => {
        mutateMiddleware({
          mutation: GQL.QuestionAnswerMutation,
          variables,
          client: appStore.client,
          onCompleted: settle,
          onFailure: settle,
        });
        track({ category: '答题', action: '提交', name: `答案${variables.answer}` });
      };
      // A request costs a phone some frames: the result shows first.
      setTimeout(send, 50);
    };
    return reaction(
      () => store.selectedAnswers,
      (letters) => {
        // With the answer "AC", one letter does nothing and the second submits. Once
        // `store.answered` holds, further changes submit nothing.
        if (!store.answered && letters && letters.length === question.answer?.length) submit();
      },
    );
  }, [store]);
}
