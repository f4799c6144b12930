/*
 * Draws a single-line field with a border below it and room for children, such as a button, at its
 * end. It can hand the focus on to a following field, and it cleans phone numbers before the
 * caller sees them. The constants at the end are sets of props to spread onto it for each kind of
 * field.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode, RefObject } from 'react';
import { StyleSheet, type TextInput, type TextInputProps, View } from 'react-native';
import { MvTextInput } from '#/components/from/MvTextInput';
import { plainNumber } from '#/helpers/account';

type Props = TextInputProps & {
  children?: ReactNode;
  inputRef?: RefObject<TextInput | null>;
  /** The field to which the keyboard goes on. */
  next?: RefObject<TextInput | null>;
};

/** A line to write on; what stands behind it belongs to it. */
export const AccountInput = observer(function AccountInput({ children, next, inputRef, ...input }: Props) {
  // The order of props matters: those before `input` are defaults that a caller may replace, while
  // onChangeText, the ref and the style come after it and hold regardless.
  return (
    <View style={[styles.line, { borderBottomColor: Theme.borderColor }]}>
      <MvTextInput
        maxLength={48}
        autoCapitalize="none"
        autoCorrect={false}
        accessibilityLabel={input.placeholder}
        {...(next && {
          returnKeyType: 'next',
          submitBehavior: 'submit',
          // The submit behaviour 'submit' doesn't blur the field, so the keyboard stays up while
          // the focus moves on.
          onSubmitEditing: () => next.current?.focus(),
        })}
        {...input}
        onChangeText={(text) =>
          input.onChangeText?.(input.keyboardType === 'phone-pad' ? plainNumber(text) : text)
        }
        textInputRef={inputRef}
        style={styles.input}
      />
      {children}
    </View>
  );
});

/** What phones and password managers should know of each field. */
export const phoneField = { keyboardType: 'phone-pad', autoComplete: 'tel' } as const;
/**
 * The phone keypad also makes AccountInput pass the text through plainNumber, as for phoneField.
 * The number pad of codeField doesn't.
 */
export const userField = { keyboardType: 'phone-pad', autoComplete: 'username' } as const;
export const codeField = { keyboardType: 'number-pad', autoComplete: 'one-time-code' } as const;
export const passwordField = { secureTextEntry: true, autoComplete: 'current-password' } as const;
/**
 * Kept apart from passwordField because password managers fill in a stored password for one and
 * can suggest a fresh one for the other.
 */
export const newPasswordField = { secureTextEntry: true, autoComplete: 'new-password' } as const;

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', height: pixel(54), borderBottomWidth: 1 },
  input: { flex: 1, height: '100%', fontSize: font(16) },
});
