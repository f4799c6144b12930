import { observer } from 'mobx-react-lite';
import { useContext, useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { events } from '#/base/events';
import { AnswerBottomBar } from './AnswerBottomBar';
import { AnswerContext } from './AnswerContext';
import { AnswerResultPanel } from './AnswerResultPanel';
import { QuestionCard } from './QuestionCard';
import { QuestionStore } from './QuestionStore';
import type { Question } from './question';

/** The page of one question. */
export const QuestionView = observer(function QuestionView({ question }: { question: Question }) {
  const { renderBottonCustomView } = useContext(AnswerContext);
  const [store] = useState(() => new QuestionStore(question));
  const page = useRef<FlatList>(null);
  /** The heights of the question with its result and of what shows of the page, and how far it is scrolled. */
  const at = useRef({ question: 0, page: 0, scrolled: 0 }).current;

  useEffect(() => {
    // The server may answer when the next question is already there.
    const scroll = (of: Question, offset: number) =>
      of === question && page.current?.scrollToOffset({ offset });
    const ends = [
      events.listen('showComment', (of) => scroll(of, at.question)),
      events.listen('scrollToBottom', (of) => {
        // Just far enough for the result, and only for somebody who isn't reading elsewhere.
        const hidden = at.question - at.page;
        if (hidden > 0 && at.scrolled === 0) scroll(of, hidden);
      }),
    ];
    return () => {
      for (const end of ends) end();
    };
  }, [question, at]);

  return (
    <View style={styles.page}>
      {/* A list without rows: the list of comments within it then scrolls with the page. */}
      <FlatList
        ref={page}
        data={[]}
        renderItem={null}
        showsVerticalScrollIndicator={false}
        bounces={false}
        keyboardShouldPersistTaps="handled"
        onLayout={({ nativeEvent }) => {
          at.page = nativeEvent.layout.height;
        }}
        onScroll={({ nativeEvent }) => {
          at.scrolled = nativeEvent.contentOffset.y;
        }}
        scrollEventThrottle={100}
        ListHeaderComponent={
          <View
            style={styles.question}
            onLayout={({ nativeEvent }) => {
              at.question = nativeEvent.layout.height;
            }}
          >
            <QuestionCard question={question} store={store} />
            <AnswerResultPanel question={question} store={store} />
          </View>
        }
        ListFooterComponent={<View>{renderBottonCustomView?.(store, question)}</View>}
      />
      <AnswerBottomBar question={question} store={store} />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, marginTop: 5 },
  question: { marginHorizontal: pixel(20) },
});
