import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FocusAwareStatusBar } from '#/components/base/FocusAwareStatusBar';
import { SearchHead } from '#/components/search/SearchHead';
import { SearchHistory } from '#/components/search/SearchHistory';
import { useSearch } from '#/components/search/useSearch';
import { Keys } from '#/stores';
import { HotSearch } from './HotSearch';
import { SearchResult } from './SearchResult';

/** Finds question banks and questions by a word. */
export const Search = observer(function Search() {
  const { history, text, setText, keyword, search, clear } = useSearch(Keys.searchRecord, '题库');

  return (
    <View style={[styles.page, { backgroundColor: Theme.backgroundColor }]}>
      <FocusAwareStatusBar barStyle="dark-content" />
      <SearchHead
        text={text}
        placeholder="搜索你感兴趣的题库"
        onChangeText={setText}
        onSubmit={() => search(text)}
        onClear={clear}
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
