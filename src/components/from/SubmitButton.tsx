/*
 * Gives PrimaryButton the spacing and bold text of a form's submit button; the two styles come
 * after the spread props, so they take precedence.
 */
import { StyleSheet } from 'react-native';
import { PrimaryButton } from '#/components/base/PrimaryButton';

type Props = { text: string; disabled?: boolean; onPress: () => void };

/** Stands below the fields of a form. */
export const SubmitButton = (props: Props) => (
  <PrimaryButton {...props} style={styles.button} textStyle={styles.text} />
);

const styles = StyleSheet.create({
  button: { marginTop: pixel(36) },
  text: { fontSize: font(16), fontWeight: 'bold' },
});
