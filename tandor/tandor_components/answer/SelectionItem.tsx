import { events } from '#/base/events';
import { AnswerSelectionItem, type AnswerSelectionItemProps } from './AnswerSelectionItem';

/** An option that announces its taps. In an exam a complete choice leads on, or to the answer card. */
export function SelectionItem(props: Omit<AnswerSelectionItemProps, 'onSelect'>) {
  const { question, store, value } = props;
  const announce = (letters: string) => {
    if (store.isExam && letters && letters.length >= (question.answer?.length ?? 0)) {
      events.emit('nextQuestion');
      events.emit('submitAnswers', value);
    }
    events.emit('selectAnswer', value);
  };
  return <AnswerSelectionItem {...props} onSelect={announce} />;
}
