import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { type Ref, useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { QuestionStore, type QuestionsStore } from 'tandor/tandor_components/answer/QuestionStore';
import { InFrontContext, useInFront } from '#/hooks/useInFront';
import { useStores } from '#/stores';
import type { Category } from '../category';
import { ExamQuestionPage } from './ExamQuestionPage';

export type ExamPagerHandle = { goTo(index: number, animated?: boolean): void };

type Props = {
  ref: Ref<ExamPagerHandle>;
  store: QuestionsStore;
  category: Category;
  /** It opens at the first page and glides to this one. */
  startIndex: number;
};

/** Without a scroll event for this long, in ms, a page has come to rest. */
const rest = 120;

/** The pages of an exam. `viewableItemIndex` of the store follows the page in view. */
export const ExamPager = observer(function ExamPager({ ref, store, category, startIndex }: Props) {
  const { questions, viewableItemIndex } = store;
  const { screenWidth: width } = useStores().deviceStore;
  const pages = useMemo(
    () => questions.map((question, order) => new QuestionStore(question, order)),
    [questions],
  );
  const list = useRef<FlatList>(null);
  const inFront = useInFront();
  // The second tap of a double tap would undo a choice while its page leaves.
  const [turning, setTurning] = useState(false);
  /** The place of the pages. A video in full screen turns it, but not them. */
  const [place, setPlace] = useState<{ width: number; height?: number }>({ width });
  const { height } = place;
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(settling.current), []);

  const settleAfter = (ms: number) => {
    clearTimeout(settling.current);
    settling.current = setTimeout(setTurning, ms, false);
  };
  const goTo = (index: number, animated = true) => {
    if (animated) {
      setTurning(true);
      settleAfter(5 * rest);
    }
    list.current?.scrollToOffset({ offset: index * width, animated });
  };
  useImperativeHandle(ref, () => ({ goTo }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the page in view stays when the phone turns or unfolds
  useEffect(() => goTo(store.viewableItemIndex, false), [width, place.width]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each start
  useEffect(() => {
    if (startIndex !== store.viewableItemIndex) goTo(startIndex);
  }, [startIndex]);

  const follow = (x: number) => {
    settleAfter(rest);
    const index = Math.round(x / width);
    if (Math.abs(x / width - index) < 0.05)
      runInAction(() => {
        store.viewableItemIndex = index;
      });
  };

  return (
    <View
      style={[styles.fill, turning && styles.turning]}
      // Browsers tell of a screen that is covered.
      onLayout={({ nativeEvent: { layout } }) => layout.height && setPlace(layout)}
    >
      <FlatList
        ref={list}
        data={pages}
        keyExtractor={({ order }) => String(order)}
        renderItem={({ item }) => (
          <InFrontContext.Provider value={inFront && item.order === viewableItemIndex}>
            <View style={{ width, height }}>
              <ExamQuestionPage category={category} store={item} count={questions.length} />
            </View>
          </InFrontContext.Provider>
        )}
        extraData={[inFront, viewableItemIndex, width, height]}
        getItemLayout={(_, index) => ({ length: width, offset: index * width, index })}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        initialNumToRender={1}
        windowSize={5}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
      />
    </View>
  );
});

const styles = StyleSheet.create({ fill: { flex: 1 }, turning: { pointerEvents: 'none' } });
