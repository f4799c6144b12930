import { observer } from 'mobx-react-lite';
import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { hintColor } from '#/base/theme';

type Props = TextInputProps & { textInputRef?: Ref<TextInput> };

/** The platform's text field in the app's font and colours. */
export const MvTextInput = observer(function MvTextInput(props: Props) {
  const { textInputRef, style, underlineColorAndroid: _, ...rest } = props;
  return (
    <TextInput
      placeholderTextColor={hintColor()}
      selectionColor={Theme.primaryColor}
      {...rest}
      ref={textInputRef}
      style={[styles.field, { color: Theme.defaultTextColor }, style]}
    />
  );
});

const styles = StyleSheet.create({
  field: { margin: 0, padding: 0, fontSize: font(14), outlineStyle: 'solid', outlineWidth: 0 },
});
