/*
 * Makes one option of a question tappable and works out how it should look. The store holds the
 * chosen letters and whether the question is answered; from these and the question's answer comes
 * a single state, which OptionRow draws.
 */
import { observer } from 'mobx-react-lite';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { type Option, OptionRow, type OptionState } from './OptionRow';
import type { QuestionStore } from './QuestionStore';
import type { Question } from './question';

export type AnswerSelectionItemProps = Option & {
  question: Question;
  store: QuestionStore;
  style?: StyleProp<ViewStyle>;
  /** Called with the letters that are chosen after a tap. */
  onSelect?: (letters: string) => void;
};

/** One option: a tap chooses it, and once the question is answered it shows how that went. */
export const AnswerSelectionItem = observer(function AnswerSelectionItem(props: AnswerSelectionItemProps) {
  const { value, text, question, store, style, onSelect } = props;
  const { answered } = store;
  const chosen = store.selectedAnswers.includes(value);
  // Before the answer, only the choice counts. Afterwards, with answer AC and B chosen, A and C
  // become right although nobody tapped them, B becomes wrong and D is left.
  const stateOf = (): OptionState => {
    if (!answered) return chosen ? 'chosen' : 'open';
    if (question.answer?.includes(value)) return 'right';
    return chosen ? 'wrong' : 'left';
  };
  const state = stateOf();

  return (
    <Pressable
      style={style}
      onPress={() => {
        // The letters come from the store's return value, because chosen still belongs to the
        // render before this tap.
        const letters = store.selectAnswer(value);
        onSelect?.(letters);
      }}
      disabled={answered}
      accessibilityRole={store.isMultiple ? 'checkbox' : 'radio'}
      aria-checked={chosen}
      aria-disabled={answered}
      testID={`option-${value}-${state}`}
    >
      <OptionRow value={value} text={text} state={state} />
    </Pressable>
  );
});
