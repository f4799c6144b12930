/*
 * Reports the text on each keystroke, so a parent can search while the user types, and again when
 * the button is pressed. The field's text is kept here and the parent gets it only through
 * onChangeText.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { MvTextInput } from './MvTextInput';

type Props = { placeholder?: string; onChangeText: (text: string) => void };

/** A search field. Its button searches once more and empties it. */
export const SearchBar = observer(function SearchBar({ placeholder, onChangeText }: Props) {
  const [text, setText] = useState('');
  // Also runs with an empty string when the user deletes the last character, so the parent must
  // cope with that.
  const change = (typed: string) => {
    setText(typed);
    onChangeText(typed);
  };
  // Empties the field without reporting it. After typing "abc" and pressing the button, the parent
  // has been given "abc" once more and keeps that as the last text, so its results can stay while
  // the field is blank.
  const search = () => {
    onChangeText(text);
    setText('');
  };
  return (
    <View style={[styles.bar, { backgroundColor: Theme.cardColor }]} accessibilityRole="search">
      <View style={[styles.field, { borderColor: Theme.borderColor }]}>
        <MvTextInput
          style={styles.input}
          value={text}
          placeholder={placeholder}
          onChangeText={change}
          returnKeyType="search"
        />
      </View>
      <TouchFeedback style={styles.button} onPress={search} accessibilityLabel="搜索">
        <SvgIcon name={SvgPath.search} size={pixel(20)} color={Theme.defaultTextColor} />
      </TouchFeedback>
    </View>
  );
});

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: pixel(40),
    overflow: 'hidden',
    paddingVertical: pixel(5),
    paddingHorizontal: pixel(10),
    borderRadius: pixel(30),
  },
  field: { flex: 1, height: '100%', borderRightWidth: pixel(1) },
  input: { flex: 1 },
  button: { width: pixel(30), height: '100%', alignItems: 'center', justifyContent: 'center' },
});
