import { observer } from 'mobx-react-lite';
import { type Ref, useState } from 'react';
import { Platform, StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { hintColor } from '#/base/theme';

/** What a field of this length holds. Half an emoji is none. */
const fitting = (text: string, maxLength?: number) =>
  text.slice(0, maxLength).replace(/[\uD800-\uDBFF]$/, '');

/**
 * iPhones count the pinyin that is still being composed, and stop it at the limit. So the field takes all that is
 * typed, hands up what fits, and shows just that when it is left.
 */
function IosInput(props: TextInputProps & { ref?: Ref<TextInput> }) {
  const { maxLength, value, onChangeText, onBlur, ...rest } = props;
  const [typed, setTyped] = useState<string>();
  // Unless the page has changed the text meanwhile.
  const shown = typed !== undefined && fitting(typed, maxLength) === value ? typed : value;
  return (
    <TextInput
      {...rest}
      value={shown}
      // A field that keeps its text to itself has nobody who would cut it.
      maxLength={value === undefined ? maxLength : undefined}
      onChangeText={(text) => {
        setTyped(text);
        onChangeText?.(fitting(text, maxLength));
      }}
      onBlur={(event) => {
        setTyped(undefined);
        onBlur?.(event);
      }}
    />
  );
}

const Input = Platform.OS === 'ios' ? IosInput : TextInput;

type Props = TextInputProps & { textInputRef?: Ref<TextInput> };

/** The platform's text field in the app's font and colours. */
export const MvTextInput = observer(function MvTextInput(props: Props) {
  const { textInputRef, style, underlineColorAndroid: _, ...rest } = props;
  return (
    <Input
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
