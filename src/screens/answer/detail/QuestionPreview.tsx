/*
 * Shows a question read-only in a scroll view, with its information below it and a bar that stays
 * put under both. Comments aren't opened here: the bar emits an event, and the page around the
 * preview reacts to it.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Information } from 'tandor/tandor_components/answer/Information';
import { QuestionBar } from 'tandor/tandor_components/answer/QuestionBar';
import { QuestionBody } from 'tandor/tandor_components/answer/QuestionBody';
import type { Question } from 'tandor/tandor_components/answer/question';
import { events } from '#/base/events';

/**
 * Of the category only the optional tips are asked for, so a caller may pass a partial category,
 * null or nothing.
 */
type Props = { question: Question; category?: { tips?: string | null } | null };

/** A question with its answer, to look at. */
export const QuestionPreview = observer(function QuestionPreview({ question, category }: Props) {
  return (
    <View style={styles.page}>
      <ScrollView showsVerticalScrollIndicator={false} bounces={false} contentContainerStyle={styles.content}>
        <QuestionBody question={question} onlyRead />
        <Information question={question} category={category} />
      </ScrollView>
      <QuestionBar question={question} onComment={() => events.emit('showComment', question)} text="仅浏览" />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, marginTop: 5 },
  content: { paddingHorizontal: pixel(20), paddingBottom: pixel(20) },
});
