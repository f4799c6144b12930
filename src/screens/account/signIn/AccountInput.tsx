/*
 * Provides the underlined text input of the account forms and sets of props describing the usual
 * fields. A form spreads one of the sets into AccountInput and adds its own value and handlers.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, type TextInputProps, View } from 'react-native';
import { MvTextInput } from '#/components/from/MvTextInput';

/** A line to write on; what stands behind it belongs to it. */
export const AccountInput = observer(function AccountInput({
  children,
  ...input
}: TextInputProps & { children?: ReactNode }) {
  // Order matters here: the caller's props come after the defaults and override them, even a
  // maxLength of undefined. The style comes last, so a style from the caller has no effect. The
  // placeholder doubles as the accessibility label unless one is given.
  return (
    <View style={[styles.line, { borderBottomColor: Theme.borderColor }]}>
      <MvTextInput
        maxLength={48}
        autoCapitalize="none"
        autoCorrect={false}
        placeholderTextColor={Theme.textColor}
        accessibilityLabel={input.placeholder}
        {...input}
        style={styles.input}
      />
      {children}
    </View>
  );
});

/** What phones and password managers should know of each field. */
export const phoneField = { keyboardType: 'phone-pad', autoComplete: 'tel' } as const;
export const codeField = { keyboardType: 'number-pad', autoComplete: 'one-time-code' } as const;
export const passwordField = { secureTextEntry: true, autoComplete: 'current-password' } as const;
export const newPasswordField = { secureTextEntry: true, autoComplete: 'new-password' } as const;

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', height: pixel(54), borderBottomWidth: 1 },
  input: { flex: 1, height: '100%', fontSize: font(16) },
});
