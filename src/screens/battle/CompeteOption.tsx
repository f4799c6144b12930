/*
 * Draws one option as a bar whose colours and mark follow from its state alone. The panel works
 * out that state and takes the touches, so nothing here decides what is right.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';

/** `missed` is the right option after a wrong answer. */
export type CompeteOptionState = 'open' | 'right' | 'wrong' | 'missed';
export type CompeteOptionProps = { value: string; text: string; state: CompeteOptionState };

const blue = '#5A87FF';

export const CompeteOption = observer(function CompeteOption({ value, text, state }: CompeteOptionProps) {
  // Right and missed share the green ground; only the colour of the text tells them apart.
  const ground = { open: '#FFF', right: Theme.teaGreen, wrong: Theme.errorColor, missed: Theme.teaGreen }[
    state
  ];
  // White text marks the option that was touched.
  const color = state === 'right' || state === 'wrong' ? '#FFF' : blue;
  return (
    <View style={[styles.bar, { backgroundColor: ground }]}>
      <View style={[styles.label, { backgroundColor: state === 'open' ? blue : '#FFF' }]}>
        {state === 'open' ? (
          <MvText style={styles.letter}>{value}</MvText>
        ) : (
          <SvgIcon
            name={state === 'wrong' ? SvgPath.close : SvgPath.correct}
            size={pixel(16)}
            color={ground}
          />
        )}
      </View>
      <MvText style={[styles.text, { color }]}>{text}</MvText>
    </View>
  );
});

/**
 * The label is placed outside the flow, so the text is centred in the whole bar. The side padding
 * of 50 keeps it clear of the label, which ends at 9 + 32 = 41.
 */
const styles = StyleSheet.create({
  bar: {
    minHeight: pixel(50),
    justifyContent: 'center',
    paddingVertical: pixel(8),
    paddingHorizontal: pixel(50),
    borderRadius: pixel(25),
  },
  label: {
    position: 'absolute',
    left: pixel(9),
    width: pixel(32),
    height: pixel(32),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: pixel(16),
  },
  letter: { color: '#FFF', fontSize: font(16), fontWeight: 'bold' },
  text: { fontSize: font(16), fontWeight: 'bold', textAlign: 'center' },
});
