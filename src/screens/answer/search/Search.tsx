import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FocusAwareStatusBar } from '#/components/base/FocusAwareStatusBar';
import { SearchHead } from '#/components/search/SearchHead';
import { SearchHistory } from '#/components/search/SearchHistory';
import { useSearchHistory } from '#/components/search/useSearchHistory';
import { track } from '#/services/tracking';
import { Keys } from '#/stores';
import { HotSearch } from './HotSearch';
import { SearchResult } from './SearchResult';

/** Finds question banks and questions by a word. */
export const Search = observer(function Search() {
  const history = useSearchHistory(Keys.searchRecord);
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
      <SearchHead
        text={text}
        placeholder="搜索你感兴趣的题库"
        onChangeText={(typed) => (typed ? setText(typed) : show(''))}
        onSubmit={() => search(text)}
        onClear={() => show('')}
      />
      {keyword ? (
        <SearchResult keyword={keyword} />
      ) : (
        <ScrollView keyboardShouldPersistTaps="handled">
          {history.words.length > 0 && (
            <SearchHistory data={history.words} remove={history.clear} search={search} />
          )}
          <HotSearch search={search} />
        </ScrollView>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: Device.statusBarHeight + Device.topInset },
});
