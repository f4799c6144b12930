/*
 * Draws the button that ends a form by passing its text, tap and disabled state on to MvButton, at
 * half opacity while disabled. The colour is read from Theme at each render, as the style sheet is
 * built only once.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { MvButton } from '#/components/base/MvButton';

type Props = { text: string; disabled?: boolean; onPress: () => void };

export const SubmitButton = observer(function SubmitButton({ text, disabled, onPress }: Props) {
  return (
    <MvButton
      style={{ ...styles.button, backgroundColor: Theme.primaryColor, opacity: disabled ? 0.5 : 1 }}
      textStyle={styles.text}
      text={text}
      disabled={disabled}
      onPress={onPress}
    />
  );
});

/**
 * The radius of 23 is half the height of 46, which makes the ends round.
 */
const styles = StyleSheet.create({
  button: { height: pixel(46), marginTop: pixel(36), borderRadius: pixel(23) },
  text: { color: '#FFF', fontSize: font(16), fontWeight: 'bold' },
});
