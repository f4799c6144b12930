/*
 * Shows the questions under a title bar and links the two through one piece of state. `AnswerTab`
 * hands over its current question, and the share options in the bar are drawn with it.
 * `RandomAnswer` is the same page without a category.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Question } from 'tandor/tandor_components/answer/question';
import { FocusAwareStatusBar } from '#/components/base/FocusAwareStatusBar';
import { TitleNavBar } from '#/components/layout/NavBar';
import { AnswerTab } from './AnswerTab';
import type { Category } from './category';
import { QuestionShareOptions } from './QuestionShareOptions';

/** The questions of a category, or without one of all, under a title. */
export const AnswerPage = observer(function AnswerPage(props: { title: string; category?: Category }) {
  const { title, category } = props;
  // Null until the tab hands over a question, so the share options have to be able to take null.
  const [question, setQuestion] = useState<Question | null>(null);
  // The setter is passed on directly. React keeps it the same function between renders, so this
  // prop does not change for the tab.
  return (
    <View style={[styles.page, { backgroundColor: Theme.backgroundColor }]}>
      <FocusAwareStatusBar barStyle="dark-content" />
      <TitleNavBar
        title={title}
        rightComponent={<QuestionShareOptions question={question} category={category} />}
      />
      <AnswerTab category={category} getCurrentQuesiton={setQuestion} />
    </View>
  );
});

/** Whatever comes, from all categories. */
export const RandomAnswer = () => <AnswerPage title="推荐题目" />;

const styles = StyleSheet.create({ page: { flex: 1 } });
