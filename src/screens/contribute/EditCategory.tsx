/*
 * Lists the question banks that can be written for, narrowed by a search, and puts the chosen one
 * into the shared draft. Typing passes through a timer into `keyword`, which is a variable of the
 * query, so a new word loads a new list. A tap stores the bank and goes back to the form, which
 * redraws from the same store.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { SearchBar } from '#/components/from/SearchBar';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { PageContainer } from '#/components/layout/PageContainer';
import type { ScreenProps } from '#/navigation/routeParams';
import { useQuestionStore } from './ContributeStore';

/** While somebody types, in ms, nothing is searched. */
const typing = 400;

/** Chooses the question bank of a question that is being written. */
export const EditCategory = observer(function EditCategory({ navigation }: ScreenProps<'EditCategory'>) {
  // This is the draft that `Contribute` uses for ordinary questions, so nothing has to be passed
  // back through the route.
  const store = useQuestionStore();
  // Undefined until the first search, so the list opens unfiltered.
  const [keyword, setKeyword] = useState<string>();
  // One request asks for up to 100 banks and the list loads no further ones; the search is the way
  // to the rest.
  const { data, loading, error, refetch } = useQueryMiddleware({
    query: GQL.CategoriesCanSubmitQuery,
    variables: { count: 100, keyword },
  });
  // A ref keeps the timer across renders without causing one.
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Reads the ref at the moment of leaving, so it is the latest timer that gets cleared and no
  // search starts after the screen is gone.
  useEffect(() => () => clearTimeout(waiting.current), []);
  // Every change drops the waiting search and starts the pause anew: with "a" typed at 0 ms and
  // "ab" at 300 ms, only "ab" is searched, at 700 ms.
  const search = (text: string) => {
    clearTimeout(waiting.current);
    // The third argument of `setTimeout` is handed to `setKeyword` when the time is up.
    waiting.current = setTimeout(setKeyword, typing, text);
  };
  const categories = data?.categoriesCanSubmit?.data ?? [];

  // A bank the user may not write for yet stays in the list but can't be tapped, and tells how
  // many right answers unlock it. The tick compares ids, since the same bank can be a different
  // object after another search.
  return (
    <PageContainer
      white
      title={
        <View style={styles.search}>
          <SearchBar placeholder="搜索题库" onChangeText={search} />
        </View>
      }
      loading={loading}
      error={error}
      errorDescription={error?.message}
      refetch={refetch}
      empty={categories.length === 0}
    >
      <FlatList
        data={categories}
        keyExtractor={({ id }) => String(id)}
        style={{ backgroundColor: Theme.cardColor }}
        keyboardShouldPersistTaps="handled"
        renderItem={({ item }) => (
          <TouchFeedback
            style={[styles.row, { borderColor: Theme.borderColor }]}
            disabled={!item.user_can_submit}
            onPress={() => {
              // The store comes first, so the form already has the new category when it is seen
              // again.
              store.selectCategory(item);
              navigation.goBack();
            }}
          >
            <MvImage source={{ uri: item.icon }} size={pixel(36)} round />
            <View style={styles.texts}>
              <MvText style={[styles.name, { color: Theme.defaultTextColor }]} numberOfLines={1}>
                {item.name}
              </MvText>
              {!item.user_can_submit && (
                <MvText style={[styles.locked, { color: Theme.secondaryColor }]}>
                  答对{item.min_answer_correct}题即可解锁该题库投稿权限
                </MvText>
              )}
            </View>
            {item.id === store.category?.id && (
              <SvgIcon name={SvgPath.correct} size={pixel(20)} color={Theme.primaryColor} />
            )}
          </TouchFeedback>
        )}
        ListFooterComponent={
          <MvText style={[styles.end, { color: Theme.textColor }]}>--未显示的题库暂不支持出题--</MvText>
        }
      />
    </PageContainer>
  );
});

const styles = StyleSheet.create({
  search: { width: Device.width - pixel(90), marginLeft: pixel(30) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: pixel(62),
    paddingHorizontal: pixel(15),
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  texts: { flex: 1, gap: pixel(3), marginHorizontal: pixel(12) },
  name: { fontSize: font(15) },
  locked: { fontSize: font(12) },
  end: { padding: pixel(20), fontSize: font(12), textAlign: 'center' },
});
