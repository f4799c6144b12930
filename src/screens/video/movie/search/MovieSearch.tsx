/*
 * Lets the user look for movies and swaps the body of the page by the keyword. Without one it
 * offers the hot movies and earlier searches, with one it mounts the results, which query by that
 * keyword. The typed text is kept apart from the keyword: typing goes to setText, while
 * submitting, a hot movie and a word of the history all go through search. Clearing the head and
 * going back share the same clear.
 */
import { observer } from 'mobx-react-lite';
import { FlatList, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import { FocusAwareStatusBar } from '#/components/base/FocusAwareStatusBar';
import { MvText } from '#/components/base/MvText';
import { EmptyView } from '#/components/layout/EmptyView';
import { ListFooter } from '#/components/layout/ListFooter';
import { LoadingView } from '#/components/layout/LoadingView';
import { SearchHead } from '#/components/search/SearchHead';
import { SearchHistory } from '#/components/search/SearchHistory';
import { useSearch } from '#/components/search/useSearch';
import { useHandleBack } from '#/hooks/useHandleBack';
import { Keys } from '#/stores';
import { MovieSearchItem } from './MovieSearchItem';

/** Finds movies by a word. */
export const MovieSearch = observer(function MovieSearch() {
  const { history, text, setText, keyword, search, clear } = useSearch(Keys.searchMovieRecord, '电影');
  useHandleBack({
    // Going back from results leads to the start of the search and reports true; with no keyword
    // it reports false. The keyword is the constant of this render, so calling clear first does
    // not change what is returned.
    callback: () => {
      if (keyword) clear();
      return !!keyword;
    },
  });

  return (
    <View style={[styles.page, { backgroundColor: Theme.backgroundColor }]}>
      <FocusAwareStatusBar barStyle="dark-content" />
      <SearchHead
        text={text}
        placeholder="搜索你感兴趣的视频"
        onChangeText={setText}
        onSubmit={() => search(text)}
        onClear={clear}
      />
      {keyword ? (
        <Results keyword={keyword} />
      ) : (
        <ScrollView keyboardShouldPersistTaps="handled">
          <HotMovies search={search} />
          <SearchHistory data={history.words} remove={history.clear} search={search} />
        </ScrollView>
      )}
    </View>
  );
});

/**
 * The keyword is part of the query's variables, so another word asks for other results.
 */
const Results = observer(function Results({ keyword }: { keyword: string }) {
  const { data, loading, error, refetch } = useQueryMiddleware({
    query: GQL.MoviesQuery,
    variables: { keyword },
  });
  const found = data?.movies?.data;
  if (loading) return <LoadingView />;
  // An error fills the page only when there is no list to show; a list that came along with an
  // error is still displayed.
  if (!found && error) return <EmptyView type="error" showReload reloadAction={() => refetch()} />;
  // This takes both an empty list and an answer without one. It must come after the checks for
  // loading and error, or those would read as nothing found.
  if (!found?.length)
    return (
      <View style={styles.nothing}>
        <MvText style={{ color: Theme.secondaryColor, fontSize: font(15) }}>"{keyword}"</MvText>
        <MvText style={{ color: Theme.defaultTextColor, fontSize: font(14) }}>没有找到相关内容</MvText>
      </View>
    );
  // Nothing here loads further pages, so the footer stands at finished from the start. Without the
  // handled setting, the first tap on a movie with the keyboard open would only close the
  // keyboard.
  return (
    <FlatList
      data={found}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <MovieSearchItem item={item} />}
      ListHeaderComponent={<Title text="相关作品" />}
      ListFooterComponent={<ListFooter finished />}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
    />
  );
});

/**
 * Runs the query of the results without a keyword and takes the order of the answer as the
 * ranking. While it loads or after it fails, only the title shows, and the history below stays
 * usable.
 */
const HotMovies = observer(function HotMovies({ search }: { search: (word: string) => void }) {
  const { data } = useQueryMiddleware({ query: GQL.MoviesQuery });
  // Only the first three ranks have a colour. From index 3 on the lookup gives undefined and the
  // number falls back to the ink of the names.
  const colors = [Theme.themeRed, '#FE5B26', '#FEA12E'];
  const ink = Theme.defaultTextColor;
  return (
    <>
      <Title text="热搜" />
      <View style={styles.hot}>
        {data?.movies?.data.map(({ id, name }, index) => (
          <TouchableOpacity
            key={id}
            style={styles.entry}
            onPress={() => search(name ?? '')}
            accessibilityRole="button"
          >
            <MvText style={[styles.rank, { color: colors[index] ?? ink }]}>{index + 1}</MvText>
            <MvText style={[styles.name, { color: ink }]} numberOfLines={1}>
              {name}
            </MvText>
          </TouchableOpacity>
        ))}
      </View>
    </>
  );
});

const Title = observer(function Title({ text }: { text: string }) {
  return <MvText style={[styles.title, { color: Theme.defaultTextColor }]}>{text}</MvText>;
});

/**
 * Entries are half the width and wrap, so the ranks read across: 1 and 2 in the first line, 3 and
 * 4 in the second.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: Device.statusBarHeight + Device.topInset },
  title: { padding: pixel(15), fontSize: font(14), fontWeight: 'bold' },
  nothing: { alignItems: 'center', gap: pixel(10), paddingTop: pixel(60) },
  hot: { flexDirection: 'row', flexWrap: 'wrap' },
  entry: {
    width: '50%',
    minHeight: pixel(35),
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: pixel(15),
  },
  rank: { width: pixel(24), fontSize: font(13) },
  name: { width: 0.33 * Device.width, fontSize: font(13) },
});
