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
  const below = useRef(0);

  useEffect(() => {
    // The server may answer when the next question is already there.
    const scroll = (of: Question, offset: number) =>
      of === question && page.current?.scrollToOffset({ offset });
    const ends = [
      events.listen<Question>('showComment', (of) => scroll(of, below.current)),
      events.listen<Question>('scrollToBottom', (of) => scroll(of, 200)),
    ];
    return () => {
      for (const end of ends) end();
    };
  }, [question]);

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
        ListHeaderComponent={
          <View style={styles.question}>
            <QuestionCard question={question} store={store} />
            <AnswerResultPanel question={question} store={store} />
          </View>
        }
        ListFooterComponent={
          <View
            onLayout={(event) => {
              below.current = event.nativeEvent.layout.y;
            }}
          >
            {renderBottonCustomView?.(store, question)}
          </View>
        }
      />
      <AnswerBottomBar question={question} store={store} />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, marginTop: 5 },
  question: { marginHorizontal: pixel(20) },
});
