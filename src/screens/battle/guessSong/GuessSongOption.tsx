/*
 * Draws one answer as a pill whose ground and text colours follow from `state` alone; it handles
 * no touches itself.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { MvText } from '#/components/base/MvText';
import type { CompeteOptionProps } from '../CompeteOption';

/** A title to choose. A wrong choice doesn't tell the right one. */
export const GuessSongOption = observer(function GuessSongOption({ text, state }: CompeteOptionProps) {
  const { backgroundColor, teaGreen, watermelon } = Theme;
  // `missed` gets the same ground as `open`, which is what keeps the right title hidden after a
  // wrong choice.
  const ground = { right: teaGreen, wrong: watermelon, open: backgroundColor, missed: backgroundColor }[
    state
  ];
  const isChosen = state === 'right' || state === 'wrong';
  return (
    <View style={[styles.option, { backgroundColor: ground }]}>
      <MvText style={[styles.text, { color: isChosen ? backgroundColor : '#81A1F4' }]}>{text}</MvText>
    </View>
  );
});

/**
 * The width is kept between 240 and 300: a `Percent(80)` of 320 gives 300, one of 200 gives 240.
 */
const styles = StyleSheet.create({
  option: {
    alignSelf: 'center',
    width: Math.min(300, Math.max(240, Percent(80))),
    height: pixel(44),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: pixel(22),
  },
  text: { fontSize: font(16) },
});
