/*
 * Draws one row for each option in the store, with its letter, a text field and a tick box. The
 * rows hold no state: typing calls setSelectionText and ticking calls setAnswers on the store,
 * both with the option's index, and the rows show what the options then say.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { MvTextInput } from '#/components/from/MvTextInput';
import { TickBox } from '#/components/from/TickBox';
import type { ContributeOption, ContributeStore } from './ContributeStore';

/** The options, each with a mark for a right answer. */
export const OptionsEditor = observer(function OptionsEditor({ store }: { store: ContributeStore }) {
  // The key is the option's letter rather than its text, so a row keeps its input while the text
  // changes; the letters must be unique. The index goes to the store, so rows must stay in the
  // order of selections.
  return store.selections.map((item, index) => (
    <OptionInput
      key={item.Value}
      item={item}
      isVideoQuestion={store.isVideoQuestion}
      onChange={(text) => store.setSelectionText(index, text)}
      onCheck={() => store.setAnswers(index)}
    />
  ));
});

type Props = {
  item: ContributeOption;
  isVideoQuestion: boolean;
  onChange: (text: string) => void;
  /**
   * Reports just the press, without a new value. The tick follows isCorrect, so it changes when
   * the store changes that.
   */
  onCheck: () => void;
};

/**
 * The kind of question sets the longest text: 8 characters for a video question, which the
 * placeholder also tells, and 100 for others.
 */
const OptionInput = observer(function OptionInput({ item, isVideoQuestion, onChange, onCheck }: Props) {
  const { Value, Text, isCorrect } = item;
  return (
    <View style={[styles.row, { backgroundColor: Theme.cardColor }]}>
      <MvText style={[styles.letter, { color: Theme.defaultTextColor }]}>{Value}.</MvText>
      <MvTextInput
        style={styles.text}
        value={Text}
        onChangeText={onChange}
        maxLength={isVideoQuestion ? 8 : 100}
        placeholder={`输入题目选项${isVideoQuestion ? '（不超过8个字）' : ''}`}
        accessibilityLabel={`选项${Value}`}
      />
      <TouchableOpacity
        style={styles.check}
        onPress={onCheck}
        accessibilityRole="checkbox"
        accessibilityLabel={`${Value}是正确答案`}
        aria-checked={isCorrect}
      >
        <TickBox ticked={isCorrect} kind="square" />
      </TouchableOpacity>
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: pixel(48),
    marginBottom: pixel(12),
    paddingLeft: pixel(14),
    borderRadius: pixel(8),
  },
  letter: { width: pixel(24), fontSize: font(15), fontWeight: 'bold' },
  text: { flex: 1, height: '100%', fontSize: font(15) },
  check: { height: '100%', justifyContent: 'center', paddingHorizontal: pixel(14) },
});
