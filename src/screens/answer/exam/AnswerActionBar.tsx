/*
 * Draws the bar under a handed-in question and turns its two actions into events that the exam
 * screen listens for.
 */
import { QuestionBar } from 'tandor/tandor_components/answer/QuestionBar';
import type { QuestionStore } from 'tandor/tandor_components/answer/QuestionStore';
import type { Question } from 'tandor/tandor_components/answer/question';
import { events } from '#/base/events';
import { useThrottle } from '#/hooks/useThrottle';

/** The bar under a question of an exam that has been handed in. */
export function AnswerActionBar({ question, store }: { question: Question; store: QuestionStore }) {
  // Throttled to 400 ms, so that quick taps don't turn several pages.
  const next = useThrottle(() => events.emit('nextQuestion', store.order), 400);
  return (
    <QuestionBar
      question={question}
      onComment={() => events.emit('showComment', question)}
      text="下一题"
      onPress={next}
    />
  );
}
