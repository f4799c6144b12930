import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { FocusAwareStatusBar } from '#/components/base/FocusAwareStatusBar';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { MvTextInput } from '#/components/from/MvTextInput';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { track } from '#/services/tracking';
import { HotSearch } from './HotSearch';
import { SearchHistory } from './SearchHistory';
import { SearchResult } from './SearchResult';
import { useSearchHistory } from './useSearchHistory';

/** Finds question banks and questions by a word. */
export const Search = observer(function Search() {
  const navigation = useNavigation();
  const history = useSearchHistory();
  const [text, setText] = useState('');
  /** What was last searched for. */
  const [keyword, setKeyword] = useState('');

  const show = (word: string) => {
    setText(word);
    setKeyword(word);
  };
  const search = (word: string) => {
    if (!word.trim()) return;
    history.add(word);
    show(word);
    track({ category: '题库', action: '搜索', name: word });
  };

  return (
    <View style={[styles.page, { backgroundColor: Theme.backgroundColor }]}>
      <FocusAwareStatusBar barStyle="dark-content" />
      <View style={styles.head}>
        <View style={[styles.box, { backgroundColor: Theme.cardColor }]}>
          <MvImage source={{ uri: cdnUri('ic_search_category.png') }} size={pixel(16)} />
          <MvTextInput
            style={styles.input}
            autoFocus
            value={text}
            onChangeText={(typed) => (typed ? setText(typed) : show(''))}
            onSubmitEditing={() => search(text)}
            placeholder="搜索你感兴趣的题库"
            placeholderTextColor={Theme.textColor}
            returnKeyType="search"
          />
          {!!text && (
            <TouchableOpacity style={styles.clear} onPress={() => show('')} accessibilityLabel="清空">
              <View style={styles.clearIcon}>
                <SvgIcon name={SvgPath.close} size={pixel(8)} color="#FFF" />
              </View>
            </TouchableOpacity>
          )}
        </View>
        <TouchableOpacity style={styles.cancel} onPress={navigation.goBack} accessibilityRole="button">
          <MvText style={[styles.cancelText, { color: Theme.defaultTextColor }]}>取消</MvText>
        </TouchableOpacity>
      </View>
      {keyword ? (
        <SearchResult keyword={keyword} />
      ) : (
        <ScrollView keyboardShouldPersistTaps="handled">
          <SearchHistory data={history.words} remove={history.clear} search={search} />
          <HotSearch search={search} />
        </ScrollView>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: Device.statusBarHeight + Device.topInset },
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
