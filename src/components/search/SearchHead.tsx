/*
 * Draws the top row of a search page: a rounded box with an icon, the text field and a clear
 * button, then the cancel button beside it. It keeps no text of its own. What is typed goes out
 * through `onChangeText` and appears once the owner hands it back as `text`. Submitting and
 * clearing are passed on in the same way, and only going back is done here, through the
 * navigation.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { MvTextInput } from '#/components/from/MvTextInput';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';

type Props = {
  /**
   * The field shows exactly this, so an owner that ignores `onChangeText` gets a field that cannot
   * be typed in.
   */
  text: string;
  placeholder: string;
  onChangeText: (text: string) => void;
  /**
   * Gets no word, so the owner has to search for the `text` it already holds.
   */
  onSubmit: () => void;
  onClear: () => void;
};

/** The head of a search page: its field, and the way back. */
export const SearchHead = observer(function SearchHead(props: Props) {
  const { text, placeholder, onChangeText, onSubmit, onClear } = props;
  const navigation = useNavigation();
  return (
    <View style={styles.head}>
      <View style={[styles.box, { backgroundColor: Theme.cardColor }]}>
        <MvImage source={{ uri: cdnUri('ic_search_category.png') }} size={pixel(16)} />
        <MvTextInput
          style={styles.input}
          autoFocus
          value={text}
          onChangeText={onChangeText}
          onSubmitEditing={onSubmit}
          placeholder={placeholder}
          returnKeyType="search"
        />
        <TouchableOpacity style={styles.clear} onPress={onClear} accessibilityLabel="清空">
          <View style={styles.clearIcon}>
            <SvgIcon name={SvgPath.close} size={pixel(8)} color={Theme.cardColor} />
          </View>
        </TouchableOpacity>
      </View>
      <TouchableOpacity style={styles.cancel} onPress={navigation.goBack} accessibilityRole="button">
        <MvText style={[styles.cancelText, { color: Theme.defaultTextColor }]}>取消</MvText>
      </TouchableOpacity>
    </View>
  );
});

/**
 * The sizes are worked out once, when the module loads, so the globals `pixel` and `font` must
 * exist before it is imported. Theme colours are read in the render instead. The clear button
 * fills the box's height: an icon of 16 with a padding of 10 above and below makes 36.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', height: pixel(50), paddingLeft: pixel(15) },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: pixel(36),
    paddingLeft: pixel(12),
    borderRadius: pixel(18),
  },
  input: { flex: 1, height: '100%', marginLeft: pixel(8) },
  clear: { padding: pixel(10) },
  clearIcon: {
    width: pixel(16),
    height: pixel(16),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: pixel(8),
    backgroundColor: '#C4C4C4',
  },
  cancel: { height: '100%', justifyContent: 'center', paddingHorizontal: pixel(15) },
  cancelText: { fontSize: font(15) },
});
